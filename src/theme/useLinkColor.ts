import {useTheme} from './useTheme';

/** For links inside texts. The second edition's dark palette keeps the blue of light pages, too dark to be read. */
export function useLinkColor(): string {
  const {colors, isDark, isKelda} = useTheme();
  return isDark && isKelda ? colors.callToAction : colors.link;
}

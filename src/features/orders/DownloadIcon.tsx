import {iconsNames} from '@/brands/iconsNames';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {useTheme} from '@/theme/useTheme';

/** Beside the text of a card's action. */
export function DownloadIcon() {
  const {colors} = useTheme();
  return (
    <VMIcon
      name={iconsNames.download}
      resizeMode="contain"
      customStyles={{width: 20, height: 20, tintColor: colors.callToAction}}
    />
  );
}

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {useTheme} from '@/theme/useTheme';

interface RadioMarkProps {
  isChecked: boolean;
  /** Replaces the colour, for special backgrounds. */
  color?: string;
}

/** A radio button's mark. The row around it handles the press. */
export function RadioMark({isChecked, color}: RadioMarkProps) {
  const {colors} = useTheme();
  return (
    <VMIconFont
      name={isChecked ? 'radiobutton-active' : 'radiobutton-empty'}
      size={20}
      color={color ?? (isChecked ? colors.primaryColor : colors.mediumGray)}
    />
  );
}

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {useTheme} from '@/theme/useTheme';

interface RadioMarkProps {
  isChecked: boolean;
  /** On a ground of its own. */
  color?: string;
}

/** Only shows the choice: what can be pressed is the row around it. */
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

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {useTheme} from '@/theme/useTheme';

interface RadioMarkProps {
  isChecked: boolean;
  /** Of the empty ring. */
  color?: string;
}

/** Only shows the choice: what can be pressed is the row around it. */
export function RadioMark({isChecked, color}: RadioMarkProps) {
  const {colors} = useTheme();
  return (
    <VMIconFont
      name={isChecked ? 'radiobutton-active' : 'radiobutton-empty'}
      size={20}
      color={isChecked ? colors.primaryColor : (color ?? colors.mediumGray)}
    />
  );
}

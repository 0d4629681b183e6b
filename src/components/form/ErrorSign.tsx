import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {useTheme} from '@/theme/useTheme';

/** Stands at the end of a field whose value is wrong. */
export function ErrorSign() {
  const {colors} = useTheme();
  return <VMIconFont name="error" size={25} color={colors.primaryColor} />;
}

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {touchArea} from '@/platform/touchArea';
import {useTheme} from '@/theme/useTheme';

interface ExpandButtonProps {
  isOpen: boolean;
  /** Whose details it shows. */
  name: string;
  onPress: () => void;
}

/** Shows and hides the details of a line. */
export function ExpandButton({isOpen, name, onPress}: ExpandButtonProps) {
  const {colors} = useTheme();
  return (
    <Touchable
      aria-expanded={isOpen}
      label={`Detalii ${name}`}
      testID="Order/Expand"
      {...touchArea(10)}
      onPress={onPress}
    >
      <VMIconFont name={isOpen ? 'minus' : 'plus'} size={25} color={colors.primaryColor} />
    </Touchable>
  );
}

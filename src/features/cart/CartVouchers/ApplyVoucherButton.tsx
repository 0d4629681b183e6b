import {Icons} from '@/brands/Icons';
import {useTheme} from '@/theme/useTheme';

import {RoundAction} from './RoundAction';

interface ApplyVoucherButtonProps {
  label: string;
  testID: string;
  disabled: boolean;
  onPress: () => void;
}

export function ApplyVoucherButton(button: ApplyVoucherButtonProps) {
  const {colors} = useTheme();
  return (
    <RoundAction {...button}>
      <Icons.PlusIcon width={22} height={22} fill={colors.primaryColor} />
    </RoundAction>
  );
}

import {StyleSheet, View} from 'react-native';

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {RoundAction} from './RoundAction';

interface AppliedVoucherProps {
  /** The code as the cart returns it. */
  voucher: string;
  disabled: boolean;
  onRemove: (code: string) => void;
}

/** An applied code, with a button to remove it. */
export function AppliedVoucher({voucher, disabled, onRemove}: AppliedVoucherProps) {
  const {colors, roles} = useTheme();
  const shownCode = voucher.toUpperCase();
  return (
    <View style={[styles.row, {borderTopColor: roles.divider}]}>
      <Text variant="label" numberOfLines={1} style={styles.code}>
        {shownCode}
      </Text>
      <RoundAction
        label={`Elimina ${shownCode}`}
        testID="Voucher/Remove"
        disabled={disabled}
        onPress={() => onRemove(voucher)}
      >
        <VMIconFont name="remove-circle" size={20} color={colors.primaryColor} />
      </RoundAction>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 55,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DEFAULT_SIZE,
    marginHorizontal: DEFAULT_SIZE,
    borderTopWidth: 1,
  },
  code: {flex: 1},
});

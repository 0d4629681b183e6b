import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {VMTextInput} from '@/components/VMTextInput/VMTextInput';
import {t} from '@/i18n';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {ApplyVoucherButton} from './ApplyVoucherButton';

const SHORTEST_CODE = 3;

interface VoucherCodeFieldProps {
  disabled: boolean;
  onAddVoucher: (code: string) => void;
}

/** For a code that isn't in the customer's list. It is sent as it was typed. */
export function VoucherCodeField({disabled, onAddVoucher}: VoucherCodeFieldProps) {
  const [code, setCode] = useState('');
  const canBeCode = code.length >= SHORTEST_CODE;

  return (
    <View style={styles.row}>
      <VMTextInput
        value={code}
        onChange={setCode}
        placeholderText={t('basket:vouchers:addVoucherPlaceholder')}
        testID="Vouchers/Code"
        containerStyle={styles.field}
        onSubmitEditing={() => canBeCode && !disabled && onAddVoucher(code)}
      />
      <View style={styles.action}>
        {canBeCode && (
          <ApplyVoucherButton
            label="Aplica codul"
            testID="Vouchers/AddCode"
            disabled={disabled}
            onPress={() => onAddVoucher(code)}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DEFAULT_SIZE,
    marginHorizontal: DEFAULT_SIZE,
    marginBottom: DEFAULT_SIZE,
  },
  field: {flex: 1, marginBottom: 0},
  action: {width: 22},
});

import type {Ref} from 'react';
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {AfmVoucherForm, type AfmVoucherFormHandle} from '@/features/cart/AfmVoucherForm/AfmVoucherForm';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {AFMVoucher} from './AFMVoucher';
import type {CartChoices} from '../useCartChoices';

interface VoucherBlockProps {
  choices: CartChoices;
  /** Shows the errors of all fields. */
  formRef: Ref<AfmVoucherFormHandle>;
  ref: Ref<View>;
}

/** The environment fund's voucher, for products that can be paid with one. */
export function VoucherBlock({choices, formRef, ref}: VoucherBlockProps) {
  const {roles} = useTheme();
  const {fundVoucher, isVoucherWanted, voucher, setVoucher, toggleVoucher} = choices;
  return (
    fundVoucher && (
      <View ref={ref}>
        <AFMVoucher checked={isVoucherWanted} onToggle={toggleVoucher}>
          {isVoucherWanted && (
            <>
              <AfmVoucherForm
                ref={formRef}
                data={fundVoucher}
                defaultValues={voucher}
                onChange={setVoucher}
              />
              <View style={styles.note}>
                <Icons.Info width={18} height={18} fill={roles.mutedText} />
                <Text variant="caption" tone="muted" style={styles.noteText}>
                  Cuponul va fi adaugat la introducerea produsului in cos.
                </Text>
              </View>
            </>
          )}
        </AFMVoucher>
      </View>
    )
  );
}

const styles = StyleSheet.create({
  note: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, marginTop: SMALL_SIZE},
  noteText: {flex: 1},
});

import {type Ref, useImperativeHandle, useState} from 'react';
import {View} from 'react-native';

import {SelectField} from '@/components/form/SelectField';
import {CheckedTextInput} from '@/components/VMTextInput/CheckedTextInput';
import {t} from '@/i18n';

import {asksForWasteType, completeVoucher, voucherErrors, type WasteTypes} from './voucherForm';
import type {AfmVoucher} from '../addToCart/cartItem';

export type AfmVoucherFormHandle = {
  /** Shows the errors of all fields, including untouched ones. */
  triggerErrors: () => void;
};

interface AfmVoucherFormProps {
  ref?: Ref<AfmVoucherFormHandle>;
  /** The offer of the voucher. */
  data: {waste_types?: WasteTypes};
  /** Initial values. */
  defaultValues?: AfmVoucher;
  /** Called on each change: with the voucher when it is valid, otherwise with undefined. */
  onChange: (voucher: AfmVoucher | undefined) => void;
}

/** The fields of a voucher of the environment fund. */
export function AfmVoucherForm({
  ref,
  data: {waste_types: wasteTypes},
  defaultValues,
  onChange,
}: AfmVoucherFormProps) {
  const [voucher, setVoucher] = useState<AfmVoucher>(defaultValues ?? {code: '', phone: ''});
  const [isChecked, setIsChecked] = useState(false);
  const errors = voucherErrors(voucher, wasteTypes);
  useImperativeHandle(ref, () => ({triggerErrors: () => setIsChecked(true)}), []);

  const change = (changes: Partial<AfmVoucher>) => {
    const changed = {...voucher, ...changes};
    setVoucher(changed);
    onChange(completeVoucher(changed, wasteTypes));
  };

  return (
    <View>
      <CheckedTextInput
        value={voucher.code}
        error={errors.code}
        isChecked={isChecked}
        labelText={t('product:afm:voucherCode')}
        placeholderText="RO40XXXXXXXXXXXX"
        testID="codeField"
        onChange={code => change({code})}
      />
      <CheckedTextInput
        value={voucher.phone}
        error={errors.phone}
        isChecked={isChecked}
        labelText={t('product:afm:phoneNumber')}
        placeholderText="07XXXXXXXX"
        keyboardType="phone-pad"
        testID="phoneField"
        onChange={phone => change({phone})}
      />
      {wasteTypes && asksForWasteType(wasteTypes) && (
        <SelectField
          required
          label="Tipul de deșeu"
          placeholder={t('product:afm:selectWasteType')}
          choices={Object.entries(wasteTypes).map(([value, label]) => ({value, label}))}
          value={voucher.wasteType}
          error={isChecked ? errors.wasteType : undefined}
          onChange={wasteType => change({wasteType})}
        />
      )}
    </View>
  );
}

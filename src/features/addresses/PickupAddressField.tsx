import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {PickerField, type PickerFieldProps} from '@/components/form/PickerField';
import type {CustomerAddress} from '@/models/customer';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {AddressCard} from './AddressCard';
import {SelectAddressModal} from './SelectAddressModal/SelectAddressModal';
import {useMyAddresses} from './useMyAddresses';

interface PickupAddressFieldProps extends Pick<PickerFieldProps, 'ref' | 'error' | 'disabled'> {
  label: string;
  address: CustomerAddress | undefined;
  onChange: (address: CustomerAddress) => void;
  /** Called before the saved addresses open, where one can be added: a sheet around this field has to make way. */
  onLeave?: () => void;
  testID?: string;
}

/** The saved address at which a carrier collects goods. */
export function PickupAddressField({address, onChange, onLeave, ...field}: PickupAddressFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const {addresses, loading, hasFailed} = useMyAddresses();
  const open = () => setIsOpen(true);

  // The chosen address may be corrected in the account, to which the sheet leads.
  const saved = address?.id && addresses.find(({id}) => id === address.id);
  const followSaved = useEffectEvent(() => {
    if (saved && saved !== address) {
      onChange(saved);
    }
  });
  useEffect(() => followSaved(), [saved]);

  return (
    <View style={styles.field}>
      <PickerField
        testID="PickupAddress"
        {...field}
        required
        placeholder="Alege"
        selected={[address?.street, address?.city, address?.region].filter(Boolean).join(', ')}
        style={styles.picker}
        onPress={open}
      />
      {address && <AddressCard isChecked address={address} onCheckBoxPress={open} />}
      <SelectAddressModal
        fromMyService
        showModal={isOpen}
        addresses={loading || hasFailed ? undefined : addresses}
        selectedAddress={address}
        onSelectedAddress={onChange}
        onCloseModal={() => setIsOpen(false)}
        onLeave={onLeave}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {gap: DEFAULT_SIZE, marginBottom: DEFAULT_SIZE},
  picker: {marginBottom: 0},
});

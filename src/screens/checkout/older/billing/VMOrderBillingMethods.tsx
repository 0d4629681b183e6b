import {StyleSheet} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import type {CustomerAddress} from '@/models/customer';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {AddressChoice} from '../addresses/AddressChoice';

interface VMOrderBillingMethodsProps {
  selectedAddress: CustomerAddress | undefined;
  setSelectedAddress: (address: CustomerAddress) => void;
  /** Opens the form for a new address at once. */
  opensForm?: boolean;
}

/** The billing address and the buttons to change it. */
export const VMOrderBillingMethods = ({
  selectedAddress,
  setSelectedAddress,
  opensForm,
}: VMOrderBillingMethodsProps) => (
  <CardFrame style={styles.card}>
    <AddressChoice
      use="billing"
      selectedAddress={selectedAddress}
      onSelect={setSelectedAddress}
      opensForm={opensForm}
    />
  </CardFrame>
);

const styles = StyleSheet.create({card: {marginHorizontal: DEFAULT_SIZE}});

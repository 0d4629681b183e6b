import {StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';

import {CardFrame} from '@/components/Card/CardFrame';
import {AddressPreview} from '@/features/addresses/AddressPreview/AddressPreview';
import type {CustomerAddress} from '@/models/customer';
import {updateBillingAddress, updateBillingType} from '@/state/cartSelection/actions';
import {getCartSelection} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';
import {DEFAULT_SIZE} from '@/theme/scaling';

/** The billing address. Once one is chosen here, it no longer follows the delivery address. */
export function CartBillingAddress() {
  const dispatch = useAppDispatch();
  const {billingMethod, deliveryMethod} = useSelector(getCartSelection);

  const choose = (address: CustomerAddress) => {
    dispatch(updateBillingAddress({...address, same_as_shipping: true}));
    dispatch(updateBillingType('another'));
  };
  return (
    <CardFrame style={styles.card}>
      <AddressPreview
        fromBilling
        withDivider={false}
        withEdit={false}
        fromAbroad={deliveryMethod.type === 'abroad_delivery'}
        currentSelectedAddress={billingMethod.address}
        onSelectedAddress={choose}
      />
    </CardFrame>
  );
}

const styles = StyleSheet.create({card: {marginHorizontal: DEFAULT_SIZE}});

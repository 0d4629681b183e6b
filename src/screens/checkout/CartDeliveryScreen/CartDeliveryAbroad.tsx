import {useSelector} from 'react-redux';

import {AddressPreview} from '@/features/addresses/AddressPreview/AddressPreview';
import {chooseCarrier, chooseDeliveryAddress} from '@/features/cart/chosenDelivery';
import {getCartInfoState, getCartSelection} from '@/state/selectors';

import {AbroadDeliveryOptions} from './AbroadDeliveryOptions';

/** Delivery to another country: where, and who brings it. */
export function CartDeliveryAbroad() {
  const {cart} = useSelector(getCartInfoState);
  const {address} = useSelector(getCartSelection).deliveryMethod;
  return (
    <>
      <AddressPreview
        fromAbroad
        withEdit={false}
        currentSelectedAddress={address}
        onSelectedAddress={chooseDeliveryAddress}
      />
      <AbroadDeliveryOptions
        values={cart?.abroad_delivery_options}
        selectedValue={address?.delivery_method_options}
        onSelectValue={chooseCarrier}
      />
    </>
  );
}

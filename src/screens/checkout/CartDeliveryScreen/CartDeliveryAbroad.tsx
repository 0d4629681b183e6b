import {useSelector} from 'react-redux';

import {AddressPreview} from '@/features/addresses/AddressPreview/AddressPreview';
import {chooseCarrier, chooseDeliveryAddress} from '@/features/cart/delivery/chosenDelivery';
import {getCartInfoState, getCartSelection} from '@/state/selectors';

import {AbroadDeliveryOptions} from './AbroadDeliveryOptions';

/** Delivery to another country: where, and who brings it. */
export function CartDeliveryAbroad() {
  const {cart} = useSelector(getCartInfoState);
  const {address, addressLoading} = useSelector(getCartSelection).deliveryMethod;
  const carrier = address?.delivery_method_options;
  // Until the cart has heard of a new address, its carriers are those of the address before.
  const isAwaited = addressLoading && !carrier;
  return (
    <>
      <AddressPreview
        fromAbroad
        withEdit={false}
        currentSelectedAddress={address}
        onSelectedAddress={chooseDeliveryAddress}
      />
      <AbroadDeliveryOptions
        values={isAwaited ? undefined : cart?.abroad_delivery_options}
        selectedValue={carrier}
        onSelectValue={chooseCarrier}
      />
    </>
  );
}

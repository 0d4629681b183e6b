import {useSelector} from 'react-redux';

import {AddressPreview} from '@/features/addresses/AddressPreview/AddressPreview';
import {getCartInfoState, getCartSelection} from '@/state/selectors';

import {AbroadDeliveryOptions} from './AbroadDeliveryOptions';
import {chooseCarrier, chooseDeliveryAddress} from './chooseDelivery';

/** Address and carrier of a delivery abroad. */
export function CartDeliveryAbroad() {
  const {cart} = useSelector(getCartInfoState);
  const {address, addressLoading} = useSelector(getCartSelection).deliveryMethod;
  const carrier = address?.delivery_method_options;
  // Hidden while a new address is being saved, because the carriers are still those of the old one.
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

import {useSelector} from 'react-redux';

import {AddressPreview} from '@/features/addresses/AddressPreview/AddressPreview';
import {ChosenStore} from '@/features/checkout/delivery/ChosenStore';
import {t} from '@/i18n';
import {ScreenRoutes} from '@/navigation/routes';
import type {CartSelection} from '@/state/cartSelection/types';
import {getCartSelection} from '@/state/selectors';

import {SummaryCard} from './SummaryCard';

/** The delivery address. Renders nothing for store pickup. */
function addressOf({type, address, reserveInStoreOptions}: CartSelection['deliveryMethod']) {
  if (type === 'reservation' && reserveInStoreOptions?.type === 'regional_delivery') {
    return reserveInStoreOptions.address;
  }
  return type === 'ship_to_store' || type === 'reservation' ? undefined : address;
}

export function CartSummaryDelivery() {
  const {deliveryMethod} = useSelector(getCartSelection);
  const address = addressOf(deliveryMethod);
  return (
    <SummaryCard
      name="Delivery"
      title={t('basket:checkout:shippingAddressTitle')}
      step={ScreenRoutes.CartDeliveryScreen}
    >
      {address ? (
        <AddressPreview
          fromSummary
          withDivider={false}
          fromAbroad={deliveryMethod.type === 'abroad_delivery'}
          currentSelectedAddress={address}
        />
      ) : (
        <ChosenStore store={deliveryMethod.store} />
      )}
    </SummaryCard>
  );
}

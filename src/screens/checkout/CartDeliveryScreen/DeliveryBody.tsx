import {useSelector} from 'react-redux';

import {CartDeliveryStore} from '@/features/checkout/delivery/CartDeliveryStore';
import {isPickupStore} from '@/features/checkout/delivery/deliveryOffers';
import {getCartSelection} from '@/state/selectors';

import {CartDeliveryAbroad} from './CartDeliveryAbroad';
import {CartDeliveryAddress} from './CartDeliveryAddress';
import {CartDeliveryReserveInStore} from './CartDeliveryReserveInStore';
import {chooseShipToStore} from './chooseDelivery';
import {DeliveryCosts} from './DeliveryCosts';
import type {DeliveryOption} from './deliveryOptions';

interface DeliveryBodyProps {
  option: DeliveryOption;
  isPlanning: boolean;
  onPlan: (isPlanning: boolean) => void;
}

/** The options of a delivery method. */
export function DeliveryBody({option: {type, isDisabled}, isPlanning, onPlan}: DeliveryBodyProps) {
  const {store} = useSelector(getCartSelection).deliveryMethod;
  switch (type) {
    case 'internal':
      return (
        <>
          <CartDeliveryAddress isPlanning={isPlanning} onPlan={onPlan} disabled={isDisabled} />
          <DeliveryCosts />
        </>
      );
    case 'abroad_delivery':
      return <CartDeliveryAbroad />;
    case 'ship_to_store':
      return (
        <>
          <CartDeliveryStore
            type={type}
            selectedStore={store && isPickupStore(store, type, null) ? store : null}
            onSelectedStore={chooseShipToStore}
          />
          <DeliveryCosts />
        </>
      );
    case 'reservation':
      return <CartDeliveryReserveInStore />;
  }
}

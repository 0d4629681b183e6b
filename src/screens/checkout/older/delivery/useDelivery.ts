import {useState} from 'react';
import {useSelector} from 'react-redux';

import type {CustomerAddress} from '@/models/customer';
import {getAddressesState, getCartInfoState, getStoresInfoState} from '@/state/selectors';

import {type DeliveryChoice, deliveryRecord, type DeliveryType, withType} from './olderDelivery';

/** Where the goods go, as long as the shopper is choosing. */
export function useDelivery(first: () => DeliveryChoice) {
  const {cart} = useSelector(getCartInfoState);
  const saved = useSelector(getAddressesState);
  const stores = useSelector(getStoresInfoState);
  const [choice, setChoice] = useState(first);
  const [remembered, setRemembered] = useState<CustomerAddress>();
  const [isPlanning, setIsPlanning] = useState(choice.day !== null);

  return {
    ...choice,
    choice,
    isPlanning,
    store: stores.find(({erp_id}) => String(erp_id) === String(choice.storeId)) ?? null,
    record: deliveryRecord(choice, cart),
    chooseType: (type: DeliveryType) => {
      if (type === 'store' && choice.type === 'otherAddress' && choice.address) {
        setRemembered(choice.address);
      }
      setChoice(withType(choice, type, {cart, saved, remembered}));
    },
    chooseAddress: (address: CustomerAddress) => setChoice({...choice, address}),
    chooseStore: (storeId: DeliveryChoice['storeId']) => setChoice({...choice, storeId}),
    chooseDay: (day: string) => setChoice({...choice, day}),
    togglePlanning: () => {
      setIsPlanning(!isPlanning);
      setChoice({...choice, day: null});
    },
  };
}

export type OlderDelivery = ReturnType<typeof useDelivery>;

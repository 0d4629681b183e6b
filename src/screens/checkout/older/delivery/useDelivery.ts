import {useState} from 'react';
import {useSelector} from 'react-redux';

import type {CustomerAddress} from '@/models/customer';
import {getAddressesState, getCartInfoState, getStoresInfoState} from '@/state/selectors';

import {type DeliveryChoice, deliveryRecord, type DeliveryType, withType} from './olderDelivery';

/** The delivery that the shopper is choosing. Until the first choice it follows `preset`. */
export function useDelivery(preset: DeliveryChoice) {
  const {cart} = useSelector(getCartInfoState);
  const saved = useSelector(getAddressesState);
  const stores = useSelector(getStoresInfoState);
  const [chosen, setChosen] = useState<DeliveryChoice>();
  const [remembered, setRemembered] = useState<CustomerAddress>();
  const [wantsDay, setWantsDay] = useState<boolean>();
  const choice = chosen ?? preset;
  const isPlanning = wantsDay ?? choice.day !== null;

  return {
    ...choice,
    chosen,
    isPlanning,
    store: stores.find(({erp_id}) => String(erp_id) === String(choice.storeId)) ?? null,
    record: deliveryRecord(choice, cart),
    chooseType: (type: DeliveryType) => {
      if (type === 'store' && choice.type === 'otherAddress' && choice.address) {
        setRemembered(choice.address);
      }
      setChosen(withType(choice, type, {cart, saved, remembered}));
    },
    /** Returns to `preset`. */
    forget: () => setChosen(undefined),
    chooseAddress: (address: CustomerAddress) => setChosen({...choice, address}),
    chooseStore: (storeId: DeliveryChoice['storeId']) => setChosen({...choice, storeId}),
    chooseDay: (day: string) => setChosen({...choice, day}),
    togglePlanning: () => {
      setWantsDay(!isPlanning);
      setChosen({...choice, day: null});
    },
  };
}

export type OlderDelivery = ReturnType<typeof useDelivery>;

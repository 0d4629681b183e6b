import {useState} from 'react';
import {useSelector} from 'react-redux';

import {useStoreCandidates} from '@/features/checkout/delivery/useStoreCandidates';
import type {CustomerAddress} from '@/models/customer';
import {getAddressesState, getCartInfoState} from '@/state/selectors';

import {type DeliveryChoice, deliveryRecord, type DeliveryType, withType} from './olderDelivery';

/** The delivery that the shopper is choosing. Until the first choice it follows `preset`. */
export function useDelivery(preset: DeliveryChoice) {
  const {cart} = useSelector(getCartInfoState);
  const saved = useSelector(getAddressesState);
  const stores = useStoreCandidates('ship_to_store');
  const [chosen, setChosen] = useState<DeliveryChoice>();
  const [remembered, setRemembered] = useState<CustomerAddress>();
  const [wantsDay, setWantsDay] = useState<boolean>();
  const choice = chosen ?? preset;
  const isPlanning = wantsDay ?? choice.day !== null;
  const store = stores?.find(({erp_id}) => String(erp_id) === String(choice.storeId)) ?? null;

  return {
    ...choice,
    chosen,
    isPlanning,
    store,
    // The cart's store may be closed by now, or take no more deliveries.
    record: deliveryRecord({...choice, storeId: store?.erp_id}, cart),
    chooseType: (type: DeliveryType) => {
      if (type === 'store' && choice.type === 'otherAddress' && choice.address) {
        setRemembered(choice.address);
      }
      setChosen(withType(choice, type, {cart, saved, remembered}));
    },
    /** Returns to `preset`. */
    forget: () => {
      setChosen(undefined);
      setWantsDay(undefined);
    },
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

import {useEffect, useRef, useState} from 'react';
import {useSelector} from 'react-redux';

import {AddressTypeEnum} from '@/constants/enums';
import {useChange} from '@/features/requests/useChange';
import type {CustomerAddress} from '@/models/customer';
import {getAddressesStart} from '@/state/addresses/actions';
import {updateBillingAddress} from '@/state/cartSelection/actions';
import {getAuthInfoState, getOwnAddresses} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

import {
  addAddress,
  addressesKey,
  changeAddress,
  findsAddedAddress,
  findsChangedAddress,
} from '../addressRequests';

export interface HandOverOptions {
  /** The address to change; without it the form adds one. */
  selectedAddress?: CustomerAddress | null;
  /** In the checkout: receives the address. Without it the address is saved to the customer's account. */
  onConfirm?: (address: CustomerAddress) => void;
  onCloseModal: () => void;
}

/** Submits the address once: to the account, or to the caller. */
export function useSubmitAddress({selectedAddress, onConfirm, onCloseModal}: HandOverOptions) {
  const dispatch = useAppDispatch();
  const known = useSelector(getOwnAddresses);
  const ownPhone = useSelector(getAuthInfoState)?.customer?.telephone;
  /** While the sheet closes, another press must not send the address again. */
  const [isDone, setIsDone] = useState(false);
  const [savesToAccount, setSavesToAccount] = useState(false);
  const [isForBillingToo, setIsForBillingToo] = useState(false);

  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  // The form has no phone field for invoice addresses.
  const withPhone = (address: CustomerAddress) => ({...address, telephone: address.telephone || ownPhone});

  const {send, isBusy} = useChange(selectedAddress ? changeAddress : addAddress, {
    refreshes: [addressesKey],
    ...(selectedAddress ? findsChangedAddress(selectedAddress) : findsAddedAddress(known)),
    onDone: () => {
      if (onConfirm) {
        dispatch(getAddressesStart());
        return;
      }
      setIsDone(true);
      if (isShown.current) {
        onCloseModal();
      }
    },
  });

  const confirm = (address: CustomerAddress) => {
    setIsDone(true);
    onConfirm?.({...address, id: selectedAddress?.id ?? null});
    onCloseModal();
    if (savesToAccount) {
      void send({...withPhone(address), saveAddress: true});
    }
    if (isForBillingToo) {
      const billing = {address_type: AddressTypeEnum.billing_address, same_as_shipping: true} as const;
      dispatch(updateBillingAddress({...withPhone(address), ...billing}));
    }
  };

  const save = (address: CustomerAddress) =>
    send(selectedAddress ? address : {...withPhone(address), saveAddress: false});

  return {
    status: isDone ? ('done' as const) : isBusy ? ('saving' as const) : ('open' as const),
    handOver: async (address: CustomerAddress) => {
      if (onConfirm) {
        confirm(address);
      } else {
        await save(address);
      }
    },
    savesToAccount,
    toggleSavesToAccount: () => setSavesToAccount(!savesToAccount),
    isForBillingToo,
    toggleIsForBillingToo: () => setIsForBillingToo(!isForBillingToo),
  };
}

import {useEffect, useRef, useState} from 'react';
import {useSelector} from 'react-redux';

import {AddressTypeEnum} from '@/constants/enums';
import {refreshAnswers} from '@/features/requests/refreshAnswers';
import {showFailure} from '@/features/requests/showFailure';
import type {CustomerAddress} from '@/models/customer';
import {getAddressesStart} from '@/state/addresses/actions';
import {updateBillingAddress} from '@/state/cartSelection/actions';
import {getAuthInfoState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

import {addAddress, addressesKey, changeAddress} from '../addressRequests';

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
  const ownPhone = useSelector(getAuthInfoState)?.customer?.telephone;
  /** While the sheet closes, another press must not send the address again. */
  const [status, setStatus] = useState<'open' | 'saving' | 'done'>('open');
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

  const confirm = (address: CustomerAddress) => {
    setStatus('done');
    onConfirm?.({...address, id: selectedAddress?.id ?? null});
    onCloseModal();
    if (savesToAccount) {
      addAddress({...withPhone(address), saveAddress: true}).then(
        () => dispatch(getAddressesStart()),
        showFailure,
      );
    }
    if (isForBillingToo) {
      const billing = {address_type: AddressTypeEnum.billing_address, same_as_shipping: true} as const;
      dispatch(updateBillingAddress({...withPhone(address), ...billing}));
    }
  };

  const save = async (address: CustomerAddress) => {
    setStatus('saving');
    try {
      await (selectedAddress
        ? changeAddress(address)
        : addAddress({...withPhone(address), saveAddress: false}));
    } catch (error) {
      setStatus('open');
      showFailure(error);
      return;
    }
    setStatus('done');
    void refreshAnswers([addressesKey]);
    if (isShown.current) {
      onCloseModal();
    }
  };

  return {
    status,
    handOver: async (address: CustomerAddress) => (onConfirm ? confirm(address) : save(address)),
    savesToAccount,
    toggleSavesToAccount: () => setSavesToAccount(!savesToAccount),
    isForBillingToo,
    toggleIsForBillingToo: () => setIsForBillingToo(!isForBillingToo),
  };
}

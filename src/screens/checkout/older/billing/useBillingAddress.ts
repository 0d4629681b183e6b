import {useState} from 'react';
import {useSelector} from 'react-redux';

import {hasPlace} from '@/features/checkout/delivery/cartAddress';
import type {CustomerAddress} from '@/models/customer';
import {getAddressesState, getCartInfoState} from '@/state/selectors';

import {fromCart} from '../addresses/fromCart';

/** The billing address: the one selected here, else the cart's, else the default one of the account. */
export function useBillingAddress() {
  const {cart} = useSelector(getCartInfoState);
  const saved = useSelector(getAddressesState);
  const [chosen, setChosen] = useState<CustomerAddress>();
  const ofCart = hasPlace(cart?.billing_address) ? fromCart(cart.billing_address, cart) : undefined;
  return {
    chosen,
    address: chosen ?? ofCart ?? saved.find(({default_billing}) => default_billing === true),
    /** `undefined` returns to the cart's address. */
    setAddress: setChosen,
  };
}

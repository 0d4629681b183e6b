/*
 * Joins the subscriptions, the consent for last pieces on the shelf and the consultant's data into
 * the options sent with an order. The same state is also returned separately for the checkboxes,
 * so what is ticked and what is sent can't differ.
 */
import {useState} from 'react';
import {useSelector} from 'react-redux';

import type {OrderOptions} from '@/features/checkout/placeOrder/orderRequest';
import {useSubscriptions} from '@/features/checkout/summary/useSubscriptions';
import {getAuthInfoState, getCartInfoState, getConsultantModeCustomer} from '@/state/selectors';
import {getReserveLastOnShelf} from '@/utils/cart';

import {consultantCustomer} from './consultantCustomer';

/** State of the checkboxes below the summary, and the fields that they add to the order. */
export function useOrderOptions() {
  const takesLastOnShelf = getReserveLastOnShelf(useSelector(getCartInfoState));
  const signedIn = useSelector(getAuthInfoState)?.customer;
  const client = useSelector(getConsultantModeCustomer);
  const {campaigns, newsletters} = useSubscriptions();
  const [agreesToLastOnShelf, setAgreesToLastOnShelf] = useState(false);

  // Spreading false adds nothing, so agreesToLastOnShelf is absent when the cart doesn't call for
  // it. When it does, an unticked box is sent as false.
  const orderOptions: OrderOptions = {
    newsletters: newsletters.subscribed,
    campaigns: campaigns.subscribed,
    ...(takesLastOnShelf && {agreesToLastOnShelf}),
    consultantCustomer: consultantCustomer(signedIn, client),
  };
  return {
    orderOptions,
    campaigns,
    newsletters,
    takesLastOnShelf,
    agreesToLastOnShelf,
    setAgreesToLastOnShelf,
  };
}

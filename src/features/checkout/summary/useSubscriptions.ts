/*
 * Loads both lists for signed-in customers and gives each its own ticks. Ticks are kept as ids,
 * apart from the loaded choices, and `subscribed` is derived from the offered choices on each
 * render. A ticked choice that is no longer offered therefore drops out of the order.
 */
import {useState} from 'react';
import {useSelector} from 'react-redux';

import {useRequest} from '@/features/requests/useRequest';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Id} from '@/models/common';
import type {NewsletterChoice} from '@/models/customer';
import {getAuthInfoState} from '@/state/selectors';

type Answer = {customer_campaigns: NewsletterChoice[]; customer_newsletters: NewsletterChoice[]};

async function load(query: string) {
  // The query is appended as it is, so it must bring its own question mark.
  const {data} = await orvikAxiosInstance.get<Answer>(`customer-management/customer_newsletters${query}`);
  return data;
}

/**
 * A missing `visible_in_checkout` counts as visible. `filter` makes a new array, so sorting
 * doesn't reorder the loaded answer. With a missing `order` the difference is NaN, and `|| 0`
 * turns that into a tie.
 */
const offeredOf = (choices: NewsletterChoice[] = []) =>
  choices
    .filter(({subscribed, visible_in_checkout}) => !subscribed && visible_in_checkout !== false)
    .sort((one, other) => one.order - other.order || 0);

function useTicks(choices: NewsletterChoice[] | undefined) {
  const [ticked, setTicked] = useState<Id[]>([]);
  const offered = offeredOf(choices);
  return {
    offered,
    isTicked: (id: Id) => ticked.includes(id),
    // From [4, 9], toggling 4 gives [9] and toggling 5 gives [4, 9, 5]. The array is always a new
    // one, as React ignores an unchanged reference.
    toggle: (id: Id) =>
      setTicked(ticked.includes(id) ? ticked.filter(other => other !== id) : [...ticked, id]),
    /** In the format of the order request. */
    subscribed: offered.filter(({id}) => ticked.includes(id)).map(({id}) => ({id, subscribe: true as const})),
  };
}

export type SubscriptionTicks = ReturnType<typeof useTicks>;

/** The newsletters that signed-in customers can subscribe to with their order. Empty when the request fails. */
export function useSubscriptions(query: '?source=checkout' | '' = '?source=checkout') {
  const isSignedIn = useSelector(getAuthInfoState) !== null;
  const {data} = useRequest(['subscriptionsInCheckout', query], () => load(query), {
    isEnabled: isSignedIn,
  });
  return {campaigns: useTicks(data?.customer_campaigns), newsletters: useTicks(data?.customer_newsletters)};
}

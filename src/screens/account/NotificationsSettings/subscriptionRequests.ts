import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Id} from '@/models/common';
import type {NewsletterChoice} from '@/models/customer';

export type SubscriptionKind = 'campaigns' | 'newsletters';

export interface SubscriptionChange {
  kind: SubscriptionKind;
  id: Id;
  subscribe: boolean;
}

export type Subscriptions = Record<SubscriptionKind, NewsletterChoice[]>;

export const subscriptionsKey = ['subscriptions'];

const inOrder = (choices: NewsletterChoice[]) => [...choices].sort((one, other) => one.order - other.order);

/** The campaigns and newsletters that the customer can subscribe to, and the current subscriptions. */
export async function loadSubscriptions(): Promise<Subscriptions> {
  const {data} = await orvikAxiosInstance.get<{
    customer_campaigns: NewsletterChoice[];
    customer_newsletters: NewsletterChoice[];
  }>('customer-management/customer_newsletters?source=account');
  return {campaigns: inOrder(data.customer_campaigns), newsletters: inOrder(data.customer_newsletters)};
}

export const sendSubscription = ({kind, id, subscribe}: SubscriptionChange) =>
  orvikAxiosInstance.put('customer-management/customer', {[kind]: [{subscribe, id}]});

/** The choices after a change. */
export const withChange = (
  held: Subscriptions,
  {kind, id, subscribe}: SubscriptionChange,
): Subscriptions => ({
  ...held,
  [kind]: held[kind].map(choice => (choice.id === id ? {...choice, subscribed: subscribe} : choice)),
});

/** Whether the backend holds a change whose answer was lost. */
export async function findSubscription({kind, id, subscribe}: SubscriptionChange) {
  const choice = (await loadSubscriptions())[kind].find(known => known.id === id);
  return choice?.subscribed === subscribe ? choice : null;
}

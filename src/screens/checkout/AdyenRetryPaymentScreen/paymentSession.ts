import {decodeSegment} from '@/navigation/matchPath';
import type {CardPaymentSession} from '@/platform/cardPayment';

/** What an order is found by in the link for paying it again: the last part of the path. */
export const orderKeyOf = (path: string): string | undefined => {
  const [pathOnly] = path.split(/[?#]/);
  return decodeSegment(pathOnly.split('/').at(-1) ?? '') || undefined;
};

/** The card gateway's session that an address carries. Its values are taken as they stand, still encoded. */
export function sessionIn(address: string): CardPaymentSession | undefined {
  const pairs = [...address.matchAll(/[?&]([^=&#?]+)=([^&#]*)/g)].map(([, name, value]) => [name, value]);
  const {id, sessionData} = Object.fromEntries(pairs) as Partial<CardPaymentSession>;
  return id && sessionData ? {id, sessionData} : undefined;
}

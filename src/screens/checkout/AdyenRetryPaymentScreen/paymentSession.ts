import {decodeSegment} from '@/navigation/matchPath';
import type {CardPaymentSession} from '@/platform/cardPayment';

/** The order's key: the last segment of the link's path. */
export const orderKeyOf = (path: string): string | undefined => {
  const [pathOnly] = path.split(/[?#]/);
  return decodeSegment(pathOnly.split('/').at(-1) ?? '') || undefined;
};

/** The card gateway's session from a link's query. Its values must stay URL-encoded. */
export function sessionIn(address: string): CardPaymentSession | undefined {
  const pairs = [...address.matchAll(/[?&]([^=&#?]+)=([^&#]*)/g)].map(([, name, value]) => [name, value]);
  const {id, sessionData} = Object.fromEntries(pairs) as Partial<CardPaymentSession>;
  return id && sessionData ? {id, sessionData} : undefined;
}

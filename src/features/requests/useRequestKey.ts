import {useSelector} from 'react-redux';

import {getAuthInfoState} from '@/state/selectors';

export type RequestKey = readonly unknown[];

/** For answers that are the same for all customers. */
export const publicKey = (key: RequestKey) => ['public', ...key];

/** The key under which an answer is cached. One customer's answers are never shown to another. */
export function useRequestKey(key: RequestKey, isPublic: boolean) {
  const customerId = useSelector(getAuthInfoState)?.customer?.id;
  return isPublic ? publicKey(key) : [`customer ${customerId ?? '(guest)'}`, ...key];
}

import type {SocialEventParams} from './types';

/** Parts of a cart request that hold phone numbers and voucher codes. */
const PRIVATE_KEYS = ['additional_data', 'related_items'];

/** What of an event's parameters may leave the device. */
export function publicParams(params: SocialEventParams): SocialEventParams {
  return Object.fromEntries(
    Object.entries(params).filter(([key, value]) => !PRIVATE_KEYS.includes(key) && value != null),
  );
}

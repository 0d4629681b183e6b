import type {Id} from '@/models/common';
import type {PlacedOrder} from '@/models/payments';
import {browserTabs} from '@/platform/browserTabs';
import {appStorage} from '@/platform/storage';
import {forgetProductChange} from '@/state/cart/productChanges';

const KEY = 'sentOrder';

/**
 * An order that was sent, but whose number the shopper hasn't seen yet. It is stored on the device, in case
 * the app is closed or reloaded.
 */
export type KeptOrder = {
  /** Null for a guest's order. */
  customerId: Id | null;
  /** `increment_id` is empty until the shop has answered. The addresses aren't kept. */
  order: PlacedOrder;
  /** Placed by a consultant. */
  isForClient: boolean;
  /** The shopper still has to pay it, on a payment page or in the card gateway's form. */
  isUnpaid: boolean;
  /** In ms since 1970, by the device's clock. */
  sentAt: number;
};

/** Tabs of one browser share the kept order: while one of them sends it, the others wait. */
export const withoutOtherTabs = <Result>(task: () => Promise<Result>): Promise<Result> =>
  browserTabs.alone('sentOrder', task);

export function keepOrder(kept: KeptOrder) {
  forgetProductChange();
  appStorage.set(
    KEY,
    JSON.stringify({...kept, order: {...kept.order, billing_address: {}, shipping_address: undefined}}),
  );
}

/** Call it when the shopper sees the order's number, or when the order wasn't placed. */
export const forgetOrder = () => appStorage.remove(KEY);

export function keptOrder(): KeptOrder | undefined {
  try {
    return JSON.parse(appStorage.getString(KEY) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

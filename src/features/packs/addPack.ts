import {type FailedAddition, sendAddition} from '@/features/cart/changes/sendAddition';
import type {BundleMember} from '@/models/product';

/**
 * Adds the products of a pack to the cart one by one, and continues after a failure. Resolves with the failures.
 */
export async function addPack(members: readonly BundleMember[], sellerId: number): Promise<FailedAddition[]> {
  const failures: FailedAddition[] = [];
  for (const {sku} of members) {
    const outcome = await sendAddition({sku, quantity: 1, seller_id: sellerId});
    if (!('answer' in outcome)) {
      failures.push(outcome);
    }
  }
  return failures;
}

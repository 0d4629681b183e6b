import {failureMessage} from '@/gateway/failureMessage';
import {hasStatus} from '@/gateway/hasStatus';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import type {Id} from '@/models/common';

const REFUSED = 409;

/** Resolves with the reason why the customer can't review the product, or with an empty text. */
export async function getUserEligibleForPosting(sku: string, productId: Id): Promise<string> {
  try {
    await Services.reviewService.checkEligibility(sku, productId);
    return '';
  } catch (error) {
    const refusal = hasStatus(error, REFUSED) ? failureMessage(error) : undefined;
    return refusal ?? t('general:serviceUnavailable');
  }
}

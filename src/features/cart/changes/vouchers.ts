import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {failureMessage} from '@/gateway/failureMessage';
import {isUnanswered} from '@/gateway/isUnanswered';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import {changeCart, LateAnswerError} from '@/state/cart/changeCart';

import {changeWholeCart} from './changeWholeCart';
import {getAppliedVouchers} from '../CartVouchers/voucherLists';
import {currentCart} from '../model/currentCart';

// These responses don't contain the cart, so it is reloaded afterwards.

const WRONG_FORMAT = 'Format voucher invalid';

function showVoucherRefusal(error: unknown, coupon: string) {
  const notAdded = t('basket:vouchers:addVoucherError');
  const message = failureMessage(error, notAdded);
  if (message) {
    addMessage(message === WRONG_FORMAT ? t('basket:vouchers:codeInvalid') : message);
    return;
  }
  const isUnknown = isUnanswered(error) || error instanceof LateAnswerError;
  // The request may have succeeded although its response was lost: the reloaded cart tells.
  const applied = getAppliedVouchers(currentCart()?.coupons).map(code => code.toLowerCase());
  if (isUnknown && !applied.includes(coupon.toLowerCase())) {
    addMessage(notAdded);
  }
}

/** Applies a voucher's code as it was typed. */
export const addVoucher = (coupon: string): Promise<boolean> =>
  changeWholeCart(
    () => changeCart(() => Services.vouchersService.addVoucher({coupon})),
    error => showVoucherRefusal(error, coupon),
  );

/** Removes a code, given as the cart returns it. Failures are silent: the code stays in the list. */
export const deleteVoucher = (coupon: string): Promise<boolean> =>
  changeWholeCart(
    () => changeCart(() => Services.vouchersService.deleteVoucher({data: {coupon}})),
    () => undefined,
  );

import {isAxiosError, isCancel} from 'axios';

import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {failureMessage} from '@/gateway/failureMessage';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import {changeCart, LateAnswerError} from '@/state/cart/changeCart';

import {changeWholeCart} from './cartWideChange';
import {getAppliedVouchers} from './CartVouchers/voucherLists';
import {presentCart} from './presentCart';

// The shop answers these without a cart, which is read after them.

const WRONG_FORMAT = 'Format voucher invalid';

const isUnanswered = (error: unknown) =>
  error instanceof LateAnswerError || (isAxiosError(error) && !error.response && !isCancel(error));

function showVoucherRefusal(error: unknown, coupon: string) {
  const notAdded = t('basket:vouchers:addVoucherError');
  const message = failureMessage(error, notAdded);
  if (message) {
    addMessage(message === WRONG_FORMAT ? t('basket:vouchers:codeInvalid') : message);
  } else if (isUnanswered(error) && !getAppliedVouchers(presentCart()?.coupons).includes(coupon)) {
    // Only the answer may have been lost. The cart, which was read since, knows.
    addMessage(notAdded);
  }
}

/** Applies a voucher's code as it was typed. */
export const addVoucher = (coupon: string): Promise<boolean> =>
  changeWholeCart(
    () => changeCart(() => Services.vouchersService.addVoucher({coupon})),
    error => showVoucherRefusal(error, coupon),
  );

/** Takes a code away as the cart spells it. A failure shows nothing: the code stays in the list. */
export const deleteVoucher = (coupon: string): Promise<boolean> =>
  changeWholeCart(
    () => changeCart(() => Services.vouchersService.deleteVoucher({data: {coupon}})),
    () => undefined,
  );

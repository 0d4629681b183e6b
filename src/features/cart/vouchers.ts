import {isAxiosError} from 'axios';

import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {failureMessage} from '@/gateway/failureMessage';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import {changeCart} from '@/state/cart/changeCart';

import {changeWholeCart} from './cartWideChange';

// The shop answers these without a cart, which is read after them.

const WRONG_FORMAT = 'Format voucher invalid';

function showVoucherRefusal(error: unknown) {
  if (isAxiosError(error)) {
    const message = failureMessage(error);
    addMessage(
      message === WRONG_FORMAT
        ? t('basket:vouchers:codeInvalid')
        : (message ?? t('basket:vouchers:addVoucherError')),
    );
  }
}

/** Applies a voucher's code as it was typed. */
export const addVoucher = (coupon: string): Promise<boolean> =>
  changeWholeCart(() => changeCart(() => Services.vouchersService.addVoucher({coupon})), showVoucherRefusal);

/** Takes a code away as the cart spells it. A failure shows nothing: the code stays in the list. */
export const deleteVoucher = (coupon: string): Promise<boolean> =>
  changeWholeCart(
    () => changeCart(() => Services.vouchersService.deleteVoucher({data: {coupon}})),
    () => undefined,
  );

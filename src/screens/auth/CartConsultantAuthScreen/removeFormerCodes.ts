import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {getAppliedVouchers} from '@/features/cart/CartVouchers/voucherLists';
import {currentCart} from '@/features/cart/model/currentCart';
import {Services} from '@/gateway/services/Services';
import {changeCart} from '@/state/cart/changeCart';

const appliedCodes = () => getAppliedVouchers(currentCart()?.coupons);

/**
 * Removes the former client's codes from the cart: the next client would pay with the other's gift card. Resolves with
 * false if the cart still has them.
 */
export async function removeFormerCodes(): Promise<boolean> {
  const codes = appliedCodes();
  for (const coupon of codes) {
    // A failure shows in the cart, which is up to date afterwards.
    await changeCart(() => Services.vouchersService.deleteVoucher({data: {coupon}})).catch(() => undefined);
  }
  const isDone = appliedCodes().length === 0;
  if (!isDone) {
    addMessage('Codurile clientului anterior nu au putut fi scoase din cos. Te rugam sa reincerci.', 'error');
  } else if (codes.length > 0) {
    addMessage(`Codurile clientului anterior au fost scoase din cos: ${codes.join(', ')}`, 'info');
  }
  return isDone;
}

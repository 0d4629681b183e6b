/*
 * Adds vouchers to the cart and takes them out again. The cart stores the codes as typed, and the
 * vouchers behind them are looked up in the world for the customer's account. Both routes answer
 * with the redrawn cart and a message.
 */
import type {FastifyInstance} from 'fastify';

import {cartAnswer, cartOf} from './cartAnswers';
import {refuse} from '../../core/refusals';
import {bodyRecord, bodyText} from '../../core/requests';
import {typedText} from '../../core/typedFields';
import type {World} from '../../world/World';

export function registerCoupons(app: FastifyInstance, world: World) {
  app.post('/checkout/cart/coupon', async request => {
    const cart = cartOf(request, world);
    const code = typedText(bodyRecord(request), 'coupon', {}, 'Format voucher invalid').trim();
    const account = world.accounts.find(cart.customerId);
    const voucher = world.vouchers.usable(code, account);
    // Compares the vouchers found and not the codes, so EXTRA5 is refused when extra5 is already
    // applied.
    if (cart.coupons.some(applied => world.vouchers.find(applied, account) === voucher)) {
      throw refuse(400, 'Voucherul este deja aplicat.');
    }
    cart.coupons.push(code);
    return cartAnswer(cart, world, 'Voucherul a fost aplicat.');
  });

  app.delete('/checkout/cart/coupon', async request => {
    const cart = cartOf(request, world);
    const code = bodyText(bodyRecord(request), 'coupon');
    // Here the text itself must match: a code typed in other letters than the stored one is not
    // found.
    if (!cart.coupons.includes(code)) {
      throw refuse(400, 'Voucherul nu este aplicat.');
    }
    cart.coupons = cart.coupons.filter(applied => applied !== code);
    return cartAnswer(cart, world, 'Voucherul a fost scos din coș.');
  });
}

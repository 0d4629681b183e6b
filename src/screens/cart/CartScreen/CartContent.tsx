/*
 * Lays out the cards of the cart screen from top to bottom and decides which of them apply. The
 * decisions rest on two facts, whether the cart is empty and whether a consultant is signed in,
 * and on fields of the cart itself. Some cards get no cart passed to them.
 */
import {useSelector} from 'react-redux';

import {editionConfig} from '@/config/editionConfig';
import {CartDonation} from '@/features/cart/CartDonation/CartDonation';
import {Vouchers} from '@/features/cart/CartVouchers/Vouchers';
import {CartMessages} from '@/features/cart/messages/CartMessages';
import {isCartEmpty} from '@/features/cart/model/cartContents';
import {SummaryTaxes} from '@/features/cart/totals/SummaryTaxes';
import {FreeDeliveryInfo} from '@/features/delivery/FreeDeliveryInfo';
import {isConsultant} from '@/features/session/staff';
import type {Cart} from '@/models/cart';
import {getAuthInfoState} from '@/state/selectors';

import {canTakeDonation} from './canTakeDonation';
import {CartCredit} from './CartCredit';
import {CartVendor} from './CartVendor';
import {ContactCallCenter} from './ContactCallCenter';
import {FreeDeliveryOnValue} from './FreeDeliveryOnValue';
import {SaveForLaterProducts} from './SaveForLaterProducts/SaveForLaterProducts';

/** The screen's content. An empty cart still shows the saved items. */
export function CartContent({cart}: {cart: Cart | null}) {
  // A consultant sees neither the donation nor the call center card.
  const isForClient = isConsultant(useSelector(getAuthInfoState)?.customer);
  // Also has to be true for a null cart, because `cart!` below relies on it.
  const isEmpty = isCartEmpty(cart);

  // The two delivery cards exclude each other: the promotion wins, and the progress towards free
  // delivery needs a message to be shown. The saved items have no condition here, which is why
  // they remain when the cart is empty.
  return (
    <>
      {cart && <CartCredit total={cart.total} />}
      <CartMessages cart={cart} />
      {Boolean(cart?.has_freeshipping_promo) && <FreeDeliveryInfo />}
      {!cart?.has_freeshipping_promo && !!cart?.shipping_tax_progress?.message && (
        <FreeDeliveryOnValue shipping_tax_progress={cart.shipping_tax_progress} />
      )}
      <CartVendor />
      {!isEmpty && <SummaryTaxes />}
      {!isEmpty && editionConfig.featureFlags.cartAddVoucher && <Vouchers cartInfo={cart!} />}
      {!isForClient && canTakeDonation(cart) && <CartDonation />}
      <SaveForLaterProducts isCartEmpty={isEmpty} />
      {!isEmpty && !isForClient && <ContactCallCenter />}
    </>
  );
}

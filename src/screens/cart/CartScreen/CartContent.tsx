import {useSelector} from 'react-redux';

import {editionConfig} from '@/config/editionConfig';
import {isCartEmpty} from '@/features/cart/model/cartContents';
import {canTakeDonation} from '@/features/cart/CartDonation/canTakeDonation';
import {CartDonation} from '@/features/cart/CartDonation/CartDonation';
import {CartMessages} from '@/features/cart/messages/CartMessages';
import {CartVendor} from '@/features/cart/CartVendor/CartVendor';
import {Vouchers} from '@/features/cart/CartVouchers/Vouchers';
import {SaveForLaterProducts} from '@/features/cart/SaveForLaterProducts/SaveForLaterProducts';
import {SummaryTaxes} from '@/features/cart/totals/SummaryTaxes';
import {FreeDeliveryInfo} from '@/features/product/delivery/FreeDeliveryInfo';
import {FreeDeliveryOnValue} from '@/features/product/delivery/FreeDeliveryOnValue';
import {isConsultant} from '@/features/session/staff';
import type {Cart} from '@/models/cart';
import {getAuthInfoState} from '@/state/selectors';

import {CartCredit} from './CartCredit';
import {ContactCallCenter} from './ContactCallCenter';

/** The screen's content. An empty cart still shows the saved items. */
export function CartContent({cart}: {cart: Cart | null}) {
  const isForClient = isConsultant(useSelector(getAuthInfoState)?.customer);
  const isEmpty = isCartEmpty(cart);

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

import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {editionConfig} from '@/config/editionConfig';
import {isCartEmpty} from '@/features/cart/cartContents';
import {canTakeDonation} from '@/features/cart/CartDonation/canTakeDonation';
import {CartDonation} from '@/features/cart/CartDonation/CartDonation';
import {CartVendor} from '@/features/cart/CartVendor/CartVendor';
import {Vouchers} from '@/features/cart/CartVouchers/Vouchers';
import {SaveForLaterProducts} from '@/features/cart/SaveForLaterProducts/SaveForLaterProducts';
import {ToastCart} from '@/features/cart/ToastCart/ToastCart';
import {SummaryTaxes} from '@/features/cart/totals/SummaryTaxes';
import {useClosableMessages} from '@/features/cart/useClosableMessages';
import {FreeDeliveryInfo} from '@/features/product/delivery/FreeDeliveryInfo';
import {FreeDeliveryOnValue} from '@/features/product/delivery/FreeDeliveryOnValue';
import type {Cart} from '@/models/cart';
import {getAuthInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';

import {CartCredit} from './CartCredit';
import {ContactCallCenter} from './ContactCallCenter';

/** The cart from top to bottom. An empty one is shown for what was saved for later. */
export function CartContent({cart}: {cart: Cart | null}) {
  const isConsultant = Boolean(useSelector(getAuthInfoState)?.customer.sales_consultant_id);
  const isEmpty = isCartEmpty(cart);
  // An answer without a list of messages doesn't take back what the one before has said.
  const [speaker, setSpeaker] = useState(cart);
  if (speaker !== cart && (!cart || cart.messages)) {
    setSpeaker(cart);
  }
  const {messages, close} = useClosableMessages(speaker);

  return (
    <>
      {cart && <CartCredit total={cart.total} />}
      {messages.length > 0 && (
        <View style={styles.messages}>
          {messages.map((message, position) => (
            <ToastCart key={position} message={message} onRemove={() => close(message)} />
          ))}
        </View>
      )}
      {Boolean(cart?.has_freeshipping_promo) && <FreeDeliveryInfo />}
      {!cart?.has_freeshipping_promo && !!cart?.shipping_tax_progress?.message && (
        <FreeDeliveryOnValue shipping_tax_progress={cart.shipping_tax_progress} />
      )}
      <CartVendor />
      {!isEmpty && <SummaryTaxes />}
      {!isEmpty && editionConfig.featureFlags.cartAddVoucher && <Vouchers cartInfo={cart!} />}
      {!isConsultant && canTakeDonation(cart) && <CartDonation />}
      <SaveForLaterProducts isCartEmpty={isEmpty} />
      {!isEmpty && !isConsultant && <ContactCallCenter />}
    </>
  );
}

const styles = StyleSheet.create({messages: {gap: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE}});

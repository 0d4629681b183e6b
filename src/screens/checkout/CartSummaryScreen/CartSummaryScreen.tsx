/*
 * Shows the cart one last time and places the order. The button takes one of two paths: if there
 * are gateway methods, the card payment is mounted beside the step, otherwise the order is sent
 * directly, and both get the same orderOptions. After that, the store's orderStage decides what is
 * visible: 'unclear' swaps the whole step for a notice, and any other value except null puts the
 * loader on. Meanwhile useChoicesOfCart keeps the selection that the summary reads in line with
 * the cart.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {Screen} from '@/components/Screen/Screen';
import {VMAnimatedLoader} from '@/components/VMAnimatedLoader/VMAnimatedLoader';
import {EmptyCart} from '@/features/cart/EmptyCart';
import {isCartEmpty, isVirtualCart} from '@/features/cart/model/cartContents';
import {SummaryTaxes} from '@/features/cart/totals/SummaryTaxes';
import {CheckoutStep} from '@/features/checkout/CheckoutStep';
import {OrderCardPayment} from '@/features/checkout/payment/OrderCardPayment';
import {sendOrder} from '@/features/checkout/placeOrder/sendOrder';
import {UnclearOrder} from '@/features/checkout/placeOrder/UnclearOrder';
import {useStayWhileSending} from '@/features/checkout/placeOrder/useStayWhileSending';
import {GDPRAgreement} from '@/features/checkout/summary/GDPRAgreement';
import {SummaryCheckboxes} from '@/features/checkout/summary/SummaryCheckboxes';
import {t} from '@/i18n';
import {getCartInfoState, getCartSelection} from '@/state/selectors';

import {CartSummaryBilling} from './CartSummaryBilling';
import {CartSummaryDelivery} from './CartSummaryDelivery';
import {CartSummaryPayments} from './CartSummaryPayments';
import {SummaryProducts} from './SummaryProducts';
import {useChoicesOfCart} from './useChoicesOfCart';
import {useGatewayMethods} from './useGatewayMethods';
import {useOrderOptions} from './useOrderOptions';

/** The last checkout step: a summary with the button to order. */
export function CartSummaryScreen() {
  const {cart, orderStage} = useSelector(getCartInfoState);
  const {deliveryMethod, billingMethod} = useSelector(getCartSelection);
  // Everything except orderOptions goes to SummaryCheckboxes as props, so a field added to the
  // hook's result arrives there too.
  const {orderOptions, ...choices} = useOrderOptions();
  const gatewayMethods = useGatewayMethods();
  /** Set while the card gateway's form is open, because the cart is emptied before the form closes. */
  const [payingWith, setPayingWith] = useState<object>();
  const stayWhileSending = useStayWhileSending();
  useChoicesOfCart();

  const isVirtual = isVirtualCart(cart);
  // A virtual cart is complete with a billing address and a payment method; any other cart with
  // just these two stays blocked until it has a shipping address. Without a cart the result is
  // false.
  const isComplete = Boolean(
    cart?.billing_address && cart.payment_method && (isVirtual || cart.shipping_address),
  );
  const send = () => {
    if (gatewayMethods) {
      // Keeps the methods of this moment. gatewayMethods depends on the cart's payment code and
      // becomes undefined once the cart is gone, which would otherwise unmount the form in the
      // middle of a payment.
      setPayingWith(gatewayMethods);
    } else {
      void sendOrder(orderOptions);
    }
  };

  const title = t('basket:checkout:titleStep5');
  // This stage isn't null either, so the loader has to exclude it or it would run over the notice.
  const isUnclear = orderStage === 'unclear';
  // The card payment stays outside the branch, so a change to 'unclear' doesn't unmount it.
  // EmptyCart needs a null orderStage: a cart that is emptied during an order leaves the step
  // blank instead of announcing an empty cart.
  return (
    <View style={styles.screen}>
      {isUnclear ? (
        <Screen title={title} testID="CartSummaryScreen" headerProps={{showSearchIcon: false}}>
          <UnclearOrder />
        </Screen>
      ) : (
        <CheckoutStep
          title={title}
          testID="CartSummaryScreen"
          progress={1}
          canGoOn={isComplete}
          nextText={t('basket:checkout:sendOrder')}
          nextTestID="Summary/SendOrder"
          onNext={send}
          onBack={stayWhileSending}
        >
          {isCartEmpty(cart) ? (
            orderStage === null && <EmptyCart />
          ) : (
            <>
              <SummaryProducts />
              <SummaryTaxes />
              {!isVirtual && (deliveryMethod.address || deliveryMethod.store) && <CartSummaryDelivery />}
              {billingMethod.address && <CartSummaryBilling />}
              <CartSummaryPayments />
              <SummaryCheckboxes {...choices} />
              <GDPRAgreement />
            </>
          )}
        </CheckoutStep>
      )}
      <VMAnimatedLoader active={orderStage !== null && !isUnclear} />
      {payingWith && (
        <OrderCardPayment
          paymentMethods={payingWith}
          orderOptions={orderOptions}
          onClosed={() => setPayingWith(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});

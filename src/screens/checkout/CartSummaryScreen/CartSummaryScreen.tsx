import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {VMAnimatedLoader} from '@/components/VMAnimatedLoader/VMAnimatedLoader';
import {isVirtualCart} from '@/features/cart/cartContents';
import {type OrderWishes, sendOrder} from '@/features/cart/sendOrder';
import {SummaryTaxes} from '@/features/cart/totals/SummaryTaxes';
import {CheckoutStep} from '@/features/checkout/CheckoutStep';
import {consultantCustomer} from '@/features/order/consultantCustomer';
import {GDPRAgreement} from '@/features/order/GDPRAgreement';
import {SummaryCheckboxes} from '@/features/order/SummaryCheckboxes';
import {TickRow} from '@/features/order/TickRow';
import {useSubscriptions} from '@/features/order/useSubscriptions';
import {OrderCardPayment} from '@/features/payment/OrderCardPayment';
import {useGatewayMethods} from '@/features/payment/useGatewayMethods';
import {t} from '@/i18n';
import {
  getAuthInfoState,
  getCartInfoState,
  getCartSelection,
  getConsultantModeCustomer,
} from '@/state/selectors';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {getReserveLastOnShelf} from '@/utils/cart';

import {CartSummaryBilling} from './CartSummaryBilling';
import {CartSummaryDelivery} from './CartSummaryDelivery';
import {CartSummaryPayments} from './CartSummaryPayments';
import {SummaryProducts} from './SummaryProducts';
import {useChoicesOfCart} from './useChoicesOfCart';

/** The order as it will be sent. */
export function CartSummaryScreen() {
  const cartInfo = useSelector(getCartInfoState);
  const {cart, orderStage} = cartInfo;
  const {deliveryMethod, billingMethod} = useSelector(getCartSelection);
  const signedIn = useSelector(getAuthInfoState)?.customer;
  const client = useSelector(getConsultantModeCustomer);
  const {campaigns, newsletters} = useSubscriptions();
  const [agreesToLastOnShelf, setAgreesToLastOnShelf] = useState(false);
  const gatewayMethods = useGatewayMethods();
  /** While the card gateway's form is open. The cart that offered them is empty by the time it closes. */
  const [payingWith, setPayingWith] = useState<object>();
  useChoicesOfCart();

  const takesLastOnShelf = getReserveLastOnShelf(cartInfo);
  const wishes: OrderWishes = {
    newsletters: newsletters.subscribed,
    campaigns: campaigns.subscribed,
    ...(takesLastOnShelf && {agreesToLastOnShelf}),
    consultantCustomer: consultantCustomer(signedIn, client),
  };
  const isVirtual = isVirtualCart(cart);
  const isComplete = Boolean(
    cart?.billing_address && cart.payment_method && (isVirtual || cart.shipping_address),
  );

  return (
    <View style={styles.screen}>
      <CheckoutStep
        title={t('basket:checkout:titleStep5')}
        testID="CartSummaryScreen"
        progress={1}
        canGoOn={isComplete}
        nextText={t('basket:checkout:sendOrder')}
        nextTestID="Summary/SendOrder"
        onNext={() => {
          if (gatewayMethods) {
            setPayingWith(gatewayMethods);
          } else {
            void sendOrder(wishes);
          }
        }}
        // What becomes of an order on its way is seen here.
        onBack={() => orderStage === 'sending'}
      >
        <SummaryProducts />
        <SummaryTaxes />
        {!isVirtual && (deliveryMethod.address || deliveryMethod.store) && <CartSummaryDelivery />}
        {billingMethod.address && <CartSummaryBilling />}
        <CartSummaryPayments />
        {takesLastOnShelf && (
          <View style={styles.notice}>
            <TickRow
              isTicked={agreesToLastOnShelf}
              testID="Summary/LastOnShelf"
              onToggle={() => setAgreesToLastOnShelf(!agreesToLastOnShelf)}
            >
              <Text variant="body">Am luat la cunostinta ca voi achizitiona produse expuse in magazin.</Text>
            </TickRow>
          </View>
        )}
        <SummaryCheckboxes campaigns={campaigns} newsletters={newsletters} />
        <GDPRAgreement />
      </CheckoutStep>
      <VMAnimatedLoader active={orderStage !== null} />
      {payingWith && (
        <OrderCardPayment
          paymentMethods={payingWith}
          wishes={wishes}
          onOrdered={() => undefined}
          onClosed={() => setPayingWith(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  notice: {paddingHorizontal: DEFAULT_SIZE},
});

import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {Screen} from '@/components/Screen/Screen';
import {VMAnimatedLoader} from '@/components/VMAnimatedLoader/VMAnimatedLoader';
import {EmptyCart} from '@/features/cart/EmptyCart';
import {isCartEmpty} from '@/features/cart/model/cartContents';
import {BasketItemVendors} from '@/features/cart/older/BasketItemVendors';
import {CheckoutStep} from '@/features/checkout/CheckoutStep';
import {OrderCardPayment} from '@/features/checkout/payment/OrderCardPayment';
import {UnclearOrder} from '@/features/checkout/placeOrder/UnclearOrder';
import {useStayWhileSending} from '@/features/checkout/placeOrder/useStayWhileSending';
import {GDPRAgreement} from '@/features/checkout/summary/GDPRAgreement';
import {SummaryCheckboxes} from '@/features/checkout/summary/SummaryCheckboxes';
import {whileLoading} from '@/features/requests/whileLoading';
import {t} from '@/i18n';
import {getCartInfoState} from '@/state/selectors';

import {useSavedAddresses} from './addresses/useSavedAddresses';
import {AccountForm} from './order/AccountForm';
import {OrderChoices} from './order/OrderChoices';
import {useOlderOrder} from './order/useOlderOrder';
import {VMOrderSummaryTaxes} from './order/VMOrderSummaryTaxes';
import {useCartMethods} from './useCartMethods';

/** The review step of the older checkout, with the button to order. */
export function CheckoutStep5() {
  const {cart, orderStage} = useSelector(getCartInfoState);
  const order = useOlderOrder();
  /** Ordering is disabled while a change is being posted. */
  const [isChanging, setIsChanging] = useState(false);
  const stayWhileSending = useStayWhileSending();
  useSavedAddresses();
  useCartMethods();

  const change = (post: () => Promise<boolean>) => {
    setIsChanging(true);
    void whileLoading(async () => {
      await post();
    }).then(() => setIsChanging(false));
  };

  const title = t('basket:checkout:titleStep5');
  const isUnclear = orderStage === 'unclear';
  return (
    <View style={styles.screen}>
      {isUnclear ? (
        <Screen title={title} testID="CheckoutStep5" headerProps={{showSearchIcon: false}}>
          <UnclearOrder />
        </Screen>
      ) : (
        <CheckoutStep
          title={title}
          testID="CheckoutStep5"
          progress={0.8}
          canGoOn={order.canSend && !isChanging}
          nextText={t('basket:checkout:sendOrder')}
          nextTestID="Summary/SendOrder"
          onNext={order.send}
          onBack={stayWhileSending}
        >
          {!cart || isCartEmpty(cart) ? (
            orderStage === null && <EmptyCart />
          ) : (
            <>
              <BasketItemVendors />
              <VMOrderSummaryTaxes cart={cart} />
              {order.asksForPhone && <AccountForm control={order.control} />}
              <OrderChoices cart={cart} change={change} />
              <GDPRAgreement />
              <SummaryCheckboxes {...order.ticks} />
            </>
          )}
        </CheckoutStep>
      )}
      <VMAnimatedLoader active={orderStage !== null && !isUnclear} />
      {order.payment && <OrderCardPayment {...order.payment} />}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});

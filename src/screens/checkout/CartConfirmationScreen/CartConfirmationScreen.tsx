import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import {Platform, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {Screen} from '@/components/Screen/Screen';
import {VMAnimatedLoader} from '@/components/VMAnimatedLoader/VMAnimatedLoader';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {FootPrintsAI} from '@/features/ads/FootPrintsAI';
import {useAdsSwitch} from '@/features/ads/useAdsSwitch';
import {isOrderPaid} from '@/features/checkout/placeOrder/findOrder';
import {forgetOrder} from '@/features/checkout/placeOrder/keptOrder';
import {leaveOrder} from '@/features/checkout/placeOrder/leaveOrder';
import {OrderNumber} from '@/features/checkout/placeOrder/OrderNumber';
import type {PaymentOutcome} from '@/features/payment/paymentPages';
import {t} from '@/i18n';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {ScreenRoutes, TabRoutes} from '@/navigation/routes';
import {retailMedia} from '@/platform/retailMedia';
import type {WebViewHandle} from '@/platform/webView';
import {setAdyenResultData} from '@/state/cart/actions';
import {resetCartSelection} from '@/state/cartSelection/actions';
import {setOrderId} from '@/state/general/actions';
import {getAuthInfoState, getCartInfoState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {isPaymentUnfinished} from './isPaymentUnfinished';
import {OneyPaymentForm} from './OneyPaymentForm';
import {OrderWithoutNumber} from './OrderWithoutNumber';
import {PaymentError} from './PaymentError';
import {PaymentForm} from './PaymentForm';
import {paymentPageOf} from './paymentPageOf';
import {reportOrder} from './reportOrder';
import {SuccessOrder} from './SuccessOrder';

/** The payment page of an order, if it has one, and then the confirmation. */
export function CartConfirmationScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const insets = useSafeAreaInsets();
  const countsImpressions = useAdsSwitch();
  const customer = useSelector(getAuthInfoState)?.customer;
  const {adyenResultData} = useSelector(getCartInfoState);
  const {
    order: newOrder,
    form_data,
    adyenResultCode,
    storeConsultantMode,
    isCustomersOrder = false,
    // A parameter and no state, because the browser's Forward button mounts the screen again.
    paymentOutcome: outcome,
  } = useRouteParams<'CartConfirmationScreen'>() ?? {};
  const order = newOrder ?? adyenResultData?.order;
  /** The shopper has left the payment page, and the shop is asked whether the order is paid all the same. */
  const [isLeaving, setIsLeaving] = useState(false);
  /** The payment page may report its end while the shop is asked. */
  const hasEnded = useRef(false);
  const view = useRef<WebViewHandle>(null);
  const page = outcome ? undefined : paymentPageOf(newOrder?.payment_method.payment_code, form_data);

  const begin = useEffectEvent(() => {
    dispatch(resetCartSelection());
    if (newOrder?.increment_id) {
      reportOrder(newOrder, customer);
      dispatch(setOrderId(newOrder.increment_id));
    }
  });
  useEffect(() => begin(), []);
  const showsNumber = page === undefined;
  // A layout effect, because the shopper may leave the page before a busy browser runs the others.
  useLayoutEffect(() => {
    if (showsNumber) {
      forgetOrder();
    }
  }, [showsNumber]);

  if (page) {
    const end = (paymentOutcome: PaymentOutcome) => {
      hasEnded.current = true;
      navigation.setParams({paymentOutcome});
      const isCalledUnfinished =
        navigation.getState().routes.at(-1)?.name === ScreenRoutes.UnfinishedPaymentScreen;
      // In browsers `forgetPages` goes back.
      if (isCalledUnfinished && Platform.OS !== 'web') {
        navigation.goBack();
      }
    };
    const leave = async () => {
      setIsLeaving(true);
      const isPaid = await isOrderPaid(newOrder?.increment_id ?? '');
      setIsLeaving(false);
      if (isPaid) {
        view.current?.forgetPages();
        end('succeeded');
      } else if (!hasEnded.current && navigation.isFocused()) {
        navigation.navigate(ScreenRoutes.UnfinishedPaymentScreen, {isUnclear: isPaid === undefined});
      }
    };
    return (
      <>
        {'form' in page ? (
          <PaymentForm formData={page.form} view={view} onLeave={() => void leave()} onEnd={end} />
        ) : (
          <OneyPaymentForm redirectUrl={page.url} view={view} onLeave={() => void leave()} onEnd={end} />
        )}
        <VMAnimatedLoader active={isLeaving} />
      </>
    );
  }
  return (
    <Screen title="Comanda ta" testID="CartConfirmationScreen" header={null}>
      <ScrollView
        contentContainerStyle={[styles.content, {paddingTop: insets.top + MEDIUM_SIZE}]}
        onScroll={countsImpressions ? ({nativeEvent}) => retailMedia.reportScroll(nativeEvent) : undefined}
        scrollEventThrottle={16}
      >
        {order?.increment_id === '' && <OrderWithoutNumber />}
        {order?.increment_id !== '' &&
          (outcome === 'failed' ? (
            <>
              <PaymentError />
              {order && <OrderNumber>{order.increment_id}</OrderNumber>}
              <Text variant="lead" style={styles.text}>
                {t('basket:checkout:unfinishedPayment:accessLink')}
              </Text>
            </>
          ) : (
            <SuccessOrder
              order={order}
              isGuest={!isCustomersOrder && !customer}
              consultantStoreMode={storeConsultantMode}
              isSuccessPayment={!isPaymentUnfinished(order, adyenResultCode)}
            />
          ))}
        <View style={styles.ads} onLayout={({nativeEvent}) => retailMedia.reportLayout(nativeEvent.layout)}>
          <FootPrintsAI />
        </View>
      </ScrollView>
      <VMBottomActionArea
        insets={insets}
        primaryButton={t('basket:checkout:backToHomepage')}
        primaryButtonAccessibilityLabel="Confirmation/Home"
        onPressPrimaryButton={() => {
          dispatch(setAdyenResultData(null));
          leaveOrder(TabRoutes.HomeTab);
        }}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  // Space for the button, which covers the end of the content.
  content: {alignItems: 'center', gap: MEDIUM_SIZE, paddingHorizontal: DEFAULT_SIZE, paddingBottom: 120},
  text: {textAlign: 'center'},
  ads: {alignSelf: 'stretch'},
});

/*
 * Tells the shopper that the order is placed although its payment is unfinished or unknown, and
 * leads away from the checkout. On mount it first forgets the kept order and shortly afterwards
 * asks whether to prompt for a rating. Back and the button both go through leaveOrder: back leads
 * home, while the button leads to the account tab for a signed-in shopper and home for a guest.
 */
import {useEffect, useLayoutEffect} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {Screen} from '@/components/Screen/Screen';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {forgetOrder} from '@/features/checkout/placeOrder/keptOrder';
import {leaveOrder} from '@/features/checkout/placeOrder/leaveOrder';
import {OrderNumber} from '@/features/checkout/placeOrder/OrderNumber';
import {t} from '@/i18n';
import {useRouteParams} from '@/navigation/routeParams';
import {TabRoutes} from '@/navigation/routes';
import {getAuthInfoState, getOrderId} from '@/state/selectors';
import {isOneUI7OrAbove} from '@/theme/deviceMetrics';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {checkRatingEligibility} from './checkRatingEligibility';

/** Delay of the rating prompt in ms, so that the screen is seen first. */
const ELIGIBILITY_DELAY = 150;

/**
 * Shared by back and the guest's button, so that both leave the order in the same way.
 */
const goHome = () => leaveOrder(TabRoutes.HomeTab);

/**
 * Used when the outcome of the payment isn't known. It therefore confirms the order only, and
 * announces an email with a link for another attempt in case the payment failed.
 */
const UNCLEAR =
  'Comanda a fost plasata cu succes, insa nu stim inca daca plata a fost finalizata. Daca nu, un link de reincercare a platii va fi trimis catre adresa ta de email in urmatoarele ore.';

/** Shown after the shopper has left an order's payment page. */
export function UnfinishedPaymentScreen() {
  // Opened without parameters, the screen reports the payment as unfinished, not as unclear.
  const {isUnclear = false} = useRouteParams<'UnfinishedPaymentScreen'>() ?? {};
  const insets = useSafeAreaInsets();
  const isSignedIn = useSelector(getAuthInfoState) !== null;
  // May be null, in which case the number is left out and the rest of the screen still shows.
  const orderNumber = useSelector(getOrderId);

  // A layout effect, because the shopper may leave the page before a busy browser runs the others.
  useLayoutEffect(() => forgetOrder(), []);
  useEffect(() => {
    const asking = setTimeout(() => void checkRatingEligibility(), ELIGIBILITY_DELAY);
    // Leaving within the 150 ms cancels the request. Once it has been sent, leaving no longer
    // stops it, and its answer can still set the prompt.
    return () => clearTimeout(asking);
  }, []);

  // With no header, the content has to add the top inset itself. The button's area gets 10 more at
  // the bottom on One UI 7 or above: an inset of 16 becomes 26 there and stays 16 elsewhere.
  return (
    <Screen
      title={isUnclear ? 'Comanda ta' : 'Plata neterminata'}
      testID="UnfinishedPaymentScreen"
      header={null}
      // Back must not return to the payment page.
      onBack={() => {
        goHome();
        return true;
      }}
    >
      <ScrollView contentContainerStyle={[styles.content, {paddingTop: insets.top + MEDIUM_SIZE}]}>
        <Icons.UnfinishedPayment />
        <Text variant="headline" accessibilityRole="header" style={styles.text}>
          {t('basket:checkout:unfinishedPayment:title')}
        </Text>
        {orderNumber !== null && <OrderNumber>{orderNumber}</OrderNumber>}
        <Text variant="lead" style={styles.text}>
          {isUnclear
            ? UNCLEAR
            : `${t('basket:checkout:unfinishedPayment:unfinishedCardPayment')}\n${t('basket:checkout:unfinishedPayment:accessLink')}`}
        </Text>
      </ScrollView>
      <VMBottomActionArea
        insets={{...insets, bottom: insets.bottom + (isOneUI7OrAbove() ? 10 : 0)}}
        primaryButton={
          isSignedIn ? t('basket:checkout:unfinishedPayment:goToMyOrders') : t('basket:backToShopping')
        }
        primaryButtonAccessibilityLabel="UnfinishedPayment/Next"
        onPressPrimaryButton={isSignedIn ? () => leaveOrder(TabRoutes.MyAccountTab) : goHome}
      />
    </Screen>
  );
}

/**
 * flexGrow lets short content fill the scroll view, which the vertical centring needs; longer
 * content scrolls.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: MEDIUM_SIZE,
    paddingHorizontal: MEDIUM_SIZE,
    // Space for the button, which covers the end of the content.
    paddingBottom: 120,
  },
  text: {textAlign: 'center'},
});

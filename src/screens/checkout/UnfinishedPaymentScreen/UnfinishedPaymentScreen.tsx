import {useEffect} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {Screen} from '@/components/Screen/Screen';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {OrderNumber} from '@/features/order/OrderNumber';
import {checkRatingEligibility} from '@/features/storeRating/ratingEligibility';
import {t} from '@/i18n';
import {openTab} from '@/navigation/navigate';
import {ScreenRoutes, TabRoutes} from '@/navigation/routes';
import {getAuthInfoState, getOrderId} from '@/state/selectors';
import {isOneUI7OrAbove} from '@/theme/deviceMetrics';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/** The question whether the customer likes the app can wait until this screen stands, in ms. */
const ELIGIBILITY_DELAY = 150;

const goHome = () => openTab(TabRoutes.HomeTab, ScreenRoutes.Home);

/** For shoppers who have left the page on which their order is paid. */
export function UnfinishedPaymentScreen() {
  const insets = useSafeAreaInsets();
  const isSignedIn = useSelector(getAuthInfoState) !== null;
  const orderNumber = useSelector(getOrderId);

  useEffect(() => {
    const asking = setTimeout(() => void checkRatingEligibility(), ELIGIBILITY_DELAY);
    return () => clearTimeout(asking);
  }, []);

  return (
    <Screen
      testID="UnfinishedPaymentScreen"
      header={null}
      // Beneath lies the payment page, which was just left.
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
          {t('basket:checkout:unfinishedPayment:unfinishedCardPayment')}
          {'\n'}
          {t('basket:checkout:unfinishedPayment:accessLink')}
        </Text>
      </ScrollView>
      <VMBottomActionArea
        insets={{...insets, bottom: insets.bottom + (isOneUI7OrAbove() ? 10 : 0)}}
        primaryButton={
          isSignedIn ? t('basket:checkout:unfinishedPayment:goToMyOrders') : t('basket:backToShopping')
        }
        primaryButtonAccessibilityLabel="UnfinishedPayment/Next"
        onPressPrimaryButton={
          isSignedIn ? () => openTab(TabRoutes.MyAccountTab, ScreenRoutes.MyAccount) : goHome
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: MEDIUM_SIZE,
    paddingHorizontal: MEDIUM_SIZE,
    // The last line can be scrolled clear of the button.
    paddingBottom: 120,
  },
  text: {textAlign: 'center'},
});

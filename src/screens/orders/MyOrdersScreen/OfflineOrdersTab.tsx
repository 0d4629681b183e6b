/*
 * Shows the customer's purchases in stores page by page, or a box asking to confirm the telephone
 * number first. `isLocked` decides both whether purchases may be requested and which of the two is
 * drawn. It follows the customer in the Redux store, so the list takes the box's place as soon as
 * the number counts as validated there.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {CardInfo} from '@/components/CardInfo/CardInfo';
import {Touchable} from '@/components/Touchable/Touchable';
import {useFeatureFlag} from '@/config/featureFlags';
import {loadPurchasesPage, ordersKey} from '@/features/orders/orderRequests';
import {getOfflineOrderDetails} from '@/features/orders/orderRows';
import {usePagedRequest} from '@/features/requests/usePagedRequest';
import {ValidatePhoneNumberModal} from '@/features/session/ValidatePhoneNumberModal/ValidatePhoneNumberModal';
import {t} from '@/i18n';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {touchArea} from '@/platform/touchArea';
import {getAuthInfoState} from '@/state/selectors';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {OrdersList} from './OrdersList';

/** Purchases in stores are found by the telephone number, so it must be the customer's own. */
export function OfflineOrdersTab() {
  const navigation = useAppNavigation();
  const customer = useSelector(getAuthInfoState)?.customer;
  const isNumberChecked = useFeatureFlag().getFeatureFlagValue('smsVerification');
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  // Locks only if the check is switched on and there is a number that isn't validated. A customer
  // without a number has nothing to confirm and gets the list, and so does the tab while no
  // customer is known.
  const isLocked = isNumberChecked && Boolean(customer?.telephone) && !customer?.is_telephone_validated;
  const list = usePagedRequest(ordersKey('offline'), loadPurchasesPage, {
    idOf: purchase => purchase.id,
    isEnabled: !isLocked,
  });

  // The sheet stands beside the condition and not inside the box, so it stays mounted when the
  // lock ends while it is open, and closes through its own onClose. Its number can't be edited,
  // which keeps the confirmation to the customer's stored one.
  return (
    <>
      {isLocked ? (
        <View style={styles.box}>
          <Text variant="lead" style={styles.text}>
            {t('phoneValidation:ordersBox')}
          </Text>
          <Touchable
            testID="MyOrders/ConfirmNumber"
            {...touchArea({top: 10, bottom: 10})}
            onPress={() => setIsSheetOpen(true)}
          >
            <Text variant="label" tone="primary" style={styles.link}>
              {t('phoneValidation:confirmNumber')}
            </Text>
          </Touchable>
        </View>
      ) : (
        <OrdersList
          list={list}
          keyOf={purchase => String(purchase.id)}
          renderItem={purchase => (
            <CardInfo
              details={getOfflineOrderDetails(purchase)}
              buttonProps={{
                label: t('myAccount:myOrders:orderDetails:title'),
                spokenLabel: `Detalii comanda ${purchase.increment_id}`,
                // The details screen receives the whole loaded purchase, not just its id.
                onPress: () => navigation.navigate(ScreenRoutes.OfflineOrderDetailsScreen, {order: purchase}),
              }}
            />
          )}
        />
      )}
      <ValidatePhoneNumberModal
        disabledPhoneInput
        visible={isSheetOpen}
        telephone={customer?.telephone ?? ''}
        from="orders"
        onClose={() => setIsSheetOpen(false)}
      />
    </>
  );
}

/**
 * `flex: 1` lets the box fill the tab, so that its text and link are centred in it.
 */
const styles = StyleSheet.create({
  box: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: MEDIUM_SIZE, padding: MEDIUM_SIZE},
  text: {textAlign: 'center'},
  link: {textDecorationLine: 'underline'},
});

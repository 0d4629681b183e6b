import {StyleSheet, View} from 'react-native';

import {iconsNames} from '@/brands/iconsNames';
import {QrCode} from '@/components/QrCode/QrCode';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {OrderNumber} from '@/features/checkout/placeOrder/OrderNumber';
import {NewAccount} from '@/features/session/NewAccount';
import {t} from '@/i18n';
import type {PlacedOrder} from '@/models/payments';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {OPCard} from './OPCard';

interface SuccessOrderProps {
  order: PlacedOrder | undefined;
  /** Ordered without an account, so that the shop has created one. */
  isGuest: boolean;
  /** A code for the store's counter, for orders that a consultant has placed. */
  consultantStoreMode?: boolean;
  /** False if the order was placed but not paid. */
  isSuccessPayment?: boolean;
}

export function SuccessOrder({
  order,
  isGuest,
  consultantStoreMode = false,
  isSuccessPayment = true,
}: SuccessOrderProps) {
  const {increment_id, email, payment_method} = order ?? {};

  return (
    <>
      {consultantStoreMode && increment_id ? (
        <QrCode testID="Order/Code">{`${increment_id}-1`}</QrCode>
      ) : (
        <VMIcon
          name={isSuccessPayment ? iconsNames.checkoutSuccess : iconsNames.error}
          resizeMode="contain"
          customStyles={styles.picture}
        />
      )}
      {order && <OPCard order={order} />}
      <Text variant="headline" accessibilityRole="header" style={styles.text}>
        {isSuccessPayment
          ? t('basket:checkout:confirmationTitle')
          : t('basket:checkout:unfinishedPayment:unfinishedCardPayment').trim()}
      </Text>
      <View style={styles.facts}>
        <Text variant="lead" style={styles.text}>
          {t('basket:checkout:confirmationSubtitleThankYou')}
        </Text>
        {!!increment_id && <OrderNumber>{increment_id}</OrderNumber>}
        {!!payment_method?.payment_title && (
          <Text variant="lead" style={styles.text}>
            {t('basket:checkout:confirmationSubtitlePaymentType')}:{' '}
            <Text variant="heading">{payment_method.payment_title}</Text>
          </Text>
        )}
        {!!email && (
          <Text variant="lead" style={styles.text}>
            {t('basket:checkout:confirmationSubtitleExtraInfo')}
            {'\n'}
            <Text variant="heading">{email}</Text>
          </Text>
        )}
        {!isSuccessPayment && (
          <Text variant="lead" style={styles.text}>
            {t('basket:checkout:unfinishedPayment:accessLink')}
          </Text>
        )}
      </View>
      {isGuest && <NewAccount />}
    </>
  );
}

const styles = StyleSheet.create({
  picture: {width: 180, height: 140},
  text: {textAlign: 'center'},
  facts: {gap: DEFAULT_SIZE},
});

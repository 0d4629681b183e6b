import {useIsFocused} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {t} from '@/i18n';
import {ScreenRoutes} from '@/navigation/routes';
import {getCartInfoState} from '@/state/selectors';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {OfferedPayment} from './OfferedPayment';
import {SummaryCard} from './SummaryCard';

export function CartSummaryPayments() {
  const isFocused = useIsFocused();
  const method = useSelector(getCartInfoState).cart?.payment_method;
  return (
    <SummaryCard
      name="Payment"
      title={t('basket:checkout:paymentMethodTitle')}
      step={ScreenRoutes.CartPaymentMethodsScreen}
    >
      <View style={styles.method}>
        <Text variant="label" tone={method ? 'success' : 'primary'} testID="SummaryPayment/PaymentMethod">
          {method ? method.payment_title : 'Alege metoda de plata'}
        </Text>
      </View>
      {isFocused && <OfferedPayment />}
    </SummaryCard>
  );
}

const styles = StyleSheet.create({method: {padding: DEFAULT_SIZE}});

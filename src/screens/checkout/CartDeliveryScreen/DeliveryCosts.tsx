import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {CostRow} from '@/features/cart/totals/CostRow';
import {ShippingRows} from '@/features/cart/totals/ShippingRows';
import {chosenDelivery} from '@/features/checkout/delivery/chosenDelivery';
import {deliveryOffers} from '@/features/checkout/delivery/deliveryOffers';
import {t} from '@/i18n';
import {getCartInfoState, getCartSelection} from '@/state/selectors';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

/** Costs and arrival of the selected delivery, once they have loaded. */
export function DeliveryCosts() {
  const {roles} = useTheme();
  const {cart} = useSelector(getCartInfoState);
  const {allPaymentMethods, deliveryMethod} = useSelector(getCartSelection);
  const {showRegionalDelivery} = deliveryOffers(cart, allPaymentMethods);
  const {type} = chosenDelivery(deliveryMethod, showRegionalDelivery);
  const estimate = cart?.planned_shipping?.estimated_delivery;
  return cart && cart.shipping_method === type ? (
    <View testID="Delivery/Costs" style={[styles.costs, {borderTopColor: roles.divider}]}>
      <ShippingRows charges={cart.shipping_taxes} />
      {estimate && !deliveryMethod.plannedShippingDate && (
        <CostRow
          isText
          label={t('basket:checkout:shippingEstimate')}
          amount={`${estimate} ${t('basket:checkout:workingDays')}`}
        />
      )}
    </View>
  ) : null;
}

const styles = StyleSheet.create({costs: {gap: 4, padding: DEFAULT_SIZE, borderTopWidth: 1}});

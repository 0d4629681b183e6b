import dayjs from 'dayjs';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {DeliveryLine, Strong} from '@/features/delivery/DeliveryLine';
import {useToday} from '@/features/delivery/useToday';
import {t} from '@/i18n';
import type {EstimatedDelivery} from '@/models/cart';
import {getCartInfoState, getCartSelection} from '@/state/selectors';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {formatShippingDate} from '@/utils/formatShippingDate';
import {removeSectorFromLocality} from '@/utils/places';

type Day = string | null | undefined;

/** "04 martie" */
const dayAndMonth = (date: dayjs.Dayjs) => date.format('DD MMMM').toLowerCase();

function arrivalOf(estimate: EstimatedDelivery, plannedDay: Day, today: dayjs.Dayjs): string {
  const {estimated_delivery_days: workingDays, estimated_delivery_days_number: days} = estimate;
  if (days) {
    return dayAndMonth(today.add(days, 'day'));
  }
  if (plannedDay) {
    return formatShippingDate(plannedDay);
  }
  return workingDays ? `${workingDays} ${t('basket:checkout:workingDays')}` : '';
}

/** Label and date of a delivery. A day that was chosen in the checkout takes precedence over estimates. */
function describeDelivery(
  estimate: EstimatedDelivery | null | undefined,
  plannedDay: Day,
  chosenDay: Day,
  today: dayjs.Dayjs,
): [text: string, day: string] {
  if (chosenDay) {
    return ['Data de livrare:', dayAndMonth(dayjs(chosenDay))];
  }
  if (!estimate) {
    return ['Data de livrare:', formatShippingDate(plannedDay)];
  }
  const text = t('basket:checkout:deliveryEstimationCart', {
    locality: removeSectorFromLocality(estimate.deliver_to_locality),
    carrier: estimate.carrier,
    deliveryLocality: estimate.deliver_from_region,
  });
  return [text, arrivalOf(estimate, plannedDay, today)];
}

interface CartItemDeliveryEstimateProps {
  deliveryEstimate: EstimatedDelivery | null | undefined;
}

/** Carrier, origin and arrival of a delivery. */
export function CartItemDeliveryEstimate({deliveryEstimate}: CartItemDeliveryEstimateProps) {
  const today = useToday();
  const plannedDay = useSelector(getCartInfoState).cart?.planned_shipping?.delivery_date;
  const chosenDay = useSelector(getCartSelection).deliveryMethod.plannedShippingDate;
  if (!deliveryEstimate && !plannedDay) {
    return null;
  }
  const [text, day] = describeDelivery(deliveryEstimate, plannedDay, chosenDay, today);
  // Some estimates contain no time.
  return day === '' ? null : (
    <View style={styles.line}>
      <DeliveryLine icon={Icons.CarIcon}>
        {text} <Strong>{day}</Strong>
      </DeliveryLine>
    </View>
  );
}

const styles = StyleSheet.create({line: {paddingHorizontal: DEFAULT_SIZE}});

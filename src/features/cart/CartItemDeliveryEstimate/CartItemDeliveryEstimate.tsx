import dayjs from 'dayjs';
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {DeliveryLine, Strong} from '@/features/product/delivery/DeliveryLine';
import {t} from '@/i18n';
import type {EstimatedDelivery} from '@/models/cart';
import {getCartInfoState, getCartSelection} from '@/state/selectors';
import {formatShippingDate} from '@/utils/formatShippingDate';
import {removeSectorFromLocality} from '@/utils/places';

/** "04 martie" */
const dayAndMonth = (date: dayjs.Dayjs) => date.format('DD MMMM').toLowerCase();

interface CartItemDeliveryEstimateProps {
  deliveryEstimate: EstimatedDelivery | null | undefined;
}

/** When a delivery arrives. A day that was chosen in the checkout stands above every estimate. */
export function CartItemDeliveryEstimate({deliveryEstimate: estimate}: CartItemDeliveryEstimateProps) {
  const plannedDay = useSelector(getCartInfoState).cart?.planned_shipping?.delivery_date;
  const chosenDay = useSelector(getCartSelection).deliveryMethod.plannedShippingDate;
  if (!estimate && !plannedDay) {
    return null;
  }
  if (!estimate || chosenDay) {
    return (
      <DeliveryLine icon={Icons.CarIcon}>
        Data de livrare:{' '}
        <Strong>{chosenDay ? dayAndMonth(dayjs(chosenDay)) : formatShippingDate(plannedDay)}</Strong>
      </DeliveryLine>
    );
  }

  const {estimated_delivery_days: workingDays, estimated_delivery_days_number: days} = estimate;
  const arrival = () => {
    if (days) {
      return dayAndMonth(dayjs().add(days, 'day'));
    }
    return plannedDay ? formatShippingDate(plannedDay) : `${workingDays} ${t('basket:checkout:workingDays')}`;
  };
  return (
    <DeliveryLine icon={Icons.CarIcon}>
      {t('basket:checkout:deliveryEstimationCart', {
        locality: removeSectorFromLocality(estimate.deliver_to_locality),
        carrier: estimate.carrier,
        deliveryLocality: estimate.deliver_from_region,
      })}{' '}
      <Strong>{arrival()}</Strong>
    </DeliveryLine>
  );
}

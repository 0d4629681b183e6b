import {Icons} from '@/brands/Icons';
import {t} from '@/i18n';
import {formatShippingDate} from '@/utils/formatShippingDate';
import {removeSectorFromLocality} from '@/utils/places';

import {DeliveryLine, Strong} from './DeliveryLine';
import {useToday} from './useToday';

interface ShippingHeaderProps {
  /** Working days, as the shop words them: "2-3". */
  deliveryDays?: string | number;
  /** Days from today; without them the working days are shown. */
  estimatedDeliveryDaysNumber?: number;
  deliverToLocality?: string;
  /** The day that the customer chose at checkout. */
  plannedShippingData?: {delivery_date?: string | null} | null;
  carrier?: string;
  /** Where the goods come from. */
  region?: string;
  disabled?: boolean;
}

/** Arrival, carrier and origin of a delivery. */
export function ShippingHeader({
  deliveryDays,
  estimatedDeliveryDaysNumber,
  deliverToLocality,
  plannedShippingData,
  carrier,
  region,
  disabled = false,
}: ShippingHeaderProps) {
  const today = useToday();
  const plannedDate = plannedShippingData?.delivery_date;
  if (!deliveryDays && !plannedDate) {
    return null;
  }

  const origin = region && (
    <>
      {' '}
      {t('basket:checkout:deliveryRegion')} {carrier && <Strong>{carrier} </Strong>}din
      <Strong> {region}</Strong>
    </>
  );

  if (estimatedDeliveryDaysNumber) {
    const day = today.add(estimatedDeliveryDaysNumber, 'day').format('DD MMMM').toLowerCase();
    return (
      <DeliveryLine icon={Icons.DeliveryIcon} disabled={disabled}>
        {t('basket:checkout:deliveryEstimation')}{' '}
        <Strong>{removeSectorFromLocality(deliverToLocality)} </Strong>pe<Strong> {day}</Strong>
        {origin}
      </DeliveryLine>
    );
  }
  return (
    <DeliveryLine icon={Icons.DeliveryIcon} disabled={disabled}>
      {plannedDate
        ? t('basket:checkout:plannedShippingEstimation')
        : t('basket:checkout:deliveryNewEstimation')}{' '}
      <Strong>
        {plannedDate
          ? formatShippingDate(plannedDate)
          : `${deliveryDays} ${t('basket:checkout:workingDays')}`}
      </Strong>
      .{origin}
      {origin && '.'}
    </DeliveryLine>
  );
}

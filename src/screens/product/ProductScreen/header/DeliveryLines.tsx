import {useWindowDimensions} from 'react-native';

import {Icons} from '@/brands/Icons';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {DeliveryLine, Strong} from '@/features/delivery/DeliveryLine';
import {ShippingHeader} from '@/features/delivery/ShippingHeader';
import {t} from '@/i18n';

/** The backend's data about the delivery to a locality. */
export type ProductDelivery = {
  estimate?: {estimated_delivery: string; estimated_delivery_days: string; deliverToLocality: string};
  isEstimateLoading: boolean;
  /** In lei. */
  shippingCost?: number;
  /** The customer has free delivery from earlier orders. */
  freeShipping: boolean;
  isCostLoading: boolean;
};

interface DeliveryLinesProps {
  delivery: ProductDelivery;
  isVirtualService: boolean;
  /** The product isn't available at present. */
  disabled: boolean;
  isSoldOut: boolean;
}

/** When the product arrives, and what its transport costs. */
export function DeliveryLines({delivery, isVirtualService, disabled, isSoldOut}: DeliveryLinesProps) {
  const {estimate, isEstimateLoading, shippingCost, freeShipping, isCostLoading} = delivery;
  const {width} = useWindowDimensions();
  const isFree = freeShipping || shippingCost === 0;
  return (
    <>
      {isEstimateLoading && !isVirtualService && <LineSkeleton width={width - 120} />}
      {estimate && !isVirtualService && (
        <ShippingHeader
          deliverToLocality={estimate.deliverToLocality}
          deliveryDays={estimate.estimated_delivery}
          estimatedDeliveryDaysNumber={parseInt(estimate.estimated_delivery_days, 10) || undefined}
          disabled={disabled}
        />
      )}
      {isCostLoading && !isVirtualService && <LineSkeleton width={width - 180} />}
      {isFree && (
        <DeliveryLine icon={Icons.EstimatedCost} disabled={isSoldOut}>
          {t('product:freeShipping')}
        </DeliveryLine>
      )}
      {!isFree && Boolean(shippingCost) && !isVirtualService && (
        <DeliveryLine icon={Icons.EstimatedCost} disabled={isSoldOut}>
          Cost de transport: <Strong>incepand de la {shippingCost} lei</Strong>
        </DeliveryLine>
      )}
    </>
  );
}

const LineSkeleton = ({width}: {width: number}) => (
  <SkeletonContent
    isOnSurface
    isLoading
    containerStyle={{flexDirection: 'row', alignItems: 'center', gap: 10}}
    layout={[
      {width: 26, height: 26, borderRadius: 13},
      {width, height: 20},
    ]}
  />
);

import {useSelector} from 'react-redux';

import type {ReservationDraft} from '@/models/stores';
import {useRouteParams} from '@/navigation/routeParams';
import {getReservationInfo} from '@/state/selectors';

/** What is being reserved: handed over by the screen before, or kept while the shopper set a new password. */
export function useReservationDraft(): ReservationDraft {
  const {product_sku, resealed_code, store_location_id = 0} = useRouteParams<'ReservationFormScreen'>() ?? {};
  const kept = useSelector(getReservationInfo);
  return product_sku
    ? {product_sku, resealed_code, store_location_id}
    : {
        product_sku: kept.product_sku,
        resealed_code: kept.resealed_code,
        store_location_id: kept.store_location_id,
      };
}

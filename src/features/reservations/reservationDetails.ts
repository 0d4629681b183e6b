import type {CardInfoDetail} from '@/components/CardInfo/CardRows';
import {t} from '@/i18n';
import type {Reservation} from '@/models/stores';
import {formatDate} from '@/utils/formatDate';
import {displayLocalCurrencyName, formatProductPrice, toBani} from '@/utils/prices';

export const getBaseReservationDetails = ({
  increment_id,
  created_at,
  store,
}: Reservation): CardInfoDetail[] => [
  {label: t('myAccount:myReservations:reservationDetails:reservation'), info: increment_id},
  {label: t('myAccount:returnProducts:date'), info: formatDate(created_at)},
  {label: t('myAccount:myOrders:orderDetails:store'), info: store.name},
];

const priceText = (amount: number) => `${formatProductPrice(amount)} ${displayLocalCurrencyName(amount)}`;

/** With the reserved product: a reservation holds one. */
export function getReservationDetails(reservation: Reservation): CardInfoDetail[] {
  const item = reservation.items.at(0);
  if (!item) {
    return getBaseReservationDetails(reservation);
  }
  const price = toBani(item.selling_price);
  const quantity = Number(item.qty_ordered);
  return [
    ...getBaseReservationDetails(reservation),
    {label: t('myAccount:myReservations:reservationDetails:code'), info: item.product_sku},
    {label: t('myAccount:myReservations:reservationDetails:price'), info: priceText(price / 100)},
    {label: t('myAccount:myReservations:reservationDetails:quantity'), info: quantity},
    {
      label: t('myAccount:myReservations:reservationDetails:subtotal'),
      info: priceText((price * quantity) / 100),
    },
  ];
}

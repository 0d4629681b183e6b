import type {CatalogProduct} from '../../../src/models/product';
import {deliveryEstimate, weightOf} from '../delivery';

const DAY = 86_400_000;
const SUNDAY = 0;
const IN_STOCK = 1;
const PRE_ORDER = 3;

/** The day `count` days after `now`, as "YYYY-MM-DD" of the shop's own calendar. */
export function daysFrom(now: Date, count: number): string {
  const day = new Date(now.getTime() + count * DAY);
  return [day.getFullYear(), day.getMonth() + 1, day.getDate()]
    .map(part => String(part).padStart(2, '0'))
    .join('-');
}

/** Days on which drivers can be booked: two weeks without Sundays, once the goods are there. */
export function plannedDays(now: Date, earliest = 0): string[] {
  return Array.from({length: 14}, (_, index) => index + Math.max(3, earliest))
    .filter(count => new Date(now.getTime() + count * DAY).getDay() !== SUNDAY)
    .map(count => daysFrom(now, count));
}

export type Arrival = ReturnType<typeof deliveryEstimate> & {
  /** Goods of the supplier have no day yet: only "2-3 working days" is known. */
  dayIsKnown: boolean;
};

/** When a product of this seller reaches the customer. A pre-ordered one leaves on the day of its release. */
export function arrivalOf(
  product: CatalogProduct | undefined,
  sellerId: number,
  region: string | undefined,
  now: Date,
): Arrival {
  const offer = product?.offers?.find(({seller}) => seller.id === sellerId) ?? product?.offers?.[0];
  const status = offer?.stock.status;
  const release = status === PRE_ORDER ? Date.parse(product?.preorder_release_date ?? '') : NaN;
  const wait = Math.max(0, Math.ceil((release - now.getTime()) / DAY) || 0);
  return {
    ...deliveryEstimate(sellerId, product ? weightOf(product) : 0, region, wait),
    dayIsKnown: status === IN_STOCK || wait > 0,
  };
}

import {isFundVoucher} from '@/features/products/model/ServicesLinks';
import {findText} from '@/i18n';
import type {CartLine, CartServiceOffer} from '@/models/cart';
import {displayLocalCurrencyName, toBani} from '@/utils/prices';

export type ServiceOffers = NonNullable<CartLine['add_to_cart_available_links']>;

/** The services that can be chosen for a line. The environment fund's voucher has a form of its own. */
export const chooseableServices = (offers: ServiceOffers = {}): [string, CartServiceOffer[]][] =>
  Object.entries(offers)
    .filter(([category, list]) => !(category === 'buyback' && list.length === 1 && isFundVoucher(list[0])))
    .map(([category, list]) => [
      category,
      (category === 'buyback' ? list.filter(offer => !isFundVoucher(offer)) : [...list]).sort(
        (one, other) => Number(one.price) - Number(other.price) || 0,
      ),
    ]);

/** Options of a service. They are listed below it and have a category of their own. */
export const optionsOf = (service: CartServiceOffer, category: string): CartServiceOffer[] =>
  service.add_to_cart_available_links?.[category] ?? [];

export const isStillOffered = (sku: string, offers: ServiceOffers = {}): boolean =>
  Object.values(offers)
    .flat()
    .some(offer => String(offer.sku) === String(sku));

/** "Mobile protect 2 ani" */
export const serviceLabel = (category: string, name: string): string =>
  `${findText(`basket:extraServices:serviceRow:${category}`)} ${name}`.trim();

/** "129.00 lei" */
export const offerPrice = ({price}: CartServiceOffer): string => {
  const bani = toBani(price);
  return Number.isFinite(bani) ? `${(bani / 100).toFixed(2)} ${displayLocalCurrencyName(price)}` : '';
};

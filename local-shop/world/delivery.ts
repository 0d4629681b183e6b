import type {Bani} from './money';
import {samePlace} from './places';
import type {CatalogProduct} from '../../src/models/product';

/** Sellers above this number are partners with parcels and prices of their own. */
const LAST_INTERNAL_SELLER = 9;

export const isInternalSeller = (sellerId: number) => sellerId <= LAST_INTERNAL_SELLER;

const HEAVY_FROM_KG = 30;

export function weightOf(product: CatalogProduct): number {
  return attributeNumber(product, 'greutate_kg_global');
}

function attributeNumber(product: CatalogProduct, code: string): number {
  const attributes = product.info?.groups.flatMap(group => group.attributes) ?? [];
  const value = attributes.find(attribute => attribute.attribute_code === code)?.value ?? '';
  return parseFloat(value.replace(',', '.')) || 0;
}

type Parcel = {sellerId: number; worth: Bani; heaviest: number; isPromoted: boolean};

const PROMOTED_BRAND = 'Izvorul Cerbului';

/** Goods of this brand bring free transport to all that travels with them. */
export const bringsFreeTransport = ({brand}: CatalogProduct) => brand === PROMOTED_BRAND;

export const isHeavy = (weight: number) => weight >= HEAVY_FROM_KG;

/** Goods of this worth travel free; partners never send anything free. */
export function freeTransportFrom({sellerId, heaviest}: Pick<Parcel, 'sellerId' | 'heaviest'>): Bani {
  return isInternalSeller(sellerId) ? (isHeavy(heaviest) ? 3000_00 : 500_00) : Infinity;
}

export const hasTransportPromotion = ({isPromoted, heaviest}: Pick<Parcel, 'isPromoted' | 'heaviest'>) =>
  isPromoted && !isHeavy(heaviest);

/** What home delivery of one seller's goods costs. */
export function transportTax(parcel: Parcel): Bani {
  if (hasTransportPromotion(parcel) || parcel.worth >= freeTransportFrom(parcel)) {
    return 0;
  }
  if (isHeavy(parcel.heaviest)) {
    return 59_99;
  }
  return isInternalSeller(parcel.sellerId) ? 19_99 : 16_99;
}

const DEPOSIT_PER_BOTTLE: Bani = 50;

/** The packaging deposit of one unit: a case of drinks pays it for each bottle. */
export function packagingDeposit(product: CatalogProduct): Bani {
  return attributeNumber(product, 'bauturi_cantitate_bax') * DEPOSIT_PER_BOTTLE;
}

/**
 * Working days until the goods are there, "2-3", the later of them as a number, and who brings them. `wait` is the
 * number of days before they can leave.
 */
export function deliveryEstimate(sellerId: number, weight: number, region: string | undefined, wait = 0) {
  const far = region && !samePlace(region, 'Bucureşti') && !samePlace(region, 'Ilfov') ? 1 : 0;
  const [first, last] = isHeavy(weight) ? [2, 4] : isInternalSeller(sellerId) ? [1, 2] : [2, 3];
  return {
    days: `${wait + first + far}-${wait + last + far}`,
    latestDay: wait + last + far,
    carrier: isHeavy(weight)
      ? 'Curier Voluminos'
      : isInternalSeller(sellerId)
        ? 'Curier Rapid'
        : 'Curier Standard',
    fromRegion: isInternalSeller(sellerId) ? 'Ilfov' : 'Cluj',
  };
}

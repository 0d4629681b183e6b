/*
 * Builds the parameters of the product events: a tap, a list, a product page and favourites. Small
 * helpers describe the identity, seller, scope and resealed state of a product, and the events
 * spread them into their records and add price and list fields. The source of the price differs:
 * taps and lists use the fields of the product, product pages the first offer, and favourites the
 * first offer with the listed price as a fallback.
 */
import type {ProductAttributeGroup} from '@/models/catalogue';
import type {Id, Num} from '@/models/common';

import type {CommonEventParams} from './commonEventParams';
import {CURRENCY_CODE_PARAM_VALUE, FirebaseEvent} from './eventNames';
import {describeCategories, describeStock, readAmount, shortenName, sumAmounts} from './itemDescription';
import {reportEvent} from './reportEvent';

/** The fields that events use, of products from listings, product pages, the history or the cart. */
export type TrackedProduct = {
  /**
   * May be a number. Items report it as text, so 2 becomes "2", while event_scoped_item_id keeps
   * it as given.
   */
  sku: Id;
  name?: string;
  brand_name?: string;
  additional_data?: {brand_name?: string; resealed_code?: string};
  breadcrumbs?: {name: string}[];
  price?: Num;
  regular_price?: Num;
  price_seller_id?: Id;
  price_seller_name?: string;
  /**
   * Events read only the first offer.
   */
  offers?: {price?: {selling_price?: Num; base_price?: Num}; stock?: unknown}[];
  info?: {groups?: ProductAttributeGroup[]};
  stock_status?: number;
  stock_type?: number;
  pickup_is_in_stock?: number;
  filter_resealed?: number;
};

/** The entry of an open product page. */
type TrackedProductEntry = {
  product?: TrackedProduct | null;
  breadcrumbs?: {name: string}[] | null;
};

export type ListContext = {
  /** Name of the list, such as "top oferte". */
  source?: string;
  /** Position of the product in the list. */
  index?: number;
};

const asFlagText = (flag: boolean) => (flag ? 'true' : 'false');

/**
 * Takes numbers and text alike: "100.00" and 80 give 20. A missing amount counts as 0.
 */
const difference = (higher: Num | undefined, lower: Num | undefined) =>
  sumAmounts([readAmount(higher), -readAmount(lower)]);

const describeSeller = (product: TrackedProduct) => ({
  affiliation_id: product.price_seller_id ?? '',
  affiliation: product.price_seller_name ?? '',
});

const describeIdentity = (product: TrackedProduct) => ({
  item_brand: product.brand_name ?? '',
  item_id: String(product.sku ?? ''),
  item_name: shortenName(product.name),
});

const describeScope = (product: TrackedProduct) => ({
  event_scoped_item_name: shortenName(product.name),
  event_scoped_item_id: product.sku,
});

const isResealedUnit = (product: TrackedProduct) => Boolean(product.additional_data?.resealed_code);

export const setFirebaseProductClick = (
  product: TrackedProduct,
  {source, index}: ListContext = {},
  common?: CommonEventParams,
) =>
  reportEvent(FirebaseEvent.selectItem, common, () => {
    // The list is named after the place of the tap; source only serves to recognise the resealed
    // list.
    const listName = common?.interaction_location ?? '';
    // Being in the resealed list is enough, even if the product has no mark of its own.
    const isResealed = source === 'resealed' || product.filter_resealed === 1;
    return {
      list_name: listName,
      currency: CURRENCY_CODE_PARAM_VALUE,
      ...describeScope(product),
      items: [
        {
          ...describeIdentity(product),
          item_list_name: listName,
          ...describeCategories(product.breadcrumbs),
          ...describeSeller(product),
          price: product.price,
          quantity: 1,
          discount: difference(product.regular_price, product.price),
          stock_status: describeStock(product, isResealedUnit(product)),
          is_resealed: asFlagText(isResealed),
          index,
        },
      ],
    };
  });

/**
 * The list is named by source here, not by the location from the common parameters. Positions
 * count from 1, so the first product has index 1.
 */
export const setFirebaseViewProductsList = (
  products: TrackedProduct[],
  {source = ''}: ListContext = {},
  common?: CommonEventParams,
) =>
  reportEvent(FirebaseEvent.viewItemList, common, () => ({
    currency: CURRENCY_CODE_PARAM_VALUE,
    list_name: source,
    items: products.map((product, position) => ({
      ...describeIdentity(product),
      item_list_name: source,
      ...describeSeller(product),
      ...describeCategories(product.breadcrumbs),
      quantity: 1,
      price: readAmount(product.price),
      discount: difference(product.regular_price, product.price),
      stock_status: describeStock(product, isResealedUnit(product)),
      is_resealed: asFlagText(isResealedUnit(product)),
      index: position + 1,
    })),
  }));

/**
 * Looks in the first group named General for the first attribute with this code. If the group, the
 * attribute or its value is missing, the result is empty text.
 */
function findProducerCode(product: TrackedProduct): string {
  const general = product.info?.groups?.find(group => group.name === 'General');
  return (
    general?.attributes.find(attribute => attribute.attribute_code === 'cod_producator_global')?.value ?? ''
  );
}

export const setFirebaseProductView = (
  {product, breadcrumbs}: TrackedProductEntry,
  common?: CommonEventParams,
) => {
  // An entry without its product has nothing to describe, so no event is reported.
  if (!product) {
    return;
  }
  reportEvent(FirebaseEvent.viewItem, common, () => {
    // Without an offer the value, price and discount are all undefined. The check of price before
    // the subtraction keeps the discount from being reported as 0 in that case.
    const price = product.offers?.[0]?.price;
    return {
      ...describeScope(product),
      currency: CURRENCY_CODE_PARAM_VALUE,
      value: price?.selling_price,
      items: [
        {
          ...describeIdentity(product),
          ...describeSeller(product),
          price: price?.selling_price,
          quantity: 1,
          discount: price && difference(price.base_price, price.selling_price),
          ...describeCategories(breadcrumbs ?? undefined),
          stock_status: describeStock(product, isResealedUnit(product)),
          is_resealed: asFlagText(isResealedUnit(product)),
          commercial_code: findProducerCode(product),
        },
      ],
    };
  });
};

/** On product pages the price is in the offers, in lists it is a field of the product. */
function describeWishlistPrice(product: TrackedProduct) {
  const listedPrice = readAmount(product.price);
  // Without this check a missing regular price would count as 0, and the discount would be minus
  // the price.
  const listedDiscount = product.regular_price ? difference(product.regular_price, product.price) : 0;
  const offer = product.offers?.[0]?.price;
  // A 0 counts as missing, and price and discount fall back separately. An offer of 75 with a base
  // price of 90 gives 75 and 15. Without offers, a price of 80 and a regular price of "100.00"
  // give 80 and 20.
  return {
    price: readAmount(offer?.selling_price) || listedPrice,
    discount: difference(offer?.base_price, offer?.selling_price) || listedDiscount,
  };
}

export const setFirebaseProductAddToWishlist = (
  product: TrackedProduct,
  {index}: ListContext = {},
  common?: CommonEventParams,
  categoryName?: string,
) =>
  reportEvent(FirebaseEvent.addToWishlist, common, () => {
    const listName = common?.interaction_location;
    const {price, discount} = describeWishlistPrice(product);
    const categories = describeCategories(product.breadcrumbs);
    // Later keys win in an object, so item_brand and item_category have to come after the helpers
    // whose values they replace. categoryName is used only when the breadcrumbs give no first
    // category.
    return {
      currency: CURRENCY_CODE_PARAM_VALUE,
      value: price,
      list_name: listName,
      ...describeScope(product),
      items: [
        {
          ...describeIdentity(product),
          item_brand: product.brand_name ?? product.additional_data?.brand_name ?? '',
          item_list_name: listName ?? '',
          ...describeSeller(product),
          price,
          quantity: 1,
          discount,
          ...categories,
          item_category: categories.item_category || (categoryName ?? ''),
          stock_status: describeStock(product, isResealedUnit(product)),
          is_resealed: asFlagText(product.filter_resealed === 1),
          index,
        },
      ],
    };
  });

/**
 * A removal names the product only, with no items, price or list.
 */
export const setFirebaseProductRemoveFromWishlist = (product: TrackedProduct, common?: CommonEventParams) =>
  reportEvent(FirebaseEvent.removeFromWishlist, common, () => describeScope(product));

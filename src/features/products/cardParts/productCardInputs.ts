import {VIRTUAL_SERVICE_IDS, ZIVUZER_PRODUCT_TYPE_ID} from '@/constants/constants';
import type {ProductListItem} from '@/models/catalogue';
import type {PromotionProduct} from '@/models/promotions';
import type {HistoryProduct} from '@/state/history/types';
import {getProductImagePath} from '@/utils/images';
import {getIsPreorder} from '@/utils/preorder';
import {LAST_ON_DISPLAY} from '@/utils/stock';

/** The average rating with two decimals; NaN without reviews. */
export const averageRating = (stars: number, reviews: number) => Math.round((stars / reviews) * 100) / 100;

/** The card props that need no conversion, for products of listings and of campaigns. */
export const commonCardInputs = (item: ProductListItem | PromotionProduct) => ({
  productSKU: item.sku,
  description: item.name,
  stockType: item.stock_status,
  pickupAvailable: item.pickup_is_in_stock,
  preorderDate: item.preorder_release_date,
  last_in_store: item.stock_type === LAST_ON_DISPLAY,
  isPreorder: getIsPreorder(item),
  isPrepayProduct: item.type_id === ZIVUZER_PRODUCT_TYPE_ID,
  isVirtualService: VIRTUAL_SERVICE_IDS.includes(item.attribute_set_id ?? -1),
  discountType: item.discount_type,
  msrp_price: item.msrp_price,
  pricePerPackage: item.price_visibility === 'PerFactor',
  priceUnit: item.price_unit,
  installmentsPrice: item.installments_price,
  numberOfReviews: item.reviews_count,
});

/** Card props for a product of a listing, feed or recommendation. */
export const productCardInputs = (item: ProductListItem) => ({
  ...commonCardInputs(item),
  product: item,
  imageURI: getProductImagePath(item.image),
  sellingPrice: item.price,
  basePrice: item.regular_price,
  rating: averageRating(item.reviews_value, item.reviews_count),
  labels: item.label_actions_serialized,
  price_seller_id: item.price_seller_id,
});

/** Additional card props in listings, where products with variants have a button that opens their page. */
export const variationInputs = ({variations_info: variations}: Pick<ProductListItem, 'variations_info'>) => {
  const size = variations?.size ?? 0;
  return {
    hasVariationsInfo: size > 1,
    variationInfoText: size > 1 ? `${size} ${variations?.label || 'variante'}` : '',
  };
};

/** Card props for a recently viewed product. */
export const historyCardInputs = (entry: HistoryProduct) => ({
  inHistory: true,
  product: entry,
  productSKU: entry.sku,
  description: entry.name,
  imageURI: entry.image,
  stockType: entry.stockStatus,
  pickupAvailable: entry.pickup_is_in_stock,
  isPrepayProduct: entry.type_id === ZIVUZER_PRODUCT_TYPE_ID,
  basePrice: entry.basePrice,
  sellingPrice: entry.finalPrice,
});

/** The history names its prices in its own way, which analytics doesn't know. */
export const reportedHistoryEntry = (entry: HistoryProduct) => ({
  ...entry,
  price: entry.finalPrice,
  regular_price: entry.basePrice,
});

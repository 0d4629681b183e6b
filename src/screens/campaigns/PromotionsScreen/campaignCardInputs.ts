import {buildSettings} from '@/config/buildSettings';
import {VIRTUAL_SERVICE_IDS, ZIVUZER_PRODUCT_TYPE_ID} from '@/constants/constants';
import type {CardProps} from '@/features/products/cardParts/cardProps';
import type {PromotionProduct} from '@/models/promotions';
import {getBannerUri, getImagePath} from '@/utils/images';
import {getIsPreorder} from '@/utils/preorder';
import {LAST_ON_DISPLAY} from '@/utils/stock';

/** The average of the stars; NaN without reviews. */
export const getProductRating = ({reviews_value = 0, reviews_count = 0}: PromotionProduct) =>
  reviews_value / reviews_count;

/** Not in the catalogue, though still sold. */
const isHidden = ({visibility, is_eol}: PromotionProduct) => visibility === 1 && is_eol === 0;

/** Card props for a product of a campaign, whose `price` is the one before the discount, unlike in listings. */
export function campaignCardInputs(item: PromotionProduct): CardProps {
  const sellerId = item.price_seller_id ?? (Number(buildSettings.WEBSITE_SELLER_ID) || 1);
  return {
    product: {...item, price: item.final_price, regular_price: item.price, price_seller_id: sellerId},
    productSKU: item.sku,
    description: item.name,
    imageURI: item.image ? getBannerUri(item.image.replace(/^\/*/, '/')) : getImagePath(undefined),
    stockType: item.stock_status,
    pickupAvailable: item.pickup_is_in_stock,
    preorderDate: item.preorder_release_date,
    last_in_store: item.stock_type === LAST_ON_DISPLAY,
    isPreorder: getIsPreorder(item),
    isPrepayProduct: item.type_id === ZIVUZER_PRODUCT_TYPE_ID,
    isVirtualService: VIRTUAL_SERVICE_IDS.includes(item.attribute_set_id ?? -1),
    sellingPrice: item.final_price,
    basePrice: item.price,
    discountType: item.discount_type,
    msrp_price: item.msrp_price,
    pricePerPackage: item.price_visibility === 'PerFactor',
    priceUnit: item.price_unit,
    installmentsPrice: item.installments_price,
    rating: getProductRating(item),
    numberOfReviews: item.reviews_count,
    labels: item.labels,
    price_seller_id: sellerId,
    disabled: isHidden(item),
  };
}

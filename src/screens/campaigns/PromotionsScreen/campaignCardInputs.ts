import {OWN_SELLER_ID} from '@/config/buildSettings';
import type {CardProps} from '@/features/products/cardParts/cardProps';
import {commonCardInputs} from '@/features/products/cardParts/productCardInputs';
import type {PromotionProduct} from '@/models/promotions';
import {getBannerUri, getImagePath} from '@/utils/images';

/** The average of the stars; NaN without reviews. */
export const getProductRating = ({reviews_value = 0, reviews_count = 0}: PromotionProduct) =>
  reviews_value / reviews_count;

/** Not in the catalogue, though still sold. */
const isHidden = ({visibility, is_eol}: PromotionProduct) => visibility === 1 && is_eol === 0;

/** Card props for a product of a campaign, whose `price` is the one before the discount, unlike in listings. */
export function campaignCardInputs(item: PromotionProduct): CardProps {
  const sellerId = item.price_seller_id ?? OWN_SELLER_ID;
  return {
    ...commonCardInputs(item),
    product: {...item, price: item.final_price, regular_price: item.price, price_seller_id: sellerId},
    imageURI: item.image ? getBannerUri(item.image.replace(/^\/*/, '/')) : getImagePath(undefined),
    sellingPrice: item.final_price,
    basePrice: item.price,
    rating: getProductRating(item),
    labels: item.labels,
    price_seller_id: sellerId,
    disabled: isHidden(item),
  };
}

/*
 * Converts the props of a product card into an entry shaped like those in the store, so the header
 * can be drawn before the real product arrives. It gives up if the card lacks something the header
 * can't do without, and fills the other required fields with neutral values.
 */
import {VIRTUAL_SERVICE_IDS, ZIVUZER_PRODUCT_TYPE_ID} from '@/constants/constants';
import type {CardProps} from '@/features/products/cardParts/cardProps';
import type {DiscountType, StockStatus} from '@/models/catalogue';
import type {CatalogProduct} from '@/models/product';
import type {ProductInfoEntry} from '@/state/product/types';
import {LAST_ON_DISPLAY} from '@/utils/stock';

/** A preliminary product for the header, made from the card that was tapped. */
export function productOfCard(card: CardProps): ProductInfoEntry | undefined {
  const {product: record, productSKU: sku, description: name, sellingPrice, basePrice} = card;
  // The header needs the picture's path; cards of recently viewed products contain a full URL.
  if (!sku || !name || !sellingPrice || !record?.image?.startsWith('/')) {
    // Also reached with a selling price of 0, since the check is for truthiness.
    return undefined;
  }
  const reviews = card.numberOfReviews ?? 0;
  // Anything but exactly 1 becomes 0. The result is used for both the product and the stock of its
  // offer.
  const pickup = card.pickupAvailable === 1 ? 1 : 0;
  // A missing or zero base price falls back to the selling price, so both are equal and no
  // discount appears.
  const product: CatalogProduct = {
    id: 0,
    sku,
    name,
    url_key: '',
    image: record.image,
    gallery: [{file: record.image, position: 0}],
    type_id: card.isPrepayProduct ? ZIVUZER_PRODUCT_TYPE_ID : '',
    attribute_set_id: card.isVirtualService ? VIRTUAL_SERVICE_IDS[0] : undefined,
    is_eol: 0,
    visibility: 4,
    pickup_is_in_stock: pickup,
    offers: [
      {
        // Cards don't contain the seller.
        seller: {id: 0, name: ''},
        price: {
          selling_price: sellingPrice,
          base_price: basePrice || sellingPrice,
          discount_type: (card.discountType || 'regular') as DiscountType,
        },
        stock: {
          status: (card.stockType ?? 0) as StockStatus,
          stock_type: card.last_in_store ? LAST_ON_DISPLAY : undefined,
          available_in_store: pickup,
        },
      },
    ],
    price_visibility: card.pricePerPackage ? 'PerFactor' : undefined,
    price_unit: card.priceUnit,
    discount_type: (record.discount_type ?? undefined) as DiscountType | undefined,
    msrp_price: card.msrp_price ?? undefined,
    installments_price: card.installmentsPrice,
    stock_status_label: record.stock_status_label,
    preorder_release_date: card.preorderDate,
  };
  // The summary holds a sum of ratings, not an average: a rating of 4.5 with 10 reviews gives
  // total 45 and value 10, and 45 / 10 is 4.5 again. Without reviews both are 0.
  return {
    product,
    reviews_summary: {items: [{reviews: {total: (card.rating || 0) * reviews, value: reviews}}]},
  };
}

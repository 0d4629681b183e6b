import type {StyleProp, ViewStyle} from 'react-native';

import type {ProductLabel} from '@/models/catalogue';
import type {TrackedProduct} from '@/tracking/productEvents';

/** The fields of a product that cards use. Analytics events use more. */
type CardProduct = TrackedProduct & {
  discount_type?: string | null;
  in_special_campaign?: number;
  stock_status_label?: string;
  /** Path of the picture, in any size. */
  image?: string;
};

/** Page and content group of an analytics event. */
export type EventPlace = {location: string; contentGroup: string};

/** Props of the grid card and of the list card. `productCardInputs` creates them from a product. */
export interface CardProps {
  product?: CardProduct;
  productSKU?: string;
  /** The product's name. */
  description?: string;
  imageURI?: string;
  stockType?: number;
  pickupAvailable?: number;
  preorderDate?: string;
  /** Only the unit on display in a store is left. */
  last_in_store?: boolean;
  isPreorder?: boolean;
  /** The card shows the product's open-box offers. */
  resealed?: boolean;
  isPrepayProduct?: boolean;
  isVirtualService?: boolean;
  hasVariationsInfo?: boolean;
  /** "3 variante" */
  variationInfoText?: string;
  sellingPrice?: number;
  basePrice?: number;
  discountType?: string | null;
  msrp_price?: number | null;
  pricePerPackage?: boolean;
  /** For example "lei/m2". */
  priceUnit?: string;
  installmentsPrice?: number;
  /** NaN for products without reviews. */
  rating?: number;
  numberOfReviews?: number;
  labels?: ProductLabel[] | null;
  price_seller_id?: number;
  /** Greys the card, which can still be pressed. */
  disabled?: boolean;
  showAddToCart?: boolean;
  /** Without it the card opens nothing, and its name is no link. */
  onPress?: () => void;
  /** Called when the heart is pressed. The card itself changes the favourites, and this handles guests. */
  toggleFavorite?: () => void;
  /** Without it there is no compare button. */
  compare?: () => void;
  /** Index in the list. */
  index?: number;
  /** Name of the list, for analytics events. */
  category?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

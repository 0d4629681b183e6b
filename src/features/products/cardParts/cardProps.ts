import type {StyleProp, ViewStyle} from 'react-native';

import type {ProductLabel} from '@/models/catalogue';
import type {TrackedProduct} from '@/tracking/productEvents';

/** What cards read of the record behind them; events read more of it. */
export type CardProduct = TrackedProduct & {
  discount_type?: string | null;
  in_special_campaign?: number;
  stock_status_label?: string;
  /** Path of the picture, in any size. */
  image?: string;
};

/** Where events say that something happened. */
export type EventPlace = {location: string; contentGroup: string};

/** Inputs of the grid card and of the list card. `productCardInputs` gives them for a listed product. */
export interface CardProps {
  product?: CardProduct;
  productSKU?: string;
  /** The product's name. */
  description?: string;
  imageURI?: string;
  stockType?: number;
  pickupAvailable?: number;
  preorderDate?: string;
  /** Only the piece on display in a store is left. */
  last_in_store?: boolean;
  isPreorder?: boolean;
  /** The card stands for the product's open-box offers. */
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
  /** "lei/m2": the unit follows the slash. */
  priceUnit?: string;
  installmentsPrice?: number;
  /** Not a number for a product without reviews. */
  rating?: number;
  numberOfReviews?: number;
  labels?: ProductLabel[] | null;
  price_seller_id?: number;
  /** Greys the card; it can still be pressed. */
  disabled?: boolean;
  showAddToCart?: boolean;
  onPress?: () => void;
  /** Called after the card has changed the favourites of a signed-in customer; guests get their prompt from it. */
  toggleFavorite?: () => void;
  /** Without it there is no compare button. */
  compare?: () => void;
  /** Place in the list, from 0. */
  index?: number;
  /** Name of the list, for events. */
  category?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

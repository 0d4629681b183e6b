// Numeric enumerations are read both ways: PersonType.company is 2 and PersonType[2] is "company".

/** `customer_type` of an address, as address previews ask for it. */
export enum PersonType {
  individual = 1,
  company = 2,
}

/** `customer_type` of an address, as address pickers ask for it. */
export enum CustomerTypeEnum {
  individual = 1,
  legalEntity = 2,
}

/** `address_type` sent with an address to the cart. */
export enum AddressTypeEnum {
  billing_address = 1,
  delivery_address = 2,
}

/** `pickup_is_in_stock` of a product. */
export enum PickupStockEnum {
  pickupNotAvailable = 0,
  pickupAvailable = 1,
}

/** `stock.status` of an offer, where a rule names it. */
export enum StockStatusEnum {
  outOfStock = 0,
  preorder = 3,
  inSomeStores = 4,
}

/** `category_type` of a prepaid top-up. */
export enum RechargeTypeEnum {
  direct = 'DIRECT_RECHARGE',
  pincode = 'CASHUP_PINPRINTING',
}

/** The customer's vote on a review, a question or a comment. */
export enum VoteEnum {
  downVote = 'downVote',
  upVote = 'upVote',
}

/** Kind of a menu entry's icon: a picture of the edition's image table, or a glyph. */
export enum IconType {
  custom = 'custom',
  fontAwesome = 'fontAwesome',
}

/** Glyph names of the icon font. */
export enum IconsNames {
  STORE = 'store',
  CART = 'cart',
  REMOVE_CIRCLE = 'remove-circle',
  ARROW_RIGHT = 'arrow-right',
  ARROW_DOWN = 'arrow-down',
  VOUCHER = 'voucher',
  RADIO_CHECKED = 'radiobutton-checked',
  FULL_HEART = 'heart',
  EMPTY_HEART = 'heart-empty',
  COMPARE_ON = 'compare-active',
  COMPARE_OFF = 'compare-inactive',
  PLUS = 'plus',
  MINUS = 'minus',
}

export enum IconsFontsSizes {
  MEDIUM = 20,
  LARGE = 25,
}

export enum ProductTestIDs {
  Image = 'Product/Image',
  Name = 'Product/Name',
  Price = 'Product/Price',
  AddToCart = 'Product/AddToCart',
}

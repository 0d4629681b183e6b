/**
 * Test IDs that let tests find the separate parts of a price.
 */
export enum PriceTestIds {
  Integer = 'Price/Integer',
  Decimal = 'Price/Decimal',
  Currency = 'Price/Currency',
}

export enum PRPriceTestIDs {
  FullPrice = 'PRPrice/FullPrice',
}

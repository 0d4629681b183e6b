/**
 * Test ids of a product card and its parts, through which tests find the elements they press.
 */
export enum ProductsListingCardIds {
  CardContainer = 'ProductsListing/CardContainer',
  Title = 'ProductsListing/Title',
  Image = 'ProductsListing/Image',
  AddToCart = 'ProductsListing/AddToCart',
  Price = 'ProductsListing/Price',
  Favorite = 'ProductsListing/Favorite',
  Compare = 'ProductsListing/Compare',
  RemoveFromCompare = 'ProductsListing/RemoveFromCompare',
}

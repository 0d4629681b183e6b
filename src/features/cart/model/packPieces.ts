import type {CartBundle, CartLine} from '@/models/cart';

/** The products of a promo pack with all pieces that are ordered: a pack that is bought twice has two of each. */
export const packPieces = ({products, quantity}: CartBundle): CartLine[] =>
  products.map(product => ({...product, quantity: product.quantity * quantity}));

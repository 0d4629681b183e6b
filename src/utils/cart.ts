import type {Cart, CartBundle, CartLine, CartServiceLine} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';

import {asList} from './lenient';

type CartHolder = {cart?: Cart | null} | null | undefined;
type Counted = Pick<CartLine | CartServiceLine, 'quantity' | 'child_items'>;

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** The quantity of a cart line including its nested services. */
export const getAssociatedProductsQuantity = (line: Counted): number =>
  (line.quantity ?? 0) + sum(asList(line.child_items).map(getAssociatedProductsQuantity));

/** Number of items in the cart. Promo packs count with the quantities of their products. */
export const getCartItemsCount = (cartInfo: CartHolder): number => {
  const lines = Object.values(cartInfo?.cart?.cart_items ?? {});
  const packProducts = Object.values(cartInfo?.cart?.bundle_items ?? {}).flatMap(pack =>
    asList(pack?.products),
  );
  return sum([...lines, ...packProducts].filter(Boolean).map(getAssociatedProductsQuantity));
};

const linesAndPacks = (cartInfo: CartHolder): (CartLine | CartBundle)[] => {
  const {cart_items: lines, bundle_items: packs} = cartInfo?.cart ?? {};
  return [...Object.values(lines ?? {}), ...Object.values(packs ?? {})].filter(Boolean);
};

/** Whether the cart contains the last item on display in a store. */
export const getReserveLastOnShelf = (cartInfo: CartHolder): boolean =>
  linesAndPacks(cartInfo).some(line => Boolean(line.is_reserve_last_on_shelf));

const IDENTIFYING_FIELDS = ['street', 'city', 'region', 'telephone', 'first_name', 'last_name'] as const;

export const isSameAddress = (
  first: CustomerAddress | null | undefined,
  second: CustomerAddress | null | undefined,
): boolean => IDENTIFYING_FIELDS.every(field => (first?.[field] ?? null) === (second?.[field] ?? null));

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

const FIELDS_OF_RECORD = [
  'customer_type',
  'company',
  'company_fiscal_code',
  'company_reg_no',
  'company_bank',
  'company_iban',
  'zip_code',
  'country_code',
] as const;

/**
 * Whether parcels and invoices get the same address: a company may have its customer's home address. Fields that only one
 * of the two records contains are ignored.
 */
export const isSameRecord = (
  first: CustomerAddress | null | undefined,
  second: CustomerAddress | null | undefined,
): boolean =>
  isSameAddress(first, second) &&
  FIELDS_OF_RECORD.every(
    field => !first?.[field] || !second?.[field] || String(first[field]) === String(second[field]),
  );

import type {Cart, CartLine} from '../../../src/models/cart';
import {findStoreByErpId} from '../stores';
import type {Catalogue} from '../World';

/** A unit that exists once: a resealed one, or one that stands on display in a store. */
export interface SingleUnit {
  sku: string;
  /** `Store.id` of the store that shows it. */
  onDisplayIn?: number;
}

type Shop = {catalogue: Pick<Catalogue, 'article' | 'setSoldOut'>};

/** Every product of a cart with its pieces, also those inside packs. */
export const productsIn = ({cart_items, bundle_items}: Cart): {line: CartLine; count: number}[] => [
  ...Object.values(cart_items ?? {}).map(line => ({line, count: line.quantity})),
  ...Object.values(bundle_items ?? {}).flatMap(pack =>
    pack.products.map(line => ({line, count: line.quantity * pack.quantity})),
  ),
];

export const isSingle = ({additional_data, is_reserve_last_on_shelf}: CartLine) =>
  Boolean(additional_data?.resealed_code ?? is_reserve_last_on_shelf);

/** An order takes its single units off the shelves. */
export function takeSingleUnits(cart: Cart, {catalogue}: Shop): SingleUnit[] {
  const store = findStoreByErpId(cart.shipping_address?.store_location_id);
  return productsIn(cart)
    .filter(({line}) => isSingle(line))
    .map(({line: {sku, additional_data}}) => {
      const onDisplay = additional_data?.resealed_code ? undefined : catalogue.article(sku)?.storeStock;
      const showsIt = (id: number | undefined) => id !== undefined && Boolean(onDisplay?.get(id));
      const onDisplayIn = showsIt(store?.id) ? store?.id : [...(onDisplay?.keys() ?? [])].find(showsIt);
      if (onDisplay && onDisplayIn !== undefined) {
        onDisplay.set(onDisplayIn, onDisplay.get(onDisplayIn)! - 1);
      }
      if (![...(onDisplay?.values() ?? [])].some(Boolean)) {
        catalogue.setSoldOut(sku, true);
      }
      return {sku, onDisplayIn};
    });
}

export function giveBack(units: SingleUnit[], {catalogue}: Shop) {
  for (const {sku, onDisplayIn} of units) {
    const onDisplay = catalogue.article(sku)?.storeStock;
    if (onDisplay && onDisplayIn !== undefined) {
      onDisplay.set(onDisplayIn, (onDisplay.get(onDisplayIn) ?? 0) + 1);
    }
    catalogue.setSoldOut(sku, false);
  }
}

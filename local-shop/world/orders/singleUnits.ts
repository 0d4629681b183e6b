import type {Cart, CartLine} from '../../../src/models/cart';
import {findStoreByErpId} from '../stores';
import type {Catalogue} from '../World';

/** A unit that exists once: an open-box one, or one that stands on display in a store. */
export interface SingleUnit {
  sku: string;
  /** `Store.id` of the store that shows it. */
  onDisplayIn?: number;
}

type Shop = {catalogue: Pick<Catalogue, 'article' | 'setSoldOut'>};

/** Every product of a cart, also those inside packs. */
export const productsIn = ({cart_items, bundle_items}: Cart): CartLine[] => [
  ...Object.values(cart_items ?? {}),
  ...Object.values(bundle_items ?? {}).flatMap(pack => pack.products),
];

/** An order takes its single units off the shelves. */
export function takeSingleUnits(cart: Cart, {catalogue}: Shop): SingleUnit[] {
  const chosen = findStoreByErpId(cart.shipping_address?.store_location_id)?.id;
  const taken: SingleUnit[] = [];
  for (const {sku, additional_data, is_reserve_last_on_shelf} of productsIn(cart)) {
    if (additional_data?.resealed_code) {
      catalogue.setSoldOut(sku, true);
      taken.push({sku});
    } else if (is_reserve_last_on_shelf) {
      const units = catalogue.article(sku)?.storeStock ?? new Map<number, number>();
      const showing = [...units.keys()].filter(id => units.get(id));
      const onDisplayIn = showing.find(id => id === chosen) ?? showing.at(0);
      if (onDisplayIn !== undefined) {
        units.set(onDisplayIn, units.get(onDisplayIn)! - 1);
      }
      catalogue.setSoldOut(sku, ![...units.values()].some(Boolean));
      taken.push({sku, onDisplayIn});
    }
  }
  return taken;
}

/** A piece that is put aside for somebody leaves the shelf of its store. */
export function takeFromStore(sku: string, storeId: number, {catalogue}: Shop) {
  const article = catalogue.article(sku);
  if (article?.sku === sku) {
    article.storeStock.set(storeId, (article.storeStock.get(storeId) ?? 1) - 1);
  } else {
    catalogue.setSoldOut(sku, true);
  }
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

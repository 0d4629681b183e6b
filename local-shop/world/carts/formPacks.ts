import type {Catalogue} from '../World';
import {addPack, type StoredCart, type StoredLine} from './StoredCart';

/** Products that are sold together for less become packs as soon as all of them are in the cart. */
export function formPacks(cart: StoredCart, {packs}: Pick<Catalogue, 'packs'>) {
  for (const {id, sellerId, skus} of packs) {
    const members = () =>
      skus.flatMap(sku => cart.lines.find(line => line.sku === sku && line.sellerId === sellerId) ?? []);
    for (let lines = members(); lines.length === skus.length; lines = members()) {
      addPack(cart.packs, {id, sellerId, quantity: 1, products: lines.map(takeOne)});
      cart.lines = cart.lines.filter(line => line.quantity > 0);
    }
  }
}

/** One piece of a line; the last one takes the services along. */
function takeOne(line: StoredLine): StoredLine {
  line.quantity -= 1;
  return {...line, quantity: 1, services: line.quantity > 0 ? [] : line.services};
}

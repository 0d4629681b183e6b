import type {World} from '../World';
import {limitServices} from './lineServices';
import {priceLine} from './priceLine';
import {MOST_PACKS} from './quantities';
import {addPack, type StoredCart, type StoredLine} from './StoredCart';

/** Products that are sold together for less become packs as soon as all of them are in the cart. */
export function formPacks(cart: StoredCart, shop: Pick<World, 'catalogue' | 'controls' | 'carts'>) {
  for (const {id, sellerId, skus} of shop.catalogue.packs) {
    const members = () =>
      skus.flatMap(sku => cart.lines.find(line => line.sku === sku && line.sellerId === sellerId) ?? []);
    const hasRoom = () => (cart.packs.find(pack => pack.id === id)?.quantity ?? 0) < MOST_PACKS;
    let lines = members();
    if (lines.length < skus.length || lines.some(line => priceLine(line, shop).line.disabled)) {
      continue;
    }
    for (; lines.length === skus.length && hasRoom(); lines = members()) {
      const products = lines.map(line => takeOne(line, shop.carts.nextItemId()));
      addPack(cart.packs, {id, sellerId, quantity: 1, products});
      cart.lines = cart.lines.filter(line => line.quantity > 0);
    }
  }
}

/** One piece of a line, with the services that the pieces left behind have no room for. */
function takeOne(line: StoredLine, id: number): StoredLine {
  const before = line.services;
  line.quantity -= 1;
  limitServices(line, line.quantity);
  const stayed = (sku: string) => line.services.find(service => service.sku === sku)?.quantity ?? 0;
  const services = before
    .map(service => ({...service, quantity: service.quantity - stayed(service.sku)}))
    .filter(({quantity}) => quantity > 0);
  return {...line, id: line.quantity > 0 ? id : line.id, quantity: 1, services};
}

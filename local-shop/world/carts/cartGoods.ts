/*
 * Prices promo packs and gathers everything in the cart into one SellerGoods for each seller.
 * Packs have to be drawn with drawPack first, because goodsBySeller takes their worth as already
 * multiplied by the number of packs.
 */
import type {CartBundle} from '../../../src/models/cart';
import {sum, toBani, toLei, type Bani} from '../money';
import type {World} from '../World';
import type {SellerGoods} from './cartDelivery';
import {priceLine, type PricedLine} from './priceLine';
import type {StoredPack} from './StoredCart';

export type DrawnPack = {pack: CartBundle; lines: PricedLine[]; worth: Bani};

export function drawPack(stored: StoredPack, shop: Pick<World, 'catalogue' | 'controls'>): DrawnPack {
  // Without terms in the catalogue the pack is still drawn, but disabled.
  const terms = shop.catalogue.bundle(stored.id);
  const lines = stored.products.map(product => priceLine(product, shop));
  const price = toBani(terms?.price);
  // What a line is worth beyond its own total is its services, and they are paid on top of the
  // pack price. Two packs at 100_00 with services of 15_00 are worth 215_00.
  const services = sum(lines.map(({line, worth}) => worth - toBani(line.total)));
  for (const {line} of lines) {
    line.additional_data = {...line.additional_data, bundle_info: {id: stored.id, quantity: stored.quantity}};
  }
  return {
    lines,
    worth: price * stored.quantity + services,
    pack: {
      id: stored.id,
      seller_id: stored.sellerId,
      name: `Pachet ${lines.map(({line}) => line.name.split(',')[0]).join(' + ')}`,
      base_price: toLei(sum(lines.map(({line}) => toBani(line.base_price) * line.quantity))),
      selling_price: toLei(price),
      quantity: stored.quantity,
      products: lines.map(({line}) => line),
      disabled: !terms || lines.some(({line}) => line.disabled),
    },
  };
}

/**
 * Starting values that leave the first goods added unchanged: true for the "and" of isVirtual,
 * false for the "or" of isPromoted.
 */
const nothingOf = (sellerId: number): SellerGoods => ({
  sellerId,
  worth: 0,
  deposit: 0,
  heaviest: 0,
  isVirtual: true,
  isPromoted: false,
});

/** What each seller has to deliver, promo packs included. */
export function goodsBySeller(lines: PricedLine[], packs: DrawnPack[]): SellerGoods[] {
  const goods = new Map<number, SellerGoods>();
  // The factor applies to deposits alone: 50 bani in each of 3 packs make 150.
  const add = (sellerId: number, parts: PricedLine[], worth: Bani, times: number) => {
    const seller = goods.get(sellerId) ?? nothingOf(sellerId);
    goods.set(sellerId, {
      sellerId,
      worth: seller.worth + worth,
      deposit: seller.deposit + sum(parts.map(part => part.deposit)) * times,
      heaviest: Math.max(seller.heaviest, ...parts.map(part => part.weight)),
      isVirtual: seller.isVirtual && parts.every(part => part.isVirtual),
      isPromoted: seller.isPromoted || parts.some(part => part.isPromoted),
    });
  };
  // Loose lines go first, and the map keeps that order: the seller added first bears the charges
  // that fall due once.
  lines.forEach(line => add(line.line.seller_id, [line], line.worth, 1));
  packs.forEach(({pack, lines: parts, worth}) => add(pack.seller_id, parts, worth, pack.quantity));
  return [...goods.values()];
}

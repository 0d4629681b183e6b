import type {FastifyInstance} from 'fastify';

import {refuseBesideGiftCard} from './addItem';
import {cartAnswer, cartOf} from './cartAnswers';
import {refuse} from '../../core/refusals';
import {bodyRecord, requireCustomer} from '../../core/requests';
import {priceLine} from '../../world/carts/priceLine';
import {limitQuantities} from '../../world/carts/quantities';
import {isOffered, putIntoCart, type StoredLine} from '../../world/carts/StoredCart';
import type {World} from '../../world/World';

export function registerSavedItems(app: FastifyInstance, world: World) {
  app.get('/checkout/cart/saved_item', async request => {
    const cart = world.carts.find(request.customer?.id, request.cartToken);
    return {data: {items: cart?.savedForLater.map(line => priceLine(line, world).line) ?? []}};
  });

  const find = (lines: StoredLine[], body: Record<string, unknown>): StoredLine => {
    const item = lines.find(({id}) => String(id) === String(body.item_id));
    if (!item) {
      throw refuse(400, 'Produsul nu mai este în listă.');
    }
    return item;
  };

  app.patch('/checkout/cart/item/save', async request => {
    const cart = cartOf(request, world);
    // Top-ups of one operator share their sku, so all of them are moved together.
    const isMeant = isOffered(find(cart.lines, bodyRecord(request)));
    cart.savedForLater.push(...cart.lines.filter(isMeant));
    cart.lines = cart.lines.filter(line => !isMeant(line));
    return cartAnswer(cart, world, 'Produsul a fost salvat pentru mai târziu.');
  });

  app.patch('/checkout/cart/item/restore', async request => {
    const cart = cartOf(request, world);
    const item = find(cart.savedForLater, bodyRecord(request));
    refuseBesideGiftCard(cart, item.sku);
    const isMeant = isOffered(item);
    cart.savedForLater.filter(isMeant).forEach(line => putIntoCart(cart, line));
    limitQuantities(cart, world);
    return cartAnswer(cart, world, 'Produsul a fost mutat înapoi în coș.');
  });

  app.patch('/checkout/cart/item/move_to_wishlist', async request => {
    const {favourites} = world.accounts.of(requireCustomer(request));
    const cart = cartOf(request, world);
    const body = bodyRecord(request);
    const isSaved = cart.savedForLater.some(({id}) => String(id) === String(body.item_id));
    const lines = isSaved ? cart.savedForLater : cart.lines;
    const item = find(lines, body);
    lines.splice(lines.indexOf(item), 1);
    const {sku} = item;
    if (!favourites.includes(sku)) {
      favourites.unshift(sku);
    }
    return cartAnswer(cart, world, 'Produsul a fost mutat la favorite.');
  });
}

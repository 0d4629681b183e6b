import type {FastifyInstance} from 'fastify';
import {refuse} from '../../core/refusals';
import {bodyRecord, requireCustomer} from '../../core/requests';
import {priceLine} from '../../world/carts/priceLine';
import {limitQuantities} from '../../world/carts/quantities';
import {addLine, type StoredLine} from '../../world/carts/StoredCart';
import type {World} from '../../world/World';
import {cartAnswer, cartOf} from './cartAnswers';

export function registerSavedItems(app: FastifyInstance, world: World) {
  app.get('/checkout/cart/saved_item', async request => {
    const cart = world.carts.find(request.customer?.id, request.cartToken);
    return {data: {items: cart?.savedForLater.map(line => priceLine(line, world).line) ?? []}};
  });

  /** Takes the item of a request out of a list. */
  const take = (lines: StoredLine[], body: Record<string, unknown>): StoredLine => {
    const index = lines.findIndex(({id}) => String(id) === String(body.item_id));
    if (index < 0) {
      throw refuse(400, 'Produsul nu mai este în listă.');
    }
    return lines.splice(index, 1)[0];
  };

  app.patch('/checkout/cart/item/save', async request => {
    const cart = cartOf(request, world);
    addLine(cart.savedForLater, take(cart.lines, bodyRecord(request)));
    return cartAnswer(cart, world, 'Produsul a fost salvat pentru mai târziu.');
  });

  app.patch('/checkout/cart/item/restore', async request => {
    const cart = cartOf(request, world);
    addLine(cart.lines, take(cart.savedForLater, bodyRecord(request)));
    limitQuantities(cart, world);
    return cartAnswer(cart, world, 'Produsul a fost mutat înapoi în coș.');
  });

  app.patch('/checkout/cart/item/move_to_wishlist', async request => {
    const {favourites} = world.accounts.of(requireCustomer(request));
    const cart = cartOf(request, world);
    const body = bodyRecord(request);
    const isSaved = cart.savedForLater.some(({id}) => String(id) === String(body.item_id));
    const {sku} = take(isSaved ? cart.savedForLater : cart.lines, body);
    if (!favourites.includes(sku)) {
      favourites.unshift(sku);
    }
    return cartAnswer(cart, world, 'Produsul a fost mutat la favorite.');
  });
}

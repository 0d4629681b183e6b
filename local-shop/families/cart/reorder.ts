import type {FastifyInstance} from 'fastify';

import {refuseBesideGiftCard} from './addItem';
import {cartAnswer, cartOf} from './cartAnswers';
import {refuse} from '../../core/refusals';
import {bodyRecord, requireCustomer} from '../../core/requests';
import {priceLine} from '../../world/carts/priceLine';
import {limitQuantities} from '../../world/carts/quantities';
import {addPack, putIntoCart, type StoredLine} from '../../world/carts/StoredCart';
import type {World} from '../../world/World';

export function registerReorder(app: FastifyInstance, world: World) {
  app.post('/checkout/reorder', async request => {
    const customer = requireCustomer(request);
    const order = world.orders.find(String(bodyRecord(request).order_id ?? ''));
    if (order?.customerId !== customer.id) {
      throw refuse(400, 'Comanda nu a fost găsită.');
    }
    const cart = cartOf(request, world);
    refuseBesideGiftCard(cart);
    const isSold = (line: StoredLine) => !line.giftCard && !priceLine(line, world).line.disabled;
    const anew = (line: StoredLine): StoredLine => ({
      ...line,
      id: world.carts.nextItemId(),
      services: line.services.filter(service => !service.afm).map(service => ({...service})),
    });
    const wholePacks = order.packs.filter(pack => pack.products.every(isSold));
    const brokenPacks = order.packs.filter(pack => !wholePacks.includes(pack));
    const products = [...order.lines, ...brokenPacks.flatMap(pack => pack.products)];
    products.filter(isSold).forEach(line => putIntoCart(cart, anew(line)));
    wholePacks.forEach(pack => addPack(cart.packs, {...pack, products: pack.products.map(anew)}));
    limitQuantities(cart, world);
    const answer = cartAnswer(cart, world);
    const missing = products
      .filter(line => !isSold(line))
      .map(({sku}) => `Produsul ${sku} nu este disponibil`);
    return {...answer, cart: {...answer.cart, messages: missing}};
  });
}

import type {FastifyInstance} from 'fastify';

import {addItem, lineById, setServiceQuantity} from './addItem';
import {cartAnswer, cartOf, changeCart, showCart} from './cartAnswers';
import {refuse} from '../../core/refusals';
import {bodyRecord, bodyText} from '../../core/requests';
import {typedQuantity, typedTelephone} from '../../core/typedFields';
import {limitServices} from '../../world/carts/lineServices';
import {checkQuantity, MOST_PACKS} from '../../world/carts/quantities';
import {allLines, isOffered, piecesOf, type StoredCart, type StoredPack} from '../../world/carts/StoredCart';
import type {World} from '../../world/World';

export function registerCartLines(app: FastifyInstance, world: World) {
  const {carts, catalogue} = world;

  app.get('/checkout/cart', async request => cartAnswer(cartOf(request, world), world));

  app.get('/checkout/cart/products-count', async request => {
    const cart = carts.find(request.customer?.id, request.cartToken);
    const count = cart ? countPieces(cart) : 0;
    return {count, data: {count}};
  });

  app.put('/checkout/cart', async request => {
    const cart = cartOf(request, world);
    const body = bodyRecord(request);
    const {service, email} = body;
    if (typeof service === 'object' && service !== null) {
      switchDeliveryService(cart, service as Record<string, unknown>, world);
    } else {
      cart.telephone = typedTelephone(body, 'telephone');
      // Consultants enter their client's phone number and e-mail. Without an e-mail, the previous client's
      // is removed.
      cart.email = typeof email === 'string' ? email : '';
    }
    return cartAnswer(cart, world);
  });

  app.post('/checkout/cart/item', async request => {
    const cart = cartOf(request, world);
    const bodies = Array.isArray(request.body) ? request.body : [request.body];
    changeCart(cart, () => bodies.forEach(body => addItem(cart, bodyRecord({body}), world)));
    return cartAnswer(cart, world, 'Produsul a fost adăugat în coș.');
  });

  app.put('/checkout/cart/item', async request => {
    const cart = cartOf(request, world);
    const body = bodyRecord(request);
    const sku = bodyText(body, 'sku');
    if (body.parent_item_id !== undefined) {
      const line = lineById(cart, body.parent_item_id);
      setServiceQuantity(cart, line, sku, typedQuantity(body, 0));
      return cartAnswer(cart, world, 'Coșul a fost actualizat.');
    }
    const quantity = typedQuantity(body);
    const line = cart.lines.find(isOffered({sku, sellerId: Number(body.seller_id)}));
    if (!line) {
      throw refuse(400, 'Produsul nu mai este în coș.', {cart: showCart(cart, world)});
    }
    const product = catalogue.product(sku);
    try {
      checkQuantity({...line, quantity}, world);
    } catch (error) {
      throw refuse(400, (error as Error).message, {cart: showCart(cart, world)});
    }
    line.quantity = quantity;
    limitServices(line, quantity);
    const answer = cartAnswer(cart, world, 'Coșul a fost actualizat.');
    return {...answer, name: product?.name, seller_name: catalogue.seller(line.sellerId)?.name};
  });

  app.patch('/checkout/cart/item', async request => {
    const cart = cartOf(request, world);
    const body = bodyRecord(request);
    const line = lineById(cart, body.id);
    if (!line.recharge?.phoneNumber) {
      throw refuse(400, 'Produsul nu are un număr de telefon.');
    }
    line.recharge = {...line.recharge, phoneNumber: typedTelephone(body, 'phone_number')};
    return cartAnswer(cart, world);
  });

  app.delete('/checkout/cart/item', async request => {
    const cart = cartOf(request, world);
    const body = bodyRecord(request);
    const sku = bodyText(body, 'sku');
    if (body.parent_item_id !== undefined) {
      setServiceQuantity(cart, lineById(cart, body.parent_item_id), sku, 0);
      return cartAnswer(cart, world, 'Serviciul a fost șters din coș.');
    }
    // Top-ups of one operator share their sku, so the request can mean any of them. The latest is deleted.
    const isMeant = isOffered({sku, sellerId: Number(body.seller_id)});
    for (const lines of [cart.lines, cart.savedForLater]) {
      const [meant] = lines.filter(isMeant).slice(-1);
      if (meant) {
        lines.splice(lines.indexOf(meant), 1);
      }
    }
    return cartAnswer(cart, world, 'Produsul a fost șters din coș.');
  });

  const packOf = (cart: StoredCart, body: Record<string, unknown>): StoredPack => {
    const pack = cart.packs.find(
      ({id, sellerId}) => id === String(body.bundle_id) && sellerId === Number(body.seller_id),
    );
    if (!pack) {
      throw refuse(400, 'Pachetul nu mai este în coș.', {cart: showCart(cart, world)});
    }
    return pack;
  };

  app.patch('/checkout/cart/bundle', async request => {
    const cart = cartOf(request, world);
    const body = bodyRecord(request);
    const pack = packOf(cart, body);
    const quantity = typedQuantity(body);
    if (quantity > MOST_PACKS) {
      throw refuse(400, `Poți comanda cel mult ${MOST_PACKS} pachete.`, {cart: showCart(cart, world)});
    }
    pack.quantity = quantity;
    pack.products.forEach(product => limitServices(product, piecesOf(product, cart)));
    return cartAnswer(cart, world, 'Coșul a fost actualizat.');
  });

  app.delete('/checkout/cart/bundle', async request => {
    const cart = cartOf(request, world);
    cart.packs.splice(cart.packs.indexOf(packOf(cart, bodyRecord(request))), 1);
    return cartAnswer(cart, world, 'Pachetul a fost șters din coș.');
  });
}

/** As the app's badge counts: products in a pack once, whatever the number of packs. */
const countPieces = (cart: StoredCart): number =>
  allLines(cart).reduce(
    (count, line) =>
      count + line.quantity + line.services.reduce((services, {quantity}) => services + quantity, 0),
    0,
  );

function switchDeliveryService(cart: StoredCart, body: Record<string, unknown>, world: World) {
  const key = `${body.charge_code}_${body.seller_id}`;
  const isOffered = showCart(cart, world).shipping_services?.some(
    service => `${service.charge_code}_${service.seller_id}` === key,
  );
  if (!isOffered) {
    throw refuse(400, 'Serviciul de livrare nu este disponibil pentru acest coș.');
  }
  cart.deliveryServices = cart.deliveryServices.includes(key)
    ? cart.deliveryServices.filter(known => known !== key)
    : [...cart.deliveryServices, key];
}

import type {FastifyInstance} from 'fastify';
import {refuse} from '../../core/refusals';
import {bodyNumber, bodyRecord, bodyText} from '../../core/requests';
import {isTelephone} from '../../core/telephone';
import {formPacks} from '../../world/carts/formPacks';
import {checkQuantity} from '../../world/carts/quantities';
import {allLines, type StoredCart, type StoredPack} from '../../world/carts/StoredCart';
import type {World} from '../../world/World';
import {addItem, lineById, setServiceQuantity} from './addItem';
import {cartAnswer, cartOf, showCart} from './cartAnswers';

const MOST_PACKS = 10;

export function registerCartLines(app: FastifyInstance, world: World) {
  const {carts, catalogue} = world;

  // Packs wait for this request: whoever adds a product first sees its own line.
  app.get('/checkout/cart', async request => {
    const cart = cartOf(request, world);
    formPacks(cart, catalogue);
    return cartAnswer(cart, world);
  });

  app.get('/checkout/cart/products-count', async request => {
    const cart = carts.find(request.customer?.id, request.cartToken);
    const count = cart ? countPieces(cart) : 0;
    return {count, data: {count}};
  });

  app.put('/checkout/cart', async request => {
    const cart = cartOf(request, world);
    const {service, telephone, email} = bodyRecord(request);
    if (typeof service === 'object' && service !== null) {
      switchDeliveryService(cart, service as Record<string, unknown>, world);
    } else if (typeof telephone === 'string' && isTelephone(telephone)) {
      cart.telephone = telephone;
      cart.email = typeof email === 'string' && email ? email : cart.email;
    } else {
      throw refuse(400, 'Numărul de telefon nu este valid.');
    }
    return cartAnswer(cart, world);
  });

  app.post('/checkout/cart/item', async request => {
    const cart = cartOf(request, world);
    const bodies = Array.isArray(request.body) ? request.body : [request.body];
    bodies.map(body => bodyRecord({body})).forEach(body => addItem(cart, body, world));
    return cartAnswer(cart, world, 'Produsul a fost adăugat în coș.');
  });

  app.put('/checkout/cart/item', async request => {
    const cart = cartOf(request, world);
    const body = bodyRecord(request);
    const sku = bodyText(body, 'sku');
    if (body.parent_item_id !== undefined) {
      const line = lineById(cart, body.parent_item_id);
      setServiceQuantity(line, sku, bodyNumber(body, 'quantity', {least: 0, whole: true}));
      return cartAnswer(cart, world, 'Coșul a fost actualizat.');
    }
    const quantity = bodyNumber(body, 'quantity', {least: 1, whole: true});
    const line = cart.lines.find(known => known.sku === sku && known.sellerId === Number(body.seller_id));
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
    line.services.forEach(service => (service.quantity = Math.min(service.quantity, quantity)));
    const answer = cartAnswer(cart, world, 'Coșul a fost actualizat.');
    return {...answer, name: product?.name, seller_name: catalogue.seller(line.sellerId)?.name};
  });

  app.patch('/checkout/cart/item', async request => {
    const cart = cartOf(request, world);
    const body = bodyRecord(request);
    const {recharge} = lineById(cart, body.id);
    const phoneNumber = bodyText(body, 'phone_number');
    if (!recharge?.phoneNumber || !isTelephone(phoneNumber)) {
      throw refuse(400, 'Numărul de telefon nu este valid.');
    }
    recharge.phoneNumber = phoneNumber;
    return cartAnswer(cart, world);
  });

  app.delete('/checkout/cart/item', async request => {
    const cart = cartOf(request, world);
    const body = bodyRecord(request);
    const sku = bodyText(body, 'sku');
    if (body.parent_item_id !== undefined) {
      setServiceQuantity(lineById(cart, body.parent_item_id), sku, 0);
      return cartAnswer(cart, world, 'Serviciul a fost șters din coș.');
    }
    const isMeant = (line: {sku: string; sellerId: number}) =>
      line.sku === sku && line.sellerId === Number(body.seller_id);
    if (cart.lines.some(isMeant)) {
      cart.lines = cart.lines.filter(line => !isMeant(line));
    } else {
      cart.savedForLater = cart.savedForLater.filter(line => !isMeant(line));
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
    const quantity = bodyNumber(body, 'quantity', {least: 1, whole: true});
    if (quantity > MOST_PACKS) {
      throw refuse(400, `Poți comanda cel mult ${MOST_PACKS} pachete.`, {cart: showCart(cart, world)});
    }
    pack.quantity = quantity;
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

import type {FastifyRequest} from 'fastify';
import type {Cart, CartAnswer} from '../../../src/models/cart';
import {drawCart} from '../../world/carts/drawCart';
import {formPacks} from '../../world/carts/formPacks';
import type {StoredCart} from '../../world/carts/StoredCart';
import type {World} from '../../world/World';

/** The cart that a request means: it comes into being with the first thing put into it. */
export const cartOf = (request: FastifyRequest, world: World): StoredCart =>
  world.carts.open(request.customer?.id, request.cartToken);

export const showCart = (cart: StoredCart, world: World): Cart => drawCart(cart, world).cart;

/** After a change: what has come together in the cart is a pack from now on. */
export function cartAnswer(cart: StoredCart, world: World, ...messages: string[]): CartAnswer {
  formPacks(cart, world);
  return {cart: showCart(cart, world), messages};
}

/** All of a change or nothing: a refusal takes back what was done before it. */
export function changeCart(cart: StoredCart, change: () => void) {
  const before = structuredClone(cart);
  try {
    change();
  } catch (refusal) {
    Object.assign(cart, before);
    throw refusal;
  }
}

import type {FastifyRequest} from 'fastify';

import type {Cart, CartAnswer} from '../../../src/models/cart';
import {drawCart} from '../../world/carts/drawCart';
import {formPacks} from '../../world/carts/formPacks';
import type {StoredCart} from '../../world/carts/StoredCart';
import type {World} from '../../world/World';

/** The cart of the customer or guest. It is created by the first request that needs one. */
export const cartOf = (request: FastifyRequest, world: World): StoredCart =>
  world.carts.open(request.customer?.id, request.cartToken);

export const showCart = (cart: StoredCart, world: World): Cart => drawCart(cart, world).cart;

/**
 * The response to a change of the cart. Products that are sold together for less have become a pack in it.
 */
export function cartAnswer(cart: StoredCart, world: World, ...messages: string[]): CartAnswer {
  formPacks(cart, world);
  return {cart: showCart(cart, world), messages};
}

/** Undoes the whole change if a part of it is refused. */
export function changeCart(cart: StoredCart, change: () => void) {
  const before = structuredClone(cart);
  try {
    change();
  } catch (refusal) {
    Object.assign(cart, before);
    throw refusal;
  }
}

import type {FastifyRequest} from 'fastify';
import type {Cart, CartAnswer} from '../../../src/models/cart';
import {drawCart} from '../../world/carts/drawCart';
import type {StoredCart} from '../../world/carts/StoredCart';
import type {World} from '../../world/World';

/** The cart that a request means: it comes into being with the first thing put into it. */
export const cartOf = (request: FastifyRequest, world: World): StoredCart =>
  world.carts.open(request.customer?.id, request.cartToken);

export const showCart = (cart: StoredCart, world: World): Cart => drawCart(cart, world).cart;

export const cartAnswer = (cart: StoredCart, world: World, ...messages: string[]): CartAnswer => ({
  cart: showCart(cart, world),
  messages,
});

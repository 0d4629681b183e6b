/*
 * Registers the cart's routes on the server, one group after the other, and hands the same world
 * to all of them, so that they work on the same carts, catalogue and vouchers.
 */
import type {FastifyInstance} from 'fastify';

import type {World} from '../world/World';
import {registerCoupons} from './cart/coupons';
import {registerDelivery} from './cart/delivery';
import {registerCartLines} from './cart/lines';
import {registerReorder} from './cart/reorder';
import {registerSavedItems} from './cart/savedItems';
import {registerWishlist} from './cart/wishlist';

export function registerCart(app: FastifyInstance, world: World) {
  registerCartLines(app, world);
  registerSavedItems(app, world);
  registerCoupons(app, world);
  registerReorder(app, world);
  registerDelivery(app, world);
  registerWishlist(app, world);
}

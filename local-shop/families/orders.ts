/*
 * Registers four groups of order routes on one app and hands them the same world, so that they
 * work on shared orders and after-sales records.
 */
import type {FastifyInstance} from 'fastify';

import type {World} from '../world/World';
import {registerOnlineOrders} from './orders/onlineOrders';
import {registerPriceDifference} from './orders/priceDifference';
import {registerRepairs} from './orders/repairs';
import {registerReturns} from './orders/returns';

export function registerOrders(app: FastifyInstance, world: World) {
  registerOnlineOrders(app, world);
  registerReturns(app, world);
  registerPriceDifference(app, world);
  registerRepairs(app, world);
}

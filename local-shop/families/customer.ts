/*
 * Registers the customer routes in four groups, for sign-in, profile, addresses and devices, on
 * one app and over one shared world.
 */
import type {FastifyInstance} from 'fastify';

import type {World} from '../world/World';
import {registerAddresses} from './customer/addresses';
import {registerDevices} from './customer/devices';
import {registerProfile} from './customer/profile';
import {registerSignIn} from './customer/signIn';

export function registerCustomer(app: FastifyInstance, world: World) {
  registerSignIn(app, world);
  registerProfile(app, world);
  registerAddresses(app, world);
  registerDevices(app, world);
}

import type {FastifyInstance} from 'fastify';

import type {World} from '../world/World';
import {registerBrandsAndSellers} from './catalogue/brandsAndSellers';
import {registerComparison} from './catalogue/comparison';
import {registerListings} from './catalogue/listings';
import {registerOffers} from './catalogue/offers';
import {registerResealed} from './catalogue/resealed';
import {registerSuggestions} from './catalogue/suggestions';

export function registerCatalogue(app: FastifyInstance, world: World) {
  registerListings(app, world);
  registerSuggestions(app, world);
  registerOffers(app, world);
  registerBrandsAndSellers(app, world);
  registerComparison(app, world);
  registerResealed(app, world);
}

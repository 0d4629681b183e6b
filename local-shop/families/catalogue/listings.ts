/*
 * Serves the category tree, the listing of one category and the listing of a search. Both listings
 * read their query the same way and pass through one drawing step, which turns articles into
 * cards.
 */
import type {FastifyInstance} from 'fastify';

import type {ListingResponse} from '../../../src/models/catalogue';
import {drawCategory} from '../../world/catalogue/catalogue';
import type {Listing} from '../../world/catalogue/listing';
import {breadcrumbsTo} from '../../world/catalogue/Shelves';
import type {World} from '../../world/World';
import {readListingQuery} from '../listingQuery';
import {findCategory} from './findCategory';

type Keyed = {Params: {key: string}};

export function registerListings(app: FastifyInstance, {catalogue, shelves}: World) {
  const draw = ({articles, meta, layeredNavigation}: Listing): ListingResponse => ({
    products: articles.map(catalogue.card),
    meta,
    breadcrumbs: [],
    layeredNavigation,
  });

  app.get('/catalog/category/tree', async () => catalogue.tree);

  app.get<Keyed>('/catalog/category/:key', async request => {
    const node = findCategory(shelves, request.params.key);
    // The spread comes first, so that the real breadcrumbs replace the empty list `draw` puts in.
    // A search listing keeps the empty one.
    return {
      ...draw(shelves.listCategory(node.key, readListingQuery(request))),
      category: drawCategory(node),
      breadcrumbs: breadcrumbsTo(node),
    };
  });

  app.get<Keyed>('/v2/catalog/search/:key', async request =>
    draw(shelves.listSearch(request.params.key, readListingQuery(request))),
  );
}

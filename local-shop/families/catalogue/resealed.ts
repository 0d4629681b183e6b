/*
 * Serves listings of resealed articles, over the whole shop or one category, and the tree of
 * categories that hold some. Both listing routes share one function, which is called without a key
 * for the whole shop. Articles become ordinary cards first and then get the fields that mark them
 * as resealed.
 */
import type {FastifyInstance, FastifyRequest} from 'fastify';

import type {ResealedCatalogPage, ResealedCategoryNode} from '../../../src/models/catalogue';
import type {CategoryNode} from '../../world/catalogue/tree';
import type {World} from '../../world/World';
import {readListingQuery} from '../listingQuery';
import {findCategory} from './findCategory';

type Keyed = {Params: {key: string}};

export function registerResealed(app: FastifyInstance, {catalogue, shelves}: World) {
  const list = (request: FastifyRequest, key?: string): ResealedCatalogPage => {
    const {articles, meta, layeredNavigation} = shelves.listResealed(key, readListingQuery(request));
    return {
      products: articles.map(article => {
        const card = catalogue.card(article);
        // Fields after the spread win over those of the card. `lowest_price` falls back to the
        // current price only where the card has none.
        return {
          ...card,
          lowest_price: card.lowest_price ?? card.price,
          resealed_label: {title: 'Resigilat', show_on_listing: 1, priority: 0},
          filter_resealed: 1,
        };
      }),
      meta,
      layeredNavigation,
    };
  };

  // Draws whole branches down to their leaves and filters nothing itself; empty top branches are
  // dropped before the call.
  const drawTree = (nodes: CategoryNode[]): ResealedCategoryNode[] =>
    nodes.map(node => ({url_key: node.key, name: node.name, subcategories: drawTree(node.children)}));

  app.get('/catalog/resealed/category', async request => list(request));

  // Branches without any unit are left out; a leaf beside filled ones stays, empty.
  app.get('/catalog/resealed/category/tree', async () =>
    drawTree(
      catalogue.tree
        .map(({url_key}) => catalogue.category(url_key)!)
        .filter(node => shelves.resealedIn(node.key).length > 0),
    ),
  );

  // The category is looked up before listing, so an unknown key is a 404 and not an empty page.
  app.get<Keyed>('/catalog/resealed/category/:key', async request =>
    list(request, findCategory(shelves, request.params.key).key),
  );
}

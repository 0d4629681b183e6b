import type {FastifyInstance} from 'fastify';

import type {WishlistPage} from '../../../src/models/cart';
import {refuse} from '../../core/refusals';
import {bodyRecord, bodyText, requireCustomer} from '../../core/requests';
import type {World} from '../../world/World';
import {pageOf} from '../pageOf';

const PAGE_SIZE = 5;

export function registerWishlist(app: FastifyInstance, {accounts, catalogue}: World) {
  app.get('/checkout/wishlist/all', async request => ({
    skus: accounts.of(requireCustomer(request)).favourites,
  }));

  app.get('/checkout/wishlist', async (request): Promise<WishlistPage> => {
    const {favourites} = accounts.of(requireCustomer(request));
    const products = favourites.flatMap(sku => catalogue.listItem(sku) ?? []);
    const {items, total_pages} = pageOf(request, products, PAGE_SIZE);
    return {products: items, metadata: {total_pages, total_items: products.length}};
  });

  app.post('/checkout/wishlist/item', async request => {
    const {favourites} = accounts.of(requireCustomer(request));
    const sku = bodyText(bodyRecord(request), 'sku');
    if (!catalogue.listItem(sku)) {
      throw refuse(400, `Produsul ${sku} nu există.`);
    }
    if (!favourites.includes(sku)) {
      favourites.unshift(sku);
    }
    return {};
  });

  app.delete<{Params: {sku: string}}>('/checkout/wishlist/:sku', async request => {
    const account = accounts.of(requireCustomer(request));
    account.favourites = account.favourites.filter(sku => sku !== request.params.sku);
    return {};
  });
}

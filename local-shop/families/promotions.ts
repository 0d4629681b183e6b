/*
 * Answers requests for banners, campaigns, brand pages and trade-in data by passing parts of the
 * address to objects of the world and turning an absent result into a 404. The wildcard routes
 * share one splitter of the path. Campaigns come from the world, while the brand pages and the
 * trade-in are built once at registration and serve later requests. A submitted trade-in ends up
 * at the front of the world's received list.
 */
import type {FastifyInstance, FastifyRequest} from 'fastify';

import {readListingQuery} from './listingQuery';
import {refuse} from '../core/refusals';
import {bodyRecord, shopAddress} from '../core/requests';
import {bannerGroups} from '../world/promotions/banners';
import {BrandPages} from '../world/promotions/brandPages';
import {TradeIn} from '../world/promotions/tradeIn';
import type {World} from '../world/World';

/** Levels of an address, behind a wildcard: "a/b/" gives a and b. An encoded "/" belongs to its level. */
const levelsOf = (request: FastifyRequest) => {
  // The wildcard arrives decoded, so "a%2Fb" would look like the two levels a and b. The raw
  // address still shows the difference. The query is cut off first, so it may hold an encoded
  // slash.
  if (/%2f/i.test(request.url.split('?')[0])) {
    throw refuse(404, 'Ne pare rau, pagina nu a fost gasita');
  }
  return (request.params as {'*': string})['*'].split('/').filter(Boolean);
};

export function registerPromotions(app: FastifyInstance, {catalogue, campaigns, received, settings}: World) {
  const brandPages = new BrandPages(catalogue);

  app.get('/v2/cms/banners', async request => ({items: bannerGroups(settings, shopAddress(request))}));

  app.get<{Params: {id: string}}>('/v2/cms/banners/:id', async request => {
    const group = bannerGroups(settings, shopAddress(request)).find(({id}) => id === request.params.id);
    if (!group) {
      throw refuse(404, 'There is no such group of banners.');
    }
    return group;
  });

  const openCampaign = (request: FastifyRequest, slug: string | undefined, levels: string[]) => {
    const answer = campaigns.open(slug, levels, readListingQuery(request), shopAddress(request));
    if (!answer) {
      throw refuse(404, 'Aceasta promotie nu mai este valabila');
    }
    return answer;
  };
  app.get('/promo/campaign', async request => openCampaign(request, undefined, []));
  app.get('/promo/campaign/*', async request => {
    // "/promo/campaign/x/y/z" gives the slug x and the levels y and z. With nothing after the last
    // slash the slug is undefined, the same as in the route without a wildcard.
    const [slug, ...levels] = levelsOf(request);
    return openCampaign(request, slug, levels);
  });

  const found = <T>(page: T | undefined): T => {
    if (!page) {
      throw refuse(404, 'Ne pare rau, pagina nu a fost gasita');
    }
    return page;
  };
  app.get<{Params: {slug: string}}>('/cms/shop_in_shop/:slug', async ({params: {slug}}) =>
    found(brandPages.page(slug)),
  );
  app.get<{Params: {slug: string}}>('/cms/shop_in_shop/:slug/category/*', async request =>
    found(brandPages.category(request.params.slug, levelsOf(request))),
  );

  const tradeIn = new TradeIn();
  app.get('/reriduzodevodudo/remote-tradein/get-data', async () => tradeIn.visit());
  app.post('/reriduzodevodudo/remote-tradein/submit-data', async request => {
    // The offer sits under "request" in the body. Wrapping it as a body of its own puts the inner
    // value through the same check as the outer one.
    const offer = bodyRecord({body: bodyRecord(request).request});
    // It runs before the offer is stored, so an offer that makes it throw leaves no trace in the
    // list.
    tradeIn.check(offer);
    received.tradeIns.unshift(offer);
    return {success: true};
  });
}

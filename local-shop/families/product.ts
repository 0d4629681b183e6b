/*
 * Registers the routes around a single product: its page, recommendations, accessories, bundles,
 * delivery estimate and transport tax. Those with a sku in the path look it up through find, which
 * ends the request with a 404 for an unknown one. Recommendations and accessories both draw on
 * onSale, which picks what may be suggested from a shelf. Nothing here changes the world; answers
 * are worked out from it on each request.
 */
import type {FastifyInstance} from 'fastify';

import type {ProductListItem} from '../../src/models/catalogue';
import type {CrossSellTab} from '../../src/models/product';
import {refuse} from '../core/refusals';
import {queryList, queryText} from '../core/requests';
import {arrivalOf} from '../world/carts/deliveryDays';
import type {Article} from '../world/catalogue/articles';
import {breadcrumbsTo} from '../world/catalogue/Shelves';
import {bringsFreeTransport, packagingDeposit, transportTax, weightOf} from '../world/delivery';
import {toBani, toLei} from '../world/money';
import type {World} from '../world/World';

type Keyed = {Params: {sku: string}};

/** What goes with what: shelf of the product, then the shelves of its accessories. */
const ACCESSORIES: Record<string, string[]> = {
  'telefoane-tablete': ['huse-telefoane', 'incarcatoare', 'baterii-externe', 'casti-wireless'],
  'laptop-it': ['mouse', 'tastaturi', 'ssd-externe', 'monitoare'],
  'tv-audio-foto': ['soundbar', 'casti', 'boxe-portabile'],
  'electrocasnice-mari': ['solutii-intretinere', 'suporturi-electrocasnice'],
  'electrocasnice-mici': ['cafea', 'blendere', 'fierbatoare'],
  gaming: ['controllere', 'jocuri', 'scaune-gaming'],
};

export function registerProduct(app: FastifyInstance, world: World) {
  const {catalogue, reviews, questions, shelves} = world;

  const find = (sku: string): Article => {
    const article = catalogue.article(sku);
    if (!article) {
      throw refuse(404, 'Ne pare rau, produsul nu a fost gasit');
    }
    return article;
  };
  // Keeps articles whose first offer is in stock, and of a product with versions only the first,
  // so a shelf doesn't suggest it several times. The versions arrays are compared by identity:
  // siblings of the article are left out because they share one array.
  const onSale = (key: string, except: Article) =>
    shelves
      .articlesIn(key)
      .filter(
        ({offers, versions, sku}) =>
          offers[0]?.stock === 1 && versions[0].sku === sku && versions !== except.versions,
      );

  app.get('/catalog/product', async request => {
    const filters = queryList(request, 'filter');
    // Filters other than sku are ignored. "sku:A_B" loses its first four characters and gives A
    // and B, so a sku that itself contains "_" can't be asked for here.
    const skus = filters.filter(text => text.startsWith('sku:')).flatMap(text => text.slice(4).split('_'));
    return {
      products: skus.flatMap(sku => {
        const article = catalogue.article(sku);
        // Unknown and withdrawn articles vanish from the list instead of failing the whole
        // request.
        return article && !article.outOfCatalogue
          ? [{id: article.id, sku, type_id: article.line.typeId ?? 'simple'}]
          : [];
      }),
    };
  });

  app.get<Keyed>('/catalog/product/:sku', async ({params: {sku}}) => {
    const article = find(sku);
    const product = catalogue.product(sku);
    if (!product) {
      throw refuse(404, 'Ne pare rau, produsul nu a fost gasit');
    }
    // Reviews and questions are counted over all versions, so the page shows the same summary
    // whichever version is opened.
    const skus = article.versions.map(version => version.sku);
    return {
      product,
      breadcrumbs: [
        ...breadcrumbsTo(article.node),
        {url_key: article.urlKey, name: article.name, level: article.node.level + 1},
      ],
      reviews_summary: {
        items: [
          {
            ...reviews.summary(skus),
            questions: {total: skus.reduce((total, version) => total + questions.of(version).length, 0)},
          },
        ],
      },
    };
  });

  app.get<Keyed>('/v2/recommendations/:sku', async ({params: {sku}}) => {
    const article = find(sku);
    const cards = (articles: Article[], count: number): ProductListItem[] =>
      articles.slice(0, count).map(catalogue.card);
    // Sorting in place is fine, since onSale returns a fresh array and the shelf keeps its order.
    const similar = onSale(article.node.key, article).sort(byDistanceTo(article));
    // up_sell takes the ten nearest in price and also_bought the ten furthest. The list is copied
    // first because reverse would turn it round in place. With ten or fewer similar articles both
    // hold the same ones in opposite order.
    const data = {
      cross_sell_tabs: accessoriesOf(article),
      up_sell: cards(similar, 10),
      also_bought: cards([...similar].reverse(), 10),
      bought_together: accessoriesOf(article).flatMap(tab => tab.products.slice(0, 3)),
    };
    // The same content is given under data and at the top level, so it can be read from either
    // place.
    return {data, ...data};
  });

  app.get<Keyed>('/cross-sell/:sku', async ({params: {sku}}) => {
    const cross_sell_tabs = accessoriesOf(find(sku));
    return {data: {cross_sell_tabs}, cross_sell_tabs};
  });

  /** A long tab, a short one and, last, one for which nothing is left. */
  function accessoriesOf(article: Article): CrossSellTab[] {
    const [root] = breadcrumbsTo(article.node);
    // The shelf of the article itself is left out: one from "mouse" under "laptop-it" keeps
    // keyboards, external drives and monitors. Roots without an entry get two general shelves.
    const keys = (ACCESSORIES[root.url_key] ?? ['carduri-cadou', 'casti-wireless']).filter(
      key => key !== article.node.key,
    );
    const tab = (key: string, count: number): CrossSellTab => ({
      title: catalogue.category(key)!.name,
      products: onSale(key, article)
        .slice(0, count)
        .map(accessory => {
          const card = catalogue.card(accessory);
          return {...card, stockStatus: card.stock_status};
        }),
    });
    return [
      ...keys.map((key, index) => tab(key, [8, 2, 6][index] ?? 5)),
      {title: 'Recomandate pentru tine', products: []},
    ];
  }

  app.get<Keyed>('/v1/bundles/:sku', async ({params: {sku}}) => {
    const data = catalogue.bundles(find(sku).sku);
    return {data, ...data};
  });

  app.get<Keyed>('/delivery/estimate/:sku', async request => {
    const {sku} = request.params;
    const article = find(sku);
    // A missing, zero or unreadable seller_id falls back to the seller of the first offer.
    const sellerId = Number(queryText(request, 'seller_id')) || article.offers[0]?.sellerId;
    const {days, latestDay, dayIsKnown} = arrivalOf(
      catalogue.product(sku),
      sellerId,
      queryText(request, 'region'),
      world.now(),
    );
    return {
      estimated_delivery: {
        [sku]: {estimated_delivery: days, estimated_delivery_days: dayIsKnown ? `${latestDay}` : '0'},
      },
    };
  });

  app.get<Keyed>('/checkout/product/:sku/shipping-tax', async request => {
    const article = find(request.params.sku);
    const product = catalogue.product(article.sku)!;
    const sellerId = Number(queryText(request, 'seller_id')) || article.offers[0]?.sellerId;
    // A price of zero also falls back, to that of the first offer, or to 0 when there is no offer.
    const worth = toBani(queryText(request, 'selling_price')) || (article.offers[0]?.price ?? 0);
    const isPromoted = bringsFreeTransport(product);
    const deposit = packagingDeposit(product);
    // Articles with a typeId are not charged transport at all. Without a deposit sgr_tax is
    // undefined and so drops out of the JSON.
    return {
      tax_total: article.line.typeId
        ? 0
        : toLei(transportTax({sellerId, worth, heaviest: weightOf(product), isPromoted})),
      has_freeshipping_promo: isPromoted,
      sgr_tax: deposit ? {value: toLei(deposit)} : undefined,
    };
  });
}

/**
 * Orders by distance in price, above or below alike: for an article at 100, one at 90 comes before
 * one at 120. The compared articles must have an offer, which onSale ensures.
 */
const byDistanceTo = (article: Article) => (one: Article, other: Article) => {
  const price = article.offers[0]?.price ?? 0;
  return Math.abs(one.offers[0].price - price) - Math.abs(other.offers[0].price - price);
};

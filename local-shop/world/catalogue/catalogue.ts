/*
 * Assembles the shop's catalogue and answers questions about it. createCatalogue grows the
 * articles, lets the showcase arrange them, indexes them by sku, id and open-box unit, and returns
 * one object whose methods close over those maps. Product and card records are built on request
 * from the article and the shared ShopState, which reads the current sold-out marks. The order at
 * the start matters: maps, packs and the shelved list are built once, from the articles as the
 * showcase leaves them.
 */
import type {CatalogCategory} from '../../../src/models/catalogue';
import type {BundleMember, CatalogProduct, ResealedOffer} from '../../../src/models/product';
import type {ShopSettings} from '../../core/settings';
import {toLei} from '../money';
import type {Random} from '../random';
import type {ReviewBook} from '../reviews/ReviewBook';
import type {Catalogue} from '../World';
import {growArticles, type Article, type ArticleOffer} from './articles';
import {growPacks} from './packs';
import {listItemOf, productOf, type ShopState} from './records';
import {createSellers} from './sellers';
import {findService} from './services';
import {arrangeShowcase} from './showcase';
import {growTree, LONG_SHELF, type CategoryNode} from './tree';

/**
 * getMonth counts from 0, so 10 is November.
 */
const isNovember = (date: Date) => date.getMonth() === 10;

interface CatalogueParts {
  random: Random;
  settings: ShopSettings;
  reviews: ReviewBook;
  now: () => Date;
}

export function createCatalogue({random, settings, reviews, now}: CatalogueParts): Catalogue {
  const {roots, byKey} = growTree();
  const {ownSellerId} = settings;
  const articles = growArticles(random, byKey, ownSellerId);
  arrangeShowcase(articles, byKey, {random: random.branch('showcase'), now: now(), ownSellerId});
  articles.forEach(article => reviews.expect(article.sku, article.reviewCount));

  const bySku = new Map(articles.map(article => [article.sku, article]));
  const byId = new Map(articles.map(article => [article.id, article]));
  const byUnit = new Map(
    articles.flatMap(article => article.resealed.map(unit => [unit.sku, {unit, base: article}] as const)),
  );
  const recharges = new Map(
    articles.flatMap(article => article.rechargeOptions ?? []).map(option => [option.guid, option]),
  );
  const sellers = createSellers(settings);
  const sellerById = new Map(sellers.map(seller => [seller.id, seller]));
  const soldOut = new Set<string>();
  // The offers from before the first price change, for the skus whose price is changed at the
  // moment.
  const firstOffers = new Map<string, ArticleOffer[]>();
  const packs = growPacks(articles, ownSellerId);
  const packById = new Map(packs.map(pack => [pack.id, pack]));
  const offTree = new Set<string>([LONG_SHELF[0]]);
  // Articles left out here stay in `articles` and in the maps, so they can still be found by sku.
  const shelved = articles.filter(article => !offTree.has(article.node.key) && !article.outOfCatalogue);

  const shop: ShopState = {
    settings,
    reviews,
    sellerName: id => sellerById.get(id)?.name ?? '',
    sellerKey: id => sellerById.get(id)?.url_key,
    isSoldOut: sku => soldOut.has(sku),
    // `catalogue` is declared further down, so it's read inside the function, which must not be
    // called before that object exists.
    isBlackFriday: () => catalogue.isBlackFriday,
  };

  const member = (article: Article): BundleMember => ({
    sku: article.sku,
    name: article.name,
    thumbnail: article.image,
    price: toLei(article.offers[0]?.price ?? 0),
    regular_price: toLei(article.offers[0]?.oldPrice ?? 0),
  });

  const catalogue: Catalogue = {
    articles,
    shelved,
    // A unit's sku leads to the article it belongs to, while `product` and `listItem` give the
    // unit a record of its own.
    article: sku => bySku.get(sku) ?? byUnit.get(sku)?.base,
    articleById: id => byId.get(id),
    category: key => byKey.get(key),
    product: sku => {
      const article = bySku.get(sku);
      const resealed = byUnit.get(sku);
      return article ? productOf(article, shop) : resealed && unitPage(resealed.unit, resealed.base, shop);
    },
    listItem: sku => {
      const article = bySku.get(sku);
      const resealed = byUnit.get(sku);
      return article ? listItemOf(article, shop) : resealed && unitCard(resealed.unit, resealed.base, shop);
    },
    card: article => listItemOf(article, shop),
    service: findService,
    rechargeOption: guid => recharges.get(guid),
    packs,
    bundle: id => packById.get(id),
    bundles: sku => {
      // A pack is listed under its first sku; asking for one of its other members doesn't bring it
      // up. An unknown sku still gets an answer, with prices of 0.
      const article = bySku.get(sku);
      return {
        product: article ? member(article) : {sku, name: '', price: 0, regular_price: 0},
        bundles: packs
          .filter(pack => pack.skus[0] === sku)
          .map(pack => ({
            price: pack.price,
            products: pack.skus.slice(1).map(other => member(bySku.get(other)!)),
          })),
      };
    },
    sellers,
    seller: id => sellerById.get(id),
    // A copy, so callers can change it without touching the article. Sold-out skus, unknown ones
    // and open-box units give an empty map.
    storeStock: sku => (soldOut.has(sku) ? new Map() : new Map(bySku.get(sku)?.storeStock)),
    skus: shelved
      .filter(
        ({offers, line}) => offers[0]?.stock === 1 && offers[0].sellerId === ownSellerId && !line.typeId,
      )
      .map(article => article.sku),
    tree: roots.map(drawCategory),
    setSoldOut: (sku, isSoldOut) => {
      if (isSoldOut) {
        soldOut.add(sku);
      } else {
        soldOut.delete(sku);
      }
    },
    soldOut,
    isBlackFriday: isNovember(now()),
    setPrice: (sku, price) => {
      const article = bySku.get(sku);
      if (!article?.offers.length) {
        return;
      }
      // Starts from the first offers each time, so changes don't build on one another: an
      // unreduced 100 lei set to 80 and then to 90 ends at 90, with 100 as the old price.
      const offers = firstOffers.get(sku) ?? article.offers;
      if (price === undefined) {
        article.offers = offers;
        firstOffers.delete(sku);
        return;
      }
      firstOffers.set(sku, offers);
      // The price goes to the first offer and to the one that the product page shows; other
      // sellers keep theirs. This makes a new array, so the kept one stays as it was.
      article.offers = offers.map((offer, position) =>
        position === 0 || position === article.mainOffer ? reprice(offer, price) : offer,
      );
    },
    get repriced() {
      return [...firstOffers.keys()];
    },
  };
  return catalogue;
}

/** A lower price shows the one before it; a higher one is simply the price. */
function reprice(offer: ArticleOffer, price: number): ArticleOffer {
  // An unreduced offer of 9,999 bani set to 7,999 keeps 9,999 as its old price and becomes a
  // percentage discount; set to 12,999, its old price rises along and the discount stays regular.
  const oldPrice = Math.max(offer.oldPrice, price);
  const reduced = offer.discount === 'regular' ? 'percentage' : offer.discount;
  return {...offer, price, oldPrice, discount: oldPrice > price ? reduced : 'regular'};
}

/** An open-box unit has its own price and a single piece; the rest is the product's. */
function unitPage(unit: ResealedOffer, base: Article, shop: ShopState): CatalogProduct {
  const product = productOf(base, shop);
  const {stock_status, pickup_is_in_stock} = unitCard(unit, base, shop);
  // What follows the spread replaces the product's values. The seller is that of the product's
  // first offer, which therefore must exist.
  return {
    ...product,
    sku: unit.sku,
    price: unit.price.selling_price,
    stock_status,
    pickup_is_in_stock,
    resealed: base.resealed.filter(other => other === unit || !shop.isSoldOut(other.sku)),
    offers: [
      {
        seller: product.offers![0].seller,
        price: {...unit.price, discount_type: 'fixed'},
        stock: {status: stock_status, available_in_store: stock_status},
      },
    ],
    mainOffer: undefined,
  };
}

function unitCard(unit: ResealedOffer, base: Article, shop: ShopState) {
  // The unit's own sku is checked here, so marking the product as sold out doesn't by itself take
  // its units away.
  const isThere = unit.stock.status === 1 && unit.stock.available_in_store === 1 && !shop.isSoldOut(unit.sku);
  const stock_status: 0 | 1 = isThere ? 1 : 0;
  return {
    ...listItemOf(base, shop),
    sku: unit.sku,
    price: unit.price.selling_price,
    regular_price: unit.price.base_price,
    discount_type: 'fixed' as const,
    stock_status,
    pickup_is_in_stock: stock_status,
  };
}

/**
 * Copies the node and everything below it by recursion. A node without children shows products;
 * one with children is a page on level 2, and products with a page on other levels.
 */
export function drawCategory(node: CategoryNode): CatalogCategory {
  return {
    id: node.id,
    name: node.name,
    url_key: node.key,
    thumbnail: `/media/catalog/category/${node.picture}.jpg`,
    display_mode:
      node.level === 2 && node.children.length
        ? 'PAGE'
        : node.children.length
          ? 'PRODUCTS_AND_PAGE'
          : 'PRODUCTS',
    subcategories: node.children.map(drawCategory),
  };
}

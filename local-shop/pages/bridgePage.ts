/*
 * Builds a page of buttons that each send one message to the app through tellApp, a function that
 * the finished page must have. First come the product events for two known products, then three
 * messages that carry no usable meaning, then a view of each kind of page. The views share default
 * data, which the details for some kinds override. Orders and purchases are read from the world
 * when the page is built, so their numbers fit its present state.
 */
import {escapeHtml} from './layout';
import type {ShopPage} from './shopTexts';
import type {PageBridgeMessage} from '../../src/models/content';
import {KNOWN_PRODUCTS} from '../world/catalogue/showcase';
import {KNOWN_PEOPLE} from '../world/knownPeople';
import type {World} from '../world/World';

/**
 * Taken from the app's own type of message, so when the app changes the data of an event, the type
 * check points at the entries here that no longer fit.
 */
type EventData = PageBridgeMessage['eventData'];

/** Every kind of page that the web shop has. */
const PAGE_NAMES = `
  account account/login account/password/forgot account/edit account/password/change
  account/phone-number/add account/address/add account/address/edit account/addresses
  account/payment/saved-cards account/subscriptions account/order/offline account/order/online
  account/order/difference account/order/return account/order/return/create account/orders/returns
  account/orders account/security account/product/reviews account/vouchers account/products/wishlist
  account/email/change/confirm account/delete/confirm account/password/reset checkout/cart
  checkout/account checkout/details checkout/summary checkout/complete catalog/product
  catalog/category catalog/resealed/category catalog/resealed catalog/search catalog/brands
  catalog/products/compare catalog/promo catalog/promo/campaign catalog/promo/campaign/category
  catalog/gift-card shop shop/category customer-support/contact financing home mobile-app store
  stores stores/region

  about-us account/brand-management account/membership-cards account/order/feedback
  account/order/payment account/order/preorder/cancel account/order/reservation
  account/orders/reservations careers catalog/seller covid-19/donation/success covid-19/safety
  covid-19/safety/rules donations financing/credit-cards financing/loans/offline
  financing/loans/online shop/lego shop/dyson shop/playstation marketplace
  newsletter/subscribe/confirm newsletter/subscribe newsletter/unsubscribe cms/page sitemap support
  customer-support/category customer-support/orders/returns customer-support/search qr/order-id
  buy-back/phones
`
  .trim()
  .split(/\s+/);

/**
 * Each of these becomes a button under both products, ten in all, and the name serves as the
 * button's text as well as its type of event.
 */
const PRODUCT_EVENTS = [
  'productAddToCart',
  'productAddToWishlist',
  'productRemoveFromWishlist',
  'productAddToCompare',
  'productRemoveFromCompare',
];

/**
 * The message is written as JSON inside a quoted attribute, so its double quotes must be escaped
 * or the first would end the attribute. The browser turns them back before it runs the script, so
 * tellApp gets a real object, or null. The text is escaped separately because it stands outside
 * the attribute.
 */
const button = (text: string, message: unknown) =>
  `<button class="quiet" onclick="tellApp(${escapeHtml(JSON.stringify(message))})">${escapeHtml(text)}</button>`;

/** What pages of these kinds say about themselves; the others have the address of this page. */
const detailsOf = ({afterSales, orders}: World): Record<string, EventData> => ({
  'account/order/online': {
    pageParams: {orderId: orders.of(KNOWN_PEOPLE.regular)[0].order.increment_id},
  },
  'account/order/offline': {
    pageParams: {orderId: afterSales.of(KNOWN_PEOPLE.regular).storePurchases[0].increment_id},
  },
  'account/email/change/confirm': {pageParams: {changeToken: 'email-nou'}},
  'account/delete/confirm': {pageParams: {deleteToken: 'stergere-cont'}},
  'account/password/reset': {pageParams: {resetToken: 'parola-noua'}},
  'catalog/product': {pageParams: {productSku: KNOWN_PRODUCTS.ordinary}},
  'catalog/category': {pagePathname: '/telefoane/cpl/', pageParams: {categoryUrlKey: 'telefoane'}},
  'catalog/resealed/category': {
    pagePathname: '/resigilate/frigorifice/cpl/',
    pageParams: {categoryUrlKey: 'frigorifice'},
  },
  'catalog/search': {pageParams: {searchTerm: 'televizor'}},
  'catalog/promo/campaign': {pageParams: {campaignUrlKey: 'lichidare-de-stoc'}},
  'catalog/promo/campaign/category': {
    pageParams: {
      campaignUrlKey: 'zilele-casei',
      campaignCategorySegments: ['electrocasnice-mari', 'frigorifice'],
    },
  },
  shop: {pageParams: {shopUrlKey: 'frigora'}},
  'shop/category': {pageParams: {shopUrlKey: 'auralis', categoryUrlKey: '/telefoane-tablete/telefoane'}},
});

/** A button for each message that a page can send to the app. */
export function bridgePage(world: World): ShopPage {
  const {catalogue} = world;
  // Built once and then looked up by the name of the page. It takes the first order and the first
  // store purchase of the known regular customer without a fallback, so that customer must have at
  // least one of each or the page cannot be built.
  const details = detailsOf(world);
  // Both products must be in the catalogue, as a missing one is not handled. The cards supply the
  // name for the heading and the price_seller_id that the events send as sellerId.
  const products = [KNOWN_PRODUCTS.ordinary, KNOWN_PRODUCTS.marketplace].map(sku =>
    catalogue.card(catalogue.article(sku)!),
  );
  // The details are spread last over the defaults, one level deep. "catalog/category" replaces the
  // path and the parameters; "catalog/search" replaces the parameters and keeps "/punte/pag/";
  // "home" has no details, and spreading undefined adds nothing. The three odd messages, an
  // unknown type, a view without data and a bare null, let one try how the app takes input that it
  // cannot use. The pieces are joined without a separator, as the content is one string of HTML.
  return {
    title: 'Puntea către aplicație',
    name: 'cms/page',
    content: [
      ...products.flatMap(({sku, name, price_seller_id}) => [
        `<h2>${escapeHtml(name)}</h2>`,
        ...PRODUCT_EVENTS.map(eventType =>
          button(eventType, {eventType, eventData: {productSku: sku, sellerId: price_seller_id}}),
        ),
      ]),
      '<h2>Mesaje fără înțeles</h2>',
      button('necunoscut', {eventType: 'necunoscut', eventData: {}}),
      button('fără date', {eventType: 'pageView'}),
      button('null', null),
      '<h2>Pagini</h2>',
      ...PAGE_NAMES.map(pageName =>
        button(pageName, {
          eventType: 'pageView',
          eventData: {pageName, pagePathname: '/punte/pag/', pageParams: {}, ...details[pageName]},
        }),
      ),
    ].join(''),
  };
}

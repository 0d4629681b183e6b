/*
 * Translates the levels of a web address into the name and parameters by which the page is known.
 * Exact addresses are tried first, then the beginnings of addresses, and undefined means that
 * neither table knows it. This is why 'cont/comenzi' is the list of orders and 'cont/comenzi/123'
 * a single order.
 */
import type {ShopPage} from './shopTexts';
import {ownValue} from '../core/ownValue';

/**
 * The caller adds the title and content that a whole `ShopPage` needs.
 */
type Address = Pick<ShopPage, 'name' | 'params'>;

/**
 * Keys have no slash at either end; the empty key is the shop's root, whose list of levels joins
 * to ''.
 */
const FIXED: Record<string, string> = {
  '': 'home',
  cont: 'account',
  'cont/autentificare': 'account/login',
  'cont/date-personale': 'account/edit',
  'cont/comenzi': 'account/orders',
  'cont/retururi': 'account/orders/returns',
  'cont/adrese': 'account/addresses',
  'cont/carduri-de-credit-salvate': 'account/payment/saved-cards',
  'cont/securitate': 'account/security',
  'cont/recenzii': 'account/product/reviews',
  'cont/vouchere': 'account/vouchers',
  'cont/abonari': 'account/subscriptions',
  favorite: 'account/products/wishlist',
  magazine: 'stores',
  contact: 'customer-support/contact',
  finantare: 'financing',
  branduri: 'catalog/brands',
  resigilate: 'catalog/resealed',
  promo: 'catalog/promo',
  cauta: 'catalog/search',
  'card-cadou': 'catalog/gift-card',
  'comparare-produse': 'catalog/products/compare',
  'cos-cumparaturi': 'checkout/cart',
};

/** Pages below an address, by its first levels. The longest come first. */
const BELOW: [start: string, describe: (levels: string[]) => Address][] = [
  ['cont/comenzi', ([orderId]) => ({name: 'account/order/online', params: {orderId}})],
  ['cont/bonuri', ([orderId]) => ({name: 'account/order/offline', params: {orderId}})],
  ['cont/resetare-parola', ([resetToken]) => ({name: 'account/password/reset', params: {resetToken}})],
  [
    'cont/modificare-email',
    ([changeToken]) => ({name: 'account/email/change/confirm', params: {changeToken}}),
  ],
  [
    'cont/confirmare-stergere-cont',
    ([deleteToken]) => ({name: 'account/delete/confirm', params: {deleteToken}}),
  ],
  ['cont', () => ({name: 'account'})],
  ['magazine', () => ({name: 'stores/region'})],
  ['branduri', () => ({name: 'catalog/brands'})],
  ['vendor', () => ({name: 'catalog/seller'})],
  ['resigilate', ([categoryUrlKey]) => ({name: 'catalog/resealed/category', params: {categoryUrlKey}})],
  ['cauta', ([searchTerm]) => ({name: 'catalog/search', params: {searchTerm}})],
  [
    'promo',
    ([campaignUrlKey, ...campaignCategorySegments]) =>
      campaignCategorySegments.length
        ? {name: 'catalog/promo/campaign/category', params: {campaignUrlKey, campaignCategorySegments}}
        : {name: 'catalog/promo/campaign', params: {campaignUrlKey}},
  ],
  [
    'shop',
    ([shopUrlKey, ...levels]) =>
      levels.length
        ? {name: 'shop/category', params: {shopUrlKey, categoryUrlKey: `/${levels.join('/')}`}}
        : {name: 'shop', params: {shopUrlKey}},
  ],
];

/** What the web shop calls a page that the app replaces with a screen of its own. */
export function addressOfScreen(segments: string[]): Address | undefined {
  const path = segments.join('/');
  const name = ownValue(FIXED, path);
  if (name) {
    return {name};
  }
  // The added slash lets only whole levels match, so 'contact/x' is not taken for a page below
  // 'cont'. The first match wins: were 'cont' listed before 'cont/comenzi', it would swallow the
  // orders.
  const found = BELOW.find(([start]) => path.startsWith(`${start}/`));
  // Cuts off as many levels as the matched beginning has: for 'cont/comenzi/123' two go and
  // ['123'] is left, which becomes the `orderId`. Entries that read one level ignore deeper ones,
  // while 'shop/x/a/b' keeps them as '/a/b'.
  return found?.[1](segments.slice(found[0].split('/').length));
}

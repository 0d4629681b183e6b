/*
 * Runs sample links through the link reader and compares a one-line summary of each destination.
 * Separate tables hold links that open something in the shop, links that must stay outside it and
 * links that yield nothing. The shop's hosts come from the build settings, but the app's scheme is
 * written out and has to agree with them.
 */
import {buildSettings} from '@/config/buildSettings';

import {readShopLink} from './openShopLink';

const {BASE_URL: shop, DOMAIN_BASE_URL: domain} = buildSettings;

/** "Screen {parameters}", "page address" or "outside address". */
function whereTo(link: string) {
  const destination = readShopLink(link);
  // An undefined destination takes this branch too and is returned as it is.
  if (destination?.kind !== 'screen') {
    return destination && `${destination.kind} ${destination.address}`;
  }
  const {screen, tab, params} = destination.link;
  return `${screen ?? tab} ${JSON.stringify(params ?? {})}`;
}

// Dot segments, even as %2e%2e, are resolved before matching, so /cont/../promo/bf counts as
// /promo/bf. A static page needs a whole segment "pag"; "pagini" falls through to the home screen.
test.each([
  ['promo/black-friday', 'PromotionsScreen {"promoSlug":"black-friday"}'],
  [`${shop}/promo/bf/tv/?utm_source=app`, 'PromotionsScreen {"promoSlug":"bf","promoLevel":"tv"}'],
  [`http://${domain}/promo/bf`, 'PromotionsScreen {"promoSlug":"bf"}'],
  [`${domain}/promo/bf`, 'PromotionsScreen {"promoSlug":"bf"}'],
  ['velmar://promo/bf', 'PromotionsScreen {"promoSlug":"bf"}'],
  ['/shop/auralis/', 'ShopInShopScreen {"slug":"auralis"}'],
  [
    '/shop/auralis/audio/boxe/',
    'ShopInShopCategoryScreen {"mainSlug":"auralis","categorySlug":"audio/boxe"}',
  ],
  ['/tv/cpl/', 'SubCategoriesScreen {"categoryKey":"tv"}'],
  ['/boxa-cpl-500/cpd/A1/', 'ProductScreen {"urlKey":"boxa-cpl-500","productSKU":"A1"}'],
  ['/cont/../promo/bf', 'PromotionsScreen {"promoSlug":"bf"}'],
  ['/shop/%2e%2e/promo/bf', 'PromotionsScreen {"promoSlug":"bf"}'],
  ['favorite', 'FavoritesTab {}'],
  ['/workshop-page', 'HomeScreen {}'],
  ['pag/livrare.html', `page ${shop}/pag/livrare.html`],
  [`http://${domain}/solutii-finantare/rate?x=1`, `page ${shop}/solutii-finantare/rate?x=1`],
  ['/pagini/x', 'HomeScreen {}'],
])('%s leads to %s', (link, expected) => {
  expect(whereTo(link)).toBe(expected);
});

// A row with one entry expects its link back unchanged. The second entry is for links that parsing
// rewrites, for instance with a scheme or a final slash.
test.each([
  ['//evil.example/x', 'https://evil.example/x'],
  ['/\\evil.example/promo/bf', 'https://evil.example/promo/bf'],
  [`https://${domain}@evil.example/promo/bf`],
  [`https://${domain}.evil.example/promo/bf`],
  [`//${domain}@evil.example`, `https://${domain}@evil.example/`],
  [`https://evil.example/?to=${shop}/promo/bf`],
  [`https://evil.example/${shop}/pag/x`],
  [`https://cariere.${domain}/promo/bf`],
  ['javascript:alert(1)//promo/bf'],
  ['mailto:ajutor@velmar.example'],
])('%s never passes for the shop', (link, address = link) => {
  expect(whereTo(link)).toBe(`outside ${address}`);
});

// The bare shop address parses, but its path "/" names no screen.
test.each(['', ' ', domain, shop, '/', 'https://a b/promo/bf'])('"%s" leads nowhere', link => {
  expect(readShopLink(link)).toBeUndefined();
});

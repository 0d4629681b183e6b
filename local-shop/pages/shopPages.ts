/*
 * Answers addresses of the web shop with plain HTML pages that tell the app what happens in them.
 * The address is decoded into levels, and one finder tries the sources of pages in a fixed order
 * until one knows it. The same finder resolves the links inside a page, so a press on a link and
 * the later loading of its page are described by the same rules. The World is only read here.
 */
import type {FastifyReply, FastifyRequest} from 'fastify';

import {bridgePage} from './bridgePage';
import {escapeHtml, layOut, reports, scriptJson} from './layout';
import {addressOfScreen} from './pagesOfScreens';
import {fixedPages, paragraphs, subjects, type ShopPage} from './shopTexts';
import {ownValue} from '../core/ownValue';
import type {Article} from '../world/catalogue/articles';
import {KNOWN_PRODUCTS} from '../world/catalogue/showcase';
import {contentPages} from '../world/content/pages';
import type {World} from '../world/World';

/**
 * The app has addresses of its own that read like those of the web shop. The shop's page is meant when a frame or a
 * web view asks for it; everybody else gets the app.
 */
export function isAskedForByApp(request: FastifyRequest): boolean {
  // Browsers send `sec-fetch-dest: iframe` by themselves when a frame loads; the other header has
  // to be set by whoever opens the web view. Either one is enough.
  return (
    request.headers['x-window-location'] === 'mobileWebview' || request.headers['sec-fetch-dest'] === 'iframe'
  );
}

export function serveShopPage(request: FastifyRequest, reply: FastifyReply, world: World) {
  // The query goes before decoding, so an encoded question mark stays part of the path.
  const pathname = request.url.split('?')[0];
  const page = findPage(decodePath(pathname), world);
  if (!page) {
    return reply
      .code(404)
      .type('text/html')
      .send(layOut('Pagina nu există', '<main><h1>Pagina nu există</h1></main>'));
  }
  // `page.content` is finished markup and goes in untouched, whereas the title is plain text and
  // is escaped.
  const content =
    `<header class="is-hidden-in-mobile-app">${world.settings.shopName}</header>` +
    `<main><h1>${escapeHtml(page.title)}</h1>${page.content}</main>` +
    `<footer><a href="/despre-noi/" target="_blank">Despre noi</a></footer>`;
  const report = reports({eventType: 'pageView', eventData: describe(page, pathname)});
  return reply.type('text/html').send(layOut(page.title, content, report + reportPresses(content, world)));
}

/**
 * Keeps the path as it was asked for, not decoded. A page without `params` loses `pageParams` when
 * this becomes JSON.
 */
const describe = ({name, params}: ShopPage, pagePathname: string) => ({
  pageName: name,
  pagePathname,
  pageParams: params,
});

/** A press on a link says where it leads, before that page has loaded. */
function reportPresses(content: string, world: World): string {
  // Collects links whose address starts with a slash. The double brackets keep each pair whole
  // when `flatMap` flattens one level, and the empty array drops addresses that no page answers.
  const targets = [...content.matchAll(/<a [^>]*href="(\/[^"]*)"/g)].flatMap(([, path]) => {
    const page = findPage(decodePath(path), world);
    return page ? [[path, describe(page, path)]] : [];
  });
  // The lookup uses the link's `href` as written, the same text that serves as key. `closest` also
  // catches a press on something inside a link; a press elsewhere finds no entry and sends
  // nothing.
  return `
    const targets = ${scriptJson(Object.fromEntries(targets))};
    addEventListener('click', ({target}) => {
      const eventData = targets[target.closest('a')?.getAttribute('href')];
      if (eventData) tellApp({eventType: 'pageChangeStart', eventData});
    });`;
}

/**
 * Drops the empty parts around slashes, so '/despre-noi/' gives ['despre-noi']. A malformed escape
 * such as a lone '%' makes decoding throw and gives no levels, the same as '/'.
 */
function decodePath(pathname: string): string[] {
  try {
    return decodeURIComponent(pathname).split('/').filter(Boolean);
  } catch {
    return [];
  }
}

/**
 * The order of the checks decides what an address means. 'punte/pag' has to come before the
 * general check for 'pag', which would otherwise make an ordinary static page of it.
 */
function findPage(segments: string[], world: World): ShopPage | undefined {
  const path = segments.join('/');
  const fixed = ownValue(fixedPages, path);
  if (fixed) {
    return fixed;
  }
  if (path === 'punte/pag') {
    return bridgePage(world);
  }
  const [first, second, third] = segments;
  // The sku in the third level decides; the first level is not compared with the product. An
  // unknown sku ends the search here with no page.
  if (second === 'cpd') {
    const article = world.catalogue.article(third);
    return article && productPage(article, world);
  }
  if (second === 'cpl') {
    const category = world.catalogue.category(first);
    return (
      category && {
        title: category.name,
        name: 'catalog/category',
        params: {categoryUrlKey: first},
        content: '',
      }
    );
  }
  if (first === 'plateste-comanda') {
    return {
      title: `Comanda ${second ?? ''}`,
      name: 'account/order/payment',
      content: `<p>Comanda așteaptă plata.</p><a class="button" href="/plata/${encodeURIComponent(second ?? '')}">Plătește acum</a>`,
    };
  }
  // 'pag' may stand at any level; the others are joined by spaces into the subject. Checked before
  // the screens, or 'branduri/x/pag' would be taken for a brand's screen.
  if (segments.includes('pag')) {
    return staticPage(segments.filter(segment => segment !== 'pag').join(' '), world);
  }
  const screen = addressOfScreen(segments);
  if (screen) {
    return {title: 'Se deschide în aplicație', content: '', ...screen};
  }
  const content = ownValue(contentPages, path);
  return content ? {title: 'Informații', name: 'cms/page', content} : undefined;
}

function productPage(article: Article, {catalogue}: World): ShopPage {
  // Relies on the catalogue having a product for the sku of each article it hands out.
  const {description = ''} = catalogue.product(article.sku)!;
  return {
    title: article.name,
    name: 'catalog/product',
    params: {productSku: article.sku},
    // The app reads the second node of this element.
    content: `<section id="description"><h2>Descriere</h2><div>${description}</div></section>`,
  };
}

/**
 * A page about one of the shop's services, or about anything else: then with products of two sellers, whose buttons work
 * inside the app. Brands' pages link only to the former, because the app shows theirs without listening to them.
 */
function staticPage(subject: string, {catalogue}: World): ShopPage {
  const service = ownValue(subjects, subject);
  if (service) {
    return {title: service.title, name: 'cms/page', content: paragraphs(...service.texts)};
  }
  // Makes a title from the address: 'livrare-rapida' becomes 'Livrare rapida'. The empty subject,
  // from 'pag' alone, needs its own title because it has no first letter.
  return {
    title: subject ? subject[0].toUpperCase() + subject.slice(1).replace(/-/g, ' ') : 'Informații',
    name: 'cms/page',
    content:
      paragraphs('Pentru orice întrebare, colegii noștri răspund la telefon în fiecare zi.') +
      '<h2>Recomandările noastre</h2>' +
      [KNOWN_PRODUCTS.ordinary, KNOWN_PRODUCTS.marketplace]
        .map(sku => recommend(catalogue.article(sku)!, catalogue))
        .join(''),
  };
}

function recommend(article: Article, catalogue: World['catalogue']): string {
  const {name, price, image, price_seller_id} = catalogue.card(article);
  // The call sits in a double-quoted attribute, so its own strings use single quotes, and the
  // seller's id goes in bare, as a number.
  const button = (eventType: string, text: string) =>
    `<button class="quiet" onclick="tellApp({eventType:'${eventType}',eventData:{productSku:'${article.sku}',sellerId:${price_seller_id}}})">${text}</button>`;
  // Writes a price of 1234.5 as '1234,50'. The link follows the 'cpd' pattern that `findPage`
  // understands, so a press on it can be reported too.
  return (
    `<div class="card"><img src="/cdn${image}" alt=""><div><b>${escapeHtml(name)}</b><br>${price.toFixed(2).replace('.', ',')} lei</div></div>` +
    button('productAddToCart', 'Adaugă în coș') +
    button('productAddToWishlist', 'Adaugă la favorite') +
    button('productAddToCompare', 'Compară') +
    `<a class="button" href="/${article.urlKey}/cpd/${article.sku}/">Vezi produsul</a>`
  );
}

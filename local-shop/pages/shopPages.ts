import type {FastifyReply, FastifyRequest} from 'fastify';
import type {PageBridgeMessage} from '../../src/models/content';
import type {Article} from '../world/catalogue/articles';
import {contentPages} from '../world/content/pages';
import {KNOWN_PRODUCTS} from '../world/catalogue/showcase';
import type {World} from '../world/World';
import {escapeHtml, layOut, reports} from './layout';

interface ShopPage {
  title: string;
  /** What the web shop calls this kind of page. */
  name: string;
  params?: PageBridgeMessage['eventData']['pageParams'];
  content: string;
}

const paragraphs = (...texts: string[]) => texts.map(text => `<p>${text}</p>`).join('');

const FIXED: Record<string, ShopPage> = {
  'suport-clienti': {
    title: 'Suport clienți',
    name: 'support',
    content: `${paragraphs('Cu ce te putem ajuta?')}<ul>
      <li><a href="/suport-clienti/eroare-actualizare-date">Nu pot actualiza datele contului</a></li>
      <li><a href="/pag/garantie">Garanții și service</a></li>
      <li><a href="/cont/comenzi">Comenzile mele</a></li></ul>`,
  },
  'suport-clienti/eroare-actualizare-date': {
    title: 'Actualizarea datelor',
    name: 'customer-support/category',
    content: paragraphs(
      'Adresa de e-mail se schimbă numai după ce confirmi linkul primit pe adresa nouă.',
      'Dacă linkul a expirat, salvează din nou datele din cont.',
    ),
  },
  'despre-noi': {
    title: 'Despre noi',
    name: 'about-us',
    content: paragraphs(
      'Vindem electronice și electrocasnice din 1998, în magazine din toată țara și online.',
      'Peste 3.000 de colegi montează, livrează și răspund la telefon pentru tine.',
    ),
  },
  'tax-free/pag': {
    title: 'Tax free',
    name: 'cms/page',
    content: paragraphs('Dacă locuiești în afara Uniunii Europene, recuperezi TVA-ul la ieșirea din țară.'),
  },
  'solutii-finantare/credit-online': {
    title: 'Rate online',
    name: 'financing/loans/online',
    content: paragraphs('Alegi rata, completezi cererea și primești răspunsul în câteva minute.'),
  },
  'solutii-finantare/credit-consum-traditional': {
    title: 'Credit în magazin',
    name: 'financing/loans/offline',
    content: paragraphs('Vino cu buletinul: un coleg te ajută cu actele pe loc.'),
  },
  'solutii-finantare/sisteme-rate-valabile-pentru-posesorii-cardurilor-credit': {
    title: 'Carduri de credit',
    name: 'financing/credit-cards',
    content: paragraphs('Până la 24 de rate fără dobândă cu cardurile partenere.'),
  },
};

/**
 * The app has addresses of its own that read like those of the web shop. The shop's page is meant when a frame or a
 * web view asks for it; everybody else gets the app.
 */
export function isAskedForByApp(request: FastifyRequest): boolean {
  return (
    request.headers['x-window-location'] === 'mobileWebview' || request.headers['sec-fetch-dest'] === 'iframe'
  );
}

export function serveShopPage(request: FastifyRequest, reply: FastifyReply, world: World) {
  const pathname = request.url.split('?')[0];
  const page = findPage(decodePath(pathname), world);
  if (!page) {
    return reply
      .code(404)
      .type('text/html')
      .send(layOut('Pagina nu există', '<main><h1>Pagina nu există</h1></main>'));
  }
  const content =
    `<header class="is-hidden-in-mobile-app">Magazinul online</header>` +
    `<main><h1>${escapeHtml(page.title)}</h1>${page.content}</main>` +
    `<footer><a href="/despre-noi/" target="_blank">Despre noi</a></footer>`;
  const report = reports({
    eventType: 'pageView',
    eventData: {pageName: page.name, pagePathname: pathname, pageParams: page.params},
  });
  return reply.type('text/html').send(layOut(page.title, content, report));
}

function decodePath(pathname: string): string[] {
  try {
    return decodeURIComponent(pathname).split('/').filter(Boolean);
  } catch {
    return [];
  }
}

function findPage(segments: string[], world: World): ShopPage | undefined {
  const path = segments.join('/');
  if (FIXED[path]) {
    return FIXED[path];
  }
  const [first, second, third] = segments;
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
      title: `Comanda ${escapeHtml(second ?? '')}`,
      name: 'account/order/payment',
      content: `<p>Comanda așteaptă plata.</p><a class="button" href="/plata/${encodeURIComponent(second ?? '')}">Plătește acum</a>`,
    };
  }
  if (first === 'cont') {
    return {title: 'Contul meu', name: second === 'comenzi' ? 'account/orders' : 'account', content: ''};
  }
  if (first === 'promo') {
    return {title: 'Promoții', name: 'catalog/promo/campaign', params: {campaignUrlKey: second}, content: ''};
  }
  if (segments.includes('pag')) {
    return staticPage(segments.filter(segment => segment !== 'pag').join(' '), world);
  }
  const content = contentPages[path];
  return content ? {title: 'Informații', name: 'cms/page', content} : undefined;
}

function productPage(article: Article, {catalogue}: World): ShopPage {
  const {description = ''} = catalogue.product(article.sku)!;
  return {
    title: article.name,
    name: 'catalog/product',
    params: {productSku: article.sku},
    // The app reads the second node of this element.
    content: `<section id="description"><h2>Descriere</h2><div>${description}</div></section>`,
  };
}

const TITLES: Record<string, string> = {'': 'Informații', garantie: 'Garanții și retur'};

/** A page about anything, with a product whose buttons work inside the app. */
function staticPage(subject: string, {catalogue}: World): ShopPage {
  const article = catalogue.article(KNOWN_PRODUCTS.ordinary)!;
  const {name, price, image, price_seller_id} = catalogue.card(article);
  const title = TITLES[subject] ?? subject[0].toUpperCase() + subject.slice(1).replace(/-/g, ' ');
  const button = (eventType: string, text: string) =>
    `<button class="quiet" onclick="tellApp({eventType:'${eventType}',eventData:{productSku:'${article.sku}',sellerId:${price_seller_id}}})">${text}</button>`;
  return {
    title,
    name: 'cms/page',
    content:
      paragraphs(
        'Produsele cumpărate de la noi au garanție de 24 de luni și pot fi returnate în 30 de zile.',
        'Păstrează factura: o găsești oricând în cont, la comenzile tale.',
      ) +
      `<h2>Recomandarea noastră</h2><div class="card"><img src="/cdn${image}" alt=""><div><b>${escapeHtml(name)}</b><br>${price.toFixed(2).replace('.', ',')} lei</div></div>` +
      button('productAddToCart', 'Adaugă în coș') +
      button('productAddToWishlist', 'Adaugă la favorite') +
      button('productAddToCompare', 'Compară') +
      `<a class="button" href="/${article.urlKey}/cpd/${article.sku}/">Vezi produsul</a>`,
  };
}

/*
 * Answers the search box with products, terms, shelves and pages for what was typed. The text is
 * folded once and that form drives the lookups; the raw text only tells whether diacritics were
 * used. Found articles are reduced to models, from which products and terms are drawn, while the
 * shelves fall back on the found articles themselves.
 */
import type {FastifyInstance} from 'fastify';

import type {SearchSuggestions} from '../../../src/models/catalogue';
import {queryCount, queryText, shopAddress} from '../../core/requests';
import type {Article} from '../../world/catalogue/articles';
import {KNOWN_PRODUCTS} from '../../world/catalogue/showcase';
import {fold} from '../../world/catalogue/text';
import type {World} from '../../world/World';

/** Pages that a search may lead to, and the words that mean them. */
const PAGES: {words: string[]; title: string; path: string}[] = [
  {words: ['card cadou', 'voucher', 'cadou'], title: 'Card cadou', path: '/card-cadou/'},
  {words: ['resigilate', 'produse resigilate'], title: 'Produse resigilate', path: '/resigilate/'},
  {words: ['apple', 'iphone', 'ipad'], title: 'Magazinul Apple', path: '/branduri/apple'},
  {words: ['garantie', 'retur', 'service'], title: 'Garanții și retur', path: '/pag/garantie'},
  {
    words: ['energie', 'eficienta'],
    title: 'Eticheta energetică, pe înțelesul tuturor',
    path: 'https://energie.example/eticheta',
  },
];

/**
 * Measured after folding. A shorter term is answered with four empty lists, not with a refusal.
 */
const LEAST_CHARACTERS = 3;

export function registerSuggestions(app: FastifyInstance, {catalogue, shelves}: World) {
  // Narrows a card to the fields of a suggestion. A `null` discount type becomes `undefined`,
  // which JSON leaves out.
  const suggestProduct = (article: Article): NonNullable<SearchSuggestions['products']>[number] => {
    const card = catalogue.card(article);
    return {
      id: card.sku,
      name: card.name,
      image: card.image,
      selling_price: card.price,
      base_price: card.regular_price,
      discount_type: card.discount_type ?? undefined,
      reviews_value: card.reviews_value,
      reviews_count: card.reviews_count,
      price_visibility: card.price_visibility,
      price_unit: card.price_unit,
    };
  };

  /** Shelves whose names hold the term, else those on which the found products stand. */
  const categories = (term: string, found: Article[], shop: string): SearchSuggestions['categories'] => {
    // "masina" also leads to "Mașini de spălat".
    const stem = term.length > LEAST_CHARACTERS + 2 ? term.slice(0, -1) : term;
    // Parents are candidates too, and the set keeps a node once although many articles share a
    // shelf.
    const nodes = [...new Set(catalogue.shelved.flatMap(({node}) => [node, node.parent!]))];
    // The space in front of both sides ties the match to the start of a word: the stem "masin" is
    // found in " masini de spalat", while "asin" is not.
    const named = nodes.filter(({name}) => ` ${fold(name)}`.includes(` ${stem}`));
    // At most three shelves are taken. Only the second gets an absolute address, and only the
    // first may be followed by its resealed counterpart, so there are four entries at the most.
    return (named.length ? named : [...new Set(found.map(({node}) => node))])
      .slice(0, 3)
      .flatMap(({key, name}, index) => [
        {name, url: key, ...(index === 1 && {url_absolute: `${shop}/${key}/cpl/`})},
        ...(index === 0 && shelves.resealedIn(key).length
          ? [{name: `${name} resigilate`, url: `resigilate/${key}`}]
          : []),
      ]);
  };

  app.get('/suggest', async (request): Promise<{data: SearchSuggestions}> => {
    const typed = queryText(request, 'term') ?? '';
    const term = fold(typed);
    if (term.length < LEAST_CHARACTERS) {
      return {data: {products: [], terms: [], categories: [], pages: []}};
    }
    const found = shelves.find(term);
    // Each found article is replaced by the first of its versions, and the set then drops repeats
    // while keeping the order in which they were found.
    const models = [...new Set(found.map(({versions}) => versions[0]))];
    // The match works both ways round: "gar" begins "garantie", and "iphone 15" begins with
    // "iphone".
    const pages = PAGES.filter(({words}) =>
      words.some(word => word.startsWith(term) || term.startsWith(word)),
    );
    // Stricter than the match above, as the term must be one of the page's words in full:
    // "voucher" leaves the terms out, "vouch" does not.
    const leadsToPage = pages.some(({words}) => words.includes(term));
    // A term such as "car" puts the gift card in front, before the list is cut to size, unless the
    // search found it already.
    if ('card cadou'.startsWith(term) && !models.some(({sku}) => sku === KNOWN_PRODUCTS.giftCard)) {
      models.unshift(catalogue.article(KNOWN_PRODUCTS.giftCard)!);
    }
    return {
      data: {
        products: models.slice(0, queryCount(request, 'size', 5, 1)).map(suggestProduct),
        terms: leadsToPage ? [] : termsFor(models, term, /[ăâîșțşţ]/i.test(typed)),
        categories: categories(term, found, shopAddress(request)),
        pages: pages.map(({title, path}) => ({
          title,
          url: path.startsWith('/') ? shopAddress(request) + path : path,
        })),
      },
    };
  });
}

/**
 * What others typed to find the same products, and last the shelf, which needn't hold the term. Shoppers who
 * type diacritics are offered terms that have them.
 */
function termsFor(models: Article[], term: string, withDiacritics: boolean): string[] {
  const spell = withDiacritics ? (text: string) => text.toLowerCase() : fold;
  // Noun and brand come before the model names, so they are the first to fill the four places
  // below. A model name is cut at its first comma.
  const typed = [
    ...models.map(({line, brand}) => `${line.noun} ${brand.name}`),
    ...models.map(({name}) => name.split(',')[0]),
  ];
  // Repeats are dropped after spelling. The comparison folds again, since the term is folded while
  // a text may still hold diacritics.
  const fitting = [...new Set(typed.map(spell))].filter(text => fold(text).includes(term));
  // Four fitting texts and the shelf of the first model make five at the most; without models the
  // list is empty.
  return [...fitting.slice(0, 4), ...models.slice(0, 1).map(({node}) => spell(node.name))];
}

/*
 * Generates the shop's articles from the product lines. growArticles asks growModel for one model
 * at a time; growModel settles series, traits and base price, versionsOf splits the model into
 * versions, and growArticle gives each version its offers, stock, labels and open-box units. The
 * id, urlKey and versions are filled in last, once the whole model exists. Randomness comes from
 * seeded generators, so the order and number of draws are part of the result: an extra draw
 * changes whatever is drawn after it from the same generator.
 */
import type {RechargeOption, ResealedOffer} from '../../../src/models/product';
import type {Store} from '../../../src/models/stores';
import {createRandom, hashText, type Random} from '../random';
import {stores} from '../stores';
import {brand as findBrand, type Brand} from './brands';
import {colours} from './colours';
import {comesInColours, lines, type Line, type TraitSpec} from './lines';
import {slugify} from './text';
import type {CategoryNode} from './tree';
import type {DiscountType, ProductLabel, StockStatus} from '../../../src/models/catalogue';

interface Trait {
  spec: TraitSpec;
  value: string;
}

/** One seller's price for an article, in bani. */
export interface ArticleOffer {
  sellerId: number;
  price: number;
  oldPrice: number;
  discount: DiscountType;
  stock: StockStatus;
}

/** One thing on the shelves, with its own sku. Amounts are whole bani. */
export interface Article {
  id: number;
  sku: string;
  name: string;
  urlKey: string;
  line: Line;
  node: CategoryNode;
  brand: Brand;
  colour: string;
  traits: Trait[];
  /** All versions of the same model, itself included, cheapest first. */
  versions: Article[];
  image: string;
  offers: ArticleOffer[];
  /** Position of the seller whom the product page shows. */
  mainOffer?: number;
  msrp?: number;
  /** 4 = the only unit left is the one on display. */
  stockType?: number;
  releaseDate?: string;
  labels: ProductLabel[];
  resealed: ResealedOffer[];
  /** Units in each store, by `Store.id`. */
  storeStock: Map<number, number>;
  inCampaign: boolean;
  popularity: number;
  outOfCatalogue?: boolean;
  rechargeOptions?: RechargeOption[];
  /** What a listing may be narrowed by besides the traits. */
  reviewCount: number;
}

const MARKETPLACE_SELLERS = [12, 25, 31, 44, 58];

/**
 * The first label stands apart: growArticle gives it only when the first offer is above 300 lei,
 * and draws the others from the rest of the list. A new label must not go first.
 */
const LABELS: ProductLabel[] = [
  {title: 'Livrare gratuită', show_on_listing: 1, priority: 1},
  {title: 'Top favorite', show_on_listing: 1, priority: 5},
  {title: 'Nou', show_on_listing: 1, priority: 4},
  {title: 'Ediție limitată', show_on_listing: 1, priority: 3},
  {title: 'Voucher cadou 50 de lei', show_on_listing: 0, priority: 2},
  {title: 'Retur în 30 de zile', show_on_listing: 0, priority: 0},
];

const REASONS = [
  'Ambalaj deteriorat',
  'Produs returnat în 14 zile',
  'Urme fine de utilizare',
  'Lipsă folie de protecție',
  'Produs expus în magazin',
];

/** Fills the shelves. The same seed gives the same articles. */
export function growArticles(
  random: Random,
  categories: Map<string, CategoryNode>,
  ownSellerId: number,
): Article[] {
  const articles: Article[] = [];
  const perPrefix = new Map<string, number>();
  for (const line of lines) {
    const node = categories.get(line.category)!;
    const stream = random.branch(line.prefix);
    for (let index = 0; index < line.count; index++) {
      // Lines can share a prefix, so the count runs on across them and no number is used twice for
      // it: the first model gets 1001, and the next line with that prefix goes on from the last
      // number.
      const number = (perPrefix.get(line.prefix) ?? 1000) + 1;
      perPrefix.set(line.prefix, number);
      const model = growModel(line, node, index, `${line.prefix}${number}`, stream, ownSellerId);
      // These fields need what growArticle can't know: the place among all articles, and the
      // finished model. All versions share one array, so a change to it shows in each of them.
      model.forEach(article => {
        article.id = 10_000 + articles.length;
        article.urlKey = slugify(article.name);
        article.versions = model;
        articles.push(article);
      });
    }
  }
  return articles;
}

/** One model: a single article, or one for each version of it. */
function growModel(
  line: Line,
  node: CategoryNode,
  index: number,
  sku: string,
  random: Random,
  ownSellerId: number,
): Article[] {
  const brand = findBrand(line.brands[index % line.brands.length]);
  // The makers take turns. Each round starts with another series, so that every maker has all of them.
  const round = line.brands.length > 1 ? Math.floor(index / line.brands.length) : 0;
  // With three makers and three series, models 0 to 2 take series 0, 1 and 2. Model 3 is the first
  // maker's again, and its round of 1 moves it to series 1 instead of back to 0.
  const place = (index + round) % line.series.length;
  const series = line.series[place];
  const model =
    /[\s\d]/.test(series) || line.typeId || line.isPacked
      ? series
      : `${series} ${random.between(2, 9)}${random.pick(['0', '0', '5', '00'])}`;
  // Runs from 0 towards 1 along the line, and both traits and price follow it. Model 3 of 10 with
  // a draw of 0.5 has 0.35; for a trait of four values that makes 1.4, a second draw of 0.5 shifts
  // it by 0, and the value at index 1 is taken. The clamp covers shifts past either end.
  const quality = (index + random.next()) / line.count;
  const traits = line.traits.map(spec => ({
    spec,
    value:
      spec.values[
        Math.min(
          spec.values.length - 1,
          Math.max(0, Math.floor(quality * spec.values.length + random.next() * 0.8 - 0.4)),
        )
      ],
  }));
  const colour = line.isPacked ? line.colours[place % line.colours.length] : random.pick(line.colours);
  // Grows by ratio and not by equal amounts: between 100 and 1,600 lei, a quality of 0.5 gives 400
  // lei.
  const basePrice = line.price[0] * (line.price[1] / line.price[0]) ** quality;
  // Each version gets a generator of its own, seeded from the model's sku, so what growArticle
  // draws doesn't disturb the line's stream.
  const seed = hashText(sku);

  return versionsOf(line, traits, colour, random).map((version, position) =>
    growArticle({
      line,
      node,
      brand,
      model,
      sku: position ? `${sku}V${position + 1}` : sku,
      price: basePrice * (1 + 0.14 * version.step),
      random: createRandom(seed + position),
      ownSellerId,
      traits: version.traits,
      colour: version.colour,
    }),
  );
}

interface Version {
  traits: Trait[];
  colour: string;
  /** How many values above the plainest version: each costs more. */
  step: number;
}

function versionsOf(line: Line, traits: Trait[], colour: string, random: Random): Version[] {
  if (line.variantsBy === 'culoare_global') {
    // Colour versions start from the same price, hence step 0. The colour drawn in growModel isn't
    // used here.
    return random.sample(line.colours, random.between(2, 4)).map(other => ({traits, colour: other, step: 0}));
  }
  const varying = traits.find(trait => trait.spec.code === line.variantsBy);
  if (!varying) {
    return [{traits, colour, step: 0}];
  }
  const {values} = varying.spec;
  // Picks up to three neighbouring values that include the drawn one. Of five values with index 4
  // drawn, the start moves back to 2 and gives 2, 3 and 4; with only two values it would be -1, so
  // it's raised to 0.
  const first = Math.min(values.indexOf(varying.value), values.length - 3);
  return values.slice(Math.max(0, first), Math.max(0, first) + 3).map((value, step) => ({
    traits: traits.map(trait => (trait === varying ? {...trait, value} : trait)),
    colour,
    step,
  }));
}

interface Recipe {
  line: Line;
  node: CategoryNode;
  brand: Brand;
  model: string;
  sku: string;
  price: number;
  random: Random;
  ownSellerId: number;
  traits: Trait[];
  colour: string;
}

function growArticle(recipe: Recipe): Article {
  const {line, node, brand, sku, random, traits, colour, ownSellerId} = recipe;
  const offers = growOffers(recipe);
  // The first offer speaks for the article: its seller and stock decide about store stock, and its
  // prices about labels, campaign and open-box units.
  const internal = offers[0].sellerId === ownSellerId;
  const storeStock =
    internal && !line.typeId ? growStoreStock(offers[0].stock, random) : new Map<number, number>();
  const [, ...otherLabels] = LABELS;
  const article: Article = {
    id: 0,
    sku,
    name: nameOf(recipe),
    urlKey: '',
    line,
    node,
    brand,
    colour,
    traits,
    versions: [],
    image: picturePath(line.picture, colour, brand.slug, (hashText(sku) % 100_000) + 1),
    offers,
    msrp:
      offers[0].price === offers[0].oldPrice && random.chance(0.08)
        ? roundPrice(offers[0].price * 1.18)
        : undefined,
    releaseDate: undefined,
    labels: [
      ...(offers[0].price > 30_000 && random.chance(0.3) ? [LABELS[0]] : []),
      ...(random.chance(0.3) ? random.sample(otherLabels, random.between(1, 2)) : []),
    ],
    resealed: [],
    storeStock,
    inCampaign: offers[0].oldPrice > offers[0].price && random.chance(0.45),
    popularity: random.next(),
    reviewCount: random.chance(0.15) ? 0 : Math.floor(random.next() ** 2.2 * 60) + 1,
  };
  // Comes after the article is built, because growResealedUnits reads its sku and first offer.
  if (internal && offers[0].price > 20_000 && !line.typeId && random.chance(0.28)) {
    article.resealed = growResealedUnits(article, random.between(1, 4), random);
  }
  return article;
}

function nameOf({line, brand, model, traits, colour}: Recipe): string {
  if (line.typeId === 'virtual') {
    return model;
  }
  const details = traits
    .filter(({spec, value}) => spec.named && value !== 'Da' && value !== 'Nu')
    .map(({spec: {leadIn}, value}) => (leadIn ? `${leadIn} ${value}` : value));
  // "Nu" and "Da" say nothing without their label.
  const spoken = traits
    .filter(({spec, value}) => spec.named && value === 'Da')
    .map(({spec}) => `cu ${spec.label.toLowerCase()}`);
  return [
    `${line.noun} ${brand.name} ${model}`,
    ...details,
    ...spoken,
    ...(comesInColours(line) ? [colours[colour].label] : []),
  ].join(', ');
}

function growOffers({line, price, random, ownSellerId}: Recipe): ArticleOffer[] {
  // A line with a type is always sold by the shop itself, alone and in stock.
  const sellers = line.typeId || random.chance(0.82) ? [ownSellerId] : [random.pick(MARKETPLACE_SELLERS)];
  if (!line.typeId && random.chance(0.25)) {
    sellers.push(
      ...random.sample(
        MARKETPLACE_SELLERS.filter(id => !sellers.includes(id)),
        random.between(1, 2),
      ),
    );
  }
  const stock = random.chance(0.86) ? 1 : random.pick([0, 2, 2, 4] as const);
  // Later sellers ask more: the second adds 2 to 10 percent and the third 4 to 20, before
  // rounding. The drawn stock applies to the first seller; the others have 1.
  return sellers.map((sellerId, position) => {
    const now = roundPrice(price * 100 * (1 + position * (0.02 + random.next() * 0.08)));
    const reduced = random.chance(position ? 0.3 : 0.5);
    const oldPrice = reduced ? roundPrice(now * (1.06 + random.next() * 0.4)) : now;
    return {
      sellerId,
      price: now,
      oldPrice,
      discount:
        oldPrice === now
          ? 'regular'
          : random.chance(0.8)
            ? 'percentage'
            : random.pick(['fixed', 'repositioning'] as const),
      stock: position || line.typeId ? 1 : stock,
    };
  });
}

function growStoreStock(stock: StockStatus, random: Random): Map<number, number> {
  // The chance that a store has the article, by stock status. Such a store gets a single unit
  // unless the status is 1.
  const share = {0: 0.08, 1: 0.5, 2: 0, 3: 0, 4: 0.2}[stock];
  const units = new Map<number, number>();
  for (const store of stores) {
    if (random.chance(share)) {
      units.set(store.id, stock === 1 ? random.pick([8, 6, 5, 5, 3, 2, 1]) : 1);
    }
  }
  return units;
}

export const placeOf = ({id, name, address, region_name}: Store) => ({id, name, address, region_name});

export function growResealedUnits(article: Article, count: number, random: Random): ResealedOffer[] {
  // Offers are in bani, but an open-box record holds lei, hence the divisions by 100 below.
  const {price} = article.offers[0];
  return Array.from({length: count}, (_, index) => {
    const store = random.pick(stores);
    const code = `R${random.between(10_000, 99_999)}`;
    return {
      sku: `${article.sku}-${code}`,
      resealed_code: code,
      price: {
        selling_price: roundPrice(price * (0.62 + random.next() * 0.25)) / 100,
        base_price: price / 100,
      },
      stock: {
        status: 1,
        available_in_store: 1,
        store_availability_location: placeOf(store),
      },
      resealed_reasons: random.sample(REASONS, 1 + (index % 2)),
    };
  });
}

/** Prices end as shoppers know them: 1.299,99 and 49,90. */
export function roundPrice(bani: number): number {
  // Rounds to a step that grows with the price, then takes off 1 bani, or 10 below 100 lei:
  // 123,456 becomes 125,000 and then 124,999; 4,960 becomes 5,000 and then 4,990. A tiny price is
  // raised to one step first, so the result stays above zero.
  const step = bani >= 100_000 ? 1000 * 5 : bani >= 10_000 ? 1000 : 100;
  return Math.max(step, Math.round(bani / step) * step) - (bani >= 10_000 ? 1 : 10);
}

/** The path tells the picture service what to draw. */
export function picturePath(picture: string, colour: string, brandSlug: string, view: number): string {
  return `/media/catalog/product/${picture[0]}/${picture[1]}/${picture}_${colour}_${brandSlug}_${view}.jpg`;
}

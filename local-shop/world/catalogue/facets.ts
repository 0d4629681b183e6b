import type {Article} from './articles';
import {colours} from './colours';
import {comesInColours} from './lines';
import {slugify} from './text';
import {pathTo} from './tree';
import type {LayeredNavigationGroup} from '../../../src/models/catalogue';
import type {Store} from '../../../src/models/stores';
import {isInternalSeller} from '../delivery';
import type {ReviewBook} from '../reviews/ReviewBook';
import {stores} from '../stores';

/** One choice of a filter group. */
export interface Option {
  group: string;
  /** Sent back in the query: never holds "_". */
  value: string;
  slug: string;
  label: string;
  /** In the mixed group: the attribute that the choice belongs to. */
  attribute?: string;
  image?: string;
}

/** What a query calls an option's group: in the mixed group, each option has an attribute of its own. */
export const attributeOf = (option: Option) => option.attribute ?? option.group;

/** The order in which groups stand; what is not here follows in the order of the specifications. */
const FIXED_GROUPS: Record<string, string> = {
  promotions: 'Promoții',
  category_ids: 'Categorie',
  general: 'Disponibilitate și oferte',
  price: 'Pret',
  brand: 'Brand',
  review_rating: 'Rating minim',
  culoare_global: 'Culoare',
};
const LAST_GROUPS: Record<string, string> = {seller_ids: 'Vândut de', stock_stores_ids: 'Stoc în magazin'};

const PRICE_EDGES = [0, 100, 200, 500, 1000, 1500, 2000, 3000, 5000, 10_000, 20_000];

export const PROMOTIONS = [
  {slug: 'super-reduceri', label: 'Super reduceri', image: '/media/promotions/super-reduceri.png'},
  {slug: 'oferta-campaniei', label: 'Zilele Casei', image: '/media/promotions/zilele-casei.png'},
];

/** Knows every filter choice of every article, and gives each choice a number of its own. */
export class Facets {
  private readonly options = new Map<string, Option>();
  private readonly byArticle = new Map<Article, Option[]>();
  private readonly groupLabels = new Map<string, string>(Object.entries(FIXED_GROUPS));

  constructor(
    articles: Article[],
    private readonly reviews: ReviewBook,
    private readonly sellerName: (id: number) => string,
  ) {
    articles.forEach(article => this.byArticle.set(article, this.optionsOf(article)));
    Object.entries(LAST_GROUPS).forEach(([code, label]) => this.groupLabels.set(code, label));
  }

  of(article: Article): Option[] {
    return this.byArticle.get(article) ?? [];
  }

  /** Of an article's open-box units: they stand in other stores than its sealed pieces. */
  ofUnits(article: Article, isSoldOut: (sku: string) => boolean): Option[] {
    const places = article.resealed
      .filter(({sku, stock}) => stock.available_in_store === 1 && !isSoldOut(sku))
      .map(({stock}) => stock.store_availability_location?.id);
    return [
      ...this.of(article).filter(({group}) => group !== 'stock_stores_ids'),
      ...stores.filter(({id}) => places.includes(id)).map(store => this.storeOption(store)),
    ];
  }

  label(group: string): string {
    return this.groupLabels.get(group) ?? group;
  }

  /** Whether a group is a property of some products only, such as the size of a screen. */
  isTrait(group: string): boolean {
    return !(group in FIXED_GROUPS) && !(group in LAST_GROUPS);
  }

  /** The choices that a query means; undefined for an attribute that no product has. */
  resolve(attribute: string, values: string[]): Option[] | undefined {
    const ofAttribute = [...this.options.values()].filter(option => attributeOf(option) === attribute);
    return ofAttribute.length
      ? ofAttribute.filter(option => values.includes(option.value) || values.includes(option.slug))
      : undefined;
  }

  /** Groups in the order of the screen. */
  get groups(): string[] {
    return [...this.groupLabels.keys()];
  }

  private option(group: string, label: string, more: Partial<Option> = {}): Option {
    const key = `${group}:${more.attribute ?? ''}:${label}`;
    let option = this.options.get(key);
    if (!option) {
      const number = 3000 + this.options.size;
      option = {group, label, value: `${number}`, slug: `${slugify(label)}-${number}`, ...more};
      this.options.set(key, option);
    }
    return option;
  }

  private optionsOf(article: Article): Option[] {
    const {brand, offers, node, line, storeStock} = article;
    const options = [
      this.option('brand', brand.name, {value: `${brand.id}`, slug: brand.slug}),
      ...pathTo(node)
        .slice(1, 2)
        .map(({id, key, name}) => this.option('category_ids', name, {value: `${id}`, slug: key})),
      ...offers.map(({sellerId}) =>
        this.option('seller_ids', this.sellerName(sellerId), {
          value: `${sellerId}`,
          slug: `vanzator-${sellerId}`,
        }),
      ),
      ...this.generalOptions(article),
      ...this.ratingOptions(article),
    ];
    if (article.inCampaign) {
      options.push(this.option('promotions', PROMOTIONS[1].label, PROMOTIONS[1]));
    }
    if (offers[0] && offers[0].price <= offers[0].oldPrice * 0.8) {
      options.push(this.option('promotions', PROMOTIONS[0].label, PROMOTIONS[0]));
    }
    for (const {spec, value} of article.traits) {
      if (spec.filter) {
        this.groupLabels.set(spec.code, spec.label);
        options.push(this.option(spec.code, value));
      }
    }
    if (comesInColours(line)) {
      options.push(this.option('culoare_global', colours[article.colour].label));
    }
    for (const store of stores) {
      if (storeStock.get(store.id)) {
        options.push(this.storeOption(store));
      }
    }
    return options;
  }

  private storeOption({id, name}: Store): Option {
    return this.option('stock_stores_ids', name, {value: `${id}`, slug: `magazin-${id}`});
  }

  private generalOptions({offers, storeStock, resealed}: Article): Option[] {
    const choices: [boolean, string, string, string][] = [
      [offers[0]?.stock === 1, 'disponibilitate', 'in-stoc', 'În stoc'],
      [[...storeStock.values()].some(Boolean), 'ridicare', 'ridicare-din-magazin', 'Ridicare din magazin'],
      [
        offers[0]?.price >= 30_000 && isInternalSeller(offers[0].sellerId),
        'rate',
        'in-rate',
        'Se poate cumpăra în rate',
      ],
      [resealed.length > 0, 'resigilate', 'produse-resigilate', 'Resigilate'],
    ];
    return choices
      .filter(([applies]) => applies)
      .map(([, attribute, slug, label]) => this.option('general', label, {attribute, slug, value: slug}));
  }

  /** "4 stele" means four and more. */
  private ratingOptions({versions}: Article): Option[] {
    const {value, count} = this.reviews.rating(versions.map(({sku}) => sku));
    const average = count ? value / count : 0;
    return [5, 4, 3, 2, 1]
      .filter(stars => average >= stars)
      .map(stars =>
        this.option('review_rating', stars === 1 ? '1 stea' : `${stars} stele`, {
          value: `${stars}`,
          slug: `rating-${stars}`,
        }),
      );
  }
}

/** What a version of a model costs, in lei. */
export interface VersionPrice {
  model: Article;
  price: number;
}

/** The price bands that hold something. A model counts once in each band that one of its versions falls into. */
export function priceGroup(
  prices: VersionPrice[],
  least: number | undefined,
  most: number | undefined,
): LayeredNavigationGroup {
  const chosen = least !== undefined || most !== undefined;
  const filters = PRICE_EDGES.flatMap((from, index) => {
    const to = PRICE_EDGES[index + 1] ?? 50_000;
    const count = new Set(prices.filter(({price}) => price >= from && price < to).map(({model}) => model))
      .size;
    const is_selected = chosen && from >= (least ?? 0) && to <= (most ?? Infinity);
    return count || is_selected
      ? [
          {
            slug: `${from}_${to}`,
            label: `${from.toFixed(2)}-${to.toFixed(2)}`,
            value: `${from}-${to}`,
            count,
            is_selected,
          },
        ]
      : [];
  });
  return {
    attribute_code: 'price',
    label: 'Pret',
    slug: 'price',
    is_selected: filters.some(filter => filter.is_selected),
    filters,
  };
}

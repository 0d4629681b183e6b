import type {Article} from './articles';
import {attributeOf, priceGroup, type Facets, type Option, type VersionPrice} from './facets';
import type {
  LayeredNavigationFilter,
  LayeredNavigationGroup,
  ListingMeta,
} from '../../../src/models/catalogue';

export interface ListingQuery {
  /** Chosen values by attribute. */
  filters: Map<string, string[]>;
  /** In lei. */
  leastPrice?: number;
  mostPrice?: number;
  sort?: string;
  direction?: 'asc' | 'desc';
  page: number;
  size: number;
}

export interface Listing {
  articles: Article[];
  meta: ListingMeta;
  layeredNavigation: LayeredNavigationGroup[];
}

interface ListingRules {
  facets: Facets;
  /** Groups that make no sense on this listing. */
  hiddenGroups?: string[];
  defaultSort: string;
  defaultDirection?: 'asc' | 'desc';
  /** Options answer with their slug as value: shop links of the open-box catalogue name slugs. */
  slugsAsValues?: boolean;
  priceOf?: (article: Article) => number;
  /** What the article may be narrowed by, where that isn't what its sealed pieces may be. */
  optionsOf?: (article: Article) => Option[];
  /** Versions of a model count as one and show as one card. */
  oneCardPerModel?: boolean;
  reviewCount: (article: Article) => number;
}

/** A trait's group shows only where at least this share of the products has that trait. */
const LEAST_SHARE = 0.3;

const byName = new Intl.Collator('ro', {numeric: true});

/** One page of a shelf, narrowed and sorted as asked, with the counts of every filter choice. */
export function listShelf(shelf: Article[], query: ListingQuery, rules: ListingRules): Listing {
  const priceOf = rules.priceOf ?? (article => article.offers[0]?.price ?? 0);
  const {least, most} = {
    least: query.leastPrice === undefined ? undefined : query.leastPrice * 100,
    most: query.mostPrice === undefined ? undefined : query.mostPrice * 100,
  };
  // Shop links write an attribute with the number of its own page behind it.
  const chosen = [...query.filters].flatMap(([name, values]) => {
    const attribute = name.replace(/-\d+$/, '');
    const options = rules.facets.resolve(attribute, values);
    return options ? [{attribute, options: new Set(options)}] : [];
  });
  const isChosen = (option: Option) => chosen.some(({options}) => options.has(option));

  const models = new Set<Article>();
  const matches: Article[] = [];
  const prices: VersionPrice[] = [];
  const counter = new OptionCounter();
  for (const article of shelf) {
    const model = rules.oneCardPerModel ? article.versions[0] : article;
    const options = rules.optionsOf?.(article) ?? rules.facets.of(article);
    const missed = chosen.filter(choice => !options.some(option => choice.options.has(option)));
    const price = priceOf(article);
    const priceFits = price >= (least ?? 0) && price <= (most ?? Infinity);
    if (missed.length === 0) {
      prices.push({model, price: price / 100});
      if (priceFits) {
        counter.add(options, model);
        if (!models.has(model)) {
          models.add(model);
          matches.push(article);
        }
      }
    } else if (missed.length === 1 && priceFits) {
      // The article fails only the filter of this attribute, so it counts for the attribute's other options.
      counter.add(
        options.filter(option => attributeOf(option) === missed[0].attribute),
        model,
      );
    }
  }

  // What was chosen stays on the screen, also when nothing matches: it must be possible to take it back.
  chosen.forEach(({options}) => options.forEach(option => counter.mention(option)));

  const sort = query.sort ?? rules.defaultSort;
  const direction = query.direction ?? (query.sort ? 'desc' : (rules.defaultDirection ?? 'desc'));
  sortArticles(matches, sort, direction, priceOf, rules.reviewCount);

  const start = (query.page - 1) * query.size;
  return {
    articles: matches.slice(start, start + query.size),
    meta: {
      items: matches.length,
      page: query.page,
      total_pages: Math.max(1, Math.ceil(matches.length / query.size)),
      sort_attribute: sort,
      sort_direction: direction,
    },
    layeredNavigation: drawGroups(counter, {shelf, prices, query, rules, isChosen}),
  };
}

/** How many models each choice has; versions of one model count once. */
class OptionCounter {
  readonly counts = new Map<Option, number>();
  private readonly counted = new Map<Article, Set<Option>>();

  add(options: Option[], model: Article) {
    const known = model.versions.length > 1 ? this.optionsCountedFor(model) : undefined;
    for (const option of options) {
      if (!known?.has(option)) {
        known?.add(option);
        this.counts.set(option, (this.counts.get(option) ?? 0) + 1);
      }
    }
  }

  mention(option: Option) {
    this.counts.set(option, this.counts.get(option) ?? 0);
  }

  private optionsCountedFor(model: Article): Set<Option> {
    const known = this.counted.get(model) ?? new Set();
    this.counted.set(model, known);
    return known;
  }
}

function drawGroups(
  {counts}: OptionCounter,
  {
    shelf,
    prices,
    query,
    rules,
    isChosen,
  }: {
    shelf: Article[];
    prices: VersionPrice[];
    query: ListingQuery;
    rules: ListingRules;
    isChosen: (option: Option) => boolean;
  },
): LayeredNavigationGroup[] {
  const {facets, hiddenGroups = [], slugsAsValues} = rules;
  const filtersOf = new Map<string, (LayeredNavigationFilter & {sortValue: string})[]>();
  for (const [option, count] of counts) {
    const filters = filtersOf.get(option.group) ?? [];
    filtersOf.set(option.group, filters);
    filters.push({
      id: Number(option.value) || undefined,
      slug: option.slug,
      label: option.label,
      value: slugsAsValues ? option.slug : option.value,
      count,
      is_selected: isChosen(option),
      attributeSlug: option.attribute,
      image: option.image,
      sortValue: option.label,
    });
  }
  return facets.groups.flatMap((code): LayeredNavigationGroup[] => {
    if (hiddenGroups.includes(code)) {
      return [];
    }
    if (code === 'price') {
      const group = priceGroup(prices, query.leastPrice, query.mostPrice);
      return group.filters.length ? [group] : [];
    }
    const filters = filtersOf.get(code) ?? [];
    const is_selected = filters.some(filter => filter.is_selected);
    const total = filters.reduce((sum, filter) => sum + filter.count, 0);
    const isRare = facets.isTrait(code) && (filters.length < 2 || total < shelf.length * LEAST_SHARE);
    if (!filters.length || (isRare && !is_selected)) {
      return [];
    }
    filters.sort((one, other) =>
      code === 'review_rating'
        ? byName.compare(other.sortValue, one.sortValue)
        : code === 'category_ids'
          ? other.count - one.count
          : byName.compare(one.sortValue, other.sortValue),
    );
    return [
      {
        attribute_code: code,
        label: facets.label(code),
        slug: code,
        is_selected,
        filters: filters.map(({sortValue: _sortValue, ...filter}) => filter),
      },
    ];
  });
}

function sortArticles(
  articles: Article[],
  attribute: string,
  direction: 'asc' | 'desc',
  priceOf: (article: Article) => number,
  reviewCount: (article: Article) => number,
) {
  if (attribute === 'relevance') {
    return;
  }
  const key: Record<string, (article: Article) => number> = {
    price: priceOf,
    lowest_price: article => Math.min(...article.resealed.map(unit => unit.price.selling_price)),
    best_buy: article => article.popularity - (article.offers[0]?.stock === 0 ? 1 : 0),
    best_deal: ({offers}) => (offers[0] ? 1 - offers[0].price / offers[0].oldPrice : 0),
    reviews_count: reviewCount,
    resealed_count: article => article.resealed.length,
  };
  const sign = direction === 'asc' ? 1 : -1;
  if (attribute === 'name') {
    articles.sort((one, other) => sign * byName.compare(one.name, other.name));
    return;
  }
  const keys = new Map(articles.map(article => [article, (key[attribute] ?? key.best_buy)(article)]));
  articles.sort((one, other) => sign * (keys.get(one)! - keys.get(other)!));
}

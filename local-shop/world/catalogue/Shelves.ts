/*
 * Turns a category, a search term or the open-box stock into a set of articles, and hands it to
 * listShelf with the facets, sorting and grouping that suit that kind of page. The methods that
 * return articles choose the set, and the list methods build on them. Facets and search are set up
 * once in the constructor from the catalogue's lists, so these should be complete before a Shelves
 * is created.
 */
import type {Article} from './articles';
import {Facets} from './facets';
import {listShelf, type Listing, type ListingQuery} from './listing';
import {ProductSearch} from './search';
import {CARD_LOOKS, CARD_LOOKS_KEY, KNOWN_PRODUCTS} from './showcase';
import {pathTo, type CategoryNode} from './tree';
import type {Breadcrumb} from '../../../src/models/catalogue';
import type {ReviewBook} from '../reviews/ReviewBook';
import type {Catalogue} from '../World';

/** The catalogue as people walk through it: by category, by search, by open-box units. */
export class Shelves {
  private readonly facets: Facets;
  private readonly search: ProductSearch;
  private readonly byCategory = new Map<string, Article[]>();

  constructor(
    private readonly catalogue: Catalogue,
    private readonly reviews: ReviewBook,
  ) {
    const sellerName = (id: number) => catalogue.seller(id)?.name ?? '';
    this.facets = new Facets(catalogue.articles, reviews, sellerName);
    this.search = new ProductSearch(catalogue.shelved);
  }

  category(key: string): CategoryNode | undefined {
    return key === CARD_LOOKS_KEY
      ? {id: 99, key, name: 'Vitrină', picture: 'giftcard', level: 2, children: []}
      : this.catalogue.category(key);
  }

  /** Everything in a category and below it. */
  articlesIn(key: string): Article[] {
    // Kept from the first request on, even when empty, so a later change of an article's
    // `outOfCatalogue` isn't seen. The kept array itself is returned: sorting it in place would
    // reorder the shelf for later callers.
    let shelf = this.byCategory.get(key);
    if (!shelf) {
      shelf =
        key === CARD_LOOKS_KEY
          ? CARD_LOOKS.map(sku => this.catalogue.article(sku)!)
          : this.catalogue.articles.filter(
              ({node, outOfCatalogue}) => !outOfCatalogue && pathTo(node).some(step => step.key === key),
            );
      this.byCategory.set(key, shelf);
    }
    return shelf;
  }

  listCategory(key: string, query: ListingQuery): Listing {
    const keepsOrder = key === CARD_LOOKS_KEY;
    return listShelf(this.articlesIn(key), query, {
      facets: this.facets,
      hiddenGroups: ['category_ids'],
      defaultSort: keepsOrder ? 'relevance' : 'best_buy',
      defaultDirection: keepsOrder ? 'asc' : 'desc',
      oneCardPerModel: true,
      reviewCount: this.reviewCount,
    });
  }

  find(term: string): Article[] {
    return this.search.find(term);
  }

  listSearch(term: string, query: ListingQuery): Listing {
    return listShelf(this.find(term), query, {
      facets: this.facets,
      defaultSort: 'relevance',
      defaultDirection: 'asc',
      oneCardPerModel: true,
      reviewCount: this.reviewCount,
    });
  }

  /** Products with open-box units, and one whose last unit has just gone. */
  resealedIn(key?: string): Article[] {
    // Without a key this starts from the shelved articles, which leave out the off-tree category;
    // with its key, that category can still be reached.
    const shelf = key ? this.articlesIn(key) : this.catalogue.shelved;
    return shelf.filter(({resealed, sku}) => resealed.length > 0 || sku === KNOWN_PRODUCTS.soldOut);
  }

  listResealed(key: string | undefined, query: ListingQuery): Listing {
    return listShelf(this.resealedIn(key), query, {
      facets: this.facets,
      hiddenGroups: ['category_ids', 'promotions', 'seller_ids'],
      defaultSort: 'best_buy',
      slugsAsValues: true,
      optionsOf: article => this.facets.ofUnits(article, sku => this.catalogue.soldOut.has(sku)),
      // Offers hold bani, but open-box prices are in lei, hence the factor 100: units at 750 and
      // 900 lei give 75,000. An article without units falls back to its first offer, and without
      // offers to 0.
      priceOf: ({resealed, offers}) =>
        resealed.length
          ? Math.min(...resealed.map(unit => unit.price.selling_price)) * 100
          : (offers[0]?.price ?? 0),
      reviewCount: this.reviewCount,
    });
  }

  /** All of these articles that match, best sellers first: for campaigns, which aren't paged. */
  narrow(articles: Article[], query: ListingQuery): Listing {
    // Page and size come after the spread, so they override the query's own; the size is at least
    // 1 even for an empty list.
    return listShelf(
      articles,
      {...query, page: 1, size: articles.length || 1},
      {
        facets: this.facets,
        hiddenGroups: ['category_ids', 'promotions', 'stock_stores_ids', 'seller_ids'],
        defaultSort: 'best_buy',
        reviewCount: this.reviewCount,
      },
    );
  }

  /**
   * An arrow function, because it's passed on without its object and still needs `this`. It asks
   * for all versions of the model together, so they share one count.
   */
  private readonly reviewCount = (article: Article) =>
    this.reviews.rating(article.versions.map(({sku}) => sku)).count;
}

export const breadcrumbsTo = (node: CategoryNode): Breadcrumb[] =>
  pathTo(node).map(({key, name, level}) => ({url_key: key, name, level}));

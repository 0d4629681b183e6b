/*
 * Builds the data of a campaign page from a fixed list of campaigns and the shop's shelves.
 * Opening a page picks the campaign, walks the requested path down its categories, and returns the
 * sections to show, the tree for the category sheet and the products of those sections by id.
 * Sections and tree draw on the same articles, but only the sections are filtered by the query and
 * cut to a length. The current campaign and the takeover flag are the only state that changes
 * between calls.
 */
import type {
  PromotionCampaignData,
  PromotionCategory,
  PromotionFilterGroup,
  PromotionProduct,
} from '../../../src/models/promotions';
import type {Article} from '../catalogue/articles';
import type {ListingQuery} from '../catalogue/listing';
import type {Shelves} from '../catalogue/Shelves';
import {CARD_LOOKS_KEY, KNOWN_PRODUCTS} from '../catalogue/showcase';
import {LONG_SHELF, type CategoryNode} from '../catalogue/tree';
import type {Catalogue} from '../World';

interface Campaign {
  slug: string;
  name: string;
  banner?: string;
  /** Shop categories that take part; each is a category of the campaign under the same key. */
  categories: string[];
  /** Categories whose tap opens their filters in place of loading them. */
  filtered?: string[];
  isDark?: boolean;
  opensOnGrid?: boolean;
  isTeaser?: boolean;
  /** Products in a section of the first page; a few, unless told otherwise. */
  most?: number;
}

/**
 * The first entry is the current campaign at the start and after a reset, so reordering the list
 * changes the default. Each category key must exist on the shelves, since category asserts that it
 * is found.
 */
const CAMPAIGNS: Campaign[] = [
  {
    slug: 'zilele-casei',
    name: 'Zilele Casei',
    banner: '/media/banners/zilele-casei_campanie.jpg',
    categories: ['electrocasnice-mari', 'tv', 'telefoane', 'laptopuri', 'bucatarie', 'gaming'],
    filtered: ['telefoane'],
  },
  {
    slug: 'lichidare-de-stoc',
    name: 'Lichidare de stoc',
    banner: '/media/banners/lichidare-de-stoc_campanie.jpg',
    categories: ['tv', 'telefoane', 'laptopuri', 'audio', 'frigorifice', 'spalare'],
    filtered: ['telefoane'],
    isDark: true,
    opensOnGrid: true,
  },
  {
    slug: 'avanpremiera',
    name: 'Avanpremieră',
    banner: '/media/banners/avanpremiera_campanie.jpg',
    categories: ['gadgeturi', 'audio'],
    isTeaser: true,
  },
  // Everything that a campaign rarely has: each product that can't be bought as usual, filters on every level.
  {
    slug: 'vitrina',
    name: 'Vitrina',
    categories: [CARD_LOOKS_KEY, 'electrocasnice-mari', 'accesorii-telefoane', 'tv'],
    filtered: ['accesorii-telefoane', 'tv', 'gatit', 'combine-frigorifice', 'side-by-side'],
  },
  // As long as the longest, for measurements.
  {slug: LONG_SHELF[0], name: LONG_SHELF[1], categories: [LONG_SHELF[0]], most: 500},
];

/** What the showcase holds besides the looks of a card. */
const UNUSUAL = [KNOWN_PRODUCTS.endOfLife, KNOWN_PRODUCTS.missingPicture];
/** An id in the showcase that no product has. */
const MISSING_ID = 999_999;
const SHOWCASE_NAME = 'Produse pentru toată lumea';

export const campaignSlugs = CAMPAIGNS.map(({slug}) => slug);

/**
 * Travels unchanged through the recursion of branch, so that each entry can tell whether it is the
 * category on show and which filters apply.
 */
interface ShownPage {
  campaign: Campaign;
  /** The category that was asked for; none on the campaign's first page. */
  shown: CategoryNode | undefined;
  query: ListingQuery;
  shop: string;
}

/**
 * Serves only to get the filter groups of a category that isn't on show; filtersOf ignores the
 * articles of the result, so the page size doesn't matter.
 */
const UNFILTERED: ListingQuery = {filters: new Map(), page: 1, size: 1};
/**
 * An opened category gets twice as many, 28, and nested sections get 8.
 */
const MOST_IN_SECTION = 14;
/**
 * Counted within one section's list: the products at index 2, 7, 12 and so on get the other
 * display type.
 */
const WIDE_EVERY = 5;

const viewAll = ({key, name}: CategoryNode, shop: string) => ({
  view_all_link: `${shop}/${key}/cpl/`,
  view_all_text: `Vezi toată oferta: ${name}`,
});

/** The sales that are on, each with categories, sections and products of its own. */
export class Campaigns {
  /**
   * While this is undefined, a request without a slug finds no campaign.
   */
  current: string | undefined = CAMPAIGNS[0].slug;
  /** The campaign page opens by itself at each start. */
  takesOver = false;

  constructor(
    private readonly catalogue: Catalogue,
    private readonly shelves: Shelves,
  ) {}

  reset() {
    this.current = CAMPAIGNS[0].slug;
    this.takesOver = false;
  }

  /** Undefined: there is no such campaign, or no such category in it. */
  open(
    slug: string | undefined,
    levels: string[],
    query: ListingQuery,
    shop: string,
  ): PromotionCampaignData | undefined {
    const campaign = CAMPAIGNS.find(other => other.slug === (slug ?? this.current));
    if (!campaign) {
      return undefined;
    }
    // Made once and shared by the walk, the sections and the tree. branch compares nodes by
    // identity, and category returns a new object for the showcase at each call, so fetching the
    // roots again would lose the match.
    const roots = campaign.categories.map(key => this.category(key));
    // The first key is looked up among the campaign's roots, each later one among the children of
    // the node before it. One wrong key makes the result undefined, and it stays so for the
    // remaining keys.
    const node = levels.reduce<CategoryNode | undefined>(
      (parent, key, depth) => (depth ? parent?.children : roots)?.find(child => child.key === key),
      undefined,
    );
    // No node is an error only if a path was given; without levels it means the campaign's first
    // page.
    if (levels.length && !node) {
      return undefined;
    }
    // The first page is a made-up category around the roots. Its id 4999 lies just below the range
    // that starts at 5000, which the real categories are moved to.
    const category = node
      ? this.section(node, query, shop, MOST_IN_SECTION * 2)
      : {
          id: 4999,
          name: campaign.name,
          slug: campaign.slug,
          subcategories: roots.map(root => this.section(root, query, shop, campaign.most ?? MOST_IN_SECTION)),
        };
    const products = this.productsOf(category);
    // Keying by id leaves one entry for a product that appears in several sections, and the last
    // one drawn wins. Without products the field is an empty array, not an empty object.
    return {
      campaign: {
        slug: campaign.slug,
        name: campaign.name,
        mobile_takeover: this.takesOver && campaign.slug === this.current,
        display_type: campaign.opensOnGrid ? 2 : 1,
        display_theme: campaign.isDark ? 'dark' : undefined,
        is_teaser: campaign.isTeaser ? 1 : 0,
        properties: {banner3: campaign.banner},
      },
      category,
      products: products.length
        ? Object.fromEntries(products.map(product => [product.entity_id, product]))
        : [],
      tree: roots.map(root => this.branch(root, {campaign, shown: node, query, shop})),
    };
  }

  /**
   * The showcase is copied before it is renamed, so the node on the shelves keeps its own name.
   */
  private category(key: string): CategoryNode {
    const node = this.shelves.category(key)!;
    return key === CARD_LOOKS_KEY ? {...node, name: SHOWCASE_NAME} : node;
  }

  /**
   * Three rules: the showcase takes its shelf plus the two unusual products, the long shelf takes
   * everything, and any other category takes only articles that are part of the sale, one for each
   * model.
   */
  private articlesOf(node: CategoryNode): Article[] {
    if (node.key === CARD_LOOKS_KEY) {
      return [...this.shelves.articlesIn(node.key), ...UNUSUAL.map(sku => this.catalogue.article(sku)!)];
    }
    if (node.key === LONG_SHELF[0]) {
      return this.shelves.articlesIn(node.key);
    }
    const models = new Set<Article>();
    return this.shelves.articlesIn(node.key).filter(({versions: [model], offers, inCampaign}) => {
      // An article that is in stock joins if it is marked for the campaign or reduced: a price of
      // 900 against an old price of 1000 is enough, equal prices aren't. Without any offer the
      // price comparison is false, so only the mark counts.
      const takesPart = offers[0]?.stock !== 0 && (inCampaign || offers[0]?.price < offers[0]?.oldPrice);
      // add returns the set, which is truthy, so the first article of a model passes and is
      // remembered in one step. The check on takesPart must come first, or a sold-out version
      // would block a later one that is in stock.
      return takesPart && !models.has(model) && models.add(model);
    });
  }

  /** A part of the page: its own products, or those of its branches under titles of their own. */
  private section(node: CategoryNode, query: ListingQuery, shop: string, most: number): PromotionCategory {
    // Filtering comes before the cut, so a match far down the shelf can still move up into the
    // section.
    const articles = this.shelves.narrow(this.articlesOf(node), query).articles;
    // A level 2 category with children shows its branches instead of its own products. Any other
    // node falls back to its branches only when it has no products left.
    const own = node.children.length && node.level === 2 ? [] : articles.slice(0, most);
    return {
      id: 5000 + node.id,
      name: node.name,
      slug: node.key,
      parent_id: node.parent && 5000 + node.parent.id,
      product_ids: [...own.map(article => article.id), ...(node.key === CARD_LOOKS_KEY ? [MISSING_ID] : [])],
      subcategories: own.length ? [] : node.children.map(child => this.section(child, query, shop, 8)),
      properties: viewAll(node, shop),
    };
  }

  /** An entry of the campaign's category sheet. */
  private branch(node: CategoryNode, page: ShownPage, parent?: CategoryNode): PromotionCategory {
    // The ids here are neither filtered nor cut, so the tree may name products that the page's
    // product list doesn't hold.
    const articles = this.articlesOf(node);
    const entry: PromotionCategory = {
      id: 5000 + node.id,
      name: node.name,
      slug: node.key,
      parent_id: parent && 5000 + parent.id,
      product_ids: articles.map(article => article.id),
      properties: {icon_image: `/media/catalog/category/${node.picture}.jpg`, ...viewAll(node, page.shop)},
    };
    // Filters and subcategories exclude each other: a category listed as filtered gets no branches
    // in the sheet.
    if (page.campaign.filtered?.includes(node.key)) {
      // What was chosen in one category leaves the others as they are.
      entry.filters = this.filtersOf(articles, node === page.shown ? page.query : UNFILTERED);
    } else if (parent || (node.children.length && node.level === 2)) {
      // Below a root each entry gets this list, even an empty one; a root gets it only on level 2
      // with children. Passing the node on as parent also sets the child's parent_id.
      entry.subcategories = node.children.map(child => this.branch(child, page, node));
    }
    return entry;
  }

  private filtersOf(articles: Article[], query: ListingQuery): PromotionFilterGroup[] {
    // The id is just the position in this result, so it can change with the groups; the slug tells
    // them apart.
    return this.shelves.narrow(articles, query).layeredNavigation.map((group, index) => ({
      id: index + 1,
      label: group.label,
      slug: group.slug,
      attribute_code: group.attribute_code,
      options: group.filters.map(({slug, label, count, attributeSlug, is_selected}) => ({
        slug,
        label,
        count,
        attributeSlug,
        is_selected,
      })),
    }));
  }

  /**
   * Collects a category's own products first, then those of its subcategories, depth first.
   */
  private productsOf(category: PromotionCategory): PromotionProduct[] {
    const ids = category.product_ids ?? [];
    return [
      ...ids.flatMap((id, index) => {
        // An id without an article, such as the one added to the showcase, is dropped from the
        // products but stays in product_ids.
        const article = this.catalogue.articleById(Number(id));
        return article ? this.draw(article, index) : [];
      }),
      ...(category.subcategories ?? []).flatMap(child => this.productsOf(child)),
    ];
  }

  /**
   * The index is the place in the section's own list and decides the display type. Several fields
   * turn null into undefined, so that they are absent rather than null in the result.
   */
  private draw(article: Article, index: number): PromotionProduct {
    const card = this.catalogue.card(article);
    return {
      entity_id: article.id,
      sku: card.sku,
      name: card.name,
      image: card.sku === KNOWN_PRODUCTS.missingPicture ? undefined : card.image,
      display_type: index % WIDE_EVERY === 2 ? 1 : 0,
      price: card.regular_price,
      final_price: card.price,
      discount_type: card.discount_type ?? undefined,
      labels: card.labels ?? undefined,
      msrp_price: card.msrp_price ?? undefined,
      installments_price: card.installments_price,
      stock_status: card.stock_status,
      stock_type: card.stock_type,
      pickup_is_in_stock: card.pickup_is_in_stock,
      preorder_release_date: card.preorder_release_date,
      visibility: article.outOfCatalogue ? 1 : 4,
      is_eol: 0,
      reviews_value: card.reviews_value,
      reviews_count: card.reviews_count,
      type_id: card.type_id,
      attribute_set_id: card.attribute_set_id,
      price_seller_id: card.price_seller_id,
      price_visibility: card.price_visibility,
      price_unit: card.price_unit,
    };
  }
}

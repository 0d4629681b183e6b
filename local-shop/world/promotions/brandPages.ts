/*
 * Builds the page of a brand or theme corner and the pages of the categories inside it. Each
 * corner in a fixed list says which articles it sells and which shop categories it shows; names,
 * pictures and products come from the catalogue. Both kinds of page share the same menu, category
 * tree and list of sold articles, which are worked out again for each request. An unknown corner
 * or category gives undefined.
 */
import type {
  ShopInShopBanner,
  ShopInShopCategoryNode,
  ShopInShopCategoryPage,
  ShopInShopMenuItem,
  ShopInShopPage,
} from '../../../src/models/promotions';
import type {Article} from '../catalogue/articles';
import {KNOWN_PRODUCTS} from '../catalogue/showcase';
import {pathTo} from '../catalogue/tree';
import type {Catalogue} from '../World';

/** A key of the shop's own categories, with the branches below it. */
type Branch = [key: string, children?: Branch[]];

interface Corner {
  slug: string;
  name: string;
  isBrand: boolean;
  /**
   * Decides on the article alone; stock and duplicate versions are dealt with in sold.
   */
  sells: (article: Article) => boolean;
  categories: Branch[];
  /** Keys of categories that aren't sold here just now. */
  disabled?: string[];
  /** Two, unless told otherwise. */
  topBanners?: number;
  /** The product that the first section's banner leads to; else the best seller. */
  featured?: string;
}

const ofBrand = (slug: string) => (article: Article) => article.brand.slug === slug;

/**
 * Each corner needs at least one category, because the first key goes into a banner link and the
 * menu. Each key must also exist in the catalogue, where the lookup asserts that it is found. The
 * order decides which neighbour the menus point to.
 */
const CORNERS: Corner[] = [
  {
    slug: 'apple',
    name: 'Apple',
    isBrand: true,
    sells: ofBrand('apple'),
    categories: [['smartphone'], ['tablete-pc'], ['ultrabook'], ['smartwatch'], ['casti-wireless']],
  },
  {
    slug: 'frigora',
    name: 'Frigora',
    isBrand: true,
    sells: ofBrand('frigora'),
    categories: [
      ['frigorifice', [['combine-frigorifice'], ['side-by-side'], ['congelatoare']]],
      ['spalare', [['masini-de-spalat-rufe'], ['uscatoare-de-rufe']]],
      ['aer-conditionat'],
    ],
    disabled: ['congelatoare'],
  },
  {
    slug: 'bauturi',
    name: 'Băuturi',
    isBrand: false,
    // Looks at the direct parent only, so an article placed deeper below that category, or right
    // in it, wouldn't count.
    sells: ({node}) => node.parent?.key === 'bauturi',
    categories: [['vinuri'], ['cafea'], ['apa-racoritoare']],
  },
  {
    slug: 'auralis',
    name: 'Auralis',
    isBrand: true,
    sells: ofBrand('auralis'),
    categories: [
      [
        'telefoane-tablete',
        [
          ['telefoane', [['smartphone'], ['telefoane-clasice']]],
          ['tablete', [['tablete-pc']]],
        ],
      ],
      ['audio', [['casti'], ['casti-wireless']]],
    ],
    disabled: ['telefoane-clasice'],
    topBanners: 0,
  },
  {
    slug: 'lumetra',
    name: 'Lumetra',
    isBrand: true,
    sells: ofBrand('lumetra'),
    categories: [
      ['foto-video', [['aparate-foto']]],
      ['tv', [['televizoare-oled'], ['televizoare-led']]],
    ],
    disabled: ['televizoare-oled', 'televizoare-led'],
    topBanners: 1,
    featured: KNOWN_PRODUCTS.polariser,
  },
];

/**
 * The slug and name together form the file name: apple with noutati gives
 * apple-noutati_pagina.jpg.
 */
const banner = (slug: string, position: 'top' | 'bottom', name: string, url: string): ShopInShopBanner => ({
  position,
  url,
  images: {mobile: `/media/banners/${slug}-${name}_pagina.jpg`},
});

/** The shop's own listing, narrowed to the brand where others share the shelf. */
const listingLink = (key: string, {slug, isBrand}: Corner) =>
  isBrand ? `/${key}/cpl/filtre/brand/${slug}` : `/${key}/cpl/`;

/** The pages of single brands, built from the shop's own categories. */
export class BrandPages {
  constructor(private readonly catalogue: Catalogue) {}

  page(slug: string): ShopInShopPage | undefined {
    const corner = CORNERS.find(other => other.slug === slug);
    if (!corner) {
      return undefined;
    }
    const sold = this.sold(corner);
    // Reading the first offer without a check works because sold keeps only articles whose first
    // offer has stock 1.
    const reduced = sold.filter(({offers: [offer]}) => offer.price < offer.oldPrice);
    // A missing topBanners makes the slice end undefined, which keeps both top banners; 0 removes
    // both and leaves the bottom one. Recommended products start at the fourth best seller and end
    // at the thirteenth. The catalogue's card function is handed to map bare, so it must work
    // without its object as `this`.
    return {
      name: corner.name,
      slug,
      menu: this.menu(corner),
      banners: [
        ...[
          banner(slug, 'top', 'noutati', `/shop/${slug}/${corner.categories[0][0]}/`),
          banner(slug, 'top', 'oferta', '/promo/zilele-casei'),
        ].slice(0, corner.topBanners),
        corner.isBrand
          ? banner(slug, 'bottom', 'garantie', '/pag/garantie')
          : banner(slug, 'bottom', 'livrare', '/pag/livrare'),
      ],
      categories: this.categories(corner),
      weekly_deal_products: [...reduced, ...sold].slice(0, 3).map(this.catalogue.card),
      recommended_products: sold.slice(3, 13).map(this.catalogue.card),
    };
  }

  category(slug: string, levels: string[]): ShopInShopCategoryPage | undefined {
    const corner = CORNERS.find(other => other.slug === slug);
    // The first level is looked up among the corner's own categories, later ones among the
    // children of the node before. A missing corner or an unknown level ends in undefined, as does
    // an empty path.
    const node = levels.reduce<ShopInShopCategoryNode | undefined>(
      (parent, level, depth) =>
        (depth ? parent?.children : corner && this.categories(corner))?.find(child => child.slug === level),
      undefined,
    );
    if (!corner || !node) {
      return undefined;
    }
    // Matches any category on the article's path, not just its own, so a section such as
    // frigorifice also shows what its branches hold.
    const shelf = this.sold(corner).filter(article =>
      pathTo(article.node).some(({key}) => key === node.slug),
    );
    return {
      menu: this.menu(corner),
      category: {
        name: node.name,
        banners: [banner(slug, 'top', node.slug, listingLink(node.slug, corner))],
        children: node.children,
      },
      recommended_products: shelf.slice(0, 12).map(this.catalogue.card),
    };
  }

  /**
   * Keeps one article for each model, the first version, and only if its first offer has stock
   * exactly 1. The best sellers come first, which the slices in the pages rely on. filter makes a
   * new array, so sorting doesn't disturb the catalogue's own order.
   */
  private sold(corner: Corner): Article[] {
    return this.catalogue.shelved
      .filter(
        article => corner.sells(article) && article.versions[0] === article && article.offers[0]?.stock === 1,
      )
      .sort((one, other) => other.popularity - one.popularity);
  }

  private menu({slug, categories}: Corner): ShopInShopMenuItem[] {
    // The first corner with another slug: apple points to frigora, and all the others point to
    // apple. The assertion holds while the list has at least two corners.
    const neighbour = CORNERS.find(other => other.slug !== slug)!;
    // The corner's categories are numbered from 1, and the fixed links use 89 to 92 to stay behind
    // them.
    return [
      ...categories.map(([key], index) => ({
        name: this.catalogue.category(key)!.name,
        url: `/shop/${slug}/${key}/`,
        position: index + 1,
      })),
      {name: 'Resigilate', url: `/resigilate/${categories[0][0]}/cpl/`, position: 89},
      {name: 'Garanție', url: '/pag/garantie', position: 90},
      {name: neighbour.name, url: `/shop/${neighbour.slug}`, position: 91},
      {name: 'Reciclare', url: 'https://reciclare.example/aparate', position: 92},
    ];
  }

  private categories(corner: Corner): ShopInShopCategoryNode[] {
    // Without a named product the best seller is used. If the corner sells nothing just now, this
    // is undefined and the sections get no banner.
    const featured = corner.featured ? this.catalogue.article(corner.featured) : this.sold(corner)[0];
    // Calls itself for the children, and map passes the index along, so positions start from 1
    // again on each level.
    const draw = ([key, children = []]: Branch, index: number): ShopInShopCategoryNode => {
      const category = this.catalogue.category(key)!;
      return {
        name: category.name,
        slug: key,
        url: listingLink(key, corner),
        image: `/media/catalog/category/${category.picture}.jpg`,
        position: index + 1,
        disabled: corner.disabled?.includes(key) ? 1 : 0,
        children: children.map(draw),
      };
    };
    // Only top-level categories with children count as sections and can get a banner. Anchors are
    // switched on for the first category alone, and only if it is a section: for frigora that is
    // frigorifice, for apple none.
    return corner.categories.map((branch, index) => {
      const node = draw(branch, index);
      const isSection = node.children!.length > 0;
      return {
        ...node,
        use_anchors: index === 0 && isSection,
        banners:
          isSection && featured
            ? [banner(corner.slug, 'top', node.slug, `/${featured.urlKey}/cpd/${featured.sku}/`)]
            : undefined,
      };
    });
  }
}

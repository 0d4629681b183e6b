import type {
  ShopInShopBanner,
  ShopInShopCategoryNode,
  ShopInShopCategoryPage,
  ShopInShopMenuItem,
  ShopInShopPage,
} from '../../../src/models/promotions';
import type {Article} from '../catalogue/articles';
import type {Catalogue} from '../World';

interface Corner {
  slug: string;
  name: string;
  isBrand: boolean;
  sells: (article: Article) => boolean;
  /** Keys of the shop's own categories, each with the keys of those below it. */
  categories: [key: string, children: string[]][];
}

const ofBrand = (slug: string) => (article: Article) => article.brand.slug === slug;

const CORNERS: Corner[] = [
  {
    slug: 'apple',
    name: 'Apple',
    isBrand: true,
    sells: ofBrand('apple'),
    categories: [
      ['smartphone', []],
      ['tablete-pc', []],
      ['ultrabook', []],
      ['smartwatch', []],
      ['casti-wireless', []],
    ],
  },
  {
    slug: 'frigora',
    name: 'Frigora',
    isBrand: true,
    sells: ofBrand('frigora'),
    categories: [
      ['frigorifice', ['combine-frigorifice', 'side-by-side', 'congelatoare']],
      ['spalare', ['masini-de-spalat-rufe', 'uscatoare-de-rufe']],
      ['aer-conditionat', []],
    ],
  },
  {
    slug: 'bauturi',
    name: 'Băuturi',
    isBrand: false,
    sells: ({node}) => node.parent?.key === 'bauturi',
    categories: [
      ['vinuri', []],
      ['cafea', []],
      ['apa-racoritoare', []],
    ],
  },
];

const banner = (slug: string, position: 'top' | 'bottom', name: string, url: string): ShopInShopBanner => ({
  position,
  url,
  images: {mobile: `/media/banners/${slug}-${name}_pagina.jpg`},
});

/** The shop's own listing, narrowed to the brand where others share the shelf. */
const listingLink = (key: string, {slug, isBrand}: Corner) =>
  isBrand ? `/${key}/cpl/filtre/brand/${slug}` : `/${key}/cpl/`;

/** Corners of single brands, put together from the shop's own categories. */
export class BrandPages {
  constructor(private readonly catalogue: Catalogue) {}

  page(slug: string): ShopInShopPage | undefined {
    const corner = CORNERS.find(other => other.slug === slug);
    if (!corner) {
      return undefined;
    }
    const sold = this.sold(corner);
    const reduced = sold.filter(({offers: [offer]}) => offer.price < offer.oldPrice);
    return {
      name: corner.name,
      slug,
      menu: this.menu(corner),
      banners: [
        banner(slug, 'top', 'noutati', `/shop/${slug}/${corner.categories[0][0]}/`),
        banner(slug, 'top', 'oferta', '/promo/zilele-casei'),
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
    const node = levels.reduce<ShopInShopCategoryNode | undefined>(
      (parent, level, depth) =>
        (depth ? parent?.children : corner && this.categories(corner))?.find(child => child.slug === level),
      undefined,
    );
    if (!corner || !node) {
      return undefined;
    }
    const shelf = this.sold(corner).filter(
      article => article.node.key === node.slug || article.node.parent?.key === node.slug,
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

  private sold(corner: Corner): Article[] {
    return this.catalogue.shelved
      .filter(
        article => corner.sells(article) && article.versions[0] === article && article.offers[0]?.stock === 1,
      )
      .sort((one, other) => other.popularity - one.popularity);
  }

  private menu({slug, categories}: Corner): ShopInShopMenuItem[] {
    const neighbour = CORNERS.find(other => other.slug !== slug)!;
    return [
      ...categories.map(([key], index) => ({
        name: this.catalogue.category(key)!.name,
        url: `/shop/${slug}/${key}/`,
        position: index + 1,
      })),
      {name: 'Garanție', url: '/pag/garantie', position: 90},
      {name: neighbour.name, url: `/shop/${neighbour.slug}`, position: 91},
      {name: 'Reciclare', url: 'https://reciclare.example/aparate', position: 92},
    ];
  }

  private categories(corner: Corner): ShopInShopCategoryNode[] {
    const {slug, categories} = corner;
    const [bestSeller] = this.sold(corner);
    const node = (key: string, position: number): ShopInShopCategoryNode => {
      const category = this.catalogue.category(key)!;
      return {
        name: category.name,
        slug: key,
        url: listingLink(key, corner),
        image: `/media/catalog/category/${category.picture}.jpg`,
        position,
      };
    };
    return categories.map(([key, children], index) => ({
      ...node(key, index + 1),
      use_anchors: index === 0 && children.length > 0,
      children: children.map((child, position) => ({
        ...node(child, position + 1),
        // The last one isn't sold here just now.
        disabled: position === 2 && index === 0 ? 1 : 0,
      })),
      banners:
        children.length && bestSeller
          ? [banner(slug, 'top', key, `/${bestSeller.urlKey}/cpd/${bestSeller.sku}/`)]
          : undefined,
    }));
  }
}

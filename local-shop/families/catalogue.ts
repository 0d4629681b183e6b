import type {FastifyInstance, FastifyRequest} from 'fastify';
import type {
  BrandCategory,
  CatalogBrand,
  ListingResponse,
  ResealedCatalogPage,
  ResealedCategoryNode,
  SellerCategory,
} from '../../src/models/catalogue';
import {refuse} from '../core/refusals';
import {queryList} from '../core/requests';
import type {Article} from '../world/catalogue/articles';
import {brands, findBrand} from '../world/catalogue/brands';
import {drawCategory} from '../world/catalogue/catalogue';
import type {Listing} from '../world/catalogue/listing';
import {breadcrumbsTo} from '../world/catalogue/Shelves';
import type {CategoryNode} from '../world/catalogue/tree';
import type {World} from '../world/World';
import {registerComparison} from './catalogue/comparison';
import {registerSuggestions} from './catalogue/suggestions';
import {readListingQuery} from './listingQuery';

/** Shelves whose best offers stand in the two rows of the front page, in their order. */
const IN_THE_WINDOW = [
  'smartphone',
  'televizoare-led',
  'espressoare',
  'casti-wireless',
  'masini-de-spalat-rufe',
  'aspiratoare-robot',
  'laptop-birou',
  'smartwatch',
  'combine-frigorifice',
  'console',
  'friteuze-aer-cald',
  'tablete-pc',
];
const BEHIND_THE_DOOR = [
  'laptop-gaming',
  'roboti-bucatarie',
  'boxe-portabile',
  'side-by-side',
  'monitoare',
  'casti',
  'masini-de-spalat-vase',
  'televizoare-oled',
  'scaune-gaming',
  'purificatoare-aer',
  'drone',
  'cafea',
];

type Keyed = {Params: {key: string}};

export function registerCatalogue(app: FastifyInstance, world: World) {
  registerListings(app, world);
  registerSuggestions(app, world);
  registerBrandsAndSellers(app, world);
  registerComparison(app, world);
  registerResealed(app, world);
}

function registerListings(app: FastifyInstance, {catalogue, shelves}: World) {
  const draw = ({articles, meta, layeredNavigation}: Listing): ListingResponse => ({
    products: articles.map(catalogue.card),
    meta,
    breadcrumbs: [],
    layeredNavigation,
  });

  app.get('/catalog/category/tree', async () => catalogue.tree);

  app.get<Keyed>('/catalog/category/:key', async request => {
    const node = findCategory(request, shelves.category(request.params.key));
    return {
      ...draw(shelves.listCategory(node.key, readListingQuery(request))),
      category: drawCategory(node),
      breadcrumbs: breadcrumbsTo(node),
    };
  });

  app.get<Keyed>('/v2/catalog/search/:key', async request =>
    draw(shelves.listSearch(request.params.key, readListingQuery(request))),
  );

  app.get('/catalog/offers', async () => {
    const onSale = catalogue.shelved.filter(
      ({offers, versions, sku, line}) => offers[0]?.stock === 1 && versions[0].sku === sku && !line.typeId,
    );
    const cut = ({offers: [offer]}: Article) => 1 - offer.price / offer.oldPrice;
    const best = (articles: Article[]) => [...articles].sort((one, other) => cut(other) - cut(one));
    const bestOf = (shelves: string[]) =>
      shelves.flatMap(key => best(onSale.filter(({node}) => node.key === key)).slice(0, 1));
    const tab = (tab_name: string, ...keys: string[]) => ({
      tab_name,
      products: best(onSale.filter(({node}) => keys.includes(node.parent!.parent?.key ?? '')))
        .slice(0, 8)
        .map(catalogue.card),
    });
    return {
      top_offer: bestOf(IN_THE_WINDOW).map(catalogue.card),
      promotions: bestOf(BEHIND_THE_DOOR).map(catalogue.card),
      top_offer_tabs: [
        tab('Telefoane și gadgeturi', 'telefoane-tablete'),
        tab('Electrocasnice', 'electrocasnice-mari', 'electrocasnice-mici'),
        tab('TV, audio și gaming', 'tv-audio-foto', 'gaming'),
        tab('Laptop și IT', 'laptop-it'),
      ],
    };
  });
}

function findCategory(request: FastifyRequest, node: CategoryNode | undefined): CategoryNode {
  if (!node) {
    throw refuse(404, `Categoria "${(request.params as {key: string}).key}" nu există.`);
  }
  return node;
}

const modelsIn = (articles: Article[]) => new Set(articles.map(({versions}) => versions[0])).size;

function registerBrandsAndSellers(app: FastifyInstance, {catalogue}: World) {
  const leavesOf = (articles: Article[]) => [...new Set(articles.map(({node}) => node))];

  app.get('/catalog/brands', async (): Promise<CatalogBrand[]> =>
    brands.flatMap(({name, slug}) => {
      const count = modelsIn(catalogue.shelved.filter(article => article.brand.slug === slug));
      return count ? [{name, slug, count}] : [];
    }),
  );

  app.get<Keyed>('/catalog/brands/:key', async (request): Promise<{categories: BrandCategory[]}> => {
    const {key} = request.params;
    if (!findBrand(key)) {
      throw refuse(404, `Brandul "${key}" nu există.`);
    }
    const ofBrand = catalogue.shelved.filter(article => article.brand.slug === key);
    return {
      categories: leavesOf(ofBrand).map(node => ({
        name: node.name,
        url_key: node.key,
        count: modelsIn(ofBrand.filter(article => article.node === node)),
      })),
    };
  });

  app.get('/cms/sellers', async request => {
    const wanted = queryList(request, 'filter').map(text => text.split(':') as [string, string?]);
    return {
      sellers: wanted.flatMap(([field, value]) =>
        catalogue.sellers.filter(
          seller =>
            (field === 'id' && `${seller.id}` === value) || (field === 'url_key' && seller.url_key === value),
        ),
      ),
    };
  });

  app.get<Keyed>('/cms/sellers/:key', async request => {
    const seller = catalogue.seller(Number(request.params.key));
    if (!seller) {
      throw refuse(404, 'Vânzătorul nu există.');
    }
    return {seller};
  });

  app.get<Keyed>('/catalog/sellers/:key/categories', async request => {
    const sellerId = Number(request.params.key);
    if (!catalogue.seller(sellerId)) {
      throw refuse(404, 'Vânzătorul nu există.');
    }
    const sold = catalogue.shelved.filter(({offers}) => offers.some(offer => offer.sellerId === sellerId));
    const draw = (nodes: Iterable<CategoryNode>): SellerCategory[] =>
      [...nodes].flatMap(node => {
        const below = draw(node.children);
        const product_count = node.children.length
          ? below.reduce((sum, category) => sum + category.product_count, 0)
          : modelsIn(sold.filter(article => article.node === node));
        return product_count
          ? [{id: node.id, name: node.name, url_key: node.key, product_count, subcategories: below}]
          : [];
      });
    return {categories: draw(catalogue.tree.map(({url_key}) => catalogue.category(url_key)!))};
  });
}

function registerResealed(app: FastifyInstance, {catalogue, shelves}: World) {
  const list = (request: FastifyRequest, key?: string): ResealedCatalogPage => {
    const {articles, meta, layeredNavigation} = shelves.listResealed(key, readListingQuery(request));
    return {
      products: articles.map(article => {
        const card = catalogue.card(article);
        return {
          ...card,
          lowest_price: card.lowest_price ?? card.price,
          resealed_label: {title: 'Resigilat', show_on_listing: 1, priority: 0},
          filter_resealed: 1,
        };
      }),
      meta,
      layeredNavigation,
    };
  };

  const drawTree = (nodes: CategoryNode[]): ResealedCategoryNode[] =>
    nodes.map(node => ({url_key: node.key, name: node.name, subcategories: drawTree(node.children)}));

  app.get('/catalog/resealed/category', async request => list(request));

  // Branches without any unit are left out; a leaf beside filled ones stays, empty.
  app.get('/catalog/resealed/category/tree', async () =>
    drawTree(
      catalogue.tree
        .map(({url_key}) => catalogue.category(url_key)!)
        .filter(node => shelves.resealedIn(node.key).length > 0),
    ),
  );

  app.get<Keyed>('/catalog/resealed/category/:key', async request =>
    list(request, findCategory(request, shelves.category(request.params.key)).key),
  );
}

import type {FastifyInstance} from 'fastify';

import type {BrandCategory, CatalogBrand, SellerCategory} from '../../../src/models/catalogue';
import {refuse} from '../../core/refusals';
import {queryList} from '../../core/requests';
import type {Article} from '../../world/catalogue/articles';
import {brands, findBrand} from '../../world/catalogue/brands';
import type {CategoryNode} from '../../world/catalogue/tree';
import type {World} from '../../world/World';

type Keyed = {Params: {key: string}};

const modelsIn = (articles: Article[]) => new Set(articles.map(({versions}) => versions[0])).size;

export function registerBrandsAndSellers(app: FastifyInstance, {catalogue}: World) {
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

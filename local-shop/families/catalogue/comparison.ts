import type {FastifyInstance} from 'fastify';

import type {ComparedProduct, ProductAttributeGroup} from '../../../src/models/catalogue';
import {refuse} from '../../core/refusals';
import {queryList, queryText} from '../../core/requests';
import type {Article} from '../../world/catalogue/articles';
import {specificationsOf} from '../../world/catalogue/records';
import {hashText} from '../../world/random';
import type {World} from '../../world/World';

const MOST_COMPARED = 4;

/** Top-ups and gift cards have nothing to compare. */
function refuseCards({line}: Article) {
  if (line.typeId) {
    throw refuse(400, 'Acest produs nu poate fi comparat');
  }
}

/** Not every maker tells where a product comes from. */
const originOf = ({sku}: Article): ProductAttributeGroup => ({
  name: 'Proveniență',
  order: 90,
  attributes: [
    {
      attribute_code: 'tara_origine',
      label: 'Țara de origine',
      value: hashText(sku) % 2 ? 'România' : null,
      order: 1,
    },
  ],
});

export function registerComparison(app: FastifyInstance, {catalogue}: World) {
  const find = (sku: string): Article => {
    const article = catalogue.article(sku);
    if (!article) {
      throw refuse(404, 'Produsul nu a fost gasit');
    }
    return article;
  };
  const compare = (articles: Article[]): {products: ComparedProduct[]} => {
    if (articles.length < 2) {
      throw refuse(400, 'Alege cel puțin două produse pentru comparație.');
    }
    articles.forEach(refuseCards);
    return {
      products: articles.map(article => ({
        ...catalogue.card(article),
        info: {groups: [...specificationsOf(article), originOf(article)]},
      })),
    };
  };

  app.get('/catalog/product/compare_status', async request => {
    const article = find(queryText(request, 'product') ?? '');
    const current = queryList(request, 'current').filter(Boolean).map(find);
    refuseCards(article);
    if (current.some(other => other.node.parent !== article.node.parent)) {
      throw refuse(400, 'Poti compara doar produse din aceeasi categorie');
    }
    if (current.length >= MOST_COMPARED) {
      throw refuse(400, 'Poti compara maxim patru produse');
    }
    return {product: {sku: article.sku, small_image: article.image, name: article.name}};
  });

  app.get('/catalog/product/compare', async request => compare(queryList(request, 'sku').map(find)));

  app.get<{Params: {sku: string}}>('/catalog/product/compare/:sku', async request => {
    const article = find(request.params.sku);
    const distance = (other: Article) =>
      Math.abs((other.offers[0]?.price ?? 0) - (article.offers[0]?.price ?? 0));
    const similar = catalogue.shelved
      .filter(other => other.node === article.node && other.versions[0] !== article.versions[0])
      .filter(other => other.versions[0] === other)
      .sort((one, other) => distance(one) - distance(other));
    return compare([article, ...similar.slice(0, 2)]);
  });
}

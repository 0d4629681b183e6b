/*
 * Pairs each main article with one article from each partner shelf that has something to sell. The
 * articles are picked once, when the packs are grown, while the price is worked out at each read,
 * so both products must still have a first offer by then.
 */
import type {PromoPack} from '../World';
import {roundPrice, type Article} from './articles';

/** Which shelves go together, and what is taken off the price of both. */
const PAIRS: [main: string, others: string[], discount: number][] = [
  ['smartphone', ['huse-telefoane', 'incarcatoare'], 0.1],
  ['ultrabook', ['mouse', 'ssd-externe'], 0.08],
  ['laptop-gaming', ['scaune-gaming'], 0.08],
  ['televizoare-led', ['soundbar'], 0.12],
  ['masini-de-spalat-rufe', ['uscatoare-de-rufe', 'fiare-de-calcat'], 0.1],
  ['espressoare', ['cafea'], 0.1],
  ['console', ['jocuri', 'controllere'], 0.07],
  ['cuptoare-incorporabile', ['plite'], 0.1],
];

/** Promo packs: an article with one of another shelf, cheaper than apart. */
export function growPacks(articles: Article[], ownSellerId: number): PromoPack[] {
  // Only a model's first version qualifies, so its other versions bring no packs of their own.
  const onSale = (key: string) =>
    articles.filter(
      ({node, offers, outOfCatalogue, versions, sku}) =>
        node.key === key &&
        !outOfCatalogue &&
        versions[0].sku === sku &&
        offers[0]?.sellerId === ownSellerId &&
        offers[0].stock === 1,
    );
  return PAIRS.flatMap(([main, others, discount]) => {
    const partners = others.map(onSale);
    return onSale(main).flatMap((article, index) =>
      partners
        .filter(shelf => shelf.length > 0)
        .map((shelf, position) => {
          // Wraps around a short shelf: with 3 partners, the main article at index 4 gets partner
          // 1.
          const partner = shelf[index % shelf.length];
          return {
            id: `P${article.sku}${position + 1}`,
            sellerId: ownSellerId,
            // Follows the prices of its products.
            get price() {
              // In hundredths: 100000 and 20000 at 0.1 off hand 108000 to roundPrice.
              const apart = article.offers[0].price + partner.offers[0].price;
              return roundPrice(apart * (1 - discount)) / 100;
            },
            skus: [article.sku, partner.sku],
          };
        }),
    );
  });
}

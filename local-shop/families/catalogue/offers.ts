/*
 * Answers the front page with two rows of single offers and a set of tabs. For each request a pool
 * of articles is filtered first. The rows then take the best article of each listed shelf, and the
 * tabs the best eight of a branch, ranked by price cut.
 */
import type {FastifyInstance} from 'fastify';

import type {Article} from '../../world/catalogue/articles';
import type {World} from '../../world/World';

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

/** What the front page shows of the catalogue. */
export function registerOffers(app: FastifyInstance, {catalogue}: World) {
  app.get('/catalog/offers', async () => {
    // Stock is judged by the first offer alone. An article passes only if it is the first of its
    // own versions, so one model can't fill several places.
    const onSale = catalogue.shelved.filter(
      ({offers, versions, sku, line}) => offers[0]?.stock === 1 && versions[0].sku === sku && !line.typeId,
    );
    // A share of the old price, not a sum: 80 instead of 100 gives 0.2 and beats 900 instead of
    // 1000, which gives 0.1.
    const cut = ({offers: [offer]}: Article) => 1 - offer.price / offer.oldPrice;
    const best = (articles: Article[]) => [...articles].sort((one, other) => cut(other) - cut(one));
    // A shelf with nothing in the pool adds nothing, so the row gets shorter instead of holding a
    // gap.
    const bestOf = (shelves: string[]) =>
      shelves.flatMap(key => best(onSale.filter(({node}) => node.key === key)).slice(0, 1));
    // The keys name the level two above an article's own shelf, so one tab gathers many shelves.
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

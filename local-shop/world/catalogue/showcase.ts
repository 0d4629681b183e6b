/*
 * Turns chosen articles of an already grown catalogue into fixed examples of unusual products,
 * then adds cards that no shelf grew: top-ups, a gift card and a donation. Most examples start
 * from `plain`, which resets an article to one ordinary offer, and then get their one peculiarity
 * on top, so the reset has to come first. The work is done in place on the `articles` array and
 * its objects. The growth of resealed units draws on the random source passed in.
 */
import type {RechargeOption} from '../../../src/models/product';
import {DONATION_SKU, GIFT_CARD_SKU} from '../carts/StoredCart';
import type {Random} from '../random';
import {stores} from '../stores';
import {growResealedUnits, picturePath, placeOf, type Article} from './articles';
import {brand} from './brands';
import type {Line} from './lines';
import {OUTLET} from './sellers';
import {fold, slugify} from './text';
import type {CategoryNode} from './tree';

/** Products whose place in the world is fixed: each shows something that an ordinary one doesn't. */
export const KNOWN_PRODUCTS = {
  /** Six versions in two groups, five sellers, every service, packs, a voucher: the fullest product page. */
  everything: 'MSR1001',
  ordinary: 'TVL1002',
  marketplace: 'DRN1001',
  /** The page shows the second offer's seller. */
  secondSeller: 'MON1001',
  topUp: 'REI1001',
  topUpCode: 'REI1002',
  service: 'SRV1001',
  endOfLife: 'TCL1008',
  perSquareMetre: 'GRS1009',
  onlyResealed: 'CFR1001',
  preorder: 'CON1001',
  /** Neither offers nor pictures nor reviews. */
  bare: 'FOL1001',
  onDisplay: 'SBS1001',
  soldOut: 'ESP1001',
  repositioned: 'TVO1001',
  fixedDiscount: 'ROB1001',
  recommendedPrice: 'FRT1001',
  oneResealed: 'ASP1001',
  threeResealed: 'TAB1002',
  sevenResealed: 'ULT1001',
  drinks: 'APA1001',
  manyReviews: 'CST1001',
  twoReviews: 'MIC1001',
  noReviews: 'HOT1001',
  /** Sold by the shop's second internal seller. */
  outlet: 'FCL1003',
  /** Names a picture that nobody has drawn. */
  missingPicture: 'UNI1001',
  /** "cpl" in its address isn't the one that listings have. */
  polariser: 'FOT1001',
  giftCard: GIFT_CARD_SKU,
  donation: DONATION_SKU,
} as const;

/** Keys of the shelf that holds one product for each look of a card. It hangs outside the tree. */
export const CARD_LOOKS_KEY = 'vitrina';

/**
 * Returns nothing: the caller's list is changed. Run it once for a list, because a second run
 * would push the cards again under the same skus.
 */
export function arrangeShowcase(
  articles: Article[],
  categories: Map<string, CategoryNode>,
  {random, now, ownSellerId}: {random: Random; now: Date; ownSellerId: number},
) {
  // Taken before any article is replaced or added. The cards pushed at the end aren't in it, so
  // `find` would throw for them.
  const bySku = new Map(articles.map(article => [article.sku, article]));
  const find = (sku: string) => {
    const article = bySku.get(sku);
    // Failing here names the missing sku at once, instead of leaving an example silently without
    // its peculiarity.
    if (!article) {
      throw new Error(`The shelves hold no ${sku}`);
    }
    return article;
  };
  /** One offer of the shop itself, and nothing unusual about it. */
  const plain = (sku: string, price: number, oldPrice = price) => {
    const article = find(sku);
    // Prices are in bani. An old price equal to the new one, which is the default, means no
    // discount; callers that need another kind overwrite this afterwards.
    const discount = oldPrice > price ? 'percentage' : 'regular';
    article.offers = [{sellerId: ownSellerId, price, oldPrice, discount, stock: 1}];
    article.msrp = undefined;
    article.resealed = [];
    // The stock repeats every seven stores: the first has 8 pieces, the seventh none, the eighth 8
    // again.
    article.storeStock = new Map(stores.map((store, index) => [store.id, [8, 6, 5, 3, 2, 1, 0][index % 7]]));
    return article;
  };
  const emptyStores = (article: Article) => (article.storeStock = new Map());

  const everything = plain(KNOWN_PRODUCTS.everything, 189_999, 239_999);
  // Together with the shop's own offer this makes five, at 1929.99, 1969.99, 2009.99 and 2049.99
  // lei for the partners. The ids must exist among the sellers.
  everything.offers.push(
    ...[12, 25, 31, 44].map((sellerId, index) => ({
      sellerId,
      price: 192_999 + index * 4000,
      oldPrice: 192_999 + index * 4000,
      discount: 'regular' as const,
      stock: 1 as const,
    })),
  );
  everything.inCampaign = true;
  everything.labels = [
    {title: 'Top favorite', show_on_listing: 1, priority: 5},
    {title: 'Livrare gratuită', show_on_listing: 1, priority: 1},
    {title: 'Voucher cadou 50 de lei', show_on_listing: 0, priority: 2},
  ];
  // Comes after the offers, labels and campaign are set, because the versions are copies of the
  // article as it is now. Later changes to `everything` itself wouldn't reach the list.
  addVersions(everything, articles);

  plain(KNOWN_PRODUCTS.ordinary, 87_999, 109_999).labels = [
    {title: 'Livrare gratuită', show_on_listing: 1, priority: 1},
    {title: 'Top favorite', show_on_listing: 1, priority: 5},
    {title: 'Retur în 30 de zile', show_on_listing: 0, priority: 0},
  ];

  const marketplace = plain(KNOWN_PRODUCTS.marketplace, 104_999, 129_999);
  marketplace.offers[0].sellerId = 25;
  marketplace.inCampaign = true;
  // `plain` has just filled the stores, so they are emptied after it.
  emptyStores(marketplace);

  const secondSeller = plain(KNOWN_PRODUCTS.secondSeller, 59_999);
  // The page names the second seller beside the price of the first offer: both ask the same.
  secondSeller.offers.push({...secondSeller.offers[0], sellerId: 12});
  // Offers are counted from zero, so this is the partner's offer pushed above.
  secondSeller.mainOffer = 1;

  find(KNOWN_PRODUCTS.endOfLife).outOfCatalogue = true;

  const onlyResealed = plain(KNOWN_PRODUCTS.onlyResealed, 139_999);
  onlyResealed.offers[0].stock = 0;
  emptyStores(onlyResealed);
  // Grown after `plain`, which would have thrown the units away.
  onlyResealed.resealed = growResealedUnits(onlyResealed, 2, random);

  const preorder = plain(KNOWN_PRODUCTS.preorder, 199_999);
  preorder.offers[0].stock = 3;
  // Midnight of the day 24 days from now, with the date taken in UTC: from 1 March 10:00 UTC it
  // gives the 25th.
  preorder.releaseDate = `${new Date(now.getTime() + 24 * 86_400_000).toISOString().slice(0, 10)} 00:00:00`;
  emptyStores(preorder);

  // Doesn't go through `plain`, which would give it an offer.
  const bare = find(KNOWN_PRODUCTS.bare);
  Object.assign(bare, {offers: [], resealed: [], reviewCount: 0, outOfCatalogue: true, image: ''});
  emptyStores(bare);

  const onDisplay = plain(KNOWN_PRODUCTS.onDisplay, 449_999, 529_999);
  onDisplay.offers[0].stock = 0;
  onDisplay.stockType = 4;
  // One piece in the first store is all that is left, since the offer above has no stock.
  onDisplay.storeStock = new Map([[stores[0].id, 1]]);

  const soldOut = plain(KNOWN_PRODUCTS.soldOut, 119_999);
  soldOut.offers[0].stock = 0;
  emptyStores(soldOut);

  const repositioned = plain(KNOWN_PRODUCTS.repositioned, 449_999, 529_999);
  // Replaces the 'percentage' that `plain` chose because the old price is higher.
  repositioned.offers[0].discount = 'repositioning';
  repositioned.inCampaign = true;
  plain(KNOWN_PRODUCTS.fixedDiscount, 84_999, 94_999).offers[0].discount = 'fixed';
  plain(KNOWN_PRODUCTS.recommendedPrice, 24_999).msrp = 29_999;

  // Each version is looked up by its own sku, so all of them must be in the list. They get equal
  // prices but separate offers.
  find(KNOWN_PRODUCTS.perSquareMetre).versions.forEach(({sku}) => plain(sku, 31_999));
  plain(KNOWN_PRODUCTS.outlet, 19_999, 24_999).offers[0].sellerId = OUTLET;
  find(KNOWN_PRODUCTS.missingPicture).image = picturePath('lipsa', 'alb', 'iluma', 1);

  const polariser = find(KNOWN_PRODUCTS.polariser);
  polariser.name += ', cu filtru CPL';
  // The address was made from the old name, so it has to be made again to end in "cu-filtru-cpl".
  polariser.urlKey = slugify(polariser.name);

  const one = plain(KNOWN_PRODUCTS.oneResealed, 44_999);
  one.resealed = growResealedUnits(one, 1, random);
  one.resealed[0].resealed_reasons = undefined;
  const three = plain(KNOWN_PRODUCTS.threeResealed, 79_999);
  // The regular customer has bought the first of four.
  three.resealed = growResealedUnits(three, 4, random);
  Object.assign(three.resealed[2].stock, {status: 0, available_in_store: 0});
  const seven = plain(KNOWN_PRODUCTS.sevenResealed, 329_999);
  seven.resealed = growResealedUnits(seven, 7, random);
  spreadOverTwoCounties(seven);

  for (const [sku, count] of [
    [KNOWN_PRODUCTS.manyReviews, 12],
    [KNOWN_PRODUCTS.twoReviews, 2],
    [KNOWN_PRODUCTS.noReviews, 0],
  ] as const) {
    // The versions are cleared first: an article can be among its own versions, and the other
    // order would wipe out the count set below.
    find(sku).versions.forEach(version => (version.reviewCount = 0));
    find(sku).reviewCount = count;
  }

  // The length is read after the versions have been added, so the cards' ids start from the final
  // number of articles.
  articles.push(...growCards(articles.length, categories, ownSellerId));
}

/** The shelf of all looks, in the order in which they are best compared. */
export const CARD_LOOKS: string[] = [
  KNOWN_PRODUCTS.ordinary,
  KNOWN_PRODUCTS.fixedDiscount,
  KNOWN_PRODUCTS.recommendedPrice,
  KNOWN_PRODUCTS.repositioned,
  KNOWN_PRODUCTS.soldOut,
  KNOWN_PRODUCTS.onDisplay,
  KNOWN_PRODUCTS.onlyResealed,
  KNOWN_PRODUCTS.preorder,
  KNOWN_PRODUCTS.perSquareMetre,
  KNOWN_PRODUCTS.topUp,
];

/** Three capacities in two colours. */
function addVersions(base: Article, articles: Article[]) {
  const capacities = ['7 kg', '8 kg', '9 kg'];
  const versions = capacities.flatMap((capacity, size) =>
    ['alb', 'inox'].map((colour, paint): Article => {
      // Runs from 0 to 5. Position 0 keeps the base's id and sku; the others get 9001 to 9005 and
      // the endings V2 to V6.
      const position = size * 2 + paint;
      // In bani, added to both prices of each offer, so the saving stays the same. The 9 kg one in
      // inox costs 2 * 200 + 100 = 500 lei more: 2399.99 from the shop itself.
      const extra = size * 20_000 + paint * 10_000;
      const values: Record<string, string> = {spalat_capacitate: capacity, spalat_centrifugare: '1400 rpm'};
      // Only traits that the base already has get a new value; a code missing there isn't added.
      const traits = base.traits.map(trait => ({...trait, value: values[trait.spec.code] ?? trait.value}));
      const name = `Mașină de spălat rufe Frigora Aqua 500, ${capacity}, 1400 rpm, ${paint ? 'Inox' : 'Alb'}`;
      return {
        ...base,
        id: position ? 9000 + position : base.id,
        sku: position ? `${base.sku}V${position + 1}` : base.sku,
        name,
        urlKey: slugify(name),
        colour,
        traits,
        image: picturePath('washingmachine', colour, base.brand.slug, 1),
        offers: base.offers.map(offer => ({
          ...offer,
          price: offer.price + extra,
          oldPrice: offer.oldPrice + extra,
        })),
        reviewCount: position ? 3 : 24,
      };
    }),
  );
  // All six share one array, which includes the article itself. This replaces the old group that
  // the spread copied from the base.
  versions.forEach(version => (version.versions = versions));
  // The base still holds its old group, whose length says how many articles to take out. That
  // works when the group stands together in the list with the base first.
  articles.splice(articles.indexOf(base), base.versions.length, ...versions);
}

/** Two stores whose names differ only in their letters, and a second county. */
function spreadOverTwoCounties(article: Article) {
  // Folding drops case and diacritics, so differently written names compare equal. Two stores have
  // to match, because units 0 to 3 alternate between them; units 4 to 6 go to the first store of
  // all.
  const alike = stores.filter(({name}) => fold(name) === 'timisoara torontal');
  article.resealed.forEach((unit, index) => {
    unit.stock.store_availability_location = placeOf(index < 4 ? alike[index % 2] : stores[0]);
  });
}

/** Credit in euro, paid in lei. */
const TOP_UPS: [name: string, type: RechargeOption['category_type'], values: number[]][] = [
  ['Reîncărcare Telio', 'DIRECT_RECHARGE', [5, 7, 10, 15, 25]],
  ['Cod de reîncărcare Undo Mobil', 'CASHUP_PINPRINTING', [5, 8, 12]],
  ['Reîncărcare Carpat Mobil', 'DIRECT_RECHARGE', [6, 9, 20]],
];
/**
 * Shared by the card's price in bani and the options' prices in lei, so both agree: 5 euro is 2530
 * bani, or 25.30 lei.
 */
const BANI_PER_EURO = 506;

function growCards(nextId: number, categories: Map<string, CategoryNode>, ownSellerId: number): Article[] {
  const velmar = brand('velmar');
  const card = (
    sku: string,
    name: string,
    category: string,
    picture: string,
    price: number,
    more: Partial<Article> & {typeId: Line['typeId']},
  ): Article => {
    // typeId belongs to the line, so it is taken out before the rest is spread over the article.
    const {typeId, ...rest} = more;
    // A line made for this one card. It names no services, so servicesOf gives an empty list for
    // it unless asked for the complete set.
    const line: Line = {
      category,
      prefix: sku.slice(0, 3),
      noun: name,
      picture,
      brands: [velmar.slug],
      series: [],
      price: [price / 100, price / 100],
      count: 1,
      colours: ['rosu'],
      traits: [],
      typeId,
      pitch: 'Ajunge pe e-mail sau pe telefon în câteva minute.',
    };
    // The id uses nextId and raises it, and the picture number further down uses the raised value:
    // with 1200 the id is 11200 and the picture (1201 % 3) + 1 = 2. The category must be in the
    // map, or `node` is undefined and pathTo fails on it. What `rest` holds wins over the
    // defaults.
    const article: Article = {
      id: 10_000 + nextId++,
      sku,
      name,
      urlKey: slugify(name),
      line,
      node: categories.get(category)!,
      brand: velmar,
      colour: 'rosu',
      traits: [],
      versions: [],
      image: picturePath(picture, 'rosu', velmar.slug, (nextId % 3) + 1),
      offers: [{sellerId: ownSellerId, price, oldPrice: price, discount: 'regular', stock: 1}],
      labels: [],
      resealed: [],
      storeStock: new Map(),
      inCampaign: false,
      popularity: 0.5,
      reviewCount: 0,
      ...rest,
    };
    // Set afterwards, because the object can't refer to itself while it is being built.
    article.versions = [article];
    return article;
  };
  // The skus follow the order of TOP_UPS: the first two rows become REI1001 and REI1002, which
  // KNOWN_PRODUCTS names, so new rows belong at the end.
  return [
    ...TOP_UPS.map(([name, type, values], index) =>
      card(`REI${1001 + index}`, name, 'reincarcari', 'simcard', values[0] * BANI_PER_EURO, {
        typeId: 'zivuzer',
        labels: index ? [] : [{title: 'Livrare electronică', show_on_listing: 0, priority: 1}],
        rechargeOptions: optionsOf(index, name.split(' ').slice(-1)[0], type, values),
      }),
    ),
    card(KNOWN_PRODUCTS.giftCard, 'Card cadou', 'carduri-cadou', 'giftcard', 10_000, {
      typeId: 'virtual',
      popularity: 1,
    }),
    card(
      KNOWN_PRODUCTS.donation,
      'Donație pentru Fundația Copiii Pădurii',
      'carduri-cadou',
      'donation',
      1000,
      {
        typeId: 'virtual',
        outOfCatalogue: true,
      },
    ),
  ];
}

function optionsOf(
  operator: number,
  credit: string,
  type: RechargeOption['category_type'],
  values: number[],
): RechargeOption[] {
  // The last digit of the id tells the operator's main kind from the extra one: for operator 0 and
  // 5 euro the ids are 50 and 51. Whole values below 100 keep each operator inside its own
  // thousand.
  const option = (value: number, kind: RechargeOption['category_type']): RechargeOption => ({
    id: operator * 1000 + value * 10 + (kind === type ? 0 : 1),
    guid: `${kind === 'DIRECT_RECHARGE' ? 'direct' : 'cod'}-${operator}-${value}`,
    name: `credit ${credit}`,
    recharge_value: value,
    selling_price: (value * BANI_PER_EURO) / 100,
    fiscal_currency: 'RON',
    category_type: kind,
  });
  // The first operator ends up with eight options: five direct ones, then codes for 5, 7 and 10
  // euro.
  const options = values.map(value => option(value, type));
  // The first operator sells codes as well.
  return operator
    ? options
    : [...options, ...values.slice(0, 3).map(value => option(value, 'CASHUP_PINPRINTING'))];
}

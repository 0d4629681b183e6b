import type {CatalogCategory, ProductListItem, Seller} from '../../src/models/catalogue';
import type {BundlesData, CatalogProduct, RechargeOption, ServiceRecord} from '../../src/models/product';
import type {Region, Store} from '../../src/models/stores';
import {readSettings, type ShopSettings} from '../core/settings';
import type {Accounts} from './accounts/Accounts';
import type {Mailbox} from './accounts/Mailbox';
import type {Sessions} from './accounts/Sessions';
import type {SmsCodes} from './accounts/SmsCodes';
import type {CartBook} from './carts/CartBook';
import type {VoucherBook} from './carts/vouchers';
import type {Article} from './catalogue/articles';
import {createCatalogue} from './catalogue/catalogue';
import {Shelves} from './catalogue/Shelves';
import type {CategoryNode} from './catalogue/tree';
import {createControls, type Controls} from './controls';
import type {Bani} from './money';
import type {AfterSalesBook} from './orders/AfterSalesBook';
import type {OrderBook} from './orders/OrderBook';
import type {CardGateway} from './payments/CardGateway';
import {settlePeople} from './people/settlePeople';
import {regions} from './places';
import {Campaigns} from './promotions/Campaigns';
import {createRandom, type Random} from './random';
import {QuestionBook} from './reviews/QuestionBook';
import {ReviewBook} from './reviews/ReviewBook';
import {seedReviews} from './reviews/seedReviews';
import {writeProductReview, writeSellerReview} from './reviews/texts';
import {stores} from './stores';

/** Everything that the shop remembers. One server, one world: nothing is shared between two of them. */
export interface World {
  settings: ShopSettings;
  now(): Date;
  random: Random;
  regions: Region[];
  stores: Store[];
  catalogue: Catalogue;
  /** The catalogue as people walk through it. */
  shelves: Shelves;
  campaigns: Campaigns;
  accounts: Accounts;
  sessions: Sessions;
  smsCodes: SmsCodes;
  mailbox: Mailbox;
  carts: CartBook;
  vouchers: VoucherBook;
  orders: OrderBook;
  afterSales: AfterSalesBook;
  cardGateway: CardGateway;
  reviews: ReviewBook;
  sellerReviews: ReviewBook;
  questions: QuestionBook;
  controls: Controls;
  /** What people in the back office would read, latest first: `/control/state` shows it. */
  received: Record<'incidents' | 'tradeIns' | 'reservations', object[]>;
}

export interface Catalogue {
  /**
   * Anything that has a sku: an ordinary product, a variant, an open-box unit ("sku-code": its own price and stock,
   * the rest from the base product), a top-up, the gift card. Undefined when the shop doesn't know it.
   * Answered afresh on each call, so that sold-out products show at once.
   */
  product(sku: string): CatalogProduct | undefined;
  listItem(sku: string): ProductListItem | undefined;
  /** Services, environment-fund vouchers: the skus that stand in `product_links`. */
  service(sku: string): ServiceRecord | undefined;
  rechargeOption(guid: string): RechargeOption | undefined;
  /** Promo packs that hold this product. */
  bundles(sku: string): BundlesData;
  /** One promo pack, by the id that a cart names it with. */
  bundle(id: string): PromoPack | undefined;
  /** All of them: products that meet in a cart become a pack there. */
  packs: PromoPack[];
  sellers: Seller[];
  seller(id: number): Seller | undefined;
  /** Units of a product in each store: keys are `Store.id`. Empty = in no store. */
  storeStock(sku: string): Map<number, number>;
  /** Skus of ordinary products on sale, in a steady order: for seeding orders, favourites and the like. */
  skus: string[];
  tree: CatalogCategory[];
  /** Everything that has a sku, open-box units aside. */
  articles: Article[];
  /** What listings and search show. */
  shelved: Article[];
  /** Also the article that an open-box unit belongs to. */
  article(sku: string): Article | undefined;
  articleById(id: number): Article | undefined;
  category(key: string): CategoryNode | undefined;
  card(article: Article): ProductListItem;
  /** Skus that a person switched to "sold out". */
  soldOut: ReadonlySet<string>;
  setSoldOut(sku: string, soldOut: boolean): void;
  /** Reduced products wear the campaign's label. At the start only in November. */
  isBlackFriday: boolean;
  /** What the shop asks for an article from now on; without a price, what it asked at the start. */
  setPrice(sku: string, price?: Bani): void;
  /** Skus whose price was changed. */
  repriced: string[];
}

export interface PromoPack {
  id: string;
  sellerId: number;
  /** Of the whole pack, in lei. */
  price: number;
  skus: string[];
}

export function createWorld(seed = 20270101): World {
  const random = createRandom(seed);
  const settings = readSettings();
  const now = () => new Date();
  const reviews = new ReviewBook(now, writeProductReview);
  const sellerReviews = new ReviewBook(now, writeSellerReview);
  const questions = new QuestionBook(now);
  const catalogue = createCatalogue({random: random.branch('catalogue'), settings, reviews, now});
  seedReviews({catalogue, reviews, sellerReviews, questions, now});
  const shelves = new Shelves(catalogue, reviews);
  return settlePeople({
    settings,
    now,
    random,
    regions,
    stores: structuredClone(stores),
    catalogue,
    shelves,
    campaigns: new Campaigns(catalogue, shelves),
    reviews,
    sellerReviews,
    questions,
    controls: createControls(),
    received: {incidents: [], tradeIns: [], reservations: []},
  });
}

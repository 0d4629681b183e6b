/*
 * Prices one stored cart line against today's catalogue. priceLine looks up the product, the
 * article and the chosen seller's offer, settles the unit price in bani, and derives availability,
 * services and deposit before it builds the row that the cart shows. Sums stay in bani until toLei
 * puts them into that row; `worth` and `deposit` beside it remain in bani. serviceOffers turns a
 * product's service links into a nested list, and categoryOf searches such a list for the category
 * of a sku.
 */
import type {CartLine, CartMessage, CartServiceLine, CartServiceOffer} from '../../../src/models/cart';
import type {CatalogProduct, ProductOffer, ServiceLinks, ServiceRecord} from '../../../src/models/product';
import {pathTo} from '../catalogue/tree';
import {bringsFreeTransport, packagingDeposit, weightOf} from '../delivery';
import {toBani, toLei, type Bani} from '../money';
import type {World} from '../World';
import {DONATION_SKU, type StoredLine, type StoredService} from './StoredCart';

/** A stored line with everything that the catalogue says about it today. */
export interface PricedLine {
  line: CartLine;
  /** The line with its services. */
  worth: Bani;
  /**
   * Covers all units of the line, and is 0 for virtual goods and for a sku without a product.
   */
  deposit: Bani;
  /**
   * Not multiplied by the quantity, unlike `worth` and `deposit`; 0 when the catalogue has no
   * product.
   */
  weight: number;
  isVirtual: boolean;
  isPromoted: boolean;
  /** Only a store can hand it over: the last unit stands on display there. */
  isOnDisplay: boolean;
  /** Units in each store, by `Store.id`. */
  inStores: Map<number, number>;
}

type Shop = Pick<World, 'catalogue' | 'controls'>;

/**
 * The order counts: serviceOffers adds its keys in this order, and categoryOf answers with the
 * first category that holds the sku.
 */
const SERVICE_CATEGORIES = ['extra_warranty', 'mobile_protect', 'install', 'buyback'] as const;
const VIRTUAL_TYPES = ['virtual', 'zivuzer'];
const PRE_ORDER = 3;
const SOLD_OUT = 0;
const LAST_ON_DISPLAY = 4;

export function offerOf(product: CatalogProduct | undefined, sellerId: number): ProductOffer | undefined {
  return product?.offers?.find(offer => offer.seller.id === sellerId);
}

export function priceLine(stored: StoredLine, shop: Shop): PricedLine {
  const product = shop.catalogue.product(stored.sku);
  const article = shop.catalogue.article(stored.sku);
  const offer = offerOf(product, stored.sellerId);
  // A donation, a gift card or a top-up brings its own price, which replaces the catalogue's. For
  // ordinary goods this is undefined, and the checks below compare with undefined, so an own price
  // of 0 still counts.
  const ownPrice = stored.donation ?? stored.giftCard?.value ?? rechargePrice(stored);
  // Tiles have a price for a square metre, and are sold in packages.
  const factor = Number(product?.price_factor ?? 1);
  // Rounding comes after the factor, so one package costs whole bani before the quantity
  // multiplies it: 4,999 bani at a factor of 1.44 make 7,198.56, hence 7,199, and three packages
  // cost 21,597.
  const selling = ownPrice ?? Math.round(toBani(offer?.price.selling_price) * factor);
  const base = ownPrice ?? Math.round(toBani(offer?.price.base_price) * factor);
  const isVirtual = ownPrice !== undefined || VIRTUAL_TYPES.includes(product?.type_id ?? '');
  const status = offer?.stock.status;
  const resealed = product?.resealed?.find(({sku}) => sku === stored.sku);
  const isInStores = !resealed && product?.pickup_is_in_stock === 1;
  // A product with status 0 that stores still hold counts as on display and stays enabled. An
  // open-box unit can't take this way, because isInStores is false for it.
  const isOnDisplay =
    !isVirtual && (status === LAST_ON_DISPLAY || (status === SOLD_OUT && isInStores) || isLastUnit(offer));
  // Without an offer from the stored seller the line is disabled, even if other sellers have the
  // product. Lines with their own price need no offer and are never disabled.
  const disabled = ownPrice === undefined && (!offer || (status === SOLD_OUT && !isInStores));
  const services = stored.services.map(service => priceService(service, shop));
  // A service's quantity is used as stored and isn't multiplied by the line's: two warranties at
  // 100 lei add 200 lei, whatever the number of products.
  const servicesWorth = services.reduce((worth, {price, quantity}) => worth + toBani(price) * quantity, 0);
  const deposit = product && !isVirtual ? packagingDeposit(product) * stored.quantity : 0;
  const line: CartLine = {
    id: stored.id,
    sku: stored.sku,
    name: product?.name ?? (stored.sku === DONATION_SKU ? 'Donație pentru fundație' : stored.sku),
    image: product?.image ?? product?.small_image,
    seller_id: stored.sellerId,
    seller_name: shop.catalogue.seller(stored.sellerId)?.name ?? offer?.seller.name ?? '',
    quantity: stored.quantity,
    price: toLei(selling),
    base_price: toLei(base),
    selling_price: toLei(selling),
    total: toLei(selling * stored.quantity),
    ...(base > selling && {
      discount_type: offer?.price.discount_type,
      discount_value: toLei(base - selling),
    }),
    disabled,
    ...(status === PRE_ORDER && {pre_order: true, preorder_release_date: product?.preorder_release_date}),
    ...(isOnDisplay && {stock_type: LAST_ON_DISPLAY, is_reserve_last_on_shelf: true}),
    virtual: isVirtual,
    messages: [...(disabled ? [soldOut] : []), ...shop.controls.noticesAt('line', stored.sku)],
    child_items: services,
    add_to_cart_available_links: product && !resealed ? serviceOffers(product.product_links) : {},
    additional_data: {
      brand_name: product?.brand,
      ...(resealed && {
        resealed_code: resealed.resealed_code,
        resealed_reasons: resealed.resealed_reasons ?? [],
      }),
      ...(stored.giftCard && {gift_card: {...stored.giftCard, value: toLei(stored.giftCard.value)}}),
      ...(stored.recharge && {
        zivuzer: {
          name: stored.recharge.option.name,
          phone_number: stored.recharge.phoneNumber,
          category_type: stored.recharge.option.category_type,
        },
      }),
      ...(product?.type_id === 'virtual' && {original_product_type: 'virtual'}),
      ...(deposit > 0 && {
        taxes: [{code: 'SRVTAXASGR', name: 'Garanție SGR', amount: toLei(deposit)}],
      }),
    },
    stock_status: status,
    pickup_is_in_stock: product?.pickup_is_in_stock,
    breadcrumbs: article && pathTo(article.node).map(({name}) => ({name})),
  };
  // An open-box unit is in the one store that keeps it, with a count of 1, or nowhere once the
  // line is disabled.
  return {
    line,
    worth: selling * stored.quantity + servicesWorth,
    deposit,
    weight: product ? weightOf(product) : 0,
    isVirtual,
    isPromoted: product !== undefined && bringsFreeTransport(product),
    isOnDisplay,
    inStores: resealed
      ? new Map(disabled ? [] : [[resealed.stock.store_availability_location.id, 1]])
      : shop.catalogue.storeStock(stored.sku),
  };
}

const soldOut: CartMessage = {
  message: 'Produsul nu mai este disponibil. Șterge-l din coș pentru a continua.',
  level: 3,
};

const isLastUnit = (offer: ProductOffer | undefined) => offer?.stock.stock_type === LAST_ON_DISPLAY;

const rechargePrice = ({recharge}: StoredLine) => recharge && toBani(recharge.option.selling_price);

/** The cart's rows begin with the kind of the service: "Mobile protect" and "1 an". */
const nameInRow = (name: string) => name.replace(/^(Extra garanție|Mobile Protect|Cupon AFM Rabla) /, '');

function priceService(service: StoredService, {catalogue, controls}: Shop): CartServiceLine {
  const record = catalogue.service(service.sku);
  return {
    sku: service.sku,
    name: nameInRow(record?.name ?? service.sku),
    image: record?.image,
    price: toLei(toBani(record?.price)),
    quantity: service.quantity,
    category: service.category,
    messages: controls.noticesAt('service', service.sku),
    ...(service.afm && {additional_data: {afm: service.afm}}),
  };
}

/** The services that can be bought with a product, as the cart lists them. */
export function serviceOffers(links: ServiceLinks | undefined): Record<string, CartServiceOffer[]> {
  const offers: Record<string, CartServiceOffer[]> = {};
  for (const category of SERVICE_CATEGORIES) {
    const records = recordsOf(links, category);
    if (records.length > 0) {
      offers[category] = records.map(record => {
        // A service can have services below it. The recursion ends where a record has no links,
        // and the empty object that comes back is left out of the offer.
        const below = serviceOffers(record.add_to_cart_available_links ?? record.product_links);
        return {
          sku: record.sku,
          name: nameInRow(record.name),
          price: toLei(toBani(record.price)),
          url_key: record.url_key,
          ...(record.waste_types && {waste_types: record.waste_types}),
          ...(Object.keys(below).length > 0 && {add_to_cart_available_links: below}),
        };
      });
    }
  }
  return offers;
}

function recordsOf(
  links: ServiceLinks | undefined,
  category: (typeof SERVICE_CATEGORIES)[number],
): ServiceRecord[] {
  // Links can also arrive as an array, which has no categories and so counts as no services.
  return (Array.isArray(links) ? undefined : links?.[category]) ?? [];
}

/** The category under which a product offers a service, also when it stands below another service. */
export function categoryOf(
  sku: string,
  offers: Record<string, CartServiceOffer[]>,
): StoredService['category'] | undefined {
  // Searches the offer and everything below it, so a service that stands under a warranty is
  // reported as extra_warranty, the category at the top.
  const holds = (offer: CartServiceOffer): boolean =>
    offer.sku === sku ||
    Object.values(offer.add_to_cart_available_links ?? {})
      .flat()
      .some(holds);
  return SERVICE_CATEGORIES.find(category => offers[category]?.some(holds));
}

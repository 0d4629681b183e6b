/*
 * Holds the services sold beside products and picks those that suit an article. The records are
 * built once, when the module loads: warranties and protection plans as one list for each price
 * band, the rest as single records. servicesOf finds the band from the article's first offer and
 * merges the link groups that its line asks for, while findService looks up one record by sku.
 * Both hand out the same shared objects, so a caller that changes one changes it for everybody.
 */
import type {Article} from './articles';
import type {ServiceSet} from './lines';
import type {ServiceLinks, ServiceRecord} from '../../../src/models/product';
import {FUND_VOUCHER_SKU} from '../carts/StoredCart';

/** Upper ends of the price bands, in lei: dearer products have dearer warranties. */
const BANDS = [500, 1000, 2000, 4000, 8000, Infinity];

const WASTE_TYPES = {
  '2': 'Aragaz',
  '4': 'Mașină de spălat rufe',
  '6': 'Mașină de spălat vase',
  '8': 'Aparat de aer condiționat',
  '10': 'Frigider sau combină frigorifică',
};

/**
 * The url_key comes from the sku in lower case unless `more` brings its own, as the voucher does;
 * `more` is spread last for that reason.
 */
function record(sku: string, name: string, more: Partial<ServiceRecord> = {}): ServiceRecord {
  return {sku, name, url_key: sku.toLowerCase(), ...more};
}

/**
 * The outer index is the band, and the price list inside needs one entry for each band, or the
 * price becomes NaN. In band 2, 12 months cost 119 * 1 + 0.99 = 119.99 lei and 36 months 119 * 3 +
 * 0.99 = 357.99.
 */
const warranties = BANDS.map((_, band) =>
  [12, 24, 36].map((months, index) =>
    record(`GAR${months}T${band}`, `Extra garanție ${months / 12} ${months === 12 ? 'an' : 'ani'}`, {
      price: [29, 59, 119, 199, 349, 599][band] * (index + 1) + 0.99,
      service_details_url: 'garantie-extinsa/detalii',
    }),
  ),
);

const protections = BANDS.map((_, band) =>
  [12, 24].map((months, index) =>
    record(`PRT${months}T${band}`, `Mobile Protect ${months === 12 ? '1 an' : '2 ani'}, ecran și lichide`, {
      price: [49, 89, 149, 249, 399, 549][band] * (index + 1) + 0.99,
      service_details_url: 'mobile-protect/detalii',
    }),
  ),
);

const takeAway = record('INSRID', 'Ridicarea aparatului vechi', {price: 20});
const installations = [
  record('INSMON', 'Montaj și punere în funcțiune', {
    price: 80,
    service_details_url: 'instalare/detalii',
    product_links: {install: [takeAway]},
    add_to_cart_available_links: {install: [takeAway]},
  }),
  record('INSPRO', 'Montaj, reglaje și 3 întrebări pentru specialist', {price: 149}),
];

const voucher = record(FUND_VOUCHER_SKU, 'Cupon AFM Rabla pentru electrocasnice', {
  price: 0,
  url_key: 'rabla-afm',
  waste_types: WASTE_TYPES,
});

const promises: ServiceLinks = {
  twoXDifference: [
    record('SRV2XDIF', 'Găsești mai ieftin? Primești de 2 ori diferența', {
      service_details_url: 'de-2x-diferenta/detalii',
    }),
  ],
  product_return: [
    record('SRVRETUR', 'Retur gratuit în 30 de zile', {service_details_url: 'procedura-retur/detalii'}),
  ],
  delivery: [
    record('SRVLIVR', 'Livrare programată în intervalul ales', {
      service_details_url: 'termeni-livrare/detalii',
    }),
  ],
};

/**
 * takeAway is listed by itself because flattening doesn't reach the records nested in an
 * installation's links. If two services had one sku, the later would win.
 */
const bySku = new Map(
  [...warranties.flat(), ...protections.flat(), ...installations, takeAway, voucher]
    .concat(Object.values(promises).flat())
    .map(service => [service.sku, service]),
);

export const findService = (sku: string) => bySku.get(sku);

/** What can be bought with an article. `complete` adds all that any appliance has, and the shop's promises. */
export function servicesOf(article: Article, complete = false): ServiceLinks {
  const lei = (article.offers[0]?.price ?? 0) / 100;
  // Upper ends are inclusive: 500 lei is still band 0, and 1899.99 lei is band 2. Infinity makes
  // sure that a price finds a band; an article without offers counts as 0 lei and gets band 0.
  const band = BANDS.findIndex(end => lei <= end);
  const sets: Record<ServiceSet, ServiceLinks> = {
    warranty: {extra_warranty: warranties[band]},
    protect: {mobile_protect: protections[band]},
    install: {install: installations},
    voucher: {buyback: [voucher]},
  };
  // `complete` replaces the line's own services instead of adding to them, so protection plans are
  // left out then.
  const wanted = new Set<ServiceSet>(complete ? ['warranty', 'install', 'voucher'] : article.line.services);
  const links = Object.assign({}, ...[...wanted].map(set => sets[set]), complete ? promises : {});
  return Object.keys(links).length ? links : [];
}

/*
 * Turns an article into the records that the app reads: a short one for lists, a full one for the
 * product page, and its groups of specifications. The full record builds the short one first and
 * copies price, stock, rating and instalments from it, so that card and page agree. Stock goes
 * through one function that puts the shop's sold-out state above what the article says. Nothing is
 * kept between calls, so each record shows the state of the moment. Made-up details, such as the
 * energy class, come from a hash of the sku.
 */
import type {ProductAttributeGroup, ProductListItem} from '../../../src/models/catalogue';
import type {CatalogProduct, ProductBenefit} from '../../../src/models/product';
import type {ShopSettings} from '../../core/settings';
import {isInternalSeller} from '../delivery';
import {toLei} from '../money';
import {hashText} from '../random';
import type {Article} from './articles';
import {colours} from './colours';
import {comesInColours} from './lines';
import {servicesOf} from './services';
import {KNOWN_PRODUCTS} from './showcase';
import {pathTo} from './tree';
import type {ReviewBook} from '../reviews/ReviewBook';

/** What the records of an article depend on besides the article itself. */
export interface ShopState {
  settings: ShopSettings;
  reviews: ReviewBook;
  sellerName: (id: number) => string;
  sellerKey: (id: number) => string | undefined;
  /**
   * Asked for sealed articles and for open-box units alike, each by its own sku. A yes outweighs
   * the stock that an offer or a store still states.
   */
  isSoldOut: (sku: string) => boolean;
  isBlackFriday: () => boolean;
}

/** From this price on, an article can be paid in instalments. */
const INSTALMENTS_FROM = 30_000;
const MONTHS = 24;

/**
 * The first four stand at the index of their stock status, so their order must stay. The last is
 * no status: conditionOf picks it by its index, 4, when the status is 0 but a store still has
 * units.
 */
const STOCK_LABELS = [
  'stoc epuizat',
  'in stoc',
  'in stoc furnizor',
  'precomanda',
  'expus in magazin',
] as const;

/**
 * Being sold out comes first and clears both delivery and pick-up. Otherwise the two are told
 * apart: an offer with stock 0 and 3 units in a store give status 0, pick-up 1 and the label
 * "expus in magazin". An article without offers has status 0 as well.
 */
function conditionOf(article: Article, shop: ShopState) {
  const soldOut = shop.isSoldOut(article.sku);
  const stockStatus = soldOut ? 0 : (article.offers[0]?.stock ?? 0);
  const inStores = !soldOut && [...article.storeStock.values()].some(units => units > 0);
  return {
    stock_status: stockStatus,
    stock_type: soldOut ? undefined : article.stockType,
    stock_status_label: stockStatus === 0 && inStores ? STOCK_LABELS[4] : STOCK_LABELS[stockStatus],
    pickup_is_in_stock: inStores ? 1 : 0,
    preorder_release_date: article.releaseDate,
  } as const;
}

const unitsLeft = ({resealed}: Article, shop: ShopState) => resealed.filter(({sku}) => !shop.isSoldOut(sku));

/**
 * The monthly amount in whole lei, rounded up: 30000 is 300 lei, and 300 / 24 = 12.5 becomes 13.
 * There is none without an offer, below the limit, from an outside seller or for a line with a
 * type of its own. The filter choice "in-rate" in facets.ts has the same 30_000 written out, so a
 * new limit must go into both.
 */
function instalmentOf(article: Article, shop: ShopState): number | undefined {
  const offer = article.offers[0];
  const possible = offer && offer.price >= INSTALMENTS_FROM && isInternalSeller(offer.sellerId);
  return possible && !article.line.typeId ? Math.ceil(toLei(offer.price) / MONTHS) : undefined;
}

/**
 * Three labels give a story without a picture, a picture without a story, and then both.
 */
const benefitsOf = (article: Article): ProductBenefit[] =>
  article.labels.map((label, index) => ({
    ...label,
    // The first does without a picture.
    image: index ? '/media/promotions/super-reduceri.png' : undefined,
    // Every second benefit has a story of its own.
    content: index % 2 ? {} : {cms_block_top: {content: benefitText(label.title)}},
  }));

const benefitText = (title: string) =>
  `<h3>${title}</h3><p>Beneficiul se aplică automat la finalizarea comenzii, în limita stocului disponibil.</p>`;

/**
 * Without an offer the prices are 0. The lowest open-box price is left undefined when no unit
 * remains, because Math.min of nothing would give Infinity; unit prices are in lei already and
 * skip toLei.
 */
export function listItemOf(article: Article, shop: ShopState): ProductListItem {
  const offer = article.offers[0];
  // Rated over all versions, so each version of a model shows the same reviews. The value is a
  // sum, which facets.ts divides by the count: 9 from 2 reviews means an average of 4.5.
  const {value, count} = shop.reviews.rating(article.versions.map(version => version.sku));
  const {versions, line} = article;
  const resealed = unitsLeft(article, shop);
  return {
    id: article.id,
    sku: article.sku,
    name: article.name,
    image: article.image,
    thumbnail: article.image,
    price: toLei(offer?.price ?? 0),
    regular_price: toLei(offer?.oldPrice ?? 0),
    lowest_price: resealed.length ? Math.min(...resealed.map(unit => unit.price.selling_price)) : undefined,
    msrp_price: article.msrp ? toLei(article.msrp) : null,
    discount_type: offer?.discount,
    installments_price: instalmentOf(article, shop),
    ...conditionOf(article, shop),
    reviews_value: value,
    reviews_count: count,
    labels: article.labels,
    label_actions_serialized: article.labels,
    seller_ids: article.offers.map(({sellerId}) => sellerId),
    price_seller_id: offer?.sellerId,
    price_seller_name: offer && shop.sellerName(offer.sellerId),
    resealed_count: resealed.length,
    variations_info: versions.length > 1 ? {size: versions.length, label: 'variante'} : undefined,
    type_id: line.typeId ?? 'simple',
    attribute_set_id: line.attributeSet ?? 4,
    price_visibility: line.unit && 'PerFactor',
    price_unit: line.unit,
    in_special_campaign: article.inCampaign && shop.isBlackFriday() ? 1 : 0,
    is_eol: article.outOfCatalogue ? 1 : 0,
    status: article.outOfCatalogue ? 2 : 1,
    brand_name: article.brand.name,
    breadcrumbs: pathTo(article.node).map(({name}) => ({name})),
  };
}

/**
 * The first offer is the main one: it alone carries the recommended price, pick-up in a store and
 * the recharge options, and it decides about services and instalments. A sold-out sku sets the
 * status of every offer to 0, whoever the seller is. Empty lists of offers and of open-box units
 * become undefined.
 */
export function productOf(article: Article, shop: ShopState): CatalogProduct {
  const {line, offers, sku, versions} = article;
  // Compared by the first version, so that all versions of that model count as the fullest.
  const fullest = versions[0].sku === KNOWN_PRODUCTS.everything;
  const resealed = unitsLeft(article, shop);
  const item = listItemOf(article, shop);
  return {
    id: article.id,
    sku,
    name: article.name,
    url_key: article.urlKey,
    description: descriptionOf(article),
    image: article.image,
    small_image: article.image,
    gallery: galleryOf(article),
    type_id: item.type_id,
    attribute_set_id: item.attribute_set_id,
    brand: article.brand.name,
    is_eol: article.outOfCatalogue ? 1 : 0,
    visibility: 4,
    pickup_is_in_stock: item.pickup_is_in_stock,
    offers: offers.length
      ? offers.map((offer, position) => ({
          seller: {
            id: offer.sellerId,
            name: shop.sellerName(offer.sellerId),
            url_key: shop.sellerKey(offer.sellerId),
          },
          price: {
            selling_price: toLei(offer.price),
            base_price: toLei(offer.oldPrice),
            discount_type: offer.discount,
            msrp_price: position === 0 && article.msrp ? toLei(article.msrp) : undefined,
            package_selling_price: line.unit && packagePrice(offer.price) / 100,
            green_tax: line.energy ? '4.50' : undefined,
          },
          stock: {
            status: shop.isSoldOut(sku) ? 0 : offer.stock,
            stock_type: item.stock_type,
            available_in_store: position === 0 ? item.pickup_is_in_stock : 0,
          },
          zivuzer_options: position === 0 ? article.rechargeOptions : undefined,
        }))
      : undefined,
    mainOffer: article.mainOffer,
    configurable_options: versionGroups(article, shop),
    product_links: offers[0] && isInternalSeller(offers[0].sellerId) ? servicesOf(article, fullest) : [],
    label_actions_serialized: benefitsOf(article),
    resealed: resealed.length ? resealed : undefined,
    resealed_label: resealed.length
      ? {title: 'Resigilat cu garanție 24 de luni', content: {cms_block_top: {content: RESEALED_TEXT}}}
      : undefined,
    in_special_campaign_sellers: item.in_special_campaign && offers[0] ? [offers[0].sellerId] : [],
    brand_logo: `/media/brands/${article.brand.slug}.png`,
    brand_link: article.brand.slug === 'apple' ? '/shop/apple/' : `/branduri/${article.brand.slug}/`,
    price_visibility: item.price_visibility,
    price_unit: item.price_unit,
    price_factor: line.unit && SQUARE_METRES_PER_PACK,
    discount_type: offers[0]?.discount,
    energy_class: energyClassOf(article),
    energy_class_image: energyClassOf(article) && `/media/energy/clasa_${energyClassOf(article)}.png`,
    msrp_price: item.msrp_price ?? undefined,
    installments_price: item.installments_price,
    installments_provider: item.installments_price ? 'fintara' : undefined,
    price: item.price,
    stock_status: item.stock_status,
    stock_type: item.stock_type,
    stock_status_label: item.stock_status_label,
    preorder_release_date: item.preorder_release_date,
    reviews_value: item.reviews_value,
    reviews_count: item.reviews_count,
    info: {groups: specificationsOf(article)},
  };
}

/**
 * Stands below the function that uses it, which works because productOf reads it when called; a
 * call while this module is still loading would throw.
 */
const RESEALED_TEXT =
  '<p>Produsele resigilate au fost verificate și funcționează ca noi. Ambalajul poate fi deteriorat.</p>';

const SQUARE_METRES_PER_PACK = 1.44;
/**
 * Rounds in hundredths, before the caller divides by 100: 4999 a square metre makes 7198.56, so
 * 7199, shown as 71.99.
 */
const packagePrice = (perSquareMetre: number) => Math.round(perSquareMetre * SQUARE_METRES_PER_PACK);

function galleryOf(article: Article): CatalogProduct['gallery'] {
  if (!article.image) {
    return undefined;
  }
  // The letter goes before the extension: "x.jpg" becomes "xb.jpg". A name without ".jpg" would
  // come back unchanged and show the same picture four times.
  const view = (letter: string) => article.image.replace('.jpg', `${letter}.jpg`);
  const files = [article.image, view('b'), view('c'), view('d')];
  if (article.versions[0].sku === KNOWN_PRODUCTS.everything || hashText(article.sku) % 9 === 0) {
    // Put in before the files are numbered, so the video takes position 2 and the last two
    // pictures move to 3 and 4.
    files.splice(2, 0, '/media/catalog/video/prezentare.webm');
  }
  // In reverse order, because the app must sort them by their position.
  return files.map((file, position) => ({file, position})).reverse();
}

/**
 * Pick-up alone is enough: a version that can't be delivered but lies in a store can still be
 * chosen.
 */
function isForSale(article: Article, shop: ShopState): boolean {
  const {stock_status, pickup_is_in_stock} = conditionOf(article, shop);
  return stock_status !== 0 || pickup_is_in_stock === 1;
}

function versionGroups({versions}: Article, shop: ShopState): CatalogProduct['configurable_options'] {
  if (versions.length < 2) {
    return undefined;
  }
  const group = (label: string, attribute_code: string, labelOf: (version: Article) => string) => ({
    label,
    attribute_code,
    values: versions.map(version => ({
      id: version.id,
      sku: version.sku,
      label: labelOf(version),
      available: isForSale(version, shop),
    })),
  });
  // Traits are matched by their place in the list, so every version needs the same specifications
  // in the same order as the first one.
  const groups = versions[0].traits.map(({spec}, index) =>
    group(spec.label, spec.code, version => version.traits[index].value),
  );
  groups.push(group('Culoare', 'culoare_global', version => colours[version.colour].label));
  // A group with one label for all versions offers no choice. With 128 GB and 256 GB, both black,
  // the storage group stays and the colour group goes.
  return groups.filter(({values}) => new Set(values.map(value => value.label)).size > 1);
}

/**
 * Hashes the first version's sku, so that all versions share one class. The 6 must equal the
 * length of the list.
 */
function energyClassOf(article: Article): CatalogProduct['energy_class'] {
  return article.line.energy
    ? (['A', 'B', 'C', 'D', 'E', 'F'] as const)[hashText(article.versions[0].sku) % 6]
    : undefined;
}

function descriptionOf(article: Article): string {
  const {line, traits, brand} = article;
  // Traits that the product lacks are left out, and a yes is written in lower case whatever its
  // spelling in the data.
  const points = traits
    .filter(({value}) => value !== 'Nu')
    .map(({spec, value}) => `<li>${spec.label}: ${value.toLowerCase() === 'da' ? 'da' : value}</li>`);
  return [
    `<div><h2>${line.noun} ${brand.name}</h2>`,
    `<p>${line.pitch}</p>`,
    points.length ? `<ul>${points.join('')}</ul>` : '',
    `<p>Produsul este nou, sigilat și are garanție de 24 de luni. Găsești mai multe despre garanții în pagina <a href="/pag/garantie">Garanții</a>.</p></div>`,
  ].join('');
}

/** Groups and their lines stand in no order: `order` says where they belong. */
export function specificationsOf(article: Article): ProductAttributeGroup[] {
  const groups = new Map<string, ProductAttributeGroup>();
  // Opens a group on its first use and numbers it by when that happened.
  const add = (group: string, label: string, value: string, attribute_code?: string) => {
    if (!groups.has(group)) {
      groups.set(group, {name: group, order: groups.size + 1, attributes: []});
    }
    const {attributes} = groups.get(group)!;
    attributes.unshift({attribute_code, label, value, order: attributes.length + 1});
  };
  // Comes before the traits, which gives "General" the order 1 and Brand the first place in it.
  add('General', 'Brand', article.brand.name, 'brand');
  add(
    'General',
    'Cod producător',
    `${article.brand.slug.slice(0, 3).toUpperCase()}-${hashText(article.sku) % 100_000}`,
    'cod_producator_global',
  );
  add('General', 'Tip produs', article.line.noun, 'tip_produs_global');
  for (const {spec, value} of article.traits) {
    add(spec.group, spec.label, value, spec.code);
  }
  // Joins the "Design" group if a trait has opened it already, and opens it otherwise.
  if (comesInColours(article.line)) {
    add('Design', 'Culoare', colours[article.colour].label, 'culoare_global');
  }
  if (article.line.kilograms) {
    add('Dimensiuni', 'Greutate', `${article.line.kilograms}`, 'greutate_kg_global');
  }
  // The remainder stays below 900000, so the number keeps seven digits.
  if (article.line.category === 'vinuri') {
    add('General', 'Cod Vivino', `${1_000_000 + (hashText(article.sku) % 900_000)}`, 'vivino_id');
  }
  // Added last, so its group closes the list unless a trait has already opened a group of that
  // name.
  add('Garanție', 'Garanție comercială', '24 de luni', 'garantie_global');
  return [...groups.values()].reverse();
}

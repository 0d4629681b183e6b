/*
 * Turns the body of a request into a change of the stored cart: a service for a line, a gift card,
 * a donation, a top-up or an ordinary product. The path is chosen by the parent_item_id field,
 * then by the sku, then by the product's type. Checks and changes alternate, so a refusal can come
 * when the cart has already been altered; the caller has to run this inside changeCart, which
 * restores it. Amounts arrive in lei and are stored in bani.
 */
import {refuse} from '../../core/refusals';
import {bodyNumber, bodyText, recordsOf} from '../../core/requests';
import {typedEmail, typedNumber, typedQuantity, typedTelephone, typedText} from '../../core/typedFields';
import {isOneForEachPiece, mostOfService} from '../../world/carts/lineServices';
import {categoryOf, offerOf, priceLine, serviceOffers} from '../../world/carts/priceLine';
import {checkQuantity} from '../../world/carts/quantities';
import {
  allLines,
  DONATION_SKU,
  FUND_VOUCHER_SKU,
  GIFT_CARD_SKU,
  isEmpty,
  piecesOf,
  putIntoCart,
  type StoredCart,
  type StoredLine,
} from '../../world/carts/StoredCart';
import {toBani} from '../../world/money';
import type {World} from '../../world/World';

type Body = Record<string, unknown>;

/** Puts one thing into the cart: the body's fields tell what it is. */
export function addItem(cart: StoredCart, body: Body, world: World) {
  // The presence of the field decides, not its value: an unknown parent is refused as a missing
  // line and not taken for a product.
  if ('parent_item_id' in body) {
    addService(cart, body, world);
    return;
  }
  const sku = bodyText(body, 'sku');
  refuseBesideGiftCard(cart, sku);
  const line: StoredLine = {
    id: world.carts.nextItemId(),
    sku,
    // Buttons on shop pages need not name a seller: the first offer's is meant.
    sellerId:
      body.seller_id === undefined
        ? (world.catalogue.listItem(sku)?.price_seller_id ?? world.settings.ownSellerId)
        : bodyNumber(body, 'seller_id', {least: 1, whole: true}),
    quantity: typedQuantity(body),
    services: [],
  };
  if (sku === GIFT_CARD_SKU) {
    addGiftCard(cart, line, body);
  } else if (sku === DONATION_SKU) {
    const range = {least: 10, most: 50_000};
    const donation = typedNumber(
      body,
      'donation',
      range,
      'Suma trebuie să fie cuprinsă între 10 și 50.000 de lei.',
    );
    // The quantity is set to 1 whatever the body says, because the amount is what counts: a
    // donation of 10 lei is stored as 1000 bani.
    putIntoCart(cart, {...line, quantity: 1, donation: toBani(donation)});
  } else {
    addProduct(cart, line, body, world);
  }
}

/** A gift card must be ordered alone, without products and without a second gift card. */
export function refuseBesideGiftCard(cart: StoredCart, sku?: string) {
  // An empty cart accepts anything. Without a sku the check only asks whether the cart already
  // holds a gift card.
  if (!isEmpty(cart) && (sku === GIFT_CARD_SKU || cart.lines.some(line => line.giftCard))) {
    throw refuse(
      400,
      'Cardul cadou nu poate fi cumpărat împreună cu alte produse. Finalizează întâi coșul actual.',
    );
  }
}

function addGiftCard(cart: StoredCart, line: StoredLine, body: Body) {
  const details = record(record(body.additional_data).gift_card);
  const range = {least: 200, most: 5000, whole: true};
  const wrongValue = 'Valoarea cardului cadou trebuie să fie între 200 și 5.000 de lei.';
  const value = typedNumber(details, 'value', range, wrongValue);
  // The value arrives in two places and must be the same in both: 300 and 300 pass, 300 and 500
  // are refused, since it is unclear which one the customer meant.
  if (value !== typedNumber(body, 'gift_card', range, wrongValue)) {
    throw refuse(400, 'Valoarea cardului cadou nu este clară. Te rugăm să o alegi din nou.');
  }
  typedText(details, 'from_name', {most: 128}, 'Introdu numele expeditorului.');
  typedText(details, 'to_name', {most: 128}, 'Introdu numele destinatarului.');
  cart.lines.push({
    ...line,
    quantity: 1,
    giftCard: {
      value: toBani(value),
      to_email: typedEmail(details, 'to_email'),
      message: typedText(
        details,
        'message',
        {least: 3, most: 250},
        'Mesajul trebuie să aibă între 3 și 250 de caractere.',
      ),
    },
  });
}

function addProduct(cart: StoredCart, line: StoredLine, body: Body, world: World) {
  const product = world.catalogue.product(line.sku);
  if (!product) {
    throw refuse(400, `Produsul ${line.sku} nu există.`);
  }
  if (!offerOf(product, line.sellerId) || product.is_eol === 1) {
    throw refuse(400, 'Produsul nu mai este vândut de acest vânzător.');
  }
  // Top-ups leave here with quantity 1, before the stock check and the related services, which are
  // for ordinary products.
  if (product.type_id === 'zivuzer') {
    const recharge = readRecharge(record(record(body.additional_data).zivuzer), world);
    putIntoCart(cart, {...line, quantity: 1, recharge});
    return;
  }
  if (priceLine(line, world).line.disabled) {
    throw refuse(400, 'Ne pare rău, produsul nu mai este în stoc.');
  }
  // From here on the line returned by putIntoCart is used, not the new one: its quantity is
  // checked once the product is in, and the services are attached to its id.
  const added = putIntoCart(cart, line);
  checkQuantity(added, world);
  for (const related of recordsOf(body.related_items)) {
    // parent_item_id comes after the spread, so a value sent by the request cannot attach the
    // service to another line.
    addService(cart, {...related, parent_item_id: added.id}, world);
  }
}

function readRecharge(details: Body, {catalogue}: World): StoredLine['recharge'] {
  const guid = details.option_guid_DIRECT_RECHARGE ?? details.option_guid_CASHUP_PINPRINTING;
  const option = catalogue.rechargeOption(String(guid ?? ''));
  if (!option) {
    throw refuse(400, 'Alege o opțiune de reîncărcare.');
  }
  // A telephone number is required for direct recharge alone; for other options nothing is read
  // from that field.
  if (option.category_type !== 'DIRECT_RECHARGE') {
    return {option};
  }
  return {option, phoneNumber: typedTelephone(details, 'phone_number')};
}

function addService(cart: StoredCart, body: Body, world: World) {
  const line = lineById(cart, body.parent_item_id);
  const sku = bodyText(body, 'sku');
  const offers = serviceOffers(world.catalogue.product(line.sku)?.product_links);
  const afm = record(body.additional_data).afm;
  // The category comes from the services that the parent product offers. One that is not among
  // them has no category and is refused.
  const category = categoryOf(sku, offers);
  if (!category) {
    throw refuse(400, 'Serviciul nu este disponibil pentru acest produs.');
  }
  if (afm) {
    addFundVoucher(line, record(afm));
    return;
  }
  // Adding the same service again raises its quantity by one, within the limit that
  // setServiceQuantity checks.
  const known = line.services.find(service => service.sku === sku);
  if (known) {
    setServiceQuantity(cart, line, sku, known.quantity + 1);
    return;
  }
  // In these categories a piece can have one service, so a different one replaces those of its
  // category: a longer warranty removes the shorter one.
  if (isOneForEachPiece({category})) {
    line.services = line.services.filter(service => service.category !== category);
  }
  line.services.push({sku, category, quantity: 1});
}

/** A line has one voucher of the environment fund: another one replaces it. */
function addFundVoucher(line: StoredLine, details: Body) {
  line.services = line.services.filter(service => !service.afm);
  line.services.push({
    sku: FUND_VOUCHER_SKU,
    category: 'buyback',
    quantity: 1,
    afm: {
      voucher_code: typedText(details, 'voucher_code', {least: 5, most: 30}, 'Introdu un voucher valid.'),
      telephone: typedTelephone(details, 'telephone'),
      waste_type: String(details.waste_type ?? ''),
    },
  });
}

export function setServiceQuantity(cart: StoredCart, line: StoredLine, sku: string, quantity: number) {
  const service = line.services.find(known => known.sku === sku);
  if (!service) {
    throw refuse(400, 'Serviciul nu este în coș.');
  }
  // With one piece in the line, a second warranty is refused. The limit is checked before anything
  // is changed.
  if (quantity > mostOfService(service, line.services, piecesOf(line, cart))) {
    throw refuse(400, 'Ai deja câte un serviciu pentru fiecare produs.');
  }
  service.quantity = quantity;
  // A quantity of 0 passes the limit and removes the service here.
  line.services = line.services.filter(known => known.quantity > 0);
}

export function lineById(cart: StoredCart, id: unknown): StoredLine {
  // Ids are compared as text, so 5 and "5" find the same line.
  const line = allLines(cart).find(known => String(known.id) === String(id));
  if (!line) {
    throw refuse(400, 'Produsul nu mai este în coș.');
  }
  return line;
}

/**
 * Anything that is not an object becomes an empty record, so nested fields can be read without a
 * check at each level.
 */
const record = (value: unknown): Body => (typeof value === 'object' && value !== null ? (value as Body) : {});

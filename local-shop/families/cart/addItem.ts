import {refuse} from '../../core/refusals';
import {bodyNumber, bodyText, recordsOf} from '../../core/requests';
import {isTelephone} from '../../core/telephone';
import {categoryOf, offerOf, priceLine, serviceOffers} from '../../world/carts/priceLine';
import {checkQuantity} from '../../world/carts/quantities';
import {
  addLine,
  allLines,
  DONATION_SKU,
  FUND_VOUCHER_SKU,
  GIFT_CARD_SKU,
  isEmpty,
  type StoredCart,
  type StoredLine,
} from '../../world/carts/StoredCart';
import {toBani} from '../../world/money';
import type {World} from '../../world/World';

type Body = Record<string, unknown>;

/** Puts one thing into the cart: the body's fields tell what it is. */
export function addItem(cart: StoredCart, body: Body, world: World) {
  if ('parent_item_id' in body) {
    addService(cart, body, world);
    return;
  }
  const sku = bodyText(body, 'sku');
  // A gift card is bought alone, also without a second one.
  if (!isEmpty(cart) && (sku === GIFT_CARD_SKU || cart.lines.some(line => line.giftCard))) {
    throw refuse(
      400,
      'Cardul cadou nu poate fi cumpărat împreună cu alte produse. Finalizează întâi coșul actual.',
    );
  }
  const line: StoredLine = {
    id: world.carts.nextItemId(),
    sku,
    // Buttons on shop pages need not name a seller: the first offer's is meant.
    sellerId:
      body.seller_id === undefined
        ? (world.catalogue.listItem(sku)?.price_seller_id ?? world.settings.ownSellerId)
        : bodyNumber(body, 'seller_id', {least: 1, whole: true}),
    quantity: bodyNumber(body, 'quantity', {least: 1, whole: true}),
    services: [],
  };
  if (sku === GIFT_CARD_SKU) {
    addGiftCard(cart, line, body);
  } else if (sku === DONATION_SKU) {
    cart.lines = cart.lines.filter(known => known.sku !== DONATION_SKU);
    const donation = toBani(bodyNumber(body, 'donation', {least: 1, most: 100_000}));
    cart.lines.push({...line, quantity: 1, donation});
  } else {
    addProduct(cart, line, body, world);
  }
}

function addGiftCard(cart: StoredCart, line: StoredLine, body: Body) {
  const details = record(record(body.additional_data).gift_card);
  cart.lines.push({
    ...line,
    quantity: 1,
    giftCard: {
      value: toBani(bodyNumber(details, 'value', {least: 200, most: 5000, whole: true})),
      to_email: bodyText(details, 'to_email'),
      message: bodyText(details, 'message', {least: 3, most: 250}),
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
  if (product.type_id === 'zivuzer') {
    const recharge = readRecharge(record(record(body.additional_data).zivuzer), world);
    cart.lines.push({...line, quantity: 1, recharge});
    return;
  }
  if (priceLine(line, world).line.disabled) {
    throw refuse(400, 'Ne pare rău, produsul nu mai este în stoc.');
  }
  const added = addLine(cart.lines, line);
  try {
    checkQuantity(added, world);
    for (const related of recordsOf(body.related_items)) {
      addService(cart, {...related, parent_item_id: added.id}, world);
    }
  } catch (refusal) {
    added.quantity -= line.quantity;
    cart.lines = cart.lines.filter(({quantity}) => quantity > 0);
    throw refusal;
  }
}

function readRecharge(details: Body, {catalogue}: World): StoredLine['recharge'] {
  const guid = details.option_guid_DIRECT_RECHARGE ?? details.option_guid_CASHUP_PINPRINTING;
  const option = catalogue.rechargeOption(String(guid ?? ''));
  if (!option) {
    throw refuse(400, 'Alege o opțiune de reîncărcare.');
  }
  if (option.category_type !== 'DIRECT_RECHARGE') {
    return {option};
  }
  const phoneNumber = bodyText(details, 'phone_number');
  if (!isTelephone(phoneNumber)) {
    throw refuse(400, 'Numărul de telefon nu este valid.');
  }
  return {option, phoneNumber};
}

function addService(cart: StoredCart, body: Body, world: World) {
  const line = lineById(cart, body.parent_item_id);
  const sku = bodyText(body, 'sku');
  const offers = serviceOffers(world.catalogue.product(line.sku)?.product_links);
  const afm = record(body.additional_data).afm;
  const category = categoryOf(sku, offers);
  if (!category) {
    throw refuse(400, 'Serviciul nu este disponibil pentru acest produs.');
  }
  if (afm) {
    const details = record(afm);
    line.services = line.services.filter(service => !service.afm);
    line.services.push({
      sku: FUND_VOUCHER_SKU,
      category: 'buyback',
      quantity: 1,
      afm: {
        voucher_code: bodyText(details, 'voucher_code', {least: 5, most: 30}),
        telephone: bodyText(details, 'telephone'),
        waste_type: String(details.waste_type ?? ''),
      },
    });
    return;
  }
  const known = line.services.find(service => service.sku === sku);
  if (known) {
    setServiceQuantity(line, sku, known.quantity + 1);
    return;
  }
  if (category === 'extra_warranty') {
    line.services = line.services.filter(service => service.category !== category);
  }
  line.services.push({sku, category, quantity: 1});
}

export function setServiceQuantity(line: StoredLine, sku: string, quantity: number) {
  if (quantity > line.quantity) {
    throw refuse(400, 'Ai deja câte un serviciu pentru fiecare produs.');
  }
  const service = line.services.find(known => known.sku === sku);
  if (!service) {
    throw refuse(400, 'Serviciul nu este în coș.');
  }
  service.quantity = quantity;
  line.services = line.services.filter(known => known.quantity > 0);
}

export function lineById(cart: StoredCart, id: unknown): StoredLine {
  const line = allLines(cart).find(known => String(known.id) === String(id));
  if (!line) {
    throw refuse(400, 'Produsul nu mai este în coș.');
  }
  return line;
}

const record = (value: unknown): Body => (typeof value === 'object' && value !== null ? (value as Body) : {});

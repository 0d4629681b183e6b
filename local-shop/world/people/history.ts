/*
 * Places orders in the past by building carts and sending them through recordOrder, which gives
 * them totals, seller parts and numbers. Two functions bound to an account do the work: one makes
 * a cart line, the other buys lines a given number of days ago. The regular customer's orders are
 * placed from oldest to newest, so numbers are handed out in the sequence of the dates. Some
 * orders are then altered by hand, on the object that recordOrder returns.
 */
import type {OrderState} from '../../../src/models/orders';
import type {Account} from '../accounts/Accounts';
import {emptyCart, type StoredCart, type StoredLine} from '../carts/StoredCart';
import {KNOWN_PRODUCTS} from '../catalogue/showcase';
import {toLei, toBani} from '../money';
import {recordOrder} from '../orders/recordOrder';
import type {StoredOrder} from '../orders/StoredOrder';
import type {World} from '../World';
import {homeOf} from './people';

const DAY = 86_400_000;
const PARTNER = 12;
const [SECOND_PARTNER, THIRD_PARTNER] = [25, 31];

/** Functions that place orders in the past for an account. */
function pastOf(account: Account, world: World) {
  const {customer} = account;
  const line = (sku: string, more: Partial<StoredLine> = {}): StoredLine => ({
    id: world.carts.nextItemId(),
    sku,
    sellerId: world.settings.ownSellerId,
    quantity: 1,
    services: [],
    ...more,
  });
  // The last parameter replaces whole fields of the cart and doesn't merge them: a new delivery
  // drops the default address too.
  const buy = (
    days: number,
    state: OrderState,
    lines: StoredLine[],
    payment = 'payu_cc',
    more: Partial<StoredCart> = {},
  ): StoredOrder => {
    // An account without saved addresses falls back on homeOf; the same place serves for billing
    // and delivery.
    const home = account.addresses.at(0) ?? homeOf(customer);
    const cart: StoredCart = {
      ...emptyCart('', customer.id),
      lines,
      billing: {...home, address_type: 1},
      delivery: {method: 'internal', address: {...home, address_type: 2}},
      payment: {payment_code: payment, form_data: {}},
      ...more,
    };
    const placedAt = new Date(world.now().getTime() - days * DAY);
    return recordOrder(
      cart,
      {customerId: customer.id, email: customer.email, state, placedAt, acceptsDisplayUnit: true},
      world,
    );
  };
  return {line, buy};
}

/** A consultant shops too: this order is on its way. */
export function rememberConsultantOrder(account: Account, world: World) {
  const {line, buy} = pastOf(account, world);
  buy(2, 'processing', [line(world.catalogue.skus[3])]);
}

/** Years of shopping of the regular customer: orders in every state. */
export function rememberOrders(account: Account, world: World) {
  const {catalogue, orders, random, settings} = world;
  const {line, buy} = pastOf(account, world);
  // All random goods come from this one generator, so an added, removed or moved call of goods can
  // change what later orders hold.
  const chance = random.branch('history');
  const goods = (count: number) => chance.sample(catalogue.skus, count).map(sku => line(sku));

  for (const days of [610, 540, 430, 350, 290, 210, 150, 90]) {
    // Of these ages only 540 divides by four, so that order alone is paid in cash and the other
    // seven by card.
    buy(days, 'completed', goods(2), days % 4 ? 'payu_cc' : 'cash_on_delivery');
  }
  buyWithServices();
  buyTopUp();
  buy(25, 'canceled', goods(1));
  buy(19, 'completed', [line(KNOWN_PRODUCTS.manyReviews, {quantity: 2}), ...goods(1)], 'cash_on_delivery');
  buyEverything();
  buy(9, 'fully_confirmed', goods(2));
  buyFromThreeSellers();
  buy(5, 'delivered', [line(KNOWN_PRODUCTS.twoReviews)]);
  buy(3, 'on_hold', goods(1), 'payu_wire');
  buy(2, 'pending_payment', goods(1));
  buyWithFreeTransport();
  buy(0, 'registered', goods(2));

  /** A warranty and an installation, a partner who has a review already, and a fee that belongs to no seller. */
  function buyWithServices() {
    const washer = line(KNOWN_PRODUCTS.everything, {
      services: [
        {sku: 'GAR24T2', category: 'extra_warranty', quantity: 1},
        {sku: 'INSMON', category: 'install', quantity: 1},
      ],
    });
    const fromPartner = line(KNOWN_PRODUCTS.everything, {sellerId: THIRD_PARTNER});
    const {order} = buy(27, 'completed', [washer, fromPartner], 'cash_on_delivery');
    const [own, partner] = order.suborders;
    // The fee leaves the seller's bill but stays in the order's total: a part of 105 lei with a
    // fee of 5 becomes 100, while the order still counts 105 for it.
    own.grand_total = toLei(toBani(own.grand_total) - toBani(own.payment_tax ?? 0));
    delete own.payment_tax;
    partner.has_seller_review = true;
  }

  /** An order that names neither charges for transport nor a place. */
  function buyWithFreeTransport() {
    const {order} = buy(1, 'processing', goods(1), 'cash_on_delivery');
    const [seller] = order.suborders;
    // Read before the charge is set to zero, because both bills must drop by the same amount.
    const transport = toBani(seller.shipping_amount ?? 0);
    for (const bill of [order, seller]) {
      bill.grand_total = toLei(toBani(bill.grand_total) - transport);
    }
    seller.shipping_amount = 0;
    delete order.additional_data!.split_shipping;
    delete order.shipping_address;
  }

  /** Money for a telephone, beside a product that the shop has stopped selling. */
  function buyTopUp() {
    const {topUp} = KNOWN_PRODUCTS;
    const option = catalogue.article(topUp)!.rechargeOptions![0];
    // Bought under a SKU from the catalogue, so that the order can be drawn up like the others; it
    // is renamed only afterwards.
    const gone = line(catalogue.skus[7]);
    const {order} = buy(26, 'completed', [
      line(topUp, {recharge: {option, phoneNumber: account.customer.telephone}}),
      gone,
    ]);
    const sold = order.suborders[0].items.find(({product_sku}) => product_sku === gone.sku)!;
    // The line is the very object kept in the order's stored lines, so this changes both the line
    // and the sold item. The search above needs the old SKU and has to come first.
    gone.sku = sold.product_sku = 'VEC0417';
  }

  /** Each parcel is at another place. */
  function buyFromThreeSellers() {
    const order = buy(6, 'registered', [
      line(KNOWN_PRODUCTS.ordinary),
      line(KNOWN_PRODUCTS.everything, {sellerId: PARTNER}),
      line(KNOWN_PRODUCTS.everything, {sellerId: SECOND_PARTNER}),
    ]);
    // Two parts move on, while the second partner's part is left as it was recorded.
    orders.moveOn(order, 'completed', settings.ownSellerId);
    orders.moveOn(order, 'delivered', PARTNER);
  }

  /** One order with every kind of line, from two sellers, billed to a company. */
  function buyEverything() {
    const pack = catalogue.packs[0];
    // Without an open-box unit the product itself is bought, and nothing is marked as sold out
    // below.
    const resealed = catalogue.product(KNOWN_PRODUCTS.threeResealed)?.resealed?.[0].sku;
    // The order is billed to the second saved address and delivered to the first. Its planned day
    // is 10 days ago, two days after the purchase.
    const order = buy(
      12,
      'completed',
      [
        line(KNOWN_PRODUCTS.drinks, {quantity: 2}),
        line(resealed ?? KNOWN_PRODUCTS.threeResealed),
        line(KNOWN_PRODUCTS.giftCard, {
          giftCard: {value: 200_00, to_email: 'maria@example.com', message: 'La mulți ani!'},
        }),
        line(KNOWN_PRODUCTS.onDisplay),
        line(KNOWN_PRODUCTS.everything, {sellerId: PARTNER}),
      ],
      'cash_on_delivery',
      {
        billing: {...account.addresses[1], address_type: 1},
        delivery: {
          method: 'internal',
          address: {...account.addresses[0], address_type: 2},
          plannedDay: new Date(world.now().getTime() - 10 * DAY).toISOString().slice(0, 10),
        },
        coupons: ['EXTRA5'],
        packs: [
          {id: pack.id, sellerId: pack.sellerId, quantity: 1, products: pack.skus.map(sku => line(sku))},
        ],
      },
    );
    if (resealed) {
      catalogue.setSoldOut(resealed, true);
    }
    addDocuments(order);
  }
}

/** Beside the sellers' invoices: two without a name, one without a PDF yet, one of a till, one that can't be read. */
function addDocuments({invoices, order, withoutPdf}: StoredOrder) {
  // The first invoice is the pattern for all the added ones, so the order must have one already.
  const [own] = invoices;
  // A parcel number 123 becomes "123,1231". The copies below are taken after this step, so they
  // lack a name too unless they set one.
  Object.assign(own, {awb_number: `${own.awb_number},${own.awb_number}1`, name: undefined});
  const paper = {...own, awb_number: undefined, awb_status: undefined, awb_carrier: undefined};
  invoices.push(
    {...paper, id: own.id + 5, online_sale_id: undefined, total: 9.99},
    {...own, id: own.id + 6, token: undefined, total: 4.5, name: `Aviz ${order.increment_id}`},
    {...paper, id: own.id + 7, total: 25},
    {...paper, id: own.id + 8, online: false, total: 12.5, name: `Bon ${own.id + 8}`},
  );
  // Must match the id of the first invoice pushed above.
  withoutPdf.push(own.id + 5);
}

/**
 * Five known products come first, then seven drawn from a branch of their own, apart from the one
 * that the orders use.
 */
export function favouritesOf({catalogue, random}: World): string[] {
  const {onlyResealed, soldOut, endOfLife, everything, ordinary} = KNOWN_PRODUCTS;
  return [
    ordinary,
    onlyResealed,
    soldOut,
    endOfLife,
    everything,
    ...random.branch('favourites').sample(catalogue.skus, 7),
  ];
}

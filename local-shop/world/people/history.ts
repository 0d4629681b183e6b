import type {OrderState} from '../../../src/models/orders';
import type {Account} from '../accounts/Accounts';
import {emptyCart, type StoredCart, type StoredLine} from '../carts/StoredCart';
import {KNOWN_PRODUCTS} from '../catalogue/showcase';
import {recordOrder} from '../orders/recordOrder';
import type {StoredOrder} from '../orders/StoredOrder';
import type {World} from '../World';

const DAY = 86_400_000;
const PARTNER = 12;

/** Years of shopping of the regular customer: orders in every state. */
export function rememberOrders(account: Account, world: World) {
  const {customer} = account;
  const {catalogue, random, settings} = world;
  const chance = random.branch('history');
  const daysAgo = (days: number) => new Date(world.now().getTime() - days * DAY);

  const line = (sku: string, more: Partial<StoredLine> = {}): StoredLine => ({
    id: world.carts.nextItemId(),
    sku,
    sellerId: settings.ownSellerId,
    quantity: 1,
    services: [],
    ...more,
  });
  const buy = (
    days: number,
    state: OrderState,
    lines: StoredLine[],
    payment = 'payu_cc',
    more: Partial<StoredCart> = {},
  ): StoredOrder => {
    const [home] = account.addresses;
    const cart: StoredCart = {
      ...emptyCart('', customer.id),
      lines,
      billing: {...home, address_type: 1},
      delivery: {method: 'internal', address: {...home, address_type: 2}},
      payment: {payment_code: payment, form_data: {}},
      ...more,
    };
    const placedAt = daysAgo(days);
    return recordOrder(
      cart,
      {customerId: customer.id, email: customer.email, state, placedAt, acceptsDisplayUnit: true},
      world,
    );
  };
  const goods = (count: number) => chance.sample(catalogue.skus, count).map(sku => line(sku));

  for (const days of [610, 540, 430, 350, 290, 210, 150, 90]) {
    buy(days, 'completed', goods(2), days % 4 ? 'payu_cc' : 'cash_on_delivery');
  }
  buy(25, 'canceled', goods(1));
  buy(19, 'completed', [line(KNOWN_PRODUCTS.manyReviews, {quantity: 2}), ...goods(1)], 'cash_on_delivery');
  buyEverything();
  buy(9, 'fully_confirmed', goods(2));
  buy(5, 'delivered', [line(KNOWN_PRODUCTS.twoReviews)]);
  buy(3, 'on_hold', goods(1), 'payu_wire');
  buy(2, 'pending_payment', goods(1));
  const bare = buy(1, 'processing', goods(1), 'cash_on_delivery');
  delete bare.order.additional_data!.split_shipping;
  delete bare.order.shipping_address;
  buy(0, 'registered', goods(2));

  /** One order with every kind of line, from two sellers, billed to a company. */
  function buyEverything() {
    const pack = catalogue.packs[0];
    const resealed = catalogue.product(KNOWN_PRODUCTS.threeResealed)?.resealed?.[0].sku;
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
          plannedDay: daysAgo(10).toISOString().slice(0, 10),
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
    const {invoices} = order;
    order.order.suborders.forEach(suborder => delete suborder.payment_tax);
    const [own] = invoices;
    Object.assign(own, {awb_number: `${own.awb_number},${own.awb_number}1`, name: undefined});
    invoices.push(
      {
        ...own,
        id: own.id + 5,
        online_sale_id: undefined,
        total: 9.99,
        awb_number: undefined,
        awb_status: undefined,
      },
      {...own, id: own.id + 6, token: undefined, total: 4.5, name: `Aviz ${order.order.increment_id}.pdf`},
    );
    order.withoutPdf.push(own.id + 5);
  }
}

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

import type {OrderState} from '../../../src/models/orders';
import type {Account} from '../accounts';
import {emptyCart, type StoredCart, type StoredLine} from '../carts/StoredCart';
import {KNOWN_PRODUCTS} from '../catalogue/showcase';
import {boughtWithin, shownDate, type Bought} from '../orders/bought';
import {makePdf} from '../orders/pdf';
import {recordOrder} from '../orders/recordOrder';
import type {StoredOrder} from '../orders/StoredOrder';
import type {World} from '../World';

const DAY = 86_400_000;
const PARTNER = 12;

/** Years of shopping of the regular customer: orders in every state and all that follows from them. */
export function rememberShopping(account: Account, world: World) {
  const {customer} = account;
  const {afterSales, catalogue, random, settings} = world;
  const chance = random.branch('history');
  const shopper = afterSales.of(customer.id);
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
          giftCard: {value: 200_00, to_email: 'maria@example.com', message: 'La multi ani!'},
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

  const bought = boughtWithin(720, customer.id, world);
  const recent = bought.find(({item}) => item.qty_ordered > 1)!;
  const older = bought.filter(({order}) => Date.parse(order.order.created_at) < daysAgo(60).getTime());

  const sendBack = ({order, item}: Bought, days: number, status: string) => {
    const id = afterSales.nextId();
    shopper.returns.push({
      id,
      case_id: `RET${id}`,
      created_at: shownDate(daysAgo(days).toISOString()),
      title: item.product_name,
      sku: item.product_sku,
      image: item.additional_data.image_url,
      quantity: 1,
      status,
      return_details: {order_id: order.order.increment_id},
      contact: {phone: customer.telephone, address: 'Str. Viitorului 18, ap. 4, Bucureşti'},
    });
  };
  sendBack(recent, 4, 'Curierul a ridicat coletul');
  older.forEach((purchase, index) => sendBack(purchase, 70 + index * 30, 'Banii au fost returnati'));

  older.slice(0, 11).forEach(({order, suborder, item}, index) => {
    const id = afterSales.nextId();
    shopper.repairs.push({
      id,
      ...(index > 0 && {case_id: `SRV${id}`}),
      sku: item.product_sku,
      title: item.product_name,
      image: item.additional_data.image_url,
      order_id: order.order.increment_id,
      invoice_id: suborder.id,
      quantity: 1,
      created_at: daysAgo(6 + index * 20).toISOString(),
      status_description: ['Cerere inregistrata', 'In lucru', 'Reparat, in drum spre tine'][
        Math.min(index, 2)
      ],
      ...(index === 1 && {
        awb_label: makePdf([`ETICHETA TRANSPORT ${id}`, item.product_name]),
        awb_status: 'Asteapta curierul',
      }),
      pickup_date: daysAgo(3 + index * 20)
        .toISOString()
        .slice(0, 10),
      service_details: 'Se opreste dupa cateva minute de functionare si nu mai porneste decat a doua zi.',
      type_of_repair: 'Garantie',
      should_pickup: index === 2 ? 0 : 1,
      email: customer.email,
      phone: customer.telephone,
      address: 'Str. Viitorului 18, ap. 4',
      city: 'BUCURESTI SECTOR 2',
      county: 'Bucureşti',
    });
  });

  older.slice(0, 4).forEach(({order, item}, index) =>
    shopper.claims.push({
      id: afterSales.nextId(),
      increment_id: order.order.increment_id,
      created_at: daysAgo(10 + index * 40).toISOString(),
      selling_price: item.price,
      image_url: item.additional_data.image_url ?? '',
      product_name: item.product_name,
      sku: item.product_sku,
      status: index as 0 | 1 | 2 | 3,
    }),
  );

  chance.sample(catalogue.skus, 7).forEach((sku, index) => {
    const product = catalogue.product(sku)!;
    const price = Number(product.offers![0].price.selling_price);
    const id = afterSales.nextId();
    shopper.storePurchases.push({
      id,
      increment_id: `B${id}`,
      date: daysAgo(8 + index * 45).toISOString(),
      total: price.toFixed(2),
      ...(index !== 3 && {store_name: world.stores[index].name}),
      name: `Bon ${id}.pdf`,
      items: [
        {
          id,
          product_sku: sku,
          product_name: product.name,
          price: Number(product.offers![0].price.base_price),
          selling_price: price,
          qty_ordered: 1,
          row_total: price,
          additional_data: {image_url: product.image},
        },
      ],
    });
  });

  const reservations = chance.sample(catalogue.skus, 6).map((sku, index) => {
    const product = catalogue.product(sku)!;
    const id = afterSales.nextId();
    return {
      id,
      increment_id: `R${id}`,
      created_at: daysAgo(2 + index * 9)
        .toISOString()
        .slice(0, 19),
      store: {name: world.stores[index].name},
      items: [
        {
          product_sku: sku,
          product_name: product.name,
          qty_ordered: 1,
          selling_price: product.offers![0].price.selling_price,
          additional_data: {image_url: product.image},
        },
      ],
    };
  });
  // The back office lists a changed reservation twice.
  shopper.reservations.push(...reservations, reservations[1]);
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

/*
 * Tries returns, repairs and price claims over HTTP, and checks the sums of stored orders directly
 * in the world. The tests share one server and one customer, signed in before they run, so
 * whatever one test files is still there for the next.
 */
import {buildServer} from '../server';
import {TestShopper} from '../testShopper';
import {KNOWN_PEOPLE} from '../world/knownPeople';
import {PASSWORD} from '../world/people/people';

const app = buildServer();
const shopper = new TestShopper(app);

beforeAll(async () => {
  const login = {email: 'ana@example.com', password: PASSWORD};
  shopper.customerToken = (await shopper.post('/v2/customer-management/customer/login', login)).body.token;
});

const address = {
  street: 'Str. Lungă 1',
  city: 'BUCURESTI SECTOR 2',
  region: 'Bucureşti',
  telephone: '0722123456',
};

it('takes a return of one order with a real e-mail and bank account alone', async () => {
  const {items} = (await shopper.get('/rma/eligible?page_no=1')).body.data;
  // An item that requires an IBAN is chosen so that the bank details really get checked.
  const item = items.find((known: any) => known.requires_iban);
  const request = {
    ...address,
    id: item.id,
    item_id: item.sku,
    invoice_id: item.invoice_id,
    increment_id: item.order_id,
    qty: 1,
    refund_type: 2,
    reason: 0,
    email: 'ana@example.com',
    name: 'Ana Popescu',
    iban: 'RO49AAAA1B31007593840000',
    bank_account_owner: 'Ana Popescu',
    bank_name: 'Banca',
  };
  // Each entry spoils one detail: the IBAN's check digits, the e-mail, or the product, invoice or
  // order that the item belongs to.
  const wrong = [
    {iban: 'RO48AAAA1B31007593840000'},
    {email: 'ana'},
    {item_id: 'TVL1002X'},
    {invoice_id: 1},
    {increment_id: '2700101'},
  ];
  for (const detail of wrong) {
    expect(await shopper.post('/oms/rma', {...request, ...detail})).toMatchObject({status: 400});
  }
  // The unchanged request passes last, which shows that each refusal above came from its one
  // altered detail.
  expect((await shopper.post('/oms/rma', request)).status).toBe(200);
});

it('sends a piece to the workshop once, and again after it came back', async () => {
  const eligible = async () =>
    (await shopper.get('/service/eligible?page_no=1&items_per_page=50')).body.data.items;
  // With a single piece left, one request uses it up; with two, the repeated request below could
  // still succeed.
  const item = (await eligible()).find((known: any) => known.quantity === 1);
  const request = {
    address: address.street,
    city: address.city,
    county: address.region,
    first_name: 'Ana',
    last_name: 'Popescu',
    phone: address.telephone,
    email: 'ana@example.com',
    order_id: item.order_id,
    sku: item.sku,
    service_details: 'Se oprește după câteva minute și nu mai pornește.',
    pickup_date: item.pickup_dates?.[0],
  };
  expect((await shopper.post('/service/requests', request)).status).toBe(200);
  expect((await shopper.post('/service/requests', request)).status).toBe(400);
  // Moves the repair to a state that counts as back from the workshop, which frees the piece
  // again.
  await app.inject({method: 'POST', url: '/control/request', payload: {state: 'Reparat'}});
  expect(await eligible()).toContainEqual(expect.objectContaining({id: item.id, quantity: 1}));
});

it('compares prices of paid goods that others sell too', async () => {
  const {orders} = (await shopper.get('/oms/orders/difference?page_no=1')).body;
  const states = app.world.orders.of(1001).map(({order}) => [order.increment_id, order.status_code]);
  const waiting = states.filter(([, state]) => state === 'on_hold' || state === 'pending_payment');
  // Makes sure that there are two unpaid or held orders to look for; with none, the loop below
  // would pass without checking anything.
  expect(waiting).toHaveLength(2);
  waiting.forEach(([number]) =>
    expect(orders).not.toContainEqual(expect.objectContaining({increment_id: number})),
  );

  const [order] = orders;
  const path = `/oms/orders/difference/${order.id}/items?source=${order.source}`;
  const [item] = (await shopper.get(path)).body.data.data.items;
  const claim = {
    increment_id: order.increment_id,
    sku: item.product_sku,
    competitor_url: 'https://alt-magazin.example.com/produs',
  };
  // A purchase is found by number and source together, so the right number with the wrong source
  // is refused. The same claim then passes as "online".
  expect((await shopper.post('/oms/orders/difference', {...claim, source: 'offline'})).status).toBe(400);
  expect((await shopper.post('/oms/orders/difference', {...claim, source: 'online'})).status).toBe(200);
});

it('charges an order what it lists', () => {
  // Taxes carry value and shipping carries shipping_amount, so one helper adds up both: 2 and 20
  // give 22. A missing list counts as 0.
  const sum = (charges: {value?: number; shipping_amount?: number}[] = []) =>
    charges.reduce((total, {value, shipping_amount}) => total + (value ?? shipping_amount ?? 0), 0);
  for (const {order} of app.world.orders.of(KNOWN_PEOPLE.regular)) {
    const {split_shipping, sgr_taxes} = order.additional_data!;
    // The discount is taken off by its absolute value, so -10 and 10 both lower the sum by 10.
    const listed =
      order.subtotal! +
      sum(split_shipping) +
      sum(sgr_taxes?.details) +
      order.payment!.additional_data!.payment_tax_total! -
      Math.abs(order.discount_amount ?? 0);
    // The order number stands on both sides only to name the order when the sums differ. closeTo
    // allows for rounding in the additions.
    expect([order.increment_id, order.grand_total]).toEqual([order.increment_id, expect.closeTo(listed, 2)]);
  }
});

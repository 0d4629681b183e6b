/*
 * Follows one purchase through a fresh shop: a guest fills a cart, signs in, gives addresses and a
 * payment method, orders, fetches the invoice and returns one of two units. The steps depend on
 * their order, since most reuse skus, ids or totals from earlier answers, while TestShopper
 * carries the tokens between them. One request goes straight to the shop's controls, to complete
 * the order so that it can be returned.
 */
import {buildServer} from './server';
import {TestShopper} from './testShopper';
import {PASSWORD} from './world/people/people';

/** From the search field to the return parcel, as the app goes: through the gateway alone. */
it('takes an order from the search to the return', async () => {
  const shop = buildServer();
  const shopper = new TestShopper(shop);

  const {body: found} = await shopper.get(
    '/v2/catalog/search/casti?page=1&size=12&force_include_products=true',
  );
  // In stock and sold by seller 1, because the order is later expected to hold a single suborder
  // of that seller.
  const card = found.products.find(
    (product: any) => product.stock_status === 1 && product.price_seller_id === 1,
  );
  const {body: page} = await shopper.get(`/catalog/product/${card.sku}`);
  const [offer] = page.product.offers;
  expect(offer.price.selling_price).toBe(card.price);

  const added = await shopper.post('/checkout/cart/item', {
    sku: card.sku,
    quantity: 2,
    seller_id: offer.seller.id,
  });
  // Cart items are keyed by sku and seller together, so the same sku from another seller would be
  // a separate entry.
  const key = `${card.sku}_${offer.seller.id}`;
  expect(added.body.cart.cart_items[key]).toMatchObject({quantity: 2, selling_price: card.price});
  const guestToken = shopper.cartToken;

  const login = {email: 'nou@example.com', password: PASSWORD, source: 'checkout'};
  // This request still carries the guest's cart token, which lets the shop find the guest cart
  // when the customer signs in.
  shopper.customerToken = (await shopper.post('/v2/customer-management/customer/login', login)).body.token;
  const {body: own} = await shopper.get('/checkout/cart?collect_totals=1');
  // The two units came along into the customer's own cart, which has a token of its own.
  expect(own.cart).toMatchObject({email: 'nou@example.com', cart_items: {[key]: {quantity: 2}}});
  expect(own.cart.token).not.toBe(guestToken);

  const address = {
    customer_type: 1,
    first_name: 'Mihai',
    last_name: 'Ionescu',
    telephone: '0723000001',
    country_code: 'RO',
    region: 'Iași',
    city: 'Iasi',
    street: 'Str. Lăpușneanu 5',
  };
  const saved = await shopper.post('/customer-management/address', {...address, saveAddress: true});
  // The region was sent with a comma below the s and the city with a plain s; both come back in
  // one spelling, with a cedilla.
  expect(saved.body.data[0]).toMatchObject({region: 'Iaşi', city: 'Iaşi', default_shipping: true});
  const delivery = {...saved.body.data[0], address_type: 2, same_as_shipping: true};
  expect((await shopper.post('checkout/cart/address', delivery)).body.data.shipping_method).toBe('internal');
  await shopper.post('checkout/cart/address', {...saved.body.data[0], address_type: 1});

  const {body: offered} = await shopper.get('checkout/cart/paymentMethod');
  expect(offered.paymentMethods.map((method: any) => method.code)).toContain('cash_on_delivery');
  const payment = {payment_code: 'cash_on_delivery', form_data: {}};
  const {data: ready} = (await shopper.post('/checkout/cart/paymentMethod', payment)).body;
  // With a price of 100 and one tax of 5, the total would be 2 * 100 + 15 + 5 = 220. Sums of
  // decimals can be off by a tiny fraction, hence toBeCloseTo.
  expect(ready.total).toBeCloseTo(
    2 * card.price + 15 + ready.shipping_taxes.reduce((sum: number, tax: any) => sum + tax.value, 0),
  );

  const {body: answer} = await shopper.post('v2/checkout/order', {});
  expect(answer).toMatchObject({
    payment_form_data: null,
    order: {total: ready.total, email: 'nou@example.com'},
  });
  // Placing the order empties the cart.
  expect((await shopper.get('/checkout/cart?collect_totals=1')).body.cart.cart_items).toEqual({});

  const {body: list} = await shopper.get('/oms/orders?page_no=1');
  const [order] = list.orders;
  expect(order).toMatchObject({
    increment_id: answer.order.increment_id,
    status: 'Comanda inregistrata',
    grand_total: ready.total,
  });
  const {body: details} = await shopper.get(`oms/orders/${order.id}`);
  expect(details.order.suborders).toMatchObject([
    {seller_id: 1, items: [{product_sku: card.sku, qty_ordered: 2}]},
  ]);

  const {invoices} = (await shopper.get(`oms/invoices?increment_id=${order.increment_id}`)).body;
  const {body: download} = await shopper.get(`oms/invoices/${invoices[0].id}/download?source=online`);
  // Latin-1 turns each byte into one character, so binary content survives the conversion; [^]*
  // also matches line breaks, which a dot would not.
  expect(Buffer.from(download.invoice.pdf_file, 'base64').toString('latin1')).toMatch(/^%PDF-1.4[^]*%%EOF/);

  // Asks anew on each call, since the answer changes as the order is completed and a unit goes
  // back.
  const returnable = async () => (await shopper.get('/rma/eligible?page_no=1')).body.data.items;
  expect(await returnable()).toEqual([]);
  // Uses inject directly because the shopper would put /gateway/ before the path.
  await shop.inject({method: 'POST', url: '/control/order', payload: {state: 'completed'}});
  const [item] = await returnable();
  const request = {
    id: item.id,
    item_id: item.sku,
    invoice_id: item.invoice_id,
    increment_id: item.order_id,
    qty: 1,
    refund_type: 3,
    reason: 1,
    email: 'nou@example.com',
    name: 'Mihai Ionescu',
    ...address,
  };
  expect((await shopper.post('/oms/rma', request)).status).toBe(200);
  expect((await shopper.get('/rma/requests?page_no=1')).body.data.items).toMatchObject([{sku: card.sku}]);
  // One of the two units is still left, so the item stays in the list.
  expect(await returnable()).toMatchObject([{quantity_returned: 1}]);
  // One unit returned and two more would make three, but only two were ordered.
  expect((await shopper.post('/oms/rma', {...request, qty: 2})).status).toBe(400);
});

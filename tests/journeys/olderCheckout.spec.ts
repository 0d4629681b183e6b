import type {Page} from '@playwright/test';

import {button, choosePlace, expect, openApp, signIn, test, visible} from './fixture';
import {KNOWN_PRODUCTS} from '../../local-shop/world/catalogue/showcase';

const way = (page: Page, name: string | RegExp) => page.getByRole('radio', {name}).first();
const next = (page: Page, step: string) => visible(page, step).getByTestId('Cart/Next').click();

async function orderProduct(page: Page) {
  await page.goto(`/cauta?q=${KNOWN_PRODUCTS.everything}`);
  await page
    .getByRole('button', {name: /^Adauga in cos/})
    .first()
    .click();
  await button(page, 'Vezi cosul').click();
  await visible(page, 'BasketScreen').getByTestId('Cart/Next').click();
}

async function typeAddress(page: Page, fields: {[name: string]: string}) {
  await visible(page, 'AddressPreview/New').click();
  for (const [field, text] of Object.entries(fields)) {
    await visible(page, `AddressForm/${field}`).fill(text);
  }
  await choosePlace(page, 'region', 'Cluj');
  await choosePlace(page, 'city', 'Turda');
}

test.beforeEach(({shop: {controls}}) => {
  controls.flags.oldCart = true;
});

test('a customer bills a saved company, collects in a store and changes the payment at the end', async ({
  page,
  shop: {world, controls},
}) => {
  const email = 'ana@example.com';
  const {id} = world.accounts.findByEmail(email)!.customer;
  const before = world.orders.of(id).length;
  await signIn(page, email);
  await orderProduct(page);

  await visible(page, 'AddressPreview/Saved').click();
  await page.getByRole('tab', {name: 'Persoane juridice'}).click();
  await way(page, /^Atelier Popescu SRL/).click();
  await button(page, 'Continua').click();
  controls.switchOn({
    name: 'lost',
    method: 'POST',
    path: 'checkout/cart/address',
    effect: {loseConnection: true},
  });
  const lostRequest = page.waitForEvent('requestfailed', request => request.url().includes('cart/address'));
  await next(page, 'BillingScreen');
  await lostRequest;
  controls.switchOff('lost');
  await button(page, 'Inchide').click();
  await next(page, 'BillingScreen');

  await way(page, /^Ridicare din magazin/).click();
  await visible(page, 'Delivery/ChooseStore').click();
  await visible(page, 'Stores/Select').first().click();
  await button(page, 'Aplica').click();
  await next(page, 'DeliveryScreen');

  await expect(way(page, 'Numerar la livrare')).toHaveCount(0);
  await next(page, 'CheckoutStep4');
  await visible(page, 'Summary/Modify/Payment').click();
  await way(page, 'Transfer bancar').last().click();
  await visible(page, 'ChangeChoice/Modify').click();
  await expect(visible(page, 'SummaryPayment/PaymentMethod')).toHaveText('Transfer bancar');
  await visible(page, 'Summary/SendOrder').dblclick();

  await expect(visible(page, 'Order/Number')).toBeVisible();
  const orders = world.orders.of(id);
  expect(orders).toHaveLength(before + 1);
  expect(orders[0].order).toMatchObject({
    payment_method: 'Transfer bancar',
    billing_address: {company: 'Atelier Popescu SRL'},
  });
});

test('a guest types an address for the delivery alone', async ({page, shop: {world}}) => {
  const email = 'oaspete@example.com';
  await openApp(page);
  await orderProduct(page);
  await visible(page, 'emailField').fill(email);
  await button(page, 'Pasul urmator').click();
  await visible(page, 'mobileField').fill('0722 999 888');
  await button(page, 'Pasul urmator').click();

  await way(page, 'Livrare la alta adresa').click();
  await typeAddress(page, {
    first_name: 'Dan',
    last_name: 'Pop',
    street: 'Str. Noua 7',
    telephone: '0722999888',
  });
  await visible(page, 'AddressForm/Save').click();
  await next(page, 'DeliveryScreen');
  await way(page, /^Numerar la livrare/).click();
  await next(page, 'CheckoutStep4');
  await expect(visible(page, 'SummaryProduct/Qty')).toHaveText('x1 buc.');
  await expect(visible(page, 'SummaryGuestUser/Phone')).toHaveValue('+40722999888');
  await visible(page, 'Summary/SendOrder').click();

  await expect(visible(page, 'Order/Number')).toBeVisible();
  const {customer} = world.accounts.findByEmail(email)!;
  expect(world.orders.of(customer.id).map(({order}) => order)).toMatchObject([
    {payment_method: 'Numerar la livrare', shipping_customer_name: 'Dan Pop'},
  ]);
});

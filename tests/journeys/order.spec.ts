import type {Page} from '@playwright/test';

import {choosePayment, confirmedNumber, nextStep, putIntoCart} from './checkoutSteps';
import {
  button,
  choosePlace,
  expect,
  openApp,
  platformCalls,
  signedInCustomer,
  signIn,
  test,
  visible,
} from './fixture';
import {addItem} from '../../local-shop/families/cart/addItem';
import {KNOWN_PRODUCTS} from '../../local-shop/world/catalogue/showcase';
import type {World} from '../../local-shop/world/World';

const text = (page: Page, wanted: string | RegExp) => page.getByText(wanted).filter({visible: true});

const accountOf = (world: World, email: string) => world.accounts.findByEmail(email)!.customer;
const ordersOf = (world: World, email: string) =>
  world.orders.of(accountOf(world, email).id).map(({order}) => order);

/** Signs in, adds a product to the cart and opens the first checkout step. */
async function beginCheckout(page: Page, email: string) {
  await signIn(page, email);
  await putIntoCart(page);
}

const send = (page: Page) => visible(page, 'Summary/SendOrder').click();

async function payWithCard(page: Page, number: string) {
  await visible(page, 'CardForm/Number').fill(number);
  await visible(page, 'CardForm/Expiry').fill('12/30');
  await visible(page, 'CardForm/Cvc').fill('123');
  await visible(page, 'CardForm/HolderName').fill('Mihai Ionescu');
  await visible(page, 'CardForm/Submit').click();
}

const THANKS = 'Multumim! Comanda ta a fost preluata!';
const UNPAID = /insa plata cu cardul nu a fost finalizata/;
const GOOD_CARD = '4111 1111 1111 1111';
const CARD_OF_CAREFUL_BANK = '4000 0000 0000 2008';

test('a guest pays in cash on delivery, and has an account afterwards', async ({page, shop: {world}}) => {
  const email = 'oaspete@example.com';
  await openApp(page);
  await putIntoCart(page);
  await visible(page, 'emailField').fill(email);
  await button(page, 'Pasul urmator').click();
  await visible(page, 'mobileField').fill('0722 999 888');
  await button(page, 'Pasul urmator').click();

  // Waits for both addresses: the delivery address slides in above the billing address.
  await expect(visible(page, 'AddressPreview/New')).toHaveCount(2);
  await visible(page, 'AddressPreview/New').first().click();
  const fields = {first_name: 'Dan', last_name: 'Pop', telephone: '0722999888', street: 'Str. Noua 7'};
  for (const [field, value] of Object.entries(fields)) {
    await visible(page, `AddressForm/${field}`).fill(value);
  }
  await choosePlace(page, 'region', 'Cluj');
  await choosePlace(page, 'city', 'Turda');
  await visible(page, 'AddressForm/SameForBilling').click();
  await visible(page, 'AddressForm/Save').click();
  await choosePayment(page, 'Numerar la livrare');
  await visible(page, 'Summary/SendOrder').dblclick();

  await expect(text(page, THANKS)).toBeVisible();
  await expect(text(page, /^Noul tau cont la/)).toBeVisible();
  const [order, ...others] = ordersOf(world, email);
  expect(order).toMatchObject({
    increment_id: await confirmedNumber(page),
    status_code: 'registered',
    payment_method: 'Numerar la livrare',
  });
  expect(others).toEqual([]);
  await button(page, 'Mergi la pagina principala').click();
  await page.getByTestId('BasketTab').click();
  await expect(text(page, 'Cosul tau de cumparaturi este gol')).toBeVisible();
});

test.describe('with the card gateway’s form', () => {
  const email = 'nou@example.com';
  test.beforeEach(async ({page, shop: {controls, world}}) => {
    controls.flags.useAdyen = true;
    world.accounts.of(accountOf(world, email)).addresses.push({
      id: 900,
      first_name: 'Mihai',
      last_name: 'Ionescu',
      telephone: '0723000001',
      country_code: 'RO',
      region: 'Cluj',
      city: 'Turda',
      street: 'Str. Noua 7',
      customer_type: 1,
      default_shipping: true,
      default_billing: true,
    });
    await beginCheckout(page, email);
    await choosePayment(page, 'Card online');
  });

  test('a good card pays at once, and Back leads to the cart instead of the checkout', async ({
    page,
    shop: {world},
  }) => {
    await send(page);
    await payWithCard(page, GOOD_CARD);
    await expect(text(page, THANKS)).toBeVisible();
    expect(ordersOf(world, email)).toMatchObject([
      {increment_id: await confirmedNumber(page), status_code: 'registered'},
    ]);

    await page.evaluate(() => history.back());
    await expect(text(page, 'Cosul tau de cumparaturi este gol')).toBeVisible();
  });

  test('a refused card leaves an unpaid order, which the link of the e-mail pays', async ({
    page,
    shop: {world},
  }) => {
    await send(page);
    await payWithCard(page, '4000 0000 0000 1000');
    await expect(text(page, UNPAID)).toBeVisible();
    const number = await confirmedNumber(page);
    expect(ordersOf(world, email)).toMatchObject([{increment_id: number, status_code: 'pending_payment'}]);

    await page.goto(
      `${world.mailbox.sent.find(({link}) => link.includes('plateste-comanda'))!.link}?utm=a/b`,
    );
    await payWithCard(page, GOOD_CARD);
    await expect(text(page, 'Plata a fost efectuata cu succes.')).toBeVisible();
    expect(ordersOf(world, email)).toMatchObject([{increment_id: number, status_code: 'registered'}]);
  });

  test('a bank that asks is answered with yes; a form that is closed then leaves the number', async ({
    page,
    shop: {world},
  }) => {
    await send(page);
    await payWithCard(page, CARD_OF_CAREFUL_BANK);
    await visible(page, 'CardForm/Accept').click();
    await expect(text(page, THANKS)).toBeVisible();
    expect(ordersOf(world, email)).toMatchObject([{status_code: 'registered'}]);

    await putIntoCart(page);
    await choosePayment(page, 'Card online');
    await send(page);
    await payWithCard(page, CARD_OF_CAREFUL_BANK);
    await expect(visible(page, 'CardForm/Accept')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(text(page, UNPAID)).toBeVisible();
    expect(ordersOf(world, email)).toMatchObject([
      {increment_id: await confirmedNumber(page), status_code: 'pending_payment'},
      {status_code: 'registered'},
    ]);
  });

  test('a connection that breaks on the way orders nothing twice, and nobody reads that it is paid', async ({
    page,
    shop: {controls, world},
  }) => {
    await send(page);
    controls.switchOn({name: 'broken', path: 'v2/checkout/order', effect: {loseAnswer: true}});
    await payWithCard(page, GOOD_CARD);
    const paidNumber = await confirmedNumber(page);
    expect(ordersOf(world, email)).toMatchObject([{increment_id: paidNumber}]);

    controls.switchOn({name: 'broken', path: 'payment/details', effect: {loseConnection: true}});
    await putIntoCart(page);
    await choosePayment(page, 'Card online');
    await send(page);
    await payWithCard(page, CARD_OF_CAREFUL_BANK);
    await visible(page, 'CardForm/Accept').click();
    await expect(text(page, /nu stim inca daca plata a fost finalizata/)).toBeVisible();
    const number = await confirmedNumber(page);
    expect(ordersOf(world, email)).toMatchObject([
      {increment_id: number, status_code: 'pending_payment'},
      {status_code: 'registered'},
    ]);

    controls.switchOn({name: 'broken', path: 'payAgain', effect: {loseConnection: true}});
    await page.goto(`/plateste-comanda/${number}`);
    await button(page, 'Inchide').click();
    controls.switchOff('broken');
    await visible(page, 'LoadFailure/Retry').click();
    await payWithCard(page, GOOD_CARD);
    await expect(text(page, 'Plata a fost efectuata cu succes.')).toBeVisible();
    expect(ordersOf(world, email)[0]).toMatchObject({increment_id: number, status_code: 'registered'});
  });
});

test('instalments are agreed on at the provider’s page; whoever leaves it is told so', async ({
  page,
  shop: {world},
}) => {
  const email = 'ana@example.com';
  const before = ordersOf(world, email).length;
  const latest = () => ordersOf(world, email).slice(0, -before);
  const provider = page.frameLocator('iframe');
  await beginCheckout(page, email);
  await choosePayment(page, 'Rate fără dobândă Oney');
  await send(page);
  await provider.getByRole('button', {name: 'Plătește'}).click();
  await expect(text(page, THANKS)).toBeVisible();
  expect(latest()).toMatchObject([{increment_id: await confirmedNumber(page), status_code: 'registered'}]);

  await putIntoCart(page);
  await choosePayment(page, 'Rate fără dobândă Oney');
  await send(page);
  await expect(provider.getByRole('button', {name: 'Plătește'})).toBeVisible();
  await visible(page, 'Header/Back').click();
  await expect(text(page, UNPAID)).toBeVisible();
  expect(latest()[0]).toMatchObject({
    increment_id: await confirmedNumber(page),
    status_code: 'pending_payment',
  });
  await button(page, 'Mergi la comenzile tale').click();
  await expect(signedInCustomer(page)).toContainText('Ana');
});

test('the instalments are those of the total, also of one that has changed on the summary', async ({
  page,
  shop: {world},
}) => {
  const email = 'ana@example.com';
  await beginCheckout(page, email);
  await choosePayment(page, 'Rate fără dobândă Oney');
  const cart = world.carts.open(accountOf(world, email).id, undefined);
  addItem(cart, {sku: KNOWN_PRODUCTS.everything, seller_id: 1, quantity: 1}, world);
  await send(page);
  await expect(text(page, 'Valoarea cosului a suferit modificari.')).toBeVisible();
  await button(page, 'Inchide').click();

  const chosen = page.waitForRequest(
    request => request.method() === 'POST' && request.url().endsWith('cart/paymentMethod'),
  );
  await send(page);
  const {credit_amount} = (await chosen).postDataJSON().form_data.loan_simulation;
  await expect(page.frameLocator('iframe').getByRole('button', {name: 'Plătește'})).toBeVisible();
  expect(credit_amount).toBe(ordersOf(world, email)[0].grand_total);
});

test('a payment that was made is never called unfinished, and is reported once', async ({
  page,
  shop: {controls, world},
}) => {
  const email = 'ana@example.com';
  const payButton = page.frameLocator('iframe').getByRole('button', {name: 'Plătește'});
  const latestNumber = () => ordersOf(world, email)[0].increment_id;
  await beginCheckout(page, email);
  await choosePayment(page, 'Rate fără dobândă Oney');
  await send(page);
  await page.route(/\/rezultat$/, async route => {
    await route.fetch({maxRedirects: 0});
    await route.fulfill({contentType: 'text/html', body: 'The page that reports the payment is lost'});
  });
  await payButton.click();
  await expect(payButton).toHaveCount(0);
  await visible(page, 'Header/Back').click();
  await expect(text(page, THANKS)).toBeVisible();
  expect(await confirmedNumber(page)).toBe(latestNumber());

  await expect(page.getByTestId('animatedLoader')).toHaveCount(0);
  await page.goBack();
  await expect(text(page, 'Cosul tau de cumparaturi este gol')).toBeVisible();
  await page.goForward();
  await expect(text(page, THANKS)).toBeVisible();
  const reports = (await platformCalls(page, 'social')).filter(({call}) => call === 'logPurchase');
  expect(reports).toHaveLength(1);

  await putIntoCart(page);
  await choosePayment(page, 'Rate fără dobândă Oney');
  await send(page);
  await expect(payButton).toBeVisible();
  world.orders.settlePayment(latestNumber(), true);
  // The account tab requests the list of orders while the same request for the payment is pending.
  controls.switchOn({name: 'slow', path: 'oms/orders', effect: {delayMilliseconds: 800}});
  await openApp(page, '/?tab=cont');
  await expect(text(page, THANKS)).toBeVisible();
  expect(await confirmedNumber(page)).toBe(latestNumber());
});

test('a consultant orders for a client, who pays in the store', async ({page, shop: {world}}) => {
  const email = 'ana@example.com';
  const before = ordersOf(world, email).length;
  await beginCheckout(page, 'consultant@example.com');
  await visible(page, 'mobileField').fill('0722123456');
  await button(page, 'Pasul urmator').click();
  await choosePayment(page, 'Plată în magazin');
  await send(page);
  const number = await confirmedNumber(page);
  await expect(page.getByLabel(`Cod QR: ${number}-1`)).toBeVisible();
  expect(ordersOf(world, email)).toHaveLength(before + 1);
  expect(ordersOf(world, email)[0]).toMatchObject({increment_id: number});
});

test.describe('at the last moment', () => {
  const email = 'ana@example.com';
  const sku = KNOWN_PRODUCTS.everything;
  let before: number;
  const newOrders = (world: World) => ordersOf(world, email).slice(0, -before);
  const cartOf = (world: World) => world.carts.open(accountOf(world, email).id, undefined);

  test.beforeEach(async ({page, shop: {world}}) => {
    before = ordersOf(world, email).length;
    await beginCheckout(page, email);
    await choosePayment(page, 'Numerar la livrare');
  });

  test('a cart that has changed is shown before it is ordered', async ({page, shop: {world}}) => {
    addItem(cartOf(world), {sku, seller_id: 1, quantity: 1}, world);
    await send(page);
    await expect(text(page, 'Valoarea cosului a suferit modificari.')).toBeVisible();
    await button(page, 'Inchide').click();
    await expect(visible(page, 'Summary/Products').getByText('x1 buc.')).toHaveCount(2);
    expect(newOrders(world)).toEqual([]);
    await send(page);
    await confirmedNumber(page);
    expect(newOrders(world)).toHaveLength(1);
  });

  test('its number is shown after a reload, and Back and Forward stay in the shop', async ({
    page,
    shop: {world, controls},
  }) => {
    // The shop still works on the order when the page is open again.
    controls.switchOn({name: 'slow', path: 'v2/checkout/order', effect: {delayMilliseconds: 5000}});
    const sent = page.waitForRequest(/v2\/checkout\/order/);
    await send(page);
    await sent;
    await page.reload();
    const number = await confirmedNumber(page);
    expect(newOrders(world)).toMatchObject([{increment_id: number}]);

    const emptyCart = text(page, 'Cosul tau de cumparaturi este gol');
    for (const step of ['goBack', 'goBack', 'goForward'] as const) {
      await page[step]();
      await expect(visible(page, 'HomeTab')).toBeVisible();
      await expect(button(page, 'Trimite comanda')).toHaveCount(0);
    }
    await page.getByTestId('BasketTab').click();
    await expect(emptyCart).toBeVisible();
  });

  test('a session that has ended leads to the cart, which the shop keeps', async ({
    page,
    shop: {world, controls},
  }) => {
    controls.switchOn({
      name: 'ended',
      path: 'checkout/cart/address',
      effect: {refuseWith: 401, body: {message: 'Sesiunea a expirat.'}},
    });
    await send(page);
    await expect(text(page, 'Cosul tau de cumparaturi este gol')).toBeVisible();
    expect(newOrders(world)).toEqual([]);
    expect(cartOf(world).lines).toHaveLength(1);
  });

  test('a connection that breaks at any request loses no cart and orders nothing twice', async ({
    page,
    shop: {world, controls},
  }) => {
    test.slow();
    // Closes what the app says of a failure.
    await page.addLocatorHandler(button(page, 'Inchide'), close => close.click());
    const REQUESTS = [
      ['POST', 'checkout/cart/address'],
      ['POST', 'checkout/cart/paymentMethod'],
      ['POST', 'v2/checkout/order'],
      ['GET', 'checkout/cart'],
    ];
    const tried: string[] = [];
    for (const [method, path] of REQUESTS) {
      for (const effect of [{loseConnection: true} as const, {loseAnswer: true} as const]) {
        tried.push(`${method} ${path} ${Object.keys(effect)}`);
        const made = newOrders(world).length;
        controls.switchOn({name: 'broken', method, path, effect});
        await send(page);
        await expect(page.getByTestId('animatedLoader')).toHaveCount(0);
        await expect(
          visible(page, 'Order/Number').or(visible(page, 'Summary/SendOrder')).first(),
          // An order may still come from the shop after the connection has broken.
        ).toBeVisible({timeout: 20_000});
        controls.switchOff('broken');

        const isOrdered = newOrders(world).length > made;
        expect(newOrders(world).length - made, tried.join()).toBeLessThanOrEqual(1);
        expect(cartOf(world).lines, tried.join()).toHaveLength(isOrdered ? 0 : 1);
        if (!isOrdered) {
          await send(page);
        }
        expect(await confirmedNumber(page)).toBe(newOrders(world)[0].increment_id);
        expect(newOrders(world)).toHaveLength(made + 1);
        addItem(cartOf(world), {sku, seller_id: 1, quantity: 1}, world);
        await page.goto('/cos-cumparaturi/');
        await nextStep(page, 'CartScreen');
        await choosePayment(page, 'Numerar la livrare');
      }
    }
  });
});

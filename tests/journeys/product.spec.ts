/*
 * Follows a shopper through product pages: variants, services, other sellers, sold-out and missing
 * products, and delivery dates. What goes into the cart is judged by the request the page sends,
 * which cartItemOf catches around a press. Slow and failing answers are switched on in the shop
 * before the page opens, and the passing of days is played with the browser's clock.
 */
import type {Page} from '@playwright/test';

import {expect, openApp, signIn, test, visible} from './fixture';
import {KNOWN_PEOPLE} from '../../local-shop/world/knownPeople';

/**
 * Returns the body that the page sends, not the shop's answer, so it proves what was asked for and
 * not that it was accepted. The press is passed as a function so that listening starts first; a
 * request sent earlier would be missed and the wait would time out.
 */
const cartItemOf = async (page: Page, press: () => Promise<void>) => {
  const [request] = await Promise.all([
    page.waitForRequest(
      request => request.method() === 'POST' && request.url().endsWith('/checkout/cart/item'),
    ),
    press(),
  ]);
  return request.postDataJSON();
};

test('from a listing to another variant, and into the cart with a service', async ({page}) => {
  await openApp(page, '/masini-de-spalat-rufe/cpl/');
  await page.getByText('Mașină de spălat rufe Frigora Aqua 500', {exact: false}).first().click();
  await expect(visible(page, 'Product/Name')).toContainText('Frigora Aqua 500');

  await visible(page, 'Product/Variant/MSR1001V2').first().click();
  await expect(visible(page, 'Product/Name')).toContainText('Inox');
  await visible(page, 'Product/Services').click();
  await page.getByRole('radio', {name: /^Extra garanție 2 ani/}).click();
  await page.getByRole('button', {name: 'Salveaza modificarile'}).click();
  await expect(page.getByRole('button', {name: /^Renunta la Extra garanție 2 ani/})).toBeVisible();

  const item = await cartItemOf(page, () => visible(page, 'Product/AddToCart').click());
  // The sku has to be that of the chosen variant. Arrays are compared by length as well, so
  // exactly one related item may be sent, of which only the quantity is checked.
  expect(item).toMatchObject({sku: 'MSR1001V2', quantity: 1, related_items: [{quantity: 1}]});
  await page.getByRole('button', {name: 'Vezi cosul'}).click();
  await expect(page.getByTestId('CartScreen').getByTestId('ExtraService/Name')).toContainText('2 ani');
});

test("another seller's offer goes into the cart as his", async ({page}) => {
  await openApp(page, '/x/cpd/MSR1001/');
  const item = await cartItemOf(page, () => visible(page, 'Product/AddOffer').first().click());
  // Sku and quantity say nothing about whose offer was pressed, so the seller's number is what
  // proves it.
  expect(item).toMatchObject({sku: 'MSR1001', quantity: 1, seller_id: 12});
});

test('what is sold out leads to its open-box units', async ({page}) => {
  await openApp(page, '/x/cpd/CFR1001/');
  await expect(visible(page, 'Product/Stock')).toHaveText(/stoc epuizat/);
  await page.getByRole('button', {name: 'Vezi resigilate'}).click();
  await expect(page.getByRole('heading', {name: 'Resigilate'})).toBeInViewport();
});

test('a product comes once the shop answers again, and one that does not exist leads on', async ({
  page,
  shop,
}) => {
  // The name is kept in one place because switching the failure off again goes by it.
  const failure = {name: 'product', path: '/catalog/product/'};
  shop.controls.switchOn({...failure, effect: {refuseWith: 500, body: {}}});
  await openApp(page, '/x/cpd/TVL1002/');
  await expect(visible(page, 'LoadFailure/Retry')).toBeVisible();
  // Has to happen before the retry, which would otherwise meet the same refusal.
  shop.controls.switchOff(failure.name);
  await visible(page, 'LoadFailure/Retry').click();
  await expect(visible(page, 'Product/Price')).toBeVisible();

  await openApp(page, '/x/cpd/NIMIC/');
  await expect(page.getByText('Ne pare rau, produsul nu a fost gasit')).toBeVisible();
  await visible(page, 'Product/Leave').click();
  await expect(page.getByText('Ne pare rau, produsul nu a fost gasit')).toHaveCount(0);
});

test('name, picture and price stand while everything else is still on its way', async ({page, shop}) => {
  // Each path gets a delay of a minute, far beyond the five seconds Playwright's expectations wait
  // by default. A name, price, button or picture that waited for one of these answers would
  // therefore fail the test.
  for (const path of ['delivery/estimate', 'shipping-tax', 'simulate-loan', 'bundles', 'review']) {
    shop.controls.switchOn({name: path, path, effect: {delayMilliseconds: 60_000}});
  }
  await openApp(page, '/x/cpd/MSR1001/');
  for (const part of ['Product/Name', 'Product/Price', 'Product/AddToCart']) {
    await expect(visible(page, part)).toBeVisible();
  }
  await expect(visible(page, 'Product/Image').first()).toBeVisible();
});

test('a product that was opened from a return leads to another seller, and Back returns', async ({
  page,
  shop,
}) => {
  const [latest] = shop.world.afterSales.of(KNOWN_PEOPLE.regular).returns;
  // The return is pointed at a product with offers from other sellers before the customer signs
  // in, so that the page loads it in this state.
  latest.sku = 'MSR1001';
  await signIn(page, 'ana@example.com');
  await visible(page, 'Retur produse').click();
  await page.getByRole('tab', {name: 'Cereri initiate'}).click();
  await visible(page, 'Returns/Details').first().click();
  await visible(page, 'ReturnRequest/Product').click();
  await visible(page, 'Product/OfferSeller').first().click();
  await expect(visible(page, 'VendorPage')).toBeVisible();
  // The two steps back are checked one by one: from the seller to the product, then from the
  // product to the return. A step that replaced its history entry would skip a page here.
  await page.goBack();
  await expect(visible(page, 'Product/Name')).toBeVisible();
  await page.goBack();
  await expect(visible(page, 'ReturnRequest/Product')).toBeVisible();
});

test('delivery days follow the date on pages that stay open past midnight', async ({page}) => {
  const onPage = page.getByText(/^Livrare estimata in/).filter({visible: true});
  const inCart = page.getByTestId('CartScreen').getByText(/^Livrare estimata in/);
  // Installed before the app opens, so that the dates and timers of the page run on this clock
  // from the start.
  await page.clock.install({time: '2027-03-10T20:00:00+02:00'});
  await openApp(page, '/x/cpd/MSR1001/');
  await expect(onPage).toContainText('14 martie');
  // Moves from the evening of 10 March to that of 11 March without a reload. The estimate has to
  // follow by one day, from 14 to 15 March.
  await page.clock.fastForward('24:00:00');
  await expect(onPage).toContainText('15 martie');

  await visible(page, 'Product/AddToCart').click();
  await page.getByRole('button', {name: 'Vezi cosul'}).click();
  await expect(inCart).toContainText('15 martie');
  // The same jump with the cart open: it first showed 15 March, worked out on the 11th, and has to
  // reach 16 March by itself.
  await page.clock.fastForward('24:00:00');
  await expect(inCart).toContainText('16 martie');
});

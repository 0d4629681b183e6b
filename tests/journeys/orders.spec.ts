/*
 * Drives a customer's dealings with orders in a browser: placing and reviewing one, ordering
 * again, opening invoices and finding store purchases. Every test signs in, reaches the list
 * through openOrders and then opens a single entry. Where a test takes the shop's world, it picks
 * existing orders from it for its expected values, or changes it while the page is open. The order
 * number links the two sides, as it names the button that detailsOf looks for.
 */
import type {Page} from '@playwright/test';

import {choosePayment, confirmedNumber, putIntoCart} from './checkoutSteps';
import {button, expect, holdRequests, signIn, test, visible} from './fixture';
import {KNOWN_PRODUCTS} from '../../local-shop/world/catalogue/showcase';

const detailsOf = (page: Page, order: string) => button(page, `Detalii comanda ${order}`);

/**
 * Every caller has signed in before this, since the order list is reached through the customer's
 * account.
 */
async function openOrders(page: Page) {
  await page.getByTestId('MyAccountTab').click();
  await visible(page, 'Comenzile mele').click();
}

test('a new order arrives, and its product is reviewed', async ({page, shop: {world}}) => {
  await signIn(page, 'ana@example.com');
  await putIntoCart(page, KNOWN_PRODUCTS.ordinary);
  await choosePayment(page, 'Numerar la livrare');
  await visible(page, 'Summary/SendOrder').click();
  // Read before the confirmation is left, because the number is what finds the order in the list
  // afterwards.
  const number = await confirmedNumber(page);
  await button(page, 'Mergi la pagina principala').click();
  await openOrders(page);
  await expect(detailsOf(page, number)).toBeVisible();

  // No step in the page can complete an order, so the world does it. This happens before the
  // details open, so that the review below is written for a completed order.
  world.orders.moveOn(world.orders.latest!, 'completed');
  await detailsOf(page, number).click();
  await expect(visible(page, 'Order/Total')).toBeVisible();
  await visible(page, 'Review/Star/4').first().click();
  // An expectation on a single element fails when its locator matches several, so the visible
  // matches are narrowed to the last one.
  await expect(page.getByRole('radio', {name: '4 stele'}).filter({visible: true}).last()).toBeChecked();
  await button(page, 'Recomand').click();
  await visible(page, 'AddReview/Content').fill('A ajuns repede si merge foarte bine.');
  await visible(page, 'acceptTermsButton').click();
  await visible(page, 'gdprButton').click();
  await visible(page, 'continueButton').click();
  await expect(page.getByText('Recenzia a fost adaugata cu success!')).toBeVisible();
  await button(page, 'Inchide').click();
  await expect(visible(page, 'Review/Star/4')).toHaveCount(0);
});

test('an order again, of which a product is sold out meanwhile', async ({page, shop: {world}}) => {
  await signIn(page, 'ana@example.com');
  // The first suborder must hold at least two items: one to be sold out and one that can still
  // reach the cart.
  const {order} = world.orders.of(1001).find(({order: {suborders}}) => suborders[0].items.length > 1)!;
  const [soldOut, sold] = order.suborders[0].items;
  world.catalogue.setSoldOut(soldOut.product_sku, true);
  await openOrders(page);
  await detailsOf(page, order.increment_id).click();
  // A double click presses twice in quick succession. The strict check on the notice below would
  // fail if the page then showed that text two times.
  await visible(page, 'Order/Reorder').dblclick();

  await expect(visible(page, 'CartScreen')).toContainText(sold.product_name);
  const notice = page.getByText(`Produsul ${soldOut.product_sku} nu este disponibil`);
  await expect(notice).toBeVisible();

  // The cart opens at its top, also when it was left further down.
  await visible(page, 'CartScreen').getByRole('heading').last().scrollIntoViewIfNeeded();
  // Proves that the scrolling has really moved the notice out of sight. Without this, the last
  // check could pass on a cart that merely kept its old position.
  await expect(notice).not.toBeInViewport();
  await page.getByTestId('MyAccountTab').click();
  await button(page, 'Inapoi').click();
  await detailsOf(page, order.increment_id).click();
  await visible(page, 'Order/Reorder').click();
  await expect(notice).toBeInViewport();
});

test('nothing in an order moves when its stars and invoices arrive', async ({page, shop: {world}}) => {
  await signIn(page, 'ana@example.com');
  await openOrders(page);
  const {order, invoices} = world.orders
    .of(1001)
    .find(({order: {status_code}}) => status_code === 'delivered')!;
  // One pattern holds back both invoices and reviews. It has to be in place before the details
  // open, or the answers could arrive before the position is first measured.
  const answer = await holdRequests(page, /oms\/invoices|customer\/reviews/);
  await detailsOf(page, order.increment_id).click();
  const topOfTotal = async () => (await visible(page, 'Order/Total').boundingBox())?.y;
  const top = await topOfTotal();
  await expect(visible(page, 'Review/Star/1')).toHaveCount(0);

  answer();
  await expect(visible(page, 'Review/Star/1')).toHaveCount(1);
  await expect(visible(page, `Order/Invoice/${invoices[0].id}`)).toBeVisible();
  // Compared exactly, so a shift of even one pixel between the two measurements fails.
  expect(await topOfTotal()).toBe(top);
});

test('each invoice opens with its own content', async ({page, shop: {world}}) => {
  await signIn(page, 'ana@example.com');
  await openOrders(page);
  // Two orders are taken so that an invoice which kept showing the first one's content would be
  // caught in the second round.
  const orders = world.orders
    .of(1001)
    .filter(({invoices}) => invoices.length > 0)
    .slice(0, 2);
  for (const {order, invoices} of orders) {
    await detailsOf(page, order.increment_id).click();
    await visible(page, `Order/Invoice/${invoices[0].id}`).click();
    // The wait begins before the click and is awaited after it, as the tab could otherwise open
    // before anyone listens.
    const opened = page.waitForEvent('popup');
    await button(page, `Descarca factura ${invoices[0].id}`).click();
    const tab = await opened;
    await tab.waitForURL(/^blob:/);
    // A blob address has meaning only inside the browser that made it, so the page fetches it and
    // hands back the text.
    const content = await page.evaluate(async address => (await fetch(address)).text(), tab.url());
    expect(content).toContain(`FACTURA ${order.suborders[0].increment_id}`);
    await tab.close();
    // One step back has to bring the list's buttons within reach again, because the next round
    // starts by pressing another order's details.
    await page.goBack();
  }
});

test('purchases in stores show once the phone number is confirmed', async ({page}) => {
  await signIn(page, 'neconfirmat@example.com');
  await openOrders(page);
  await page.getByRole('tab', {name: 'Magazin'}).click();
  await visible(page, 'MyOrders/ConfirmNumber').click();
  await button(page, 'Trimite SMS').click();
  await visible(page, 'smsCodeField').fill('123456');
  await visible(page, 'PhoneValidation/Save').click();

  // Nothing is reloaded or opened again after the code is saved: the purchases have to appear in
  // the tab that asked for the number.
  await page
    .getByRole('button', {name: /^Detalii comanda/})
    .first()
    .click();
  await expect(visible(page, 'Purchase')).toContainText('Numar factura');
  await expect(page.getByTestId(/^Order\/Product\//).first()).toBeVisible();
});

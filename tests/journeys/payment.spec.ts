/*
 * Pays for orders and manages saved cards in a browser. Card details go either into the CardForm
 * fields, which enterCard fills in the tests that set the useAdyen flag, or are settled by a
 * button inside an iframe. Results are read from the messages and the number of delete buttons,
 * and for payments also from the cart or order in the shop's world. Refusals come before
 * successes, so that a failed attempt is shown to leave the way open for the next.
 */
import type {Page} from '@playwright/test';

import {choosePayment, putIntoCart} from './checkoutSteps';
import {button, choosePlace, expect, holdRequests, signIn, test, visible} from './fixture';
import {addItem} from '../../local-shop/families/cart/addItem';
import {KNOWN_PRODUCTS} from '../../local-shop/world/catalogue/showcase';

/**
 * This customer starts with three saved cards, on which the counts below build: 3 after a refusal,
 * 4 after a save and 3 again after a deletion.
 */
const EMAIL = 'ana@example.com';

const press = (page: Page, testId: string) => visible(page, testId).first().click();
/**
 * The whole text has to match, so a longer sentence containing the message does not count.
 */
const message = (page: Page, text: string) => page.getByText(text, {exact: true});

async function enterCard(page: Page, number: string) {
  // Typing key by key adds to what the field holds. The link test leaves 4111 there, which would
  // make twenty digits of the sixteen if the field were not emptied first.
  await visible(page, 'CardForm/Number').fill('');
  await visible(page, 'CardForm/Number').pressSequentially(number);
  await visible(page, 'CardForm/Expiry').fill('12/40');
  await visible(page, 'CardForm/Cvc').fill('123');
  await visible(page, 'CardForm/HolderName').fill('Ana Pop');
  await press(page, 'CardForm/Submit');
}

test('every way of paying can be chosen, and the last choice is the cart’s', async ({
  page,
  shop: {world},
}) => {
  // The cart is filled in the world rather than through the page, and the reference is kept
  // because the last check reads the chosen payment from it.
  const cart = world.carts.open(world.accounts.findByEmail(EMAIL)!.customer.id, undefined);
  addItem(cart, {sku: KNOWN_PRODUCTS.everything, seller_id: 1, quantity: 1}, world);
  await signIn(page, EMAIL);
  await page.getByTestId('BasketTab').click();
  await press(page, 'Cart/Next');
  // Several screens have a button with this test id, so from here on it is looked up inside the
  // screen it belongs to.
  await visible(page, 'CartDeliveryScreen').getByTestId('Cart/Next').click();

  const option = (code: string) => visible(page, `Checkout/Option/${code}`);
  const next = page.getByTestId('CartPaymentMethodsScreen').getByTestId('Cart/Next');
  // The preselected card pays at once, the next one in instalments.
  await expect(next).toBeEnabled();
  await page.getByText('5500 **** **** 0004').filter({visible: true}).click();
  const instalments = page.getByRole('button', {name: 'Numarul de rate'});
  await instalments.click();
  await page.getByRole('radio', {name: '6', exact: true}).click();
  await expect(instalments).toContainText('6');
  await expect(next).toBeEnabled();

  for (const code of [
    'cash_on_delivery',
    'milestone',
    'oney_facilypay',
    'payu_wire',
    'ipay',
    'pay_in_store',
  ]) {
    await option(code).click();
    // Waiting for the choice to register first ties the next check to this option and not to the
    // one before it.
    await expect(option(code)).toHaveAttribute('aria-checked', 'true');
    await expect(next).toBeEnabled();
  }

  await option('fintara').click();
  await visible(page, 'Fintara/ID').fill('1850101221144');
  await visible(page, 'Fintara/income').fill('4000');
  // Identity number and income are filled in, but the occupation is still missing, and that alone
  // has to keep the button disabled.
  await expect(next).toBeDisabled();
  await page.getByRole('button', {name: 'Statut profesional'}).click();
  await page.getByRole('radio', {name: 'Salariat'}).click();
  await next.click();
  await expect(visible(page, 'CartSummaryScreen')).toBeVisible();
  // Only the listed fields are compared. The income stays the text that was typed, while the 12
  // instalments were never picked here: the 6 chosen for the card must not carry over to this way
  // of paying.
  expect(cart.payment).toMatchObject({
    payment_code: 'fintara',
    form_data: {income: '4000', occupation: 'Salariat', installment_no: 12},
  });
});

test('the e-mailed link pays an order whose payment page was left, and nothing covers its form', async ({
  page,
  shop: {controls, world},
}) => {
  controls.flags.useAdyen = true;
  await signIn(page, EMAIL);
  await putIntoCart(page);
  await choosePayment(page, 'Rate fără dobândă Oney');
  await press(page, 'Summary/SendOrder');
  await expect(page.frameLocator('iframe').getByRole('button', {name: 'Plătește'})).toBeVisible();

  // The shop tells that the order is unpaid while the card is being entered.
  const orders = /oms\/orders\?/;
  // Held before the link is opened, so that the answer cannot arrive until part of a card number
  // has been typed.
  const releaseOrders = await holdRequests(page, orders);
  // Also set up before the navigation. It can resolve only after the held request is released,
  // which places the answer between the first digits and the full card.
  const answered = page.waitForResponse(orders);
  await page.goto(world.mailbox.sent.find(({link}) => link.includes('plateste-comanda'))!.link);
  await visible(page, 'CardForm/Number').fill('4111');
  releaseOrders();
  await answered;
  // Filling the whole form after the answer shows that its fields can still be reached and used.
  await enterCard(page, '4111111111111111');
  await expect(message(page, 'Plata a fost efectuata cu succes.')).toBeVisible();
  await expect(visible(page, 'HomeTab')).toBeVisible();
  // Takes the first entry for the customer, so the test relies on the order just paid being at the
  // head of that list.
  const [{order}] = world.orders.of(world.accounts.findByEmail(EMAIL)!.customer.id);
  expect(order.status_code).toBe('registered');
});

test('a card is saved in the gateway’s form once it is a good one', async ({page, shop: {controls}}) => {
  controls.flags.useAdyen = true;
  await signIn(page, EMAIL);
  await press(page, 'Carduri de credit salvate');
  await expect(visible(page, 'SavedCards/Delete')).toHaveCount(3);
  await press(page, 'SavedCards/Add');
  // The last digit breaks the usual card check sum: Luhn gives 31 here, which is not a multiple of
  // 10, while the same number ending in 1 gives 30.
  await enterCard(page, '4111111111111112');
  await expect(page.getByText('Cardul introdus este invalid.')).toBeVisible();
  // This number passes the check sum with 10, so it gets further than the one before and ends in a
  // refusal instead of an invalid card.
  await enterCard(page, '4000000000001000');
  await expect(message(page, 'Salvarea cardului a fost refuzata.')).toBeVisible();
  await page.getByRole('button', {name: 'Inchide'}).click();

  await press(page, 'SavedCards/Add');
  await enterCard(page, '4000000000002008');
  // This number asks for one more step, an acceptance, before the card is saved.
  await press(page, 'CardForm/Accept');
  await expect(message(page, 'Salvarea cardului a fost realizata cu succes.')).toBeVisible();
  await expect(visible(page, 'SavedCards/Delete')).toHaveCount(4);
});

test('cards are saved on the processor’s page, made the usual one and deleted', async ({page}) => {
  await signIn(page, EMAIL);
  await press(page, 'Carduri de credit salvate');
  // The refusal comes first and must leave the count at 3. The const assertion keeps each row a
  // tuple, so that the name and message are typed as text and the count as a number.
  for (const [answer, result, count] of [
    ['Refuză cardul', 'Salvarea cardului a fost refuzata.', 3],
    ['Salvează', 'Cardul a fost salvat', 4],
  ] as const) {
    await press(page, 'SavedCards/Add');
    await page.frameLocator('iframe').getByRole('button', {name: answer, exact: true}).click();
    await expect(message(page, result)).toBeVisible();
    await page.getByRole('button', {name: 'Inchide'}).click();
    await expect(visible(page, 'SavedCards/Delete')).toHaveCount(count);
  }

  // A locator is resolved anew at each use, so this stands for whichever card leads the list at
  // that moment, not for one fixed card.
  const [first] = [visible(page, 'SavedCards').getByText(/\*{4}/).first()];
  await expect(first).toHaveText('4111 **** **** 1111');
  // Positions count from zero, so this presses the second such button, after which the card ending
  // in 0004 has to lead.
  await visible(page, 'SavedCards/SetDefault').nth(1).click();
  await expect(first).toHaveText('5500 **** **** 0004');
  // Removes the leading card, which is now the usual one, so another has to take its place at the
  // top.
  await press(page, 'SavedCards/Delete');
  await press(page, 'SavedCards/ConfirmDelete');
  await expect(visible(page, 'SavedCards/Delete')).toHaveCount(3);
  await expect(first).not.toHaveText('5500 **** **** 0004');
});

test('a card needs an address, which is added on the way', async ({page}) => {
  await signIn(page, 'nou@example.com');
  await press(page, 'Carduri de credit salvate');
  await press(page, 'SavedCards/Add');
  // Without an address, adding a card leads here instead of to the iframe.
  await button(page, 'Adauga o adresa').click();
  await press(page, 'MyAddresses/Add');
  await choosePlace(page, 'region', 'Cluj');
  await choosePlace(page, 'city', 'Turda');
  await visible(page, 'AddressForm/street').fill('Str. Noua 7');
  await press(page, 'AddressForm/Save');
  await expect(page.getByText(/Str\. Noua 7, Cluj/).first()).toBeVisible();
  await button(page, 'Inapoi').click();

  // The same press as before, which now has an address to work with and opens the iframe.
  await press(page, 'SavedCards/Add');
  await page.frameLocator('iframe').getByRole('button', {name: 'Salvează', exact: true}).click();
  await expect(message(page, 'Cardul a fost salvat')).toBeVisible();
});

/*
 * Sends products back through the return form and checks the outcome both on the page and in the
 * local shop's world. Before each test the customer's orders are marked as not paid by card, the
 * customer signs in and the form of the first product is opened, so the tests start inside that
 * form. They cover validation, input that has to survive a detour, and sendings that fail, lose
 * their answer or are still under way when the form is closed.
 */
import type {Page} from '@playwright/test';

import {button, choosePlace, expect, holdRequests, signIn, test, visible} from './fixture';
import {KNOWN_PEOPLE} from '../../local-shop/world/knownPeople';
import type {World} from '../../local-shop/world/World';

const SENT = 'Cererea ta a fost trimisa. Te vom tine la curent cu stadiul acesteia.';
/**
 * The part that both faults share; each test spreads it into its own fault and adds a name and an
 * effect.
 */
const SENDING = {method: 'POST', path: 'oms/rma'};

const press = (page: Page, testId: string) => visible(page, testId).first().click();
const text = (page: Page, shown: string) => page.getByText(shown, {exact: true}).filter({visible: true});
/**
 * Looks the returns up at each call, so the numbers before and after a sending can be compared.
 */
const returnsIn = ({afterSales}: World) => afterSales.of(KNOWN_PEOPLE.regular).returns;

async function choose(page: Page, field: string, choice: string) {
  await visible(page, field).getByRole('button').click();
  await page.getByRole('radio', {name: choice}).filter({visible: true}).click();
  // The field showing the choice is the sign that the form is ready for the next step.
  await expect(visible(page, field)).toContainText(choice);
}

async function pickAddress(page: Page, street: string) {
  await visible(page, 'PickupAddress').getByRole('button').click();
  await page.getByTestId('AddressCard').filter({visible: true, hasText: street}).last().click();
  await button(page, 'Continua').click();
  await expect(visible(page, 'PickupAddress')).toContainText(street);
}

test.beforeEach(async ({page, shop: {world}}) => {
  // Whoever has paid in cash gets the money on an account.
  for (const order of world.orders.of(KNOWN_PEOPLE.regular)) {
    // Changed in the world before signing in, so that the app finds the orders in this state when
    // it first asks for them.
    order.isPaidByCard = false;
  }
  await signIn(page, 'ana@example.com');
  await press(page, 'Retur produse');
  await press(page, 'Returns/Select');
});

test('a product goes back for money on an account, from an address that is added on the way', async ({
  page,
  shop: {controls, world},
}) => {
  const before = returnsIn(world).length;
  // Sending the empty form must bring the first complaint into view. toBeInViewport demands more
  // than visibility, since a message further down the page would be visible too.
  await press(page, 'Return/Send');
  await expect(text(page, 'Acest camp este obligatoriu').first()).toBeInViewport();
  await choose(page, 'Return/Reason', 'Altele');
  await choose(page, 'Return/RefundMethod', 'Retur pe card');
  await visible(page, 'Return/AccountOwner').fill('Ana Popescu');
  // Only the last digit differs from the number filled in later, which is enough to break the
  // IBAN's check modulo 97.
  await visible(page, 'Return/Iban').fill('RO49 AAAA 1B31 0075 9384 0001');
  await visible(page, 'Return/BankName').fill('Banca Mea');
  await expect(text(page, 'IBAN invalid')).toBeVisible();

  await visible(page, 'PickupAddress').getByRole('button').click();
  await press(page, 'SelectAddress/Add');
  await press(page, 'MyAddresses/Add');
  await choosePlace(page, 'region', 'Cluj');
  await choosePlace(page, 'city', 'Turda');
  await visible(page, 'AddressForm/street').fill('Str. Noua 7');
  await press(page, 'AddressForm/Save');
  // The saved address has to be listed before going back, or the form's picker might be opened
  // without it.
  await expect(page.getByText(/Str\. Noua 7, Cluj/).first()).toBeVisible();
  await button(page, 'Inapoi').click();

  // Typed text and a chosen option have both outlived the screens for the address, which were
  // opened on top of the form.
  await expect(visible(page, 'Return/BankName')).toHaveValue('Banca Mea');
  await expect(visible(page, 'Return/Reason')).toContainText('Altele');
  await pickAddress(page, 'Str. Noua 7');
  await visible(page, 'Return/Iban').fill('RO49 AAAA 1B31 0075 9384 0000');

  // The shop has the request, but its answer gets lost, and the browser asks once more.
  controls.switchOn({...SENDING, name: 'lost', times: 1, effect: {loseAnswer: true}});
  await press(page, 'Return/Send');
  await expect(text(page, SENT)).toBeVisible();
  // Two sendings, one record: had there been 2 returns before, there must now be 3, not 4.
  expect(returnsIn(world)).toHaveLength(before + 1);
  await button(page, 'Inchide').click();

  // The newest return is expected at the head of the list; its number and title are then looked
  // for on the page.
  const [sent] = returnsIn(world);
  await text(page, 'Cereri initiate').click();
  await expect(text(page, sent.case_id)).toBeVisible();
  await press(page, 'Returns/Details');
  await expect(visible(page, 'ReturnRequest')).toContainText('Cerere înregistrată');
  await expect(visible(page, 'ReturnRequest')).toContainText('Adresa: Str. Noua 7, Turda, Cluj');
  await press(page, 'ReturnRequest/Product');
  await expect(page.getByText(sent.title).filter({visible: true}).first()).toBeVisible();
  // Goes back one step from the product and must land on the request's details, not on the list.
  await button(page, 'Inapoi').first().click();
  await expect(visible(page, 'ReturnRequest')).toBeVisible();
});

test('another goes back for a gift card, which takes no bank details, once the connection is there', async ({
  page,
  shop: {controls, world},
}) => {
  const before = returnsIn(world).length;
  await choose(page, 'Return/Reason', 'Cutie Lovita');
  await choose(page, 'Return/RefundMethod', 'Retur pe card');
  // Filled in while the refund goes to an account, then left behind by the change to a gift card.
  // The body that is sent must no longer contain it.
  await visible(page, 'Return/BankName').fill('Banca Mea');
  await choose(page, 'Return/RefundMethod', 'eGift Card');
  await expect(text(page, 'Vei primi pe email un gift card cu suma alocata.')).toBeVisible();
  await pickAddress(page, 'Viitorului');

  // Lasts until it is switched off, so repeated attempts fail too and no return may be stored.
  controls.switchOn({...SENDING, name: 'broken', effect: {loseConnection: true}});
  await press(page, 'Return/Send');
  await expect(
    page.getByText(/^Conexiunea s-a intrerupt, iar cererea ta nu a fost inregistrata/),
  ).toBeVisible();
  expect(returnsIn(world)).toHaveLength(before);
  await button(page, 'Inchide').click();
  controls.switchOff('broken');

  // Whoever closes the form while it is being sent can't send it again, and hears of the answer.
  const answer = await holdRequests(page, /oms\/rma$/);
  // Registered before the press so that the request can't slip by; its body is examined once the
  // answer has been shown.
  const request = page.waitForRequest(sent => sent.method() === 'POST' && sent.url().includes('oms/rma'));
  await press(page, 'Return/Send');
  await page.goBack();
  // While the request is held, the product in the list can't be selected again, which keeps a
  // second form from being opened for it.
  await expect(visible(page, 'Returns/Select').first()).toBeDisabled();
  answer();
  await expect(text(page, SENT)).toBeVisible();
  expect((await request).postDataJSON()).toMatchObject({refund_type: 3, reason: 4, qty: 1});
  expect((await request).postDataJSON()).not.toHaveProperty('bank_name');
  // The late answer is announced over the list and must not bring the closed form back.
  await expect(visible(page, 'Return/Send')).toHaveCount(0);
  expect(returnsIn(world)).toHaveLength(before + 1);
});

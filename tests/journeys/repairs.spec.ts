/*
 * Plays a signed-in customer's repair and price-difference requests in the browser and compares
 * what the page shows with the records in the local shop's world. Faults are switched on by name
 * through the controls just before the request that should meet them, and the number of stored
 * records before and after tells whether a repeated sending made a duplicate. The last two tests
 * leave those records alone: one lets a list's request hang, the other counts how often a list is
 * requested.
 */
import type {Page} from '@playwright/test';

import {button, chooseDay, expect, signIn, test, visible} from './fixture';
import {plannedDays} from '../../local-shop/world/carts/deliveryDays';
import {KNOWN_PEOPLE} from '../../local-shop/world/knownPeople';
import {makePdf} from '../../local-shop/world/orders/pdf';
import type {World} from '../../local-shop/world/World';

/**
 * A list can repeat a test id, and Playwright refuses to click a locator that matches several
 * elements, hence the first visible one.
 */
const press = (page: Page, testId: string) => visible(page, testId).first().click();
const text = (page: Page, shown: string | RegExp) =>
  page.getByText(shown, {exact: true}).filter({visible: true});
/**
 * Reads the customer's records anew at each call, so a length kept from an earlier call can be
 * compared with the present one.
 */
const sent = (world: World) => world.afterSales.of(KNOWN_PEOPLE.regular);

async function pickDay(page: Page, day: string) {
  await visible(page, 'Repair/Day').getByRole('button').click();
  await chooseDay(page, day);
  // Waits until the form shows the day. Without this the next step could run while the choice is
  // still being made.
  await expect(visible(page, 'Repair/Day')).toContainText(day);
}

async function pickAddress(page: Page, street: string) {
  await visible(page, 'PickupAddress').getByRole('button').click();
  await page.getByTestId('AddressCard').filter({visible: true, hasText: street}).last().click();
  await button(page, 'Continua').click();
  await expect(visible(page, 'PickupAddress')).toContainText(street);
}

test('a product is sent to be repaired once, though the answer gets lost, and travels with its label', async ({
  page,
  shop: {controls, world},
}) => {
  const before = sent(world).repairs.length;
  // The day is taken from the world's own plan, so no date is fixed here. The same string is
  // picked in the form and later expected as pickup_date.
  const [day] = plannedDays(world.now());
  const sending = {method: 'POST', path: 'service/requests'};
  await signIn(page, 'ana@example.com');
  await press(page, 'Service produse');
  await press(page, 'Repairs/Select');
  // These 11 characters are below the minimum of 30 and bring up the message; the 50 characters
  // filled in afterwards pass.
  await visible(page, 'Repair/Description').fill('Nu porneste');
  await expect(text(page, 'Acest camp trebuie sa contina minimum 30 caractere')).toBeVisible();
  await visible(page, 'Repair/Description').fill('Nu porneste nici dupa ce a stat in priza o noapte.');
  await pickAddress(page, 'Viitorului');
  // With the description and address given, only the day is missing, so the button must still
  // refuse.
  await expect(button(page, 'Trimite')).toBeDisabled();
  await pickDay(page, day);

  // No times limit is set, so the fault lasts until it is switched off by name, and a repeated
  // attempt fails as well. The count must therefore stay at its old value.
  controls.switchOn({...sending, name: 'broken', effect: {loseConnection: true}});
  await button(page, 'Trimite').click();
  await expect(text(page, /cererea ta nu a fost inregistrata/)).toBeVisible();
  expect(sent(world).repairs).toHaveLength(before);
  await button(page, 'Inchide').click();
  controls.switchOff('broken');

  // The shop stores the request and only the first answer is lost. The repeated sending gets an
  // answer, and the count must grow by exactly one: from 0 to 1, for instance, not to 2.
  controls.switchOn({...sending, name: 'lost', times: 1, effect: {loseAnswer: true}});
  await button(page, 'Trimite').click();
  await expect(text(page, /^Cererea a fost trimisa/)).toBeVisible();
  await expect(button(page, 'Trimite')).toBeHidden();
  expect(sent(world).repairs).toHaveLength(before + 1);

  // Takes the head of the list, so this relies on the newest request coming first; the picked day
  // in the next check confirms it.
  const [repair] = sent(world).repairs;
  expect(repair).toMatchObject({pickup_date: day, city: 'BUCURESTI SECTOR 2', email: 'ana@example.com'});
  await button(page, 'Inapoi').click();
  await text(page, 'Cereri initiate').click();
  await expect(text(page, 'In asteptare')).not.toHaveCount(0);
  // Changes the stored record itself, as if the shop had meanwhile given the repair a number and a
  // label. It has to happen before the details are opened, which are expected to show both.
  Object.assign(repair, {case_id: 'SRV7', awb_label: makePdf(['ETICHETA SRV7'])});
  await press(page, 'Repairs/Details');
  await expect(visible(page, 'RepairRequest')).toContainText('SRV7');
  // The wait begins before the click, because a popup that opens earlier than the wait would be
  // missed.
  const opened = page.waitForEvent('popup');
  await button(page, 'Vezi eticheta AWB').click();
  const tab = await opened;
  await tab.waitForURL(/^blob:/);
  // A blob address exists only inside the browser, so the page fetches it rather than the test.
  // Searching the PDF as text works as long as makePdf leaves its lines uncompressed.
  const content = await page.evaluate(async address => (await fetch(address)).text(), tab.url());
  expect(content).toContain('ETICHETA SRV7');
});

test('a lower price elsewhere is claimed once, by a link that can be opened', async ({
  page,
  shop: {controls, world},
}) => {
  const before = sent(world).claims.length;
  await signIn(page, 'ana@example.com');
  await press(page, '2x Diferenta');
  await press(page, 'Claims/Product');
  await visible(page, 'Claims/Link').fill('www.alt-magazin.ro/produs');
  await expect(text(page, 'Aceasta valoare nu reprezinta un url valid')).toBeVisible();
  await expect(visible(page, 'Claims/Send')).toBeDisabled();
  await visible(page, 'Claims/Link').fill('https://www.alt-magazin.ro/produs');

  controls.switchOn({
    method: 'POST',
    path: 'oms/orders/difference',
    name: 'lost',
    times: 1,
    effect: {loseAnswer: true},
  });
  await press(page, 'Claims/Send');
  await expect(text(page, 'Felicitari!')).toBeVisible();
  expect(sent(world).claims).toHaveLength(before + 1);
  await press(page, 'Claims/CloseSuccess');

  // The forms begin anew, and the shop's refusal of a second claim isn't taken for the first one's success.
  await expect(visible(page, 'Claims/Link')).toHaveCount(0);
  await press(page, 'Claims/Product');
  await visible(page, 'Claims/Link').fill('https://www.alt-magazin.ro/produs');
  await press(page, 'Claims/Send');
  await expect(text(page, 'Ai făcut deja o cerere pentru acest produs.')).toBeVisible();
  // The refused claim must leave the count where the first one put it: one more than before,
  // although the form was sent twice.
  expect(sent(world).claims).toHaveLength(before + 1);

  const [claim] = sent(world).claims;
  await text(page, 'Cereri initiate').click();
  await expect(text(page, claim.increment_id).first()).toBeVisible();
  await expect(text(page, 'Cerere inregistrata').first()).toBeVisible();
});

test('a list whose request hangs is requested again by whoever comes back to it', async ({page}) => {
  await signIn(page, 'ana@example.com');
  // A handler that neither answers nor continues the request leaves it hanging. Because of times:
  // 1 the next request passes by this route and reaches the shop.
  await page.route(/service\/eligible/, () => undefined, {times: 1});
  await press(page, 'Service produse');
  // Whoever comes back sooner waits for the same request.
  await page.waitForTimeout(6500);
  // Going to the other tab and back is what makes the app ask again; the products can only come
  // from that second request.
  await text(page, 'Cereri initiate').click();
  await text(page, 'Produse eligibile').click();
  await expect(visible(page, 'Repairs/Select').first()).toBeVisible();
});

test('a form and the list behind it share their request while it is pending', async ({
  page,
  shop: {controls},
}) => {
  await signIn(page, 'ana@example.com');
  // The delay keeps the list's request pending long enough for the form to be opened on top of it.
  controls.switchOn({name: 'slow', path: 'rma/requests', effect: {delayMilliseconds: 3000}});
  let requests = 0;
  // Number turns the test of the address into 1 or 0, so the sum counts only the matching
  // requests.
  page.on('request', request => (requests += Number(request.url().includes('rma/requests'))));
  const answer = page.waitForResponse(/rma\/requests/);
  await press(page, 'Retur produse');
  await press(page, 'Returns/Select');
  await answer;
  // Checked after the answer, when a second request sent by the form during the delay would
  // already have been counted.
  expect(requests).toBe(1);
});

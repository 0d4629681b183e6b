/*
 * Reserves a product in a store, shows stores on a map and manages a customer's favourite store.
 * Steps on the page are compared with the accounts, reservations and stores in the local shop's
 * world, which the tests also alter beforehand to create a special case. The reservation tests
 * share helpers that lead from the product to the form for the e-mail address, where the ways of a
 * new and a known customer part.
 */
import type {Page} from '@playwright/test';

import {button, expect, openApp, signIn, test, visible} from './fixture';
import {KNOWN_PRODUCTS} from '../../local-shop/world/catalogue/showcase';
import {KNOWN_PEOPLE} from '../../local-shop/world/knownPeople';

const {onDisplay} = KNOWN_PRODUCTS;
const PRODUCT_PAGE = `/x/cpd/${onDisplay}/`;

/** While a screen slides in, the one before is still there. */
const goOn = (page: Page) => visible(page, 'continueButton').last().click();

/** Chooses the one store that has the last piece. */
async function chooseStore(page: Page) {
  await visible(page, 'Product/StoresStock').click();
  await visible(page, 'Stores/Select').click();
  // Leads on to the step that asks for the e-mail address, which both reservation tests fill in
  // next.
  await goOn(page);
}

const openStock = async (page: Page) => {
  await page.goto(PRODUCT_PAGE);
  await expect(visible(page, 'Product/StoresStock')).toBeVisible();
};

test.describe('a reservation in a store', () => {
  test.beforeEach(({shop}) => {
    // Set before either test opens a page, so the app starts with the flag already in place.
    shop.controls.flags = {oldCart: true};
  });

  test('a guest reserves the last piece, gets an account, and Back leads out', async ({page, shop}) => {
    await openStock(page);
    await chooseStore(page);
    // No account has this address, so the form for name and phone follows; a known address leads
    // to the password instead.
    await visible(page, 'emailField').fill('vecina@example.com');
    await goOn(page);

    await visible(page, 'lastNameField').fill('Munteanu');
    await visible(page, 'firstNameField').fill('Ștefania');
    await visible(page, 'mobileField').fill('0722 123 456');
    // The fields are complete, yet the button waits for the agreement that is ticked next.
    await expect(visible(page, 'continueButton')).toBeDisabled();
    await page.getByRole('checkbox', {name: /Sunt de acord/}).click();
    await goOn(page);

    await expect(page.getByText(/^Rezervarea #R\d+ a fost inregistrata!$/)).toBeVisible();
    await expect(page.getByText('Noul tau cont la Velmar')).toBeVisible();
    expect(shop.world.accounts.findByEmail('vecina@example.com')).toBeDefined();
    await page.goBack();
    // After the reservation, Back must not lead to the filled-in form, from which it could be sent
    // again.
    await expect(page.getByTestId('lastNameField').filter({visible: true})).toHaveCount(0);

    await page.goto(PRODUCT_PAGE);
    // Waits for the product's description first. The check after it asks for something absent and
    // would pass at once on a page that is still empty.
    await expect(
      page.getByRole('heading', {name: 'Descriere'}).or(page.getByText('Descriere')).first(),
    ).toBeVisible();
    await expect(visible(page, 'Product/StoresStock')).toHaveCount(0);
  });

  test('a customer whose answer was lost sees the one reservation that was made', async ({page, shop}) => {
    // A function rather than a value, so that the count after the sending comes from the world's
    // present state.
    const own = () => shop.world.afterSales.of(KNOWN_PEOPLE.regular).reservations;
    const before = own().length;
    await openStock(page);
    await chooseStore(page);
    await visible(page, 'emailField').fill('ana@example.com');
    await goOn(page);
    // A wrong password only brings a message. Once it is closed, the same field takes the right
    // one.
    await visible(page, 'passwordField').fill('gresita');
    await goOn(page);
    await button(page, 'Inchide').click();
    await visible(page, 'passwordField').fill('Parola123!');
    await goOn(page);

    // The form is filled from the account, so the customer can send it without typing anything.
    await expect(visible(page, 'lastNameField')).toHaveValue('Popescu');
    shop.controls.switchOn({
      name: 'lost',
      method: 'POST',
      path: 'oms/reservations',
      times: 1,
      effect: {loseAnswer: true},
    });
    await goOn(page);
    await expect(page.getByText(/^Rezervarea #R\d+ a fost inregistrata!$/)).toBeVisible();
    // The lost answer causes a second sending, but the world may hold only one more reservation
    // than before.
    expect(own()).toHaveLength(before + 1);
    await button(page, 'Inchide').click();
    await expect(page.getByTestId('HomeTab')).toBeVisible();
  });
});

test('the map opens without a position; of three pressed markers the last one shows its store', async ({
  page,
  shop,
}) => {
  const [, unlocated] = shop.world.stores;
  // Replaces the second store's latitude with a word before the page asks for the stores. That
  // store must be left out while the others keep their markers.
  unlocated.latitude = 'necunoscuta';
  await page.goto('/magazine');
  await page.getByText('Selecteaza un judet').click();
  await page.getByRole('radio', {name: 'Bucureşti'}).click();
  const marker = (name: string) => page.getByRole('button', {name: `Velmar ${name}`, exact: true});
  await expect(marker('Bucureşti Militari')).toBeInViewport();
  // Checked after another marker has come into view, since a map that has drawn nothing yet would
  // pass too.
  await expect(marker(unlocated.name)).toHaveCount(0);
  // Pressed without waiting for any store to appear, so details that arrive late for the first two
  // must not replace those of the third.
  for (const name of ['Bucureşti Pipera', 'Bucureşti Titan', 'Bucureşti Militari']) {
    await marker(name).click();
  }
  await expect(page.getByRole('heading', {name: 'Bucureşti Militari'})).toBeVisible();
  await expect(page.getByText('Bd. Iuliu Maniu 244, Sector 6')).toBeVisible();
  await expect(visible(page, 'Stores/Status')).toBeVisible();
});

test('a favourite store is chosen, changed and removed; a failed change shows the old one', async ({
  page,
  shop,
}) => {
  // Reads the account at each call; the page alone wouldn't show whether the shop has stored the
  // choice.
  const inAccount = () => shop.world.accounts.customer(KNOWN_PEOPLE.newcomer)!.store_id;
  await openApp(page);
  await signIn(page, shop.world.accounts.customer(KNOWN_PEOPLE.newcomer)!.email);
  await visible(page, 'Magazin favorit').click();
  const choose = (name: string) => visible(page, `Stores/${name}`).getByTestId('Stores/Choose').click();
  await choose('Bucureşti Unirii');
  await expect(visible(page, 'Stores/Change')).toBeVisible();
  // This is the number of the store just chosen. It serves below as the old value that a refused
  // change must leave untouched.
  expect(inAccount()).toBe(2);

  await visible(page, 'Stores/Change').click();
  // Refuses only the next change. The same choice made again after the message is closed goes
  // through.
  shop.controls.switchOn({
    name: 'refused',
    method: 'PUT',
    path: 'customer-management/customer',
    times: 1,
    effect: {refuseWith: 400, body: {statusCode: 400, message: 'Magazinul nu poate fi ales.'}},
  });
  await choose('Bucureşti Militari');
  await expect(page.getByText('Magazinul nu poate fi ales.')).toBeVisible();
  await button(page, 'Inchide').click();
  expect(inAccount()).toBe(2);
  await choose('Bucureşti Militari');
  await expect(visible(page, 'Stores/Bucureşti Militari')).toBeVisible();

  await visible(page, 'Stores/Remove').click();
  await expect(visible(page, 'Stores/Choose').first()).toBeVisible();
  // Removing the favourite must empty the field in the account, not just hide the store on the
  // page.
  expect(inAccount()).toBeNull();
});

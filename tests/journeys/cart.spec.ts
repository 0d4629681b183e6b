/*
 * Changes carts through the page and compares the result with the cart that the shop holds.
 * openCartWith fills a guest's cart directly in the shop and hands back that same object, so later
 * changes made by the page can be read from it. Amounts are compared as whole bani, with showCart
 * giving the expected total. Since amounts reads the page once without waiting, a test first waits
 * for a visible change or repeats the whole comparison.
 */
import type {Page} from '@playwright/test';

import {expect, openApp, signedInCustomer, test, visible} from './fixture';
import {addItem} from '../../local-shop/families/cart/addItem';
import {cartAnswer, showCart} from '../../local-shop/families/cart/cartAnswers';
import {KNOWN_PRODUCTS} from '../../local-shop/world/catalogue/showcase';
import type {World} from '../../local-shop/world/World';

const WASHER = KNOWN_PRODUCTS.everything;
const OTHER_SELLER = 12;

/** Opens the app for a guest with these products in the cart, each `[sku, seller, quantity]`. */
async function openCartWith(page: Page, world: World, products: [string, number, number][]) {
  const cart = world.carts.open(undefined, undefined);
  for (const [sku, seller_id, quantity] of products) {
    addItem(cart, {sku, seller_id, quantity}, world);
  }
  cartAnswer(cart, world);
  // The token is stored before the app's own scripts run, so its first load already finds this
  // cart. The script runs again on each full page load.
  await page.addInitScript(token => localStorage.setItem('velmarStorage.cartToken', token), cart.token);
  await openApp(page, '/cos-cumparaturi/');
  await expect(visible(page, 'Cart/Total')).toBeVisible();
  return cart;
}

/** "1.299,50 lei" in bani. */
const toBani = (amount: string | null) => Number(amount?.replace(/\D/g, ''));
/**
 * Rounding removes the error of binary fractions: 19.99 * 100 gives 1998.9999999999998, which
 * becomes 1999.
 */
const lei = (amount: number) => Math.round(amount * 100);

/**
 * Returns what is on the page at this moment, and an empty list if nothing matches. It doesn't
 * wait for a total to change.
 */
const amounts = async (page: Page, testId: string) =>
  (await visible(page, testId).allTextContents()).map(toBani);
const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

test('lines, a pack and a service of two sellers change one by one, and the totals follow', async ({
  page,
  shop: {world},
}) => {
  const [pack] = world.catalogue.packs;
  const cart = await openCartWith(page, world, [
    [WASHER, 1, 1],
    [WASHER, OTHER_SELLER, 2],
    ...pack.skus.map((sku): [string, number, number] => [sku, pack.sellerId, 1]),
  ]);
  // The page may lag behind the shop, so the whole block is repeated until it passes. Each round
  // waits for the busy marks to go, works out the shop's total anew and also requires the sellers'
  // totals to add up to it.
  const expectTotalsToAgree = () =>
    expect(async () => {
      await expect(visible(page, 'Cart/Busy')).toHaveCount(0);
      const {total} = showCart(cart, world);
      expect(await amounts(page, 'Cart/Total')).toEqual([lei(total)]);
      expect(sum(await amounts(page, 'Cart/SellerTotal'))).toBe(lei(total));
    }).toPass();
  await expectTotalsToAgree();

  await visible(page, 'Cart/Services').first().click();
  await page
    .getByRole('radio', {name: /^Extra-garantie/})
    .first()
    .click();
  await visible(page, 'ExtraService/Add').click();
  await expect(visible(page, 'ExtraService/Price')).toHaveCount(1);
  await expectTotalsToAgree();

  await visible(page, 'Cart/Plus').first().click();
  await expect(visible(page, 'Cart/Quantity').first()).toHaveText('2 buc');
  await expectTotalsToAgree();

  const packPlus = visible(page, 'Cart/Plus').nth(1);
  await packPlus.click();
  await expect(visible(page, 'Cart/Quantity').nth(1)).toHaveText('2 buc');
  await expectTotalsToAgree();

  await visible(page, 'ExtraService/Minus').click();
  // One press is enough to remove the service, although the first line now counts two pieces.
  await expect(visible(page, 'ExtraService/Price')).toHaveCount(0);
  await page.getByRole('button', {name: 'Inchide', exact: true}).click();

  await visible(page, 'Cart/Delete').last().click();
  await visible(page, 'Cart/ConfirmDelete').click();
  // The seller's heading has to go together with the deleted line. Its absence also shows that the
  // page has been redrawn before the total is read.
  await expect(page.getByText('Produse vandute de Electro Nord')).toHaveCount(0);
  expect(await amounts(page, 'Cart/Total')).toEqual([lei(showCart(cart, world).total)]);
});

test('quick presses, a slow shop and a lost answer: the cart shows what the shop holds', async ({
  page,
  shop: {world, controls},
}) => {
  const cart = await openCartWith(page, world, [[WASHER, 1, 1]]);
  const quantity = visible(page, 'Cart/Quantity');
  // Shared by the three faults below, which all strike the request that changes a quantity.
  const change = {method: 'PUT', path: 'checkout/cart/item'};
  controls.switchOn({...change, name: 'slow', effect: {delayMilliseconds: 1000}});
  // `force` skips the wait for the button to be ready, so both presses come while the first change
  // is still on its way. The visit to another tab also falls within that second.
  await visible(page, 'Cart/Plus').dblclick({force: true});
  await page.getByTestId('HomeTab').click();
  await page.getByTestId('BasketTab').click();
  // The cart began with one piece and the button was pressed twice, yet two are expected, not
  // three: the second press doesn't count while the first is pending.
  await expect(quantity).toHaveText('2 buc');
  expect(cart.lines[0].quantity).toBe(2);

  controls.switchOff('slow');
  // With the answer lost, the page can't know whether the change was made. The expected quantity
  // is therefore read from the shop's cart, not fixed in the test.
  controls.switchOn({...change, name: 'lost', times: 1, effect: {loseConnection: true}});
  await visible(page, 'Cart/Plus').click();
  await expect(visible(page, 'Cart/Busy')).toHaveCount(0);
  await expect(quantity).toHaveText(`${cart.lines[0].quantity} buc`);

  controls.switchOn({
    ...change,
    name: 'refused',
    times: 1,
    effect: {refuseWith: 400, body: {message: 'Mai avem doar 2 bucăți.'}},
  });
  await visible(page, 'Cart/Plus').click();
  await expect(page.getByText('Mai avem doar 2 bucăți.')).toBeVisible();
  await expect(quantity).toHaveText(`${cart.lines[0].quantity} buc`);
});

test('a voucher that is refused, then one that counts; a line saved for later and taken back', async ({
  page,
  shop: {world},
}) => {
  const cart = await openCartWith(page, world, [
    [WASHER, 1, 1],
    [KNOWN_PRODUCTS.ordinary, 1, 1],
  ]);
  // Kept as the yardstick: the refused code must leave exactly this total, and the accepted one
  // must lower it.
  const [fullPrice] = await amounts(page, 'Cart/Total');
  const enterVoucher = async (code: string) => {
    await visible(page, 'Vouchers/Add').click();
    await visible(page, 'Vouchers/Code').fill(code);
    await visible(page, 'Vouchers/AddCode').click();
  };
  await enterVoucher('GRESIT1');
  await page.getByRole('button', {name: 'Inchide', exact: true}).click();
  expect(await amounts(page, 'Cart/Total')).toEqual([fullPrice]);
  await enterVoucher('EXTRA5');
  await expect(visible(page, 'Vouchers/Applied')).toBeVisible();
  const reduced = lei(showCart(cart, world).total);
  expect(reduced).toBeLessThan(fullPrice);
  expect(await amounts(page, 'Cart/Total')).toEqual([reduced]);

  await visible(page, 'Cart/SaveForLater').first().click();
  await page.getByRole('button', {name: 'Inchide', exact: true}).click();
  await expect(visible(page, 'Cart/LinePrice')).toHaveCount(1);
  await visible(page, 'SavedItem/MoveToCart').click();
  await page.getByRole('button', {name: 'Inchide', exact: true}).click();
  await expect(visible(page, 'Cart/LinePrice')).toHaveCount(2);
  await expect(visible(page, 'SavedItem/MoveToCart')).toHaveCount(0);
  // The same reduced total as before the line was set aside, so the voucher has to outlast the
  // removal and the return.
  expect(await amounts(page, 'Cart/Total')).toEqual([reduced]);
});

test('from a listing into the cart by the sheet, which leads on to what goes with the product', async ({
  page,
}) => {
  await openApp(page, '/telefoane/cpl/');
  const add = visible(page, 'ProductsListing/AddToCart').filter({hasText: 'Adauga in cos'}).first();
  const confirmation = page.getByRole('dialog', {name: 'Produsul a fost adaugat in cos'});
  await add.click();
  await confirmation.getByTestId('Cart/Plus').click();
  await expect(confirmation.getByTestId('Cart/Quantity')).toHaveText('2 buc');

  await confirmation.getByRole('button', {name: 'Huse'}).click();
  // Products can't be pressed while their group expands.
  await expect(async () => {
    // An earlier round may have pressed the product and closed the sheet already; then only the
    // address is checked. The short timeouts make a failed round end soon, so that toPass can
    // start another.
    if (await confirmation.isVisible()) {
      await confirmation.getByTestId('ProductsListing/Title').first().click({timeout: 1000});
    }
    await expect(page).toHaveURL(/\/cpd\//, {timeout: 1000});
  }).toPass();
  await expect(confirmation).toHaveCount(0);

  await visible(page, 'Product/AddToCart').click();
  await confirmation.getByRole('button', {name: 'Vezi cosul'}).click();
  await expect(visible(page, 'Cart/LinePrice')).toHaveCount(2);
  // Two pieces of the first product and one of the second: the tab counts pieces, while the cart
  // has two lines.
  await expect(page.getByTestId('BasketTab')).toContainText('3');
});

test("a guest's cart goes along into the account", async ({page, shop: {world}}) => {
  await openCartWith(page, world, [[WASHER, 1, 2]]);
  await page.getByTestId('MyAccountTab').click();
  await page.getByTestId('Auth/LoginButton').click();
  await visible(page, 'emailField').fill('nou@example.com');
  await visible(page, 'passwordField').fill('Parola123!');
  await visible(page, 'loginButton').click();
  await expect(signedInCustomer(page)).toBeVisible();
  await page.getByTestId('BasketTab').click();
  // The check needs exactly one quantity on the page, so the guest's line must arrive whole and
  // stand alone.
  await expect(visible(page, 'Cart/Quantity')).toHaveText('2 buc');
});

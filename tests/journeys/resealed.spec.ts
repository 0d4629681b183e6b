/*
 * Takes a guest from a product page to its open-box units, narrows them to one store and puts the
 * first into the cart. The result is judged by the cart in the shop's answer, not by the page.
 */
import {expect, openApp, test, visible} from './fixture';

test('from the product page to an open-box unit of one store, and into the cart', async ({page}) => {
  await openApp(page, '/x/cpd/ULT1001');
  await visible(page, 'Product/AllResealed').click();
  const units = page.getByTestId('Resealed/AddToCart').filter({visible: true});
  await expect(units).not.toHaveCount(0);
  // count() doesn't wait, so it is read only after the first units have appeared.
  const all = await units.count();

  await page
    .getByRole('button', {name: /^Filtreaza/})
    .filter({visible: true})
    .click();
  await visible(page, 'Filters/Group/stock_stores_ids').click();
  await page.getByRole('checkbox').first().click();
  await page.getByRole('button', {name: 'Aplica'}).click();
  await visible(page, 'Filters/Apply').click();
  // The button's new label shows that the filter is in force; only then is the second count
  // meaningful.
  await expect(page.getByRole('button', {name: /^Filtreaza\s*1 filtru$/})).toBeVisible();
  expect(await units.count()).toBeLessThan(all);

  const added = page.waitForResponse(/checkout\/cart\/item/);
  await units.first().click();
  const {cart} = await (await added).json();
  // Comparing the whole list of keys also proves that the cart holds a single item. A key such as
  // ULT1001-abc_1 fits, while ULT1001_1 doesn't.
  expect(Object.keys(cart.cart_items)).toEqual([expect.stringMatching(/^ULT1001-.+_1$/)]);
});

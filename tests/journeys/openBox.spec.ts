import {expect, openApp, test, visible} from './fixture';

test('open-box televisions of one store: from all categories to the filtered ones, and into the cart', async ({
  page,
}) => {
  await openApp(page, '/resigilate/');
  await expect(page.getByText(/^\d+ produse$/)).toBeVisible();
  await visible(page, 'Resealed/Categories').click();
  await page.getByRole('button', {name: 'TV, audio și foto'}).click();
  await page.getByRole('button', {name: 'Televizoare'}).click();
  await page.getByRole('button', {name: 'Toate produsele'}).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('heading', {name: 'Televizoare'})).toBeVisible();
  const count = page.getByText(/^\d+ produse resigilate$/);
  const all = await count.textContent();

  await page
    .getByRole('button', {name: /^Filtreaza/})
    .filter({visible: true})
    .click();
  await visible(page, 'Filters/Group/stock_stores_ids').click();
  const store = page.getByRole('checkbox').first();
  await store.click();
  await expect(store).toBeChecked();
  await page.getByRole('button', {name: 'Aplica'}).click();
  await expect(visible(page, 'Filters/Delete')).toBeVisible();
  await visible(page, 'Filters/Apply').click();
  await expect(page.getByRole('button', {name: /^Filtreaza\s*1 filtru$/})).toBeVisible();
  await expect(count).not.toHaveText(all!);

  await page.getByRole('button', {name: 'Vezi resigilate'}).filter({visible: true}).first().click();
  await expect(visible(page, 'Product/Name')).toBeVisible();
  const added = page.waitForResponse(/checkout\/cart\/item/);
  await visible(page, 'Resealed/AddToCart').first().click();
  const {cart} = await (await added).json();
  const [line] = Object.values<{additional_data: {resealed_code?: string}}>(cart.cart_items);
  expect(line.additional_data.resealed_code).toBeTruthy();
});

test('from the product page to an open-box unit of one store, and into the cart', async ({page}) => {
  await openApp(page, '/x/cpd/ULT1001');
  await visible(page, 'Product/AllResealed').click();
  const units = page.getByTestId('Resealed/AddToCart').filter({visible: true});
  await expect(units).not.toHaveCount(0);
  const all = await units.count();

  await page
    .getByRole('button', {name: /^Filtreaza/})
    .filter({visible: true})
    .click();
  await visible(page, 'Filters/Group/store').click();
  await page.getByRole('checkbox').first().click();
  await page.getByRole('button', {name: 'Aplica'}).click();
  await visible(page, 'Filters/Apply').click();
  await expect(page.getByRole('button', {name: /^Filtreaza\s*1 filtru$/})).toBeVisible();
  await expect.poll(() => units.count()).toBeLessThan(all);

  const added = page.waitForResponse(/checkout\/cart\/item/);
  await units.first().click();
  const {cart} = await (await added).json();
  expect(Object.keys(cart.cart_items)).toEqual([expect.stringMatching(/^ULT1001-.+_1$/)]);
});

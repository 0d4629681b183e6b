/*
 * Puts four products from a listing into the comparison, then removes them one at a time and turns
 * the table in between. The number of cells in one row shows whether the table follows each
 * removal.
 */
import {expect, openApp, test, visible} from './fixture';

test('four products side by side: one is removed, the table is turned, and the last two lead back', async ({
  page,
}) => {
  await openApp(page, '/telefoane/cpl/');
  const compare = visible(page, 'ProductsListing/Compare');
  for (let index = 0; index < 4; index++) {
    await compare.nth(index).click();
    await expect(compare.nth(index)).toHaveAttribute('aria-pressed', 'true');
  }
  await visible(page, 'Compare/Open').click();
  const remove = visible(page, 'ProductsListing/RemoveFromCompare');
  await expect(remove).toHaveCount(4);
  const ram = page.getByTestId('Compare/Row/Memorie RAM').locator('> *');
  // One cell for the row's label and one for each of the four products; after a removal 1 + 3 = 4
  // remain.
  await expect(ram).toHaveCount(5);

  await remove.first().click();
  await expect(remove).toHaveCount(3);
  await expect(ram).toHaveCount(4);

  const isTurned = async () => {
    const {width, height} = (await page.getByTestId('Compare/Row/Memorie RAM').boundingBox())!;
    // A row that is taller than it is wide has become a column.
    return height > width;
  };
  expect(await isTurned()).toBe(false);
  await page.getByRole('button', {name: 'Roteste'}).click();
  expect(await isTurned()).toBe(true);
  await page.getByRole('button', {name: 'Roteste'}).click();

  await remove.first().click();
  await expect(remove).toHaveCount(2);
  await remove.first().click();
  // One product can't be compared.
  await visible(page, 'Compare/Back').click();
  await expect(page.getByTestId('Compare/Open')).toBeVisible();
});

/*
 * Checks that the brand index recovers from a failed load and leads to a filtered listing, and
 * that it is drawn to its end without idle time.
 */
import {expect, openApp, test, visible} from './fixture';

test('a brand index that could not be loaded comes with a press, and leads to a listing', async ({
  page,
  shop,
}) => {
  shop.controls.switchOn({
    name: 'brands',
    path: 'catalog/brands',
    times: 1,
    effect: {refuseWith: 500, body: {}},
  });
  await openApp(page, '/branduri');
  await page.getByRole('button', {name: 'Reincearca'}).click();
  await visible(page, 'Brands/Brand').filter({hasText: 'Apple'}).click();
  await visible(page, 'Brands/Category').first().click();
  await expect(page).toHaveURL(/\/cpl\/filtru\/brand-3334\/apple/);
});

test('the whole brand index is drawn also while the browser is never idle', async ({page}) => {
  await page.addInitScript(() => {
    // A callback without a timeout is dropped, as on a browser that never rests; one with a
    // timeout runs when that has passed.
    window.requestIdleCallback = (callback, {timeout} = {}) =>
      timeout ? window.setTimeout(callback, timeout) : 1;
  });
  await openApp(page, '/branduri');
  const brands = visible(page, 'Brands/Brand');
  await expect(brands.first()).toBeVisible();
  await expect(brands.filter({hasText: 'Zentari'})).toBeAttached();
});

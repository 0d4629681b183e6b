import type {Page} from '@playwright/test';

import {button, expect, openApp, test, visible} from './fixture';

/** What has the focus after so many presses of the Tab key. */
async function tabTo(page: Page, presses: number) {
  for (let press = 0; press < presses; press++) {
    await page.keyboard.press('Tab');
  }
  return page.locator(':focus');
}

test('each button of a listing names its product, and a product is bought with a few keys', async ({
  page,
}) => {
  await openApp(page, '/masini-de-spalat-rufe/cpl/');
  await expect(visible(page, 'ProductsListing/AddToCart').first()).toBeVisible();
  const names = await page
    .getByRole('button', {name: /^(Adauga in cos|Adauga la favorite|Compara)/})
    .evaluateAll(buttons => buttons.map(element => element.getAttribute('aria-label')));
  expect(names.length).toBeGreaterThan(9);
  expect(new Set(names).size).toBe(names.length);

  await visible(page, 'ProductsListing/Title').first().press('Enter');
  await expect(page.getByRole('heading', {level: 1}).filter({visible: true})).toBeFocused();
  await expect(visible(page, 'Product/AddToCart')).toBeEnabled();
  // The search button comes first.
  await expect(await tabTo(page, 2)).toHaveAccessibleName('Adauga in cos');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog', {name: 'Produsul a fost adaugat in cos'})).toBeVisible();
});

test('after a refused sign-in the focus is back on the button', async ({page}) => {
  await openApp(page, '/?tab=cont');
  await page.getByTestId('Auth/LoginButton').click();
  await visible(page, 'emailField').fill('ana@example.com');
  await visible(page, 'passwordField').fill('Gresita123!');
  await visible(page, 'loginButton').press('Enter');
  // The loader holds the keys until it has faded.
  await expect(page.getByTestId('animatedLoader')).toHaveCount(0);
  await button(page, 'Inchide').press('Enter');
  await expect(visible(page, 'loginButton')).toBeFocused();
});

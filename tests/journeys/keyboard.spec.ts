/*
 * Follows the keyboard focus through listings, sheets, the sign-in and the store map. The tests
 * press keys and then ask which element has the focus, whether it has a telling name and whether
 * something covers it. A sheet takes the focus when it opens; when it closes, the focus goes back
 * to the element that opened it or on to the next screen. tabTo moves the focus step by step,
 * while press on a locator focuses its element first.
 */
import type {Page} from '@playwright/test';

import {button, expect, openApp, test, visible} from './fixture';
import {KNOWN_PRODUCTS} from '../../local-shop/world/catalogue/showcase';

/** What has the focus after so many presses of the Tab key. */
async function tabTo(page: Page, presses: number) {
  for (let press = 0; press < presses; press++) {
    await page.keyboard.press('Tab');
  }
  // The locator is evaluated at each use, so it follows the focus if that moves later.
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
  // Ten names or more are required, so that a listing that has not been drawn cannot pass.
  expect(names.length).toBeGreaterThan(9);
  // A Set drops duplicates, so equal sizes mean that no two buttons share a name.
  expect(new Set(names).size).toBe(names.length);
  // Whatever the Tab key reaches says what it is.
  await expect(page.locator('div[tabindex="0"]:not([role])')).toHaveCount(0);

  await visible(page, 'ProductsListing/Title').first().press('Enter');
  await expect(page.getByRole('heading', {level: 1}).filter({visible: true})).toBeFocused();
  await expect(visible(page, 'Product/AddToCart')).toBeEnabled();
  // The search button comes first.
  await expect(await tabTo(page, 2)).toHaveAccessibleName('Adauga in cos');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog', {name: 'Produsul a fost adaugat in cos'})).toBeVisible();
});

test('no bar covers what has the focus', async ({page}) => {
  // Runs inside the page, so it can use nothing from the surrounding test. It looks at the centre
  // of the focused element: with left 20 and width 100 the point is at x = 70. If the topmost
  // element there is the focused one or lies within it, the result is empty; otherwise it holds
  // the label or text. A centre outside the viewport gives null, for which contains() returns
  // false, so it is reported as covered too.
  const nameIfCovered = () => {
    const focused = document.activeElement!;
    const {left, width, top, height} = focused.getBoundingClientRect();
    const seen = document.elementFromPoint(left + width / 2, top + height / 2);
    return focused.contains(seen) ? [] : [focused.getAttribute('aria-label') ?? focused.textContent];
  };
  for (const path of ['/card-cadou', '/branduri']) {
    await openApp(page, path);
    await expect(page.getByRole('heading', {level: 1}).filter({visible: true})).toBeVisible();
    const covered: (string | null)[] = [];
    // Forty steps are collected before the assertion, so a failure lists every covered element met
    // on the way.
    for (let press = 0; press < 40; press++) {
      await page.keyboard.press('Tab');
      covered.push(...(await page.evaluate(nameIfCovered)));
    }
    expect(covered, path).toEqual([]);
  }
});

test('the focus goes along from the sheet to the cart, and from the e-mail to the password', async ({
  page,
}) => {
  await openApp(page, '/masini-de-spalat-rufe/cpl/');
  await visible(page, 'ProductsListing/AddToCart').first().press('Enter');
  const sheet = page.getByRole('dialog', {name: 'Produsul a fost adaugat in cos'});
  await sheet.waitFor({state: 'attached'});
  // While it slides in, the browser would scroll it up to show what gets the focus.
  await tabTo(page, 4);
  await visible(page, 'AddedToCart/SeeCart').press('Enter');
  await expect(sheet).toHaveCount(0);
  await expect(page.getByRole('heading', {name: 'Cosul tau'})).toBeFocused();

  await visible(page, 'Cart/Next').press('Enter');
  await visible(page, 'emailField').fill('ana@example.com');
  await visible(page, 'emailField').press('Enter');
  await expect(visible(page, 'passwordField')).toBeFocused();
});

test('the focus goes to the store whose marker was pressed, and stays with the one that became the favourite', async ({
  page,
}) => {
  await openApp(page, '/magazine');
  const marker = page.getByRole('button', {name: /^Velmar .*Pipera$/});
  await marker.press('Enter');
  await expect(page.getByRole('dialog', {name: /Pipera$/})).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(marker).toBeFocused();
  const farAway = page.getByRole('button', {name: /Copou$/});
  await farAway.focus();
  await expect(farAway).toBeInViewport();

  await openApp(page, `/x/cpd/${KNOWN_PRODUCTS.onDisplay}/`);
  await visible(page, 'Product/StoresStock').press('Enter');
  await visible(page, 'Stores/SetFavorite').press('Enter');
  await visible(page, 'messageAction').press('Enter');
  // The pressed button disappears, so the focus needs a new place: the store itself.
  await expect(visible(page, 'Stores/SetFavorite')).toHaveCount(0);
  await expect(visible(page, 'Stores/Bucureşti Pipera')).toBeFocused();
});

test('the page’s first press gets the focus back from its sheet', async ({page}) => {
  await openApp(page, `/x/cpd/${KNOWN_PRODUCTS.onDisplay}/`);
  const addToCart = visible(page, 'Product/AddToCart');
  await addToCart.press('Enter');
  await expect(page.getByRole('dialog', {name: 'Produsul a fost adaugat in cos'})).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(addToCart).toBeFocused();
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

test.describe('at 400 % zoom', () => {
  // A window of 1280 by 1024 pixels at 400 % zoom leaves 1280 / 4 = 320 by 1024 / 4 = 256.
  test.use({viewport: {width: 320, height: 256}});

  test('the bars scroll away, and a new screen begins at its top', async ({page}) => {
    await openApp(page, '/masini-de-spalat-rufe/cpl/');
    await expect(visible(page, 'ProductsListing/Title').first()).toBeVisible();
    await page.getByRole('button', {name: /^Sorteaza/}).scrollIntoViewIfNeeded();
    await expect(visible(page, 'Header/Search')).not.toBeInViewport();
    await visible(page, 'ProductsListing/Title').first().press('Enter');
    await expect(visible(page, 'Product/Name')).toBeAttached();
    // The product was opened from a scrolled listing; the search bar in view shows that the new
    // screen has not taken over that offset.
    await expect(visible(page, 'Header/Search')).toBeInViewport();
  });
});

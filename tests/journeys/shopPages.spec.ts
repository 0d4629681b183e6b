/*
 * Presses buttons and links inside web pages that the app shows in a frame, and checks how the app
 * reacts. A message for a known screen should replace the page, a guest should stay where an
 * account is needed, and Back should not return to a page that merely led on. StaticPage marks the
 * framed page, so its absence shows that the app's own screen has taken over.
 */
import type {Page} from '@playwright/test';

import {expect, openApp, signIn, test, visible} from './fixture';

/** Opens the page that has a button for each message, and presses one. */
async function tellApp(page: Page, message: string) {
  await openApp(page, '/punte/pag/');
  await page.frameLocator('iframe').getByRole('button', {name: message, exact: true}).first().click();
}

test('a page that has a screen in the app opens there', async ({page}) => {
  // It starts the app eight times.
  test.slow();
  await signIn(page, 'ana@example.com');
  for (const [pageName, title] of [
    ['account/orders', 'Comenzile mele'],
    ['account/order/offline', 'Detalii comanda'],
    ['account/login', 'Contul meu'],
    ['catalog/category', 'Telefoane mobile'],
    ['catalog/search', 'televizor'],
    ['shop/category', 'Telefoane mobile'],
    ['stores', 'Magazine'],
  ]) {
    await tellApp(page, pageName);
    // The second argument of expect names the page in a failure, which the loop would otherwise
    // leave unclear.
    await expect(page, pageName).toHaveTitle(`${title} - Velmar`);
    await expect(visible(page, 'StaticPage')).toHaveCount(0);
  }
});

test("a guest stays on a page for customers, whose buttons fill the app's own cart", async ({page}) => {
  // The message that opens the orders for a customer leaves a guest on the page.
  await tellApp(page, 'account/orders');
  await expect(visible(page, 'StaticPage')).toBeVisible();

  await page.frameLocator('iframe').getByRole('button', {name: 'productAddToWishlist'}).first().click();
  await expect(page.getByText(/^Trebuie sa fii autentificat/)).toBeVisible();

  // The second product is another seller's.
  await openApp(page, '/punte/pag/');
  await page.frameLocator('iframe').getByRole('button', {name: 'productAddToCart'}).nth(1).click();
  await expect(page.getByText('Produsul a fost adaugat in cos')).toBeVisible();
  await page.getByText('Continua', {exact: true}).click();
  await expect(visible(page, 'StaticPage')).toHaveCount(0);
  await expect(page.getByTestId('BasketTab')).toContainText('1');
});

test('Back skips the page that has led to a screen', async ({page}) => {
  await openApp(page, '/?tab=cont');
  // Builds the history the test needs: the account, the general information, then the page with
  // the link.
  for (const row of ['Informatii generale', 'Suport clienti']) {
    await page.getByText(row, {exact: true}).filter({visible: true}).click();
  }
  // A screen ignores presses while it is opening. Once the link has been followed, it is gone.
  const link = page.frameLocator('iframe').getByRole('link', {name: 'Magazinele noastre'});
  // Repeats the click until the screen has opened. The title is checked first, because after
  // arrival the link is gone and clicking would only run out of time; the short limits leave room
  // for further rounds.
  await expect(async () => {
    if ((await page.title()) !== 'Magazine - Velmar') {
      await link.click({timeout: 1000});
    }
    await expect(page).toHaveTitle('Magazine - Velmar', {timeout: 1000});
  }).toPass();
  // The first step back must reach 'Informatii generale' directly, without stopping at 'Suport
  // clienti', from which the link was followed.
  for (const title of ['Informatii generale', 'Contul meu']) {
    await page.goBack();
    await expect(page).toHaveTitle(`${title} - Velmar`);
  }
});

/*
 * Walks through the filters of a listing: choosing brands, removing one by its pill, deleting the
 * rest, and choosing one while the listing requests fail. The shown number of products tells
 * whether a filter applies. openFilters waits for the Apply button, so what follows works on the
 * opened screen.
 */
import type {Page} from '@playwright/test';

import {expect, openApp, test, visible} from './fixture';

const option = (page: Page, name: RegExp) => page.getByRole('checkbox', {name});

async function openFilters(page: Page) {
  await page
    .getByRole('button', {name: /^Filtreaza/})
    .filter({visible: true})
    .click();
  await expect(visible(page, 'Filters/Apply')).toBeVisible();
}

test('from the products tab to a filtered listing, and back to all of it', async ({page}) => {
  await openApp(page);
  const homeHeading = page.getByRole('heading', {name: 'Categorii'});
  await expect(homeHeading).toBeVisible();
  await page.getByTestId('ProductsTab').click();
  await expect(homeHeading).toBeHidden();
  await page.getByRole('button', {name: 'Telefoane și tablete'}).click();
  await page.getByRole('button', {name: 'Telefoane mobile'}).click();
  // The count of the unfiltered listing is kept as text; it must differ once a filter is applied
  // and return after the filters are deleted.
  const allProducts = await page.getByText(/^\d+ produse$/).textContent();

  await openFilters(page);
  await visible(page, 'Filters/Group/brand').click();
  await option(page, /^Apple/).click();
  await expect(option(page, /^Apple/)).toBeChecked();
  await option(page, /^Nordek/).click();
  await expect(option(page, /^Nordek/)).toBeChecked();
  await page.getByRole('button', {name: 'Aplica'}).click();

  // Pressing a pill removes its filter, and closing the screen keeps the changes.
  await page.getByRole('button', {name: 'Sterge filtrul Apple'}).click();
  await expect(page.getByRole('button', {name: 'Sterge filtrul Apple'})).toHaveCount(0);
  await page.getByRole('button', {name: 'Inchide'}).click();
  // Two brands were chosen and Apple's pill was removed, so one filter, Nordek, is left.
  await expect(page.getByRole('button', {name: /^Filtreaza\s*1 filtru$/})).toBeVisible();
  await expect(page.getByText(/^\d+ produse$/)).not.toHaveText(allProducts!);

  await openFilters(page);
  await visible(page, 'Filters/Delete').click();
  await visible(page, 'Filters/ConfirmDelete').click();
  await expect(visible(page, 'Filters/Delete')).toHaveCount(0);
  await visible(page, 'Filters/Apply').click();
  await expect(page.getByText(/^\d+ produse$/)).toHaveText(allProducts!);
});

test('a lost connection loses no choice', async ({page}) => {
  await openApp(page, '/telefoane/cpl/');
  await openFilters(page);
  await visible(page, 'Filters/Group/brand').click();
  const listing = /\/catalog\/category\//;
  // Aborting the listing requests imitates a lost connection: no options can be drawn, yet the
  // pill for Apple shows that the choice was kept.
  await page.route(listing, route => route.abort());
  await option(page, /^Apple/).click();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await page.getByRole('button', {name: 'Inapoi'}).click();
  await expect(page.getByRole('button', {name: 'Sterge filtrul Apple'})).toBeVisible();

  await page.unroute(listing);
  // With the route gone, opening the group again shows its options, with Apple still checked.
  await visible(page, 'Filters/Group/brand').click();
  await expect(option(page, /^Apple/)).toBeChecked();
});

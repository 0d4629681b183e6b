/*
 * Builds up a path from the home tab to a category listing and walks it back with the browser's
 * Back. Closing a sheet has to leave the listing's address in place, and after a reload the
 * remaining entries must still lead through the same pages.
 */
import type {Page} from '@playwright/test';

import {expect, openApp, test} from './fixture';

/**
 * Does not wait for a navigation to finish, so each call is followed by an assertion that waits
 * for the result.
 */
const goBack = (page: Page) => page.evaluate(() => history.back());

test("the browser's Back closes what lies over a page, then returns page by page, also after a reload", async ({
  page,
}) => {
  await openApp(page);
  await page.getByTestId('ProductsTab').click();
  await expect(page).toHaveURL(/tab=produse/);
  await page.getByTestId('SearchBar/Scanner').waitFor();
  await page.getByText('Telefoane și tablete').last().click();
  await page.getByText('Telefoane mobile').last().click();

  await page.getByText('Sorteaza').click();
  await expect(page.getByText('Pret crescator')).toBeVisible();
  await goBack(page);
  await expect(page.getByText('Pret crescator')).toBeHidden();
  await expect(page).toHaveURL(/\/telefoane\/cpl/);

  // The filters have the same address as the listing, so after a reload Back skips them.
  await page.getByText('Filtreaza').click();
  await expect(page.getByText('Inchide')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Sorteaza')).toBeVisible();
  await goBack(page);
  await expect(page).toHaveURL(/\/telefoane-tablete\/cpl/);
  await goBack(page);
  await expect(page).toHaveURL(/tab=produse/);
  await expect(page.getByTestId('ProductsTab')).toHaveAttribute('aria-selected', 'true');
  await goBack(page);
  await expect(page.getByTestId('HomeTab')).toHaveAttribute('aria-selected', 'true');
});

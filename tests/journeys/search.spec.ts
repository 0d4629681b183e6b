/*
 * Drives the search field by keyboard and pointer and follows the browser's address and history.
 * The tests check that a typed term arrives unaltered at the shop, that it is remembered, and
 * where Back leads after a listing or a product was opened from the search. Titles and addresses
 * are awaited before each Back, since a history entry exists only once its screen is open.
 */
import type {Page} from '@playwright/test';

import {expect, openApp, test, visible} from './fixture';

async function openSearch(page: Page) {
  // Depending on the layout the search starts from a field or from a button in the header. Just
  // one of them may be visible, or the click is refused as ambiguous.
  await visible(page, 'SearchBar/Field').or(visible(page, 'Header/Search')).click();
  await expect(visible(page, 'Search/Input')).toBeFocused();
}

test('a search with signs reaches the shop as it was typed, and is at hand the next time', async ({page}) => {
  const searches: string[] = [];
  page.on('request', request => {
    // Captures the term as it stands in the address, still encoded. For other requests exec gives
    // null, the empty array takes its place and term is undefined.
    const [, term] = /catalog\/search\/([^?]*)/.exec(request.url()) ?? [];
    if (term) {
      searches.push(term);
    }
  });
  await openApp(page);
  await openSearch(page);
  await page.keyboard.type('a&b/c?');
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(/\/cauta\?q=a%26b%2Fc%3F$/);
  await expect(page.getByText('a&b/c?').filter({visible: true}).first()).toBeVisible();
  // The set allows for repeated requests but for no second spelling. An unencoded question mark
  // would end the capture early and leave a term without its last sign.
  expect(new Set(searches)).toEqual(new Set(['a%26b%2Fc%3F']));

  await openSearch(page);
  await visible(page, 'Search/Clear').click();
  await expect(visible(page, 'Search/HistoryTerm')).toHaveText(['a&b/c?']);

  // The new listing replaces the one from which the search was opened.
  await page.keyboard.type('telefon');
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(/q=telefon$/);
  // One step back must already leave the search. If the second listing had been added instead of
  // replacing the first, the address would still contain cauta.
  await page.goBack();
  await expect(page).not.toHaveURL(/cauta/);
});

test('a suggested product opens with the keyboard alone, and once for a double tap', async ({page}) => {
  await openApp(page);
  await openSearch(page);
  await page.keyboard.type('apple');
  await expect(visible(page, 'Search/Product').first()).toBeVisible();
  // The arrow moves from the input to the first suggestion, so that Enter opens the product
  // instead of searching for the typed word.
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(/\/cpd\//);
  const firstProduct = page.url();

  await openSearch(page);
  await visible(page, 'Search/Product').nth(1).dblclick();
  await expect(page).not.toHaveURL(firstProduct);
  // If the double tap had opened the product twice, one step back would show it again instead of
  // the first product.
  await page.goBack();
  await expect(page).toHaveURL(firstProduct);

  // Back returns to the results from which the search was opened.
  await openSearch(page);
  await page.keyboard.type('telefon');
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(/q=telefon$/);
  await openSearch(page);
  await visible(page, 'Search/Product').first().click();
  await expect(page).toHaveURL(/\/cpd\//);
  await page.goBack();
  await expect(page).toHaveURL(/q=telefon$/);
});

test('search results keep their categories after a reload', async ({page}) => {
  await openApp(page);
  await openSearch(page);
  await page.keyboard.type('telefon');
  await page.keyboard.press('Enter');
  // Romanian puts 'de' before the noun for larger numbers, so both '12 produse' and '25 de
  // produse' match.
  const category = page
    .getByRole('button', {name: /^Telefoane mobile\s*\d+ (de )?produse$/})
    .filter({visible: true});
  await expect(category).toBeVisible();
  // A reload discards whatever the app held in memory, so the categories have to be obtained
  // again.
  await page.reload();
  await expect(category).toBeVisible();
});

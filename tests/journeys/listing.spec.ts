import type {Page} from '@playwright/test';

import {expect, openApp, test, visible} from './fixture';

const titles = (page: Page) => visible(page, 'ProductsListing/Title');

/** How far the listing in front is scrolled. */
const scrolled = (page: Page) => visible(page, 'ProductsListing/Products').evaluate(list => list.scrollTop);

async function scrollDown(page: Page, distance: number) {
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, distance);
}

/** The names of the products in sight, in the order of the list. */
const namesInSight = (page: Page) =>
  titles(page).evaluateAll(elements =>
    elements
      .map(element => ({element, name: element.textContent, place: element.getBoundingClientRect()}))
      .filter(({element, place}) =>
        element.contains(document.elementFromPoint(place.left + 1, place.top + 1)),
      )
      .sort((first, second) => first.place.top - second.place.top || first.place.left - second.place.left)
      .map(({name}) => name),
  );

const openCategory = (page: Page, name: string) =>
  page.getByRole('button', {name, exact: true}).filter({visible: true}).click();

async function openPhones(page: Page) {
  await openApp(page);
  await page.getByTestId('ProductsTab').click();
  await openCategory(page, 'Telefoane și tablete');
  await openCategory(page, 'Telefoane mobile');
}

test('a sorted, filtered listing stays in its place behind a product, and is undone step by step', async ({
  page,
}) => {
  await openPhones(page);
  const count = page.getByText(/^\d+ produse$/);
  const allProducts = await count.textContent();

  await page.getByRole('button', {name: /^Sorteaza/}).click();
  await page.getByRole('radio', {name: 'Pret descrescator'}).click();
  await expect(page.getByRole('button', {name: /^Sorteaza\s*pret descrescator$/})).toBeVisible();
  await page.getByRole('checkbox', {name: 'Super reduceri'}).click();
  await expect(count).not.toHaveText(allProducts!);

  await expect(async () => {
    await scrollDown(page, 700);
    await expect.poll(() => scrolled(page), {timeout: 1000}).toBeGreaterThanOrEqual(700);
  }).toPass();
  const place = await scrolled(page);
  const [product] = await namesInSight(page);
  await titles(page).getByText(product, {exact: true}).click();
  await expect(page).toHaveURL(/\/cpd\//);
  await page.goBack();
  await expect(page).toHaveURL(/\/telefoane\/cpl/);
  expect(await scrolled(page)).toBe(place);

  await page.goBack();
  await expect(count).toHaveText(allProducts!);
  await expect.poll(() => scrolled(page)).toBe(0);
  await page.goBack();
  await expect(page.getByRole('button', {name: /^Sorteaza\s*cele mai vandute$/})).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/\/telefoane-tablete\/cpl/);
  await page.goBack();
  await expect(page).toHaveURL(/tab=produse/);
});

test('a double tap opens one category', async ({page}) => {
  await openApp(page);
  await page.getByTestId('ProductsTab').click();
  await page.getByRole('button', {name: 'Telefoane și tablete'}).dblclick({delay: 60});
  // It stands where the tap was.
  await expect(page.getByRole('button', {name: 'Telefoane mobile'})).toBeVisible();
  await openCategory(page, 'Tablete și e-readere');
  await expect(page).toHaveURL(/\/tablete\/cpl/);
});

test('up from a listing the shopper meets each category once', async ({page}) => {
  await openPhones(page);
  await openCategory(page, 'Smartphone');
  await expect(page).toHaveURL(/\/smartphone\/cpl/);
  await visible(page, 'ProductsListing/Breadcrumb').click();
  for (const place of [/\/telefoane\/cpl/, /\/telefoane-tablete\/cpl/]) {
    await expect(page).toHaveURL(place);
    await visible(page, 'Header/Back').click();
  }
  await expect(page).toHaveURL(/tab=produse/);
});

test('a page that failed while scrolling comes with the next try, and no product is missed', async ({
  page,
  shop,
}) => {
  const pages: string[] = [];
  const names: string[] = [];
  page.on('response', async response => {
    const asked = new URL(response.url()).searchParams.get('page');
    if (asked) {
      pages.push(`${asked}: ${response.status()}`);
      if (response.ok()) {
        names.push(...(await response.json()).products.map(({name}: {name: string}) => name));
      }
    }
  });
  shop.controls.switchOn({
    name: 'second page',
    path: 'page=2',
    times: 2,
    effect: {refuseWith: 500, body: {message: 'Eroare interna'}},
  });
  await openApp(page, '/raftul-lung/cpl/');
  await expect(page.getByText('1000 produse')).toBeVisible();

  // The page is asked for ahead of the end, once more at the end, and then when the shopper wants it.
  const further = page.getByRole('button', {name: 'Incarca produse'});
  await expect(async () => {
    await scrollDown(page, 1500);
    await expect(further).toBeInViewport({timeout: 500});
  }).toPass();
  await further.click();
  const sights: string[] = [];
  await expect
    .poll(async () => {
      await scrollDown(page, 300);
      sights.push((await namesInSight(page)).join('|'));
      return pages;
    })
    .toContain('4: 200');
  sights.forEach(sight => expect(names.join('|')).toContain(sight));
  expect(pages).toEqual(['1: 200', '2: 500', '2: 500', '2: 200', '3: 200', '4: 200']);
});

import type {Page} from '@playwright/test';

import {expect, openApp, test} from './fixture';

const visible = (page: Page, testId: string) => page.getByTestId(testId).filter({visible: true});
const titles = (page: Page) => visible(page, 'ProductsListing/Title');

/** How far the listing in front is scrolled. */
const scrolled = (page: Page) => visible(page, 'ProductsListing/Products').evaluate(list => list.scrollTop);

async function scrollDown(page: Page, distance: number) {
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, distance);
}

test('a sorted, filtered listing stays in its place behind a product, and is undone step by step', async ({
  page,
}) => {
  await openApp(page, '/telefoane-tablete/cpl/');
  await page.getByRole('button', {name: 'Telefoane mobile'}).click();
  const count = page.getByText(/^\d+ produse$/);
  const allProducts = await count.textContent();

  await page.getByRole('button', {name: /^Sorteaza/}).click();
  await page.getByRole('radio', {name: 'Pret descrescator'}).click();
  await expect(page.getByRole('button', {name: /^Sorteaza\s*pret descrescator$/})).toBeVisible();
  await page.getByRole('checkbox', {name: 'Super reduceri'}).click();
  await expect(count).not.toHaveText(allProducts!);

  await expect(async () => {
    await scrollDown(page, 700);
    expect(await scrolled(page)).toBeGreaterThan(500);
  }).toPass();
  const place = await scrolled(page);
  const product = titles(page).nth(4);
  await product.click();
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
});

test('a page that failed while scrolling comes with the next try, and no product is missed', async ({
  page,
  shop,
}) => {
  await openApp(page, '/raftul-lung/cpl/');
  await expect(page.getByText('1000 produse')).toBeVisible();
  shop.controls.switchOn({
    name: 'second page',
    path: 'page=2',
    times: 1,
    effect: {refuseWith: 500, body: {message: 'Eroare interna'}},
  });
  const pages: string[] = [];
  page.on('response', response => {
    const asked = new URL(response.url()).searchParams.get('page');
    if (asked) {
      pages.push(`${asked}: ${response.status()}`);
    }
  });
  const further = page.getByRole('button', {name: 'Incarca produse'});
  await expect(async () => {
    await scrollDown(page, 1500);
    await expect(further).toBeInViewport({timeout: 500});
  }).toPass();
  await further.click();
  await expect(async () => {
    await scrollDown(page, 1500);
    expect(pages).toEqual(expect.arrayContaining(['3: 200']));
  }).toPass();
  expect(pages.slice(0, 3)).toEqual(['2: 500', '2: 200', '3: 200']);
});

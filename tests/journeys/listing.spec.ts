import type {Page} from '@playwright/test';

import {expect, openApp, test, visible} from './fixture';

const titles = (page: Page) => visible(page, 'ProductsListing/Title');

/** Scroll offset of the visible listing. */
const scrolled = (page: Page) => visible(page, 'ProductsListing/Products').evaluate(list => list.scrollTop);

async function scrollDown(page: Page, distance: number) {
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, distance);
}

/** The scroll offset of the visible listing once it no longer moves. */
async function restingPlace(page: Page) {
  let place = -1;
  await expect
    .poll(async () => {
      const earlier = place;
      place = await scrolled(page);
      return place === earlier;
    })
    .toBe(true);
  return place;
}

/** The names of the visible products, in the order of the list. */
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
  const place = await restingPlace(page);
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
  // It is at the position of the tap.
  await expect(page.getByRole('button', {name: 'Telefoane mobile'})).toBeVisible();
  await openCategory(page, 'Tablete și e-readere');
  await expect(page).toHaveURL(/\/tablete\/cpl/);
});

test('Back from a listing’s parent category opens each category above it once', async ({page}) => {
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

  // The page is prefetched, requested again at the end of the list, and then by the button.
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
  expect(pages.slice(0, 6)).toEqual(['1: 200', '2: 500', '2: 500', '2: 200', '3: 200', '4: 200']);
});

test('a catalogue and a category that could not be loaded come with a press', async ({page, shop}) => {
  const retry = async () => {
    const button = page.getByRole('button', {name: 'Reincearca'});
    await expect(button).toBeVisible();
    shop.controls.reset();
    await button.click();
  };
  const refuse = (path: string) =>
    shop.controls.switchOn({name: path, path, effect: {refuseWith: 500, body: {}}});
  refuse('category/tree');
  await openApp(page, '/?tab=produse');
  await retry();
  refuse('category/telefoane-tablete');
  await openCategory(page, 'Telefoane și tablete');
  await retry();
  await expect(page.getByRole('button', {name: 'Telefoane mobile'})).toBeVisible();

  await openApp(page, '/nu-exista/cpl/');
  await expect(page.getByRole('button', {name: 'Reincearca'})).toBeVisible();
});

test('promotions can be ticked while a further page is pending', async ({page, shop}) => {
  shop.controls.switchOn({name: 'second page', path: 'page=2', effect: {delayMilliseconds: 60_000}});
  let isPending = false;
  page.on('request', request => (isPending ||= request.url().includes('page=2')));
  await openPhones(page);
  await expect(async () => {
    await scrollDown(page, 100);
    expect(isPending).toBe(true);
  }).toPass();
  const count = page.getByText(/^\d+ produse$/);
  const allProducts = await count.textContent();
  await page.getByRole('checkbox', {name: 'Super reduceri'}).click();
  await expect(count).not.toHaveText(allProducts!);
});

test("Back undoes a link's filters, then its order, and then leaves", async ({page}) => {
  await openApp(page, '/telefoane/cpl/filtru/brand-3334/apple/order/price/dir/asc');
  const filters = (count: string) => page.getByRole('button', {name: new RegExp(`^Filtreaza\\s*${count}$`)});
  const order = (name: string) => page.getByRole('button', {name: new RegExp(`^Sorteaza\\s*${name}$`)});
  await expect(filters('1 filtru')).toBeVisible();
  await expect(order('pret crescator')).toBeVisible();
  // Before the first press, the browser's Back leaves a page without asking it.
  await page.keyboard.press('Tab');
  await page.goBack();
  await expect(filters('0 filtre')).toBeVisible();
  await expect(order('pret crescator')).toBeVisible();
  await page.goBack();
  await expect(order('cele mai vandute')).toBeVisible();
  await visible(page, 'Header/Back').click();
  await expect(page).toHaveURL(/tab=produse/);
});

test('a listing that another tab has replaced in the store starts at its top again', async ({page}) => {
  await openPhones(page);
  await expect(async () => {
    await scrollDown(page, 1500);
    expect(await scrolled(page)).toBeGreaterThan(1400);
  }).toPass();
  await page.getByTestId('HomeTab').click();
  await visible(page, 'SearchBar/Field').click();
  await expect(visible(page, 'Search/Input')).toBeFocused();
  await page.keyboard.type('laptop');
  await page.keyboard.press('Enter');
  await expect(titles(page).first()).toBeVisible();
  // The tab bar ignores presses just after it reappears. A second press on an open tab would leave the listing.
  await expect(async () => {
    await page.getByTestId('ProductsTab').click();
    await expect(page.getByRole('heading', {name: 'Telefoane mobile'})).toBeVisible({timeout: 3000});
  }).toPass();
  await expect(titles(page).first()).toBeInViewport();
  expect(await scrolled(page)).toBe(0);
});

test('a pull shows its indicator, and what gets the focus is never beneath the filter bar', async ({
  page,
}) => {
  await openPhones(page);
  await expect(titles(page).first()).toBeVisible();
  // A pull that begins while the screen still slides in misses the list.
  await expect(async () => {
    await page.mouse.move(200, 300);
    await page.mouse.down();
    await page.mouse.move(200, 500, {steps: 5});
    await page.mouse.up();
    await expect(visible(page, 'RefreshControl')).toBeVisible({timeout: 500});
  }).toPass();
  await expect(visible(page, 'RefreshControl')).toHaveCount(0);

  const filterBar = (await page.getByRole('button', {name: /^Sorteaza/}).boundingBox())!;
  await page.getByRole('checkbox', {name: 'Super reduceri'}).focus();
  for (let press = 0; press < 25; press += 1) {
    await page.keyboard.press('Tab');
    const bottom = await page.evaluate(() => {
      const {activeElement} = document;
      const isListed = activeElement?.closest('[data-testid="ProductsListing/Products"]');
      return isListed ? activeElement!.getBoundingClientRect().bottom : 0;
    });
    expect(bottom).toBeLessThanOrEqual(filterBar.y - 15);
  }
});

test('of two products added at once, the open sheet takes over the second one', async ({page}) => {
  const held: (() => void)[] = [];
  await page.route(/checkout\/cart\/item$/, async route => {
    await new Promise<void>(resolve => held.push(resolve));
    await route.continue();
  });
  const answer = async (number: number) => {
    await expect.poll(() => held.length).toBe(number);
    held[number - 1]();
  };
  await openApp(page, '/raftul-lung/cpl/');
  const add = visible(page, 'ProductsListing/AddToCart');
  await add.nth(0).click();
  await add.nth(1).click();
  const [first, second] = await titles(page).allTextContents();
  const sheet = page.getByRole('dialog', {name: 'Produsul a fost adaugat in cos'});
  await answer(1);
  await expect(sheet).toContainText(first);
  // Waits until the sheet stands still.
  await sheet.getByRole('button', {name: 'Continua'}).click({trial: true});
  await answer(2);
  await expect(sheet).toContainText(second);
  await sheet.getByRole('button', {name: 'Vezi cosul'}).click();
  await expect(page).toHaveURL(/cos-cumparaturi/);
  await expect(sheet).toHaveCount(0);
});

test('an address that begins with two slashes opens like one with a single slash', async ({page, shop}) => {
  await page.goto(`${shop.address}//telefoane/cpl/`);
  await expect(titles(page).first()).toBeVisible();
  await expect(page).toHaveURL(/:\d+\/telefoane\/cpl/);
});

/*
 * Checks the home page as a customer moves about it: banners lead to their pages, Back and tab
 * switches keep the scroll position, content arrives without shifting the layout, and mouse drags
 * refresh or turn the banners without opening them. The measuring helpers return rounded pixels,
 * so positions can be compared exactly before and after. Where loading matters, requests are held
 * back before the app opens and released in stages.
 */
import type {Page} from '@playwright/test';

import {expect, holdRequests, openApp, test} from './fixture';

const home = (page: Page) => page.getByTestId('HomePage');
const scrollOffset = (page: Page) => home(page).evaluate(element => Math.round(element.scrollTop));
/** Vertical position of the last large picture. */
const lastPicture = async (page: Page) => {
  const box = await page.getByTestId('CampaignBanner').boundingBox();
  return Math.round(box!.y);
};

test('banners lead to what they show, and the way back to where the page was', async ({page}) => {
  await openApp(page);
  await page.getByTestId('Banner/1').click();
  await expect(page).toHaveURL(/\/promo\/zilele-casei/);
  await page.goBack();

  const banner = page.getByTestId('ResealedBanner');
  // Scrolls as far as the press needs, once the campaign's page no longer covers the banner.
  await banner.click({trial: true});
  const scrolled = await scrollOffset(page);
  // Without a real scroll distance, the comparisons below would also pass for a page that jumped
  // back to its top.
  expect(scrolled).toBeGreaterThan(300);
  await banner.click();
  await expect(page).toHaveURL(/\/resigilate/);
  await page.goBack();
  await expect(banner).toBeVisible();
  expect(await scrollOffset(page)).toBe(scrolled);

  await page.getByTestId('FavoritesTab').click();
  await page.getByTestId('HomeTab').click();
  await expect(banner).toBeVisible();
  expect(await scrollOffset(page)).toBe(scrolled);
});

test('Back returns from a banner into another tab, over the first page of that tab', async ({page}) => {
  await openApp(page);
  // Scrolls the slider by one full width, which brings the second banner into view.
  await page.getByTestId('BannerSlider').evaluate(slider => (slider.scrollLeft = slider.clientWidth));
  await page.getByTestId('Banner/2').click();
  await expect(page).toHaveURL(/\/tv\/cpl/);
  await expect(page.getByText('Sorteaza')).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(page).toHaveURL(/tab=produse/);
  await page.evaluate(() => history.back());
  await expect(page.getByTestId('HomeTab')).toHaveAttribute('aria-selected', 'true');
});

test('banners, offers and pictures arrive without moving what is below them', async ({page}) => {
  // Both kinds of request must be held before the app opens; pictures and data have separate
  // releases, so the effect of each can be measured on its own.
  const showPictures = await holdRequests(page, /\/cdn\//);
  const answer = await holdRequests(page, /cms\/banners|category\/tree|catalog\/offers/);
  await openApp(page);
  await expect(page.getByTestId('CampaignBanner')).toBeAttached();
  await expect(page.getByTestId('Banner/1')).toBeHidden();
  // Measured while no banner is visible; this is the position the last picture must keep through
  // both releases.
  const waiting = await lastPicture(page);

  answer();
  for (const text of ['Categorii', 'Top Oferte', 'Promotii']) {
    await expect(page.getByText(text, {exact: true})).toBeAttached();
  }
  await expect(page.getByTestId('Banner/1')).toBeVisible();
  await expect(page.getByTestId('ShopBanner/1')).toBeVisible();
  expect(await lastPicture(page)).toBe(waiting);

  // Starts listening before the pictures are released, so that a quick response is not missed.
  const banner = page.waitForResponse(/\/cdn\/media\/banners/);
  showPictures();
  await banner;
  await expect(page.getByTestId('Banner/1').locator('img').first()).toBeVisible();
  expect(await lastPicture(page)).toBe(waiting);
});

test('a pull loads the banners anew, and opens nothing beneath it', async ({page}) => {
  await openApp(page);
  await page.getByTestId('Banner/1').hover({position: {x: 200, y: 100}});
  await page.mouse.down();
  await page.mouse.move(200, 200, {steps: 5});
  await page.mouse.move(200, 350, {steps: 5});
  // Banner/1 was already drawn when the pointer went to it, so its first loading is over; the wait
  // begins before the mouse button is let go.
  const banners = page.waitForRequest(/cms\/banners/);
  await page.mouse.up();
  await banners;
  await expect(page.getByTestId('RefreshControl')).toBeVisible();
  await expect(page.getByTestId('RefreshControl')).toBeHidden();
  await expect(page.getByTestId('Banner/1')).toBeVisible();
});

test('the mouse turns the banners like a finger, and opens none of them', async ({page}) => {
  await openApp(page);
  await page.getByTestId('Banner/1').hover({position: {x: 300, y: 100}});
  await page.mouse.down();
  await page.mouse.move(150, 150, {steps: 5});
  await page.mouse.up();
  const slider = page.getByTestId('BannerSlider');
  // The offset divided by the width counts banners, so 1 means that exactly one was turned;
  // polling waits until the slider has settled.
  await expect.poll(() => slider.evaluate(({scrollLeft, clientWidth}) => scrollLeft / clientWidth)).toBe(1);
  await expect(home(page)).toBeVisible();

  await page.getByTestId('Banner/2').click();
  await expect(page).toHaveURL(/\/tv\/cpl/);
});

test('a campaign takes over the start of the app; Back leads to the home page, where it stays away', async ({
  page,
  shop,
}) => {
  // Set before the app opens, as the campaign takes over at its start.
  shop.world.campaigns.takesOver = true;
  await openApp(page);
  await expect(page).toHaveURL(/\/promo/);
  await page.evaluate(() => history.back());
  await expect(home(page)).toBeVisible();

  await page.getByTestId('FavoritesTab').click();
  await page.getByTestId('HomeTab').click();
  await expect(home(page)).toBeVisible();
  await expect(page).not.toHaveURL(/\/promo/);
});

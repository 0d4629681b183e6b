/*
 * Checks the list of favourites and the hearts on product cards for a customer whose favourites
 * are set directly in the shop before the sign-in. One test pages through the list and removes an
 * entry; the other delays the first of two requests and expects both hearts to count.
 */
import {expect, openApp, signIn, test, visible} from './fixture';

test('favourites over three pages: one is removed on the third, and the badge follows', async ({
  page,
  shop,
}) => {
  const account = shop.world.accounts.findByEmail('ana@example.com')!;
  account.favourites = shop.world.catalogue.shelved.slice(0, 12).map(({sku}) => sku);
  await signIn(page, 'ana@example.com');
  await page.getByTestId('FavoritesTab').click();
  const cards = visible(page, 'ProductsListing/CardContainer');
  const more = page.getByText('Incarca produse');
  await expect(page.getByText('12 produse')).toBeVisible();
  await expect(cards).toHaveCount(5);
  await more.click();
  await expect(cards).toHaveCount(10);
  await more.click();
  await expect(cards).toHaveCount(12);
  await expect(more).toHaveCount(0);

  await visible(page, 'ProductsListing/Favorite').last().click();
  await expect(page.getByText('11 produse')).toBeVisible();
  // After the removal the list begins again with its first page, so two more presses give 5, 10
  // and then 11 cards.
  await expect(cards).toHaveCount(5);
  await more.click();
  await more.click();
  await expect(cards).toHaveCount(11);
});

test('of two hearts pressed one after the other, the shop may answer the first one last', async ({
  page,
  shop,
}) => {
  shop.world.accounts.findByEmail('ana@example.com')!.favourites = [];
  await signIn(page, 'ana@example.com');
  await openApp(page, '/raftul-lung/cpl/');
  let answerFirst: () => void = () => undefined;
  const firstAnswer = new Promise<void>(resolve => (answerFirst = resolve));
  // With times: 1 the first heart's request alone is held back; the second one passes, and its
  // heart is checked before answerFirst lets the first continue.
  await page.route(/wishlist\/item$/, route => firstAnswer.then(() => route.continue()), {times: 1});
  const hearts = visible(page, 'ProductsListing/Favorite');
  await hearts.nth(0).click();
  await hearts.nth(1).click();
  await expect(hearts.nth(1)).toHaveAttribute('aria-pressed', 'true');
  answerFirst();
  await expect(hearts.nth(0)).toHaveAttribute('aria-pressed', 'true');
  await expect(page.getByTestId('FavoritesTab')).toContainText('2');
});

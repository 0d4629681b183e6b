import {expect, signIn, test, visible} from './fixture';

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
  await expect(cards).toHaveCount(5);
  await more.click();
  await more.click();
  await expect(cards).toHaveCount(11);
});

/*
 * Walks a shopper from a phone listing through the buy-back questions to an accepted offer, then
 * compares the two trade-in records the shop received, the estimate and its acceptance.
 */
import {expect, openApp, test, visible} from './fixture';

test('an old telephone is traded in from the page of a new one', async ({page, shop: {world, controls}}) => {
  controls.flags.buyBackConfig = true;
  await openApp(page, '/telefoane/cpl/');
  await visible(page, 'ProductsListing/Title').first().click();
  await visible(page, 'Product/BuyBack').click();
  await visible(page, 'BuyBack/Open').first().click();
  await visible(page, 'BuyBack/Search').fill('iphone 16');
  await visible(page, 'BuyBack/Device').click();
  for (const option of ['Zgârieturi fine', 'Da', 'Da, fără zgârieturi']) {
    await page.getByRole('radio', {name: option, exact: true}).click();
  }
  await expect(page.getByText(/^Poti primi pana la \d+ Lei/)).toBeVisible();
  // The estimate must be recorded on its own before the click on accept adds a second entry.
  await expect.poll(() => world.received.tradeIns).toHaveLength(1);
  await visible(page, 'BuyBack/Accept').click();
  await expect(page.getByRole('heading', {name: /prezinta-te cu codul BB-2027-0001/})).toBeVisible();
  // Newest comes first: the acceptance (status 1) precedes the estimate (status 0), and both must
  // carry the same price.
  const [accepted, estimated] = world.received.tradeIns as {offer_status: number; offer_price: number}[];
  expect([estimated.offer_status, accepted.offer_status]).toEqual([0, 1]);
  expect(accepted.offer_price).toBe(estimated.offer_price);
});

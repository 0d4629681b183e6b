/*
 * Covers two special purchases from a product page: a phone top-up, judged by the request it
 * sends, and a pack, judged by the message and the basket's count.
 */
import type {Page} from '@playwright/test';

import {expect, openApp, test, visible} from './fixture';

/**
 * Call it before the press and await it afterwards, since a request that has already left is not
 * seen.
 */
const nextCartItem = async (page: Page) =>
  (await page.waitForRequest(request => request.url().includes('/checkout/cart/item'))).postDataJSON();

test('a top-up goes into the cart with its option and its phone number', async ({page}) => {
  await openApp(page, '/x/cpd/REI1001/');
  const add = visible(page, 'Product/AddToCart');
  // The button stays disabled until an option and a phone number are given.
  await expect(add).toBeDisabled();
  await page.getByText('Alege', {exact: true}).click();
  await page.getByRole('radio', {name: /^10€/}).click();
  await visible(page, 'TopUp/Phone').fill('0722123456');

  const item = nextCartItem(page);
  await add.click();
  expect((await item).additional_data.zivuzer).toMatchObject({
    phone_number: '0722123456',
    zivuzer_recharge: 'DIRECT_RECHARGE',
  });
});

test('a pack of the product is bought whole', async ({page}) => {
  await openApp(page, '/x/cpd/MSR1001/');
  await visible(page, 'Product/AllPacks').click();
  await visible(page, 'addPromoPackToCart').last().click();
  await expect(page.getByText('Produsele au fost adaugate in cos')).toBeVisible();
  // A single press has to raise the basket's count to 2.
  await expect(page.getByTestId('BasketTab')).toContainText('2');
});

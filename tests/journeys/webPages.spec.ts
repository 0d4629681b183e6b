/*
 * Checks that the iframe's content follows the order in the path, not the url parameter.
 */
import {expect, test} from './fixture';

test('a link to pay an order again shows the shop’s page, whatever its query asks for', async ({page}) => {
  await page.goto('/plateste-comanda/a1?url=https://evil.example/');
  await expect(page.frameLocator('iframe').getByText('Comanda a1')).toBeVisible();
});

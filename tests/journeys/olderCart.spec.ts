import {expect, openApp, test, visible} from './fixture';
import {addItem} from '../../local-shop/families/cart/addItem';
import {cartAnswer, showCart} from '../../local-shop/families/cart/cartAnswers';
import {KNOWN_PRODUCTS} from '../../local-shop/world/catalogue/showcase';

test('with the remote flag the cart tab holds the older cart, which leads to who the shopper is', async ({
  page,
  shop: {world, controls},
}) => {
  controls.flags = {oldCart: true};
  const cart = world.carts.open(undefined, undefined);
  for (const sku of [KNOWN_PRODUCTS.everything, KNOWN_PRODUCTS.ordinary]) {
    addItem(cart, {sku, seller_id: 1, quantity: 1}, world);
  }
  cartAnswer(cart, world);
  await page.addInitScript(token => localStorage.setItem('velmarStorage.cartToken', token), cart.token);
  await openApp(page);
  await page.getByTestId('BasketTab').click();
  await expect(visible(page, 'BasketScreen')).toBeVisible();

  await visible(page, 'Cart/Plus').first().click();
  await expect(visible(page, 'Cart/Quantity').first()).toHaveText('2 buc');

  // The loader covers the cart until the change is through.
  await expect(page.getByTestId('animatedLoader')).toHaveCount(0);
  // Swipes the second line aside, which reveals the delete button.
  const line = await visible(page, 'removeElement').nth(1).boundingBox();
  const y = line!.y + line!.height + 20;
  await page.mouse.move(300, y);
  await page.mouse.down();
  await page.mouse.move(100, y, {steps: 20});
  await page.mouse.up();
  await visible(page, 'deleteItem').click();
  await visible(page, 'confirmRemoveElement').click();
  await expect(visible(page, 'Cart/Quantity')).toHaveCount(1);
  expect((await visible(page, 'Cart/Total').textContent())?.replace(/\D/g, '')).toBe(
    String(Math.round(showCart(cart, world).total * 100)),
  );

  await visible(page, 'Cart/Next').click();
  await expect(visible(page, 'emailField')).toBeVisible();
});

/*
 * Buys a gift card in the browser, settles its payment directly in the shop, takes the code from
 * the mail to the receiver and uses it twice: attached to the account, then applied to a cart with
 * a product. The order matters, since the mailbox is searched right after the payment is settled,
 * without waiting.
 */
import {confirmedNumber, nextStep, putIntoCart} from './checkoutSteps';
import {expect, openApp, signIn, test, visible} from './fixture';

test('a gift card is bought, its code attached to the account, and an order paid with it', async ({
  page,
  shop: {world},
}) => {
  await signIn(page, 'ana@example.com');
  await visible(page, 'Carduri cadou').click();
  await visible(page, 'Vouchers/BuyGiftCard').click();
  await expect(visible(page, 'buyerNameField')).toHaveValue('Ana Popescu');
  await visible(page, 'buyerMessageField').fill('La multi ani!');
  await visible(page, 'receiverNameField').fill('Maria');
  await visible(page, 'receiverEmailField').fill('maria@example.com');
  // Differs from the address above in its ending, so the first press of the button brings the
  // mismatch message instead of adding the card.
  await visible(page, 'receiverEmailConfirmField').fill('maria@example.ro');
  await visible(page, 'amountField').fill('250.5');
  // Pressing 300 replaces the typed 250.5, as the 300 Lei on the account confirm later.
  await visible(page, 'GiftCard/Value/300').click();
  await visible(page, 'GiftCard/AddToCart').click();
  await expect(page.getByText('E-mailurile nu coincid')).toBeVisible();
  await visible(page, 'receiverEmailConfirmField').fill('maria@example.com');
  await visible(page, 'GiftCard/AddToCart').click();

  await nextStep(page, 'CartScreen');
  await nextStep(page, 'CartBillingScreen');
  await visible(page, 'CartPaymentMethodsScreen')
    .getByRole('radio', {name: /^Transfer bancar/})
    .check();
  await nextStep(page, 'CartPaymentMethodsScreen');
  await visible(page, 'Summary/SendOrder').click();
  world.orders.settlePayment(await confirmedNumber(page), true);
  const {subject} = world.mailbox.sent.find(({to}) => to === 'maria@example.com')!;
  // The code is what follows the first colon and space in the subject: "a: b" gives "b".
  const code = subject.split(': ')[1];

  await openApp(page, '/?tab=cont');
  await visible(page, 'Carduri cadou').click();
  await visible(page, 'Vouchers/Code').fill(code);
  await visible(page, 'Vouchers/AddGiftCard').click();
  await expect(page.getByText('300 Lei', {exact: true})).toBeVisible();

  await putIntoCart(page);
  await page.goBack();
  await visible(page, 'Vouchers/Add').click();
  await visible(page, 'Vouchers/Code').fill(code);
  await visible(page, 'Vouchers/AddCode').click();
  await expect(visible(page, 'Vouchers/Applied')).toContainText('aplicate (1)');
});

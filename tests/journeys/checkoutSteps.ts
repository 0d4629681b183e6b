import type {Page} from '@playwright/test';

import {button, expect, visible} from './fixture';
import {KNOWN_PRODUCTS} from '../../local-shop/world/catalogue/showcase';

export const nextStep = (page: Page, step: string) => visible(page, step).getByTestId('Cart/Next').click();

/** Adds a product to the cart and opens the first checkout step. */
export async function putIntoCart(page: Page, product: string = KNOWN_PRODUCTS.everything) {
  await page.goto(`/cauta?q=${product}`);
  await page
    .getByRole('button', {name: /^Adauga in cos/})
    .first()
    .click();
  await button(page, 'Vezi cosul').click();
  await nextStep(page, 'CartScreen');
}

/** Continues from the delivery step to the summary. */
export async function choosePayment(page: Page, method: string) {
  await expect(visible(page, 'CartDeliveryScreen')).toContainText(/, RO/);
  await nextStep(page, 'CartDeliveryScreen');
  await visible(page, 'CartPaymentMethodsScreen')
    .getByRole('radio', {name: new RegExp(`^${method}`)})
    .first()
    .check();
  await nextStep(page, 'CartPaymentMethodsScreen');
  await expect(visible(page, 'SummaryPayment/PaymentMethod')).toHaveText(method);
}

/** The order's number on the confirmation. */
export async function confirmedNumber(page: Page): Promise<string> {
  await expect(visible(page, 'Order/Number')).toBeVisible();
  return (await visible(page, 'Order/Number').textContent())!.replace(/\D/g, '');
}

/*
 * Drives the checkout's delivery step in the browser and then compares the shop's own cart with
 * what was chosen there. openCheckout fills the cart directly in the local shop, signs the
 * customer in and stops at the delivery screen; the tests then pick home, foreign or store
 * delivery and go on to the payment heading. Because the shop runs inside the test process, the
 * cart object stays live and can be read after the browser is done. The last test follows a
 * refused address and an ended session instead.
 */
import type {Page} from '@playwright/test';

import {button, chooseDay, choosePlace, expect, signIn, test, visible} from './fixture';
import {addItem} from '../../local-shop/families/cart/addItem';
import {showCart} from '../../local-shop/families/cart/cartAnswers';
import {KNOWN_PRODUCTS} from '../../local-shop/world/catalogue/showcase';
import type {World} from '../../local-shop/world/World';

const way = (page: Page, name: string) => page.getByRole('radio', {name, exact: true}).first();
/**
 * A click throws when its locator matches several elements, so the last Next in the page is taken.
 */
const next = (page: Page) => visible(page, 'Cart/Next').last().click();

/** Signs a customer in and opens the first checkout step with one product in the cart. */
async function openCheckout(page: Page, world: World, email: string, sku: string) {
  // Filling the cart before the sign-in spares the visit to a product page, and the returned
  // object is the one the tests inspect at the end.
  const cart = world.carts.open(world.accounts.findByEmail(email)!.customer.id, undefined);
  addItem(cart, {sku, seller_id: 1, quantity: 1}, world);
  await signIn(page, email);
  await page.getByTestId('BasketTab').click();
  await next(page);
  await expect(visible(page, 'CartDeliveryScreen')).toBeVisible();
  return cart;
}

const expectPaymentStep = (page: Page) =>
  expect(page.getByRole('heading', {name: 'Informatii despre plata'}).first()).toBeVisible();

async function typeAddress(page: Page, street: string) {
  // Waits for both addresses: the delivery address slides in above the billing address.
  await expect(visible(page, 'AddressPreview/New')).toHaveCount(2);
  await visible(page, 'AddressPreview/New').first().click();
  await choosePlace(page, 'region', 'Cluj');
  await choosePlace(page, 'city', 'Turda');
  await visible(page, 'AddressForm/street').fill(street);
  await visible(page, 'AddressForm/Save').click();
}

test('home on a chosen day, to a new address, billed to a company', async ({page, shop: {world}}) => {
  const cart = await openCheckout(page, world, 'ana@example.com', KNOWN_PRODUCTS.everything);
  await visible(page, 'Delivery/Planned').click();
  // Planned delivery without a day is incomplete, so Next stays disabled until one is saved.
  await expect(visible(page, 'Cart/Next')).toBeDisabled();
  await visible(page, 'Delivery/Day').click();
  // The day comes from the shop's own answer for this cart rather than from a fixed date, so the
  // test does not depend on when it runs; the same string finds the calendar cell and is compared
  // with plannedDay below.
  const [day] = showCart(cart, world).planned_shipping!.additional_delivery_dates!;
  await chooseDay(page, day);
  await expect(visible(page, 'Delivery/Day')).toContainText('Modifica');
  await typeAddress(page, 'Str. Noua 7');
  await expect(visible(page, 'CartDeliveryScreen')).toContainText('Str. Noua 7, Cluj, Turda, RO');

  // The delivery address stands above the billing address, so the last saved preview is the
  // billing one.
  await visible(page, 'AddressPreview/Saved').last().click();
  await page.getByRole('radio', {name: /^Atelier Popescu SRL/}).click();
  await button(page, 'Continua').click();
  await next(page);
  await expectPaymentStep(page);
  expect(cart).toMatchObject({
    delivery: {method: 'internal', address: {street: 'Str. Noua 7'}, plannedDay: day},
    billing: {company: 'Atelier Popescu SRL'},
  });
});

test('abroad to a saved address, with the carrier of choice', async ({page, shop: {world, controls}}) => {
  // Both flags are set before openCheckout loads the app. With the billing screen switched on,
  // billing follows delivery on a screen of its own, which is why Next is pressed twice here
  // before the payment step.
  controls.flags.abroadDelivery = true;
  controls.flags.billingScreen = true;
  const cart = await openCheckout(page, world, 'ana@example.com', KNOWN_PRODUCTS.fixedDiscount);
  await way(page, 'Livrare in Europa').click();
  await visible(page, 'AddressPreview/Saved').click();
  await page.getByRole('radio', {name: /München/}).click();
  await button(page, 'Continua').click();
  await expect(visible(page, 'Cart/Next')).toBeDisabled();
  await page.getByRole('radio', {name: /^Express Worldwide/}).click();
  await next(page);
  await expect(visible(page, 'CartBillingScreen')).toContainText('Lindenstraße 7');
  await next(page);
  await expectPaymentStep(page);
  expect(cart.delivery).toMatchObject({
    method: 'abroad_delivery',
    carrierOffer: {productName: 'Express Worldwide'},
  });
});

test.describe('near the phone', () => {
  // The position lies in Cluj-Napoca, and the first store in the list is expected to be there.
  // These options hold for this group alone.
  test.use({geolocation: {latitude: 46.77, longitude: 23.6}, permissions: ['geolocation']});

  test('the nearest store comes first', async ({page, shop: {world}}) => {
    const cart = await openCheckout(page, world, 'cos@example.com', KNOWN_PRODUCTS.fixedDiscount);
    await way(page, 'Livrare in magazin').click();
    await visible(page, 'Stores/Select').first().click();
    await button(page, 'Aplica').click();
    await expect(visible(page, 'Delivery/Store')).toContainText('CLUJ-NAPOCA');
    await expect(visible(page, 'Delivery/Costs')).toContainText('Gratuit');
    await next(page);
    await expectPaymentStep(page);
    expect(cart.delivery?.method).toBe('ship_to_store');
  });
});

test('a phone that tells no position: a reservation in a store of the capital', async ({
  page,
  shop: {world},
}) => {
  const cart = await openCheckout(page, world, 'cos@example.com', KNOWN_PRODUCTS.fixedDiscount);
  await way(page, 'Rezervare in magazin').click();
  await visible(page, 'Stores/Select').first().click();
  await button(page, 'Aplica').click();
  await expect(visible(page, 'Delivery/Store')).toContainText('BUCUREŞTI');
  await next(page);
  await expectPaymentStep(page);
  expect(cart.delivery?.method).toBe('reservation');
});

test('an address that the shop refuses stays to be changed; an ended session leads to the cart', async ({
  page,
  shop: {world, controls},
}) => {
  await openCheckout(page, world, 'ana@example.com', KNOWN_PRODUCTS.fixedDiscount);
  controls.switchOn({
    name: 'refused',
    method: 'POST',
    path: 'checkout/cart/address',
    effect: {refuseWith: 400, body: {message: 'Nu livrăm pe această stradă.'}},
  });
  const refusal = page.getByText('Nu livrăm pe această stradă.');
  await typeAddress(page, 'Str. Pierduta 1');
  await expect(refusal).toBeVisible();
  await button(page, 'Inchide').click();
  // The refused address is still on the screen, and Next brings the same message as long as the
  // refusal is switched on.
  await next(page);
  await expect(refusal).toBeVisible();
  await button(page, 'Inchide').click();
  await expect(visible(page, 'CartDeliveryScreen')).toContainText('Str. Pierduta 1');

  // The refusal goes first, so that Next meets the ended session and not the 400 again.
  controls.switchOff('refused');
  world.sessions.endAll();
  await next(page);
  await expect(visible(page, 'CartDeliveryScreen')).toHaveCount(0);
  await expect(visible(page, 'CartScreen')).toBeVisible();
});

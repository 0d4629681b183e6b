/*
 * Walks a browser through signing in, registering, resetting a password and ordering for a client,
 * against a shop whose state the tests can also read directly. Three journeys open the sign-in
 * form with openSignIn, and most passwords go in through sendCredentials. Where the page alone
 * can't prove an outcome, the tests look into shop.world: the cart held for an account, the mail
 * that was sent, the orders of a customer. Those reads don't retry, so each follows a wait for
 * something on the page.
 */
import type {Page} from '@playwright/test';

import {choosePayment, confirmedNumber, nextStep} from './checkoutSteps';
import {
  button,
  expect,
  holdRequests,
  openApp,
  platformCalls,
  signedInCustomer,
  signIn,
  signOut,
  test,
  visible,
} from './fixture';
import {PASSWORD} from '../../local-shop/world/people/people';
import type {World} from '../../local-shop/world/World';

/**
 * Hidden matches are dropped, so text on a screen that is present but not shown neither satisfies
 * a check nor makes the locator ambiguous.
 */
const text = (page: Page, name: string | RegExp) => page.getByText(name).filter({visible: true});

async function openSignIn(page: Page) {
  await openApp(page, '/?tab=cont');
  await page.getByTestId('Auth/LoginButton').click();
}

async function sendCredentials(page: Page, email: string, password = PASSWORD) {
  await visible(page, 'emailField').fill(email);
  await visible(page, 'passwordField').fill(password);
  await visible(page, 'loginButton').click();
}

/**
 * Reads the shop's own cart for the account instead of what the page shows. The account has to
 * exist: without one, the access to `customer` throws.
 */
const cartOf = ({world}: {world: World}, email: string) =>
  world.carts.open(world.accounts.findByEmail(email)!.customer.id, undefined);

/**
 * Waits for the confirmation, so a caller can load another page without cutting off the request.
 * The confirmation stays open, and the checkout test goes on from its "Vezi cosul" button.
 */
async function addToCart(page: Page) {
  await page.goto('/cauta?q=MSR1001');
  await page
    .getByRole('button', {name: /^Adauga in cos/})
    .first()
    .click();
  await expect(text(page, 'Produsul a fost adaugat in cos')).toBeVisible();
}

test('a wrong password keeps the form, the right one leads back to the account, and a way out', async ({
  page,
}) => {
  await openSignIn(page);
  await sendCredentials(page, 'ana@example.com', 'gresita');
  await expect(text(page, 'E-mail sau parolă incorectă.')).toBeVisible();
  await button(page, 'Inchide').click();
  await expect(visible(page, 'emailField')).toHaveValue('ana@example.com');

  await visible(page, 'passwordField').fill(PASSWORD);
  // Enter in the password field has to submit the form just as the button does.
  await visible(page, 'passwordField').press('Enter');
  await expect(signedInCustomer(page)).toContainText('Ana');
  // The spread turns localStorage into a plain object that can be returned from the browser.
  // Neither its entries nor the address may contain the password in Base64.
  expect(JSON.stringify(await page.evaluate(() => [{...localStorage}, location.href]))).not.toContain(
    Buffer.from(PASSWORD).toString('base64'),
  );

  await signOut(page);
  const calls = await platformCalls(page, 'analytics');
  // The list is compared whole and in order: one id at the sign-in, then null at the sign-out. The
  // refused attempt before them must not have set a user.
  expect(calls.filter(({call}) => call === 'setUserId').map(({args}) => args[0])).toEqual([
    expect.any(String),
    null,
  ]);
});

test('a sign-in with an SMS code: a wrong one, an expired one, a new one', async ({page}) => {
  // The clock has to be replaced before the app loads, so that the countdown runs on timers that
  // runFor can advance.
  await page.clock.install();
  await openSignIn(page);
  await sendCredentials(page, 'sms@example.com');
  await expect(text(page, /^Pentru a pastra siguranta contului tau/)).toBeVisible();
  await visible(page, 'smsCodeField').fill('000000');
  await button(page, 'Verifica').click();
  await expect(visible(page, 'Login/CodeError')).toBeVisible();
  // The seconds are left open because the clock keeps running while the earlier steps are carried
  // out.
  await expect(text(page, /^Codul SMS expira in: 4 minute si \d+ de secunde$/)).toBeVisible();

  // The countdown showed at most 4 minutes and 59 seconds, which is 299 seconds, so 302 seconds
  // carry it past its end.
  await page.clock.runFor(302_000);
  await button(page, 'Retrimite cod').click();
  await expect(visible(page, 'Login/CodeError')).toHaveCount(0);
  // A new code can be typed once the shop has sent it.
  await expect(button(page, 'Verifica')).toBeVisible();
  await visible(page, 'smsCodeField').fill('123456');
  await button(page, 'Verifica').click();
  await expect(signedInCustomer(page)).toContainText('Ioana');
});

test('a new account: every field is wrong once, and nothing that was typed is lost', async ({page}) => {
  await openApp(page, '/?tab=cont');
  await page.getByTestId('Auth/CreateAccountButton').click();
  await visible(page, 'registerButton').click();
  // Sending the empty form marks seven inputs at once, one more than the text fields listed below,
  // and moves the focus to the first name.
  await expect(text(page, 'Acest camp este obligatoriu')).toHaveCount(7);
  await expect(visible(page, 'firstNameField')).toBeFocused();

  // The order matters for the last two rows: the confirmation is compared with the password
  // already filled in, and "Parola9!" differs from "Parolă9!" by one letter only. Without a
  // message, just the invalid mark is checked. The right e-mail is well formed but already has an
  // account, so the first complete form is still refused.
  const fields: [testId: string, wrong: string, message: string | undefined, right: string][] = [
    ['firstNameField', 'Io', 'Acest camp trebuie sa contina minimum 3 caractere', 'Ioan'],
    [
      'lastNameField',
      'Pop!',
      'Foloseste doar caractere alfanumerice, diacritice romanesti, - si spatiu',
      'Pop',
    ],
    ['emailField', 'ana@', 'Introdu un email valid', 'ana@example.com'],
    ['mobileField', '0722', 'Introdu un numar de telefon valid', '0722 333 444'],
    ['passwordField', 'parola', undefined, 'Parolă9!'],
    ['passwordConfirmField', 'Parola9!', 'Parola introdusa nu corespunde cu parola initiala', 'Parolă9!'],
  ];
  for (const [testId, wrong, message, right] of fields) {
    const field = visible(page, testId);
    await field.fill(wrong);
    // The mark has to appear and disappear on typing alone, as nothing is submitted inside this
    // loop.
    await expect(field).toHaveAttribute('aria-invalid', 'true');
    if (message) {
      await expect(text(page, message)).toBeVisible();
    }
    await field.fill(right);
    await expect(field).not.toHaveAttribute('aria-invalid', 'true');
  }
  await visible(page, 'acceptTerms').click();
  await visible(page, 'registerButton').click();
  await expect(text(page, 'Există deja un cont cu această adresă de e-mail.')).toBeVisible();
  await button(page, 'Inchide').click();

  // Only the e-mail is replaced. The second attempt can succeed only if the other values and the
  // accepted terms outlasted the refusal.
  await visible(page, 'emailField').fill('ioan.pop@example.com');
  await visible(page, 'registerButton').click();
  await expect(text(page, 'Contul a fost inregistrat cu success!')).toBeVisible();
  await expect(visible(page, 'registerButton')).toHaveCount(0);
  // The sign-in form takes over the new e-mail, while the password has to be typed again.
  await expect(visible(page, 'emailField')).toHaveValue('ioan.pop@example.com');
  await visible(page, 'passwordField').fill('Parolă9!');
  await visible(page, 'loginButton').click();
  await expect(signedInCustomer(page)).toContainText('Ioan');
});

test('a forgotten password: the link of the e-mail sets a new one, once, and a guest keeps the cart', async ({
  page,
  shop,
}) => {
  await openSignIn(page);
  await visible(page, 'emailField').fill('ana@example.com');
  await visible(page, 'Login/ForgotPasswordButton').click();
  await expect(visible(page, 'RecoverPass/EmailInput')).toHaveValue('ana@example.com');
  await visible(page, 'RecoverPass/RecoverPasswordButton').click();
  await expect(text(page, /^Ți-am trimis un e-mail la ana@example.com/)).toBeVisible();
  await button(page, 'Inchide').click();
  await expect(visible(page, 'RecoverPass/EmailInput')).toHaveCount(0);

  await addToCart(page);
  // Following the link loads the app afresh, so the guest's cart has to survive a full page load
  // as well as the sign-in.
  await page.goto(shop.world.mailbox.sent[0].link);
  // Run twice with the same link: first while it is new, then after it has been used.
  const setPassword = async () => {
    await visible(page, 'passwordField').fill('Alta-parola1');
    await visible(page, 'passwordConfirmField').fill('Alta-parola1');
    await visible(page, 'ResetPassword/Send').click();
  };
  await setPassword();
  await expect(text(page, /^Ti-ai setat noua parola\./)).toBeVisible();
  await button(page, 'Login').click();
  await sendCredentials(page, 'ana@example.com', 'Alta-parola1');
  await page.getByTestId('MyAccountTab').click();
  await expect(signedInCustomer(page)).toContainText('Ana');
  // The product was added before anyone signed in, so this line can only have come over from the
  // guest's cart.
  expect(cartOf(shop, 'ana@example.com').lines).toHaveLength(1);

  await page.goto(shop.world.mailbox.sent[0].link);
  await setPassword();
  // On the second use a message has to be closed, and the form stays behind it with what was
  // typed.
  await expect(button(page, 'Inchide')).toBeVisible();
  await expect(visible(page, 'passwordField')).toHaveValue('Alta-parola1');
});

test('a guest with a cart signs in at the checkout and keeps it', async ({page, shop}) => {
  await addToCart(page);
  await button(page, 'Vezi cosul').click();
  await button(page, 'Pasul urmator').click();
  await visible(page, 'emailField').fill('nou@example.com');
  await button(page, 'Pasul urmator').click();
  await visible(page, 'passwordField').fill(PASSWORD);
  await button(page, 'Pasul urmator').click();
  // The password field goes once the sign-in is through. The cart is read only then, because the
  // next check looks just once.
  await expect(visible(page, 'passwordField')).toHaveCount(0);
  expect(cartOf(shop, 'nou@example.com').lines).toHaveLength(1);
});

test('an agent gives up a slow search for a client: the order is the next client’s', async ({page, shop}) => {
  await signIn(page, 'agent@example.com');
  await page.goto('/cauta?q=MSR1001');
  // Requests are held from here on, so this has to come before the press that causes them. The
  // returned function lets the answers through.
  const answerFavourites = await holdRequests(page, /wishlist\/all/);
  await page
    .getByRole('button', {name: /^Adauga la favorite/})
    .first()
    .click();
  await page
    .getByRole('button', {name: /^Adauga in cos/})
    .first()
    .click();
  await button(page, 'Vezi cosul').click();
  await nextStep(page, 'CartScreen');
  const findClient = await holdRequests(page, /customerByPhone\/0723000001/);
  const identify = async (telephone: string) => {
    await visible(page, 'mobileField').fill(telephone);
    await button(page, 'Pasul urmator').click();
  };
  await identify('0723000001');
  const loader = page.getByTestId('animatedLoader');
  await expect(loader).toBeVisible();
  // The loader blocks Back, but any response ends it.
  answerFavourites();
  await expect(loader).toHaveCount(0);
  await page.goBack();
  await nextStep(page, 'CartScreen');
  await identify('0722123456');
  await choosePayment(page, 'Numerar la livrare');
  // Listening starts before the answer is released, or the response could arrive unnoticed and the
  // wait would never end.
  const found = page.waitForResponse(/customerByPhone\/0723000001/);
  findClient();
  // The first client's answer is in before the order is sent. If it replaced the second client,
  // the order would end up with the wrong customer.
  await found;

  await visible(page, 'Summary/SendOrder').click();
  const number = await confirmedNumber(page);
  const {customer} = shop.world.accounts.findByEmail('ana@example.com')!;
  expect(shop.world.orders.of(customer.id)[0].order.increment_id).toBe(number);
});

/*
 * Takes customers through the settings of their account: name, e-mail, telephone, password,
 * devices, deletion, newsletter and gift cards. The page is driven like a customer would, while
 * the shop's world supplies what a customer gets elsewhere, such as the link in a mail, and shows
 * whether a change was really stored. The world also plays events outside the page, among them a
 * second device, sessions that end and an answer that gets lost.
 */
import type {Page} from '@playwright/test';

import {button, expect, openApp, signedInCustomer, signIn, test, visible} from './fixture';
import {SMS_CODE} from '../../local-shop/world/accounts/SmsCodes';
import {KNOWN_PEOPLE} from '../../local-shop/world/knownPeople';
import {PASSWORD} from '../../local-shop/world/people/people';

const NEW_PASSWORD = 'AltaParola9?';

test('a customer changes the name, and the e-mail by the link that the mail brings', async ({page, shop}) => {
  await signIn(page, 'ana@example.com');
  await visible(page, 'Informatii cont').click();
  await visible(page, 'firstNameField').fill('Ana-Maria');
  await visible(page, 'emailField').fill('ana.maria@example.com');
  await visible(page, 'Profile/Save').click();
  await expect(page.getByText(/Confirmă noua adresă/)).toBeVisible();
  // The name is changed at once, while the new e-mail still waits for its link to be opened.
  await expect(signedInCustomer(page)).toContainText('Ana-Maria');

  // Taken as the mail that the save above has caused, so that one has to stand first in the
  // mailbox.
  const {link} = shop.world.mailbox.sent[0];
  // The second visit shows that a link which has done its work still reports success, for instance
  // when the page is reloaded.
  for (let visits = 0; visits < 2; visits += 1) {
    await page.goto(link);
    await expect(page.getByText('Adresa de e-mail a fost modificată.')).toBeVisible();
  }
  await openApp(page, '/?tab=cont');
  await visible(page, 'Informatii cont').click();
  await expect(visible(page, 'emailField')).toHaveValue('ana.maria@example.com');
});

test('a code by SMS changes the telephone, and keeps what was typed beside it', async ({page, shop}) => {
  await signIn(page, 'neconfirmat@example.com');
  await visible(page, 'Informatii cont').click();
  // Typed but not saved. The check after the SMS code shows that confirming a telephone does not
  // reset this field.
  await visible(page, 'lastNameField').fill('Lupu-Marin');
  await visible(page, 'aliasField').fill('Carmen');
  // The two-step sign-in cannot be switched on while the account has no confirmed telephone; it is
  // pressed further down, once the number is confirmed.
  await expect(visible(page, 'Profile/TwoSteps')).toBeDisabled();
  await visible(page, 'Profile/ChangePhone').click();
  // The fields are looked up inside the dialog, so that those of the profile behind it cannot be
  // hit.
  const sheet = page.getByRole('dialog');
  await sheet.getByTestId('mobileField').fill('0722000333');
  await sheet.getByTestId('PhoneValidation/Send').click();
  await sheet.getByTestId('smsCodeField').fill(SMS_CODE);
  await sheet.getByTestId('PhoneValidation/Save').click();
  await expect(visible(page, 'Profile/Phone')).toHaveValue('0722000333');
  await expect(visible(page, 'lastNameField')).toHaveValue('Lupu-Marin');

  await visible(page, 'Profile/TwoSteps').click();
  await visible(page, 'Profile/Save').click();
  await expect(page.getByText('Datele au fost salvate.')).toBeVisible();
  // Name, telephone and two-step sign-in were changed in different ways, so all three are read
  // back from the stored customer. The switch is stored as the number 1.
  expect(shop.world.accounts.customer(KNOWN_PEOPLE.unconfirmedPhone)).toMatchObject({
    last_name: 'Lupu-Marin',
    telephone: '0722000333',
    mfa_sms: 1,
  });
});

test('another password is taken only with the old one', async ({page, shop}) => {
  await signIn(page, 'nou@example.com');
  await visible(page, 'Informatii cont').click();
  await visible(page, 'Schimba parola').click();
  const save = visible(page, 'ChangePassword/Save');
  await visible(page, 'oldPasswordField').fill('Gresita1!');
  await visible(page, 'newPasswordField').fill(NEW_PASSWORD);
  // Only the beginning of the new password, so the two fields differ and saving stays disabled.
  // This is settled before anything is sent, unlike the wrong old password, which is reported only
  // after saving.
  await visible(page, 'passwordConfirmField').fill('AltaParola');
  await expect(save).toBeDisabled();
  await visible(page, 'passwordConfirmField').fill(NEW_PASSWORD);
  await save.click();
  await expect(page.getByText('Parola actuală nu este corectă.')).toBeVisible();
  // Only the old password is typed again: the form has to keep both copies of the new one after a
  // refusal, or the next save could not succeed.
  await visible(page, 'oldPasswordField').fill(PASSWORD);
  await save.click();
  await expect(page.getByText('Ti-ai setat noua parola.')).toBeVisible();
  await button(page, 'Inchide').click();
  await expect(signedInCustomer(page)).toBeVisible();
  expect(shop.world.accounts.find(KNOWN_PEOPLE.newcomer)?.password).toBe(NEW_PASSWORD);
});

test('a device that is signed out in the account loses its session', async ({page, shop}) => {
  await signIn(page, 'ana@example.com');
  // A second session for the same customer, made in the world as if from another device. Its
  // unusual system name makes sure that the texts and the button below belong to it and not to the
  // browser running the test. The token is kept to look the session up at the end.
  const token = shop.world.sessions.signIn(KNOWN_PEOPLE.regular, {
    client_type: 'web',
    os_name: 'Plan 9',
    ip: '::1',
  });
  await visible(page, 'Dispozitivele mele').click();
  await expect(page.getByText('Activ acum')).toBeVisible();
  await page.getByRole('button', {name: /^Deconectare Plan 9/}).click();
  await expect(page.getByText('Plan 9')).toBeHidden();
  // The row disappearing is not enough: the token itself must no longer lead to a customer.
  expect(shop.world.sessions.customer(token)).toBeUndefined();
});

test('the account goes by the link of a mail, and nobody is signed in any more', async ({page, shop}) => {
  await signIn(page, 'nou@example.com');
  await visible(page, 'Informatii cont').click();
  await visible(page, 'Sterge contul').click();
  await button(page, 'Sterge cont').click();
  await expect(page.getByText('Un email de confirmare a fost trimis')).toBeVisible();
  await button(page, 'Inchide').click();
  // Asking for the deletion changes nothing yet, so the customer has to be signed in until the
  // link is opened.
  await expect(signedInCustomer(page)).toBeVisible();

  const {link} = shop.world.mailbox.sent[0];
  // On the second visit the account is already gone, and the page still has to say that it was
  // deleted.
  for (let visits = 0; visits < 2; visits += 1) {
    await page.goto(link);
    await expect(page.getByText('Contul tău a fost șters.')).toBeVisible();
  }
  await openApp(page, '/?tab=cont');
  await expect(page.getByTestId('Auth/LoginButton')).toBeVisible();
});

test('a guest leaves the newsletter by its link', async ({page, shop}) => {
  await page.goto('/newsletter/dezabonare?email=ana@example.com');
  // The address in the link is not copied into the field, so the guest has to type it.
  await expect(visible(page, 'emailField')).toHaveValue('');
  // An address the shop does not know is refused first; the form must then accept another one.
  await visible(page, 'emailField').fill('nimeni@example.com');
  await visible(page, 'Newsletter/Leave').click();
  await expect(page.getByText('Cerere de dezabonare invalida!')).toBeVisible();
  await button(page, 'Inchide').click();
  await visible(page, 'emailField').fill('ana@example.com');
  await visible(page, 'Newsletter/Leave').click();
  await expect(page.getByText(/^Te-ai dezabonat cu succes/)).toBeVisible();
  await button(page, 'Inchide').click();
  await expect(page).toHaveURL(/\/home$/);
  // The stored subscription is checked as well, since the message alone would not show that the
  // newsletter stops.
  expect(shop.world.accounts.find(KNOWN_PEOPLE.regular)?.customer.subscriptions).toBe(false);
});

test.describe('a session that ends', () => {
  // Each entry pairs a row of the account with a press that needs the session on the screen behind
  // it. Either one, made after the session has ended, has to lead to the sign-in button.
  const screens: [row: string, press: (page: Page) => Promise<void>][] = [
    ['Informatii cont', page => visible(page, 'Profile/Save').click()],
    ['Dispozitivele mele', page => visible(page, 'Devices/SignOut').first().click()],
  ];
  for (const [row, press] of screens) {
    test(`closes "${row}"`, async ({page, shop}) => {
      await signIn(page, 'ana@example.com');
      // Both screens load something when they open, which would end the session before the press.
      const loaded = page.waitForResponse(
        answer =>
          answer.request().method() === 'GET' && answer.url().includes('customer-management/customer'),
      );
      await visible(page, row).click();
      await loaded;
      // One pattern serves both screens: the first text belongs to the account details, the second
      // to the devices. Seeing it means that the loaded answer has also been drawn.
      await expect(page.getByText(/^Schimba parola|^Activ acum/)).toBeVisible();
      // Ended only now, so that the press below is what discovers it.
      shop.world.sessions.endAll();
      await press(page);
      await expect(page.getByTestId('Auth/LoginButton')).toBeVisible();
    });
  }
});

test.describe('a gift card', () => {
  // The test reads the clipboard itself at the end, which the browser refuses without this
  // permission.
  test.use({permissions: ['clipboard-read', 'clipboard-write']});

  test('is attached by its code, once, though the answer gets lost', async ({page, shop}) => {
    await signIn(page, 'nou@example.com');
    await visible(page, 'Carduri cadou').click();
    // Limited to one request, so a further attempt gets its answer. The first may already have
    // attached the card, and the repetition must neither report the code as invalid nor attach it
    // a second time.
    shop.controls.switchOn({name: 'lost', path: 'gift-card', times: 1, effect: {loseAnswer: true}});
    // Typed in small letters on purpose: the card is listed, and later copied, as CADOU250.
    await visible(page, 'Vouchers/Code').fill('cadou250');
    await visible(page, 'Vouchers/AddGiftCard').click();
    await expect(page.getByText('250 Lei')).toBeVisible();
    await expect(page.getByText(/nu este valid/)).toBeHidden();
    // Counted in the world, where a card attached twice would show even if the page listed it
    // once.
    expect(shop.world.accounts.find(KNOWN_PEOPLE.newcomer)?.vouchers).toHaveLength(1);

    await button(page, 'Copiaza codul CADOU250').click();
    await expect(page.getByText('Codul cuponului a fost copiat cu succes.')).toBeVisible();
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('CADOU250');
  });
});

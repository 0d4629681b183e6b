import {button, expect, openApp, platformCalls, signIn, signOut, test, visible} from './fixture';

const EMAIL = 'ana@example.com';

test('the app’s look: dark, light, and as the system wants it, also after a reload', async ({page}) => {
  const textColour = () =>
    visible(page, 'Luminos')
      .getByText('Luminos')
      .evaluate(text => getComputedStyle(text).color);
  const openLooks = async () => {
    await openApp(page, '/?tab=cont');
    await visible(page, 'Setari').click();
    await visible(page, 'Aspect interfata').click();
  };
  await openLooks();
  const light = await textColour();

  await visible(page, 'Intunecat').click();
  await expect.poll(textColour).not.toBe(light);
  await openLooks();
  await expect(visible(page, 'Intunecat')).toBeChecked();
  expect(await textColour()).not.toBe(light);

  await page.emulateMedia({colorScheme: 'dark'});
  await visible(page, 'Luminos').click();
  await expect.poll(textColour).toBe(light);
  await visible(page, 'Aspect sistem').click();
  await expect(visible(page, 'Aspect sistem')).toBeChecked();
  await expect.poll(textColour).not.toBe(light);
});

test('newsletters and push notifications: each switch shows what the shop holds', async ({page, shop}) => {
  await signIn(page, EMAIL);
  const subscribed = (id: number) =>
    shop.world.accounts.findByEmail(EMAIL)!.newsletters.find(choice => choice.id === id)?.subscribed;
  await visible(page, 'Setari').click();
  await visible(page, 'Comunicare').click();

  const weekly = page.getByRole('switch', {name: 'Newsletter săptămânal cu promoții'});
  await weekly.click();
  await expect.poll(() => subscribed(2)).toBe(true);
  await expect(visible(page, 'Subscription/Busy')).toHaveCount(0);

  shop.controls.switchOn({
    name: 'refusal',
    method: 'PUT',
    path: 'customer-management/customer',
    effect: {refuseWith: 400, body: {message: 'Nu s-a putut salva.'}},
  });
  await weekly.click();
  await expect(page.getByText('Nu s-a putut salva.')).toBeVisible();
  await button(page, 'Inchide').click();
  await expect(weekly).toBeChecked();
  expect(subscribed(2)).toBe(true);

  await page.getByText('Setari de confidentialitate').click();
  await page.getByTestId('Consent/_MHCfDvtm').click();
  await button(page, 'Salveaza alegerea').click();
  const push = page.getByRole('switch', {name: 'Notificari active'});
  await expect(push).not.toBeChecked();
  await push.click();
  await expect(page.getByText(/^Pentru a primi notificari trebuie sa accepti/)).toBeVisible();
  await expect(push).not.toBeChecked();
  const calls = (await platformCalls(page, 'push')).map(({call}) => call);
  expect(calls.filter(call => call.startsWith('opt'))).toEqual(['optOut']);
});

test('wherever the session ends, the account’s start offers the sign-in', async ({page, shop: {world}}) => {
  const openEnded = async (row: string) => {
    world.sessions.endAll();
    await visible(page, row).click();
    await expect(visible(page, 'Auth/LoginButton'), row).toBeVisible();
  };
  for (const row of ['Adrese', 'Comenzile mele', 'Recenziile mele', 'Carduri de credit salvate']) {
    await signIn(page, EMAIL);
    await expect(visible(page, 'Account/ActiveOrders')).toBeVisible();
    await openEnded(row);
  }
  await signIn(page, EMAIL);
  await visible(page, 'Setari').click();
  await openEnded('Comunicare');
});

test('the client code, an active order, and the way out', async ({page}) => {
  await signIn(page, EMAIL);
  await visible(page, 'Account/ClientCode').click();
  await expect(page.getByTestId('Account/QrCode')).toBeVisible();
  await button(page, 'Inchide').click();
  await expect(page.getByTestId('Account/QrCode')).toHaveCount(0);
  await visible(page, 'Account/ActiveOrders').getByText('Detalii comanda').first().click();
  await expect(visible(page, 'Account')).toHaveCount(0);
  await page.goBack();
  await signOut(page);
  await expect(visible(page, 'Adrese')).toHaveCount(0);
});

test('after a week an order isn’t active any more, also in an app that stays open', async ({page}) => {
  await page.clock.install();
  await signIn(page, EMAIL);
  await expect(visible(page, 'Account/ActiveOrders')).toBeVisible();
  await page.clock.fastForward(8 * 24 * 60 * 60 * 1000);
  await page.getByTestId('HomeTab').click();
  await page.getByTestId('MyAccountTab').click();
  await expect(visible(page, 'Setari')).toBeVisible();
  await expect(visible(page, 'Account/ActiveOrders')).toHaveCount(0);
});

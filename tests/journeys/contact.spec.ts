import {button, expect, openApp, signIn, test, visible} from './fixture';

const photo = (name: string, bytes: number) => ({
  name,
  mimeType: 'image/jpeg',
  buffer: Buffer.alloc(bytes, 1),
});

test('a customer asks the shop about a store, with a photo that is too large at first', async ({
  page,
  shop,
}) => {
  await signIn(page, 'ana@example.com');
  await openApp(page, '/contact?feedback=1&store_name=Pipera');
  await expect(visible(page, 'fullNameField')).toHaveValue('Ana Popescu');

  for (const field of ['InteractionType', 'InteractionMotive', 'InteractionSubmotive']) {
    await visible(page, `Contact/${field}`).getByRole('button').click();
    await page.getByRole('radio').filter({visible: true}).first().click();
  }
  await visible(page, 'messageField').fill('Va rog sa ma ajutati cu televizorul');
  await visible(page, 'acceptTermsButton').click();

  for (const file of [photo('mare.jpg', 5_000_001), photo('mic.JPG', 100), photo('mic.jpg', 100)]) {
    const chooser = page.waitForEvent('filechooser');
    await visible(page, 'Photos/Add').click();
    await (await chooser).setFiles(file);
    if (file.name !== 'mic.jpg') {
      await button(page, 'Inchide').click();
    }
  }
  await expect(visible(page, 'Photos/Remove')).toBeVisible();

  await visible(page, 'Contact/Send').dblclick();
  await expect(page.getByText('Solicitarea ta a fost inregistrata!')).toBeVisible();
  expect(shop.world.received.incidents).toHaveLength(1);
  expect(shop.world.received.incidents[0]).toMatchObject({
    Subject: 'Va rog sa ma ajutati',
    origin: 'store_feedback',
    PhysicalStoreName: 'Pipera',
    Attachments: {Name: 'mic.jpg', Encoding: 'base64'},
  });
});

test('a guest asks to be called back', async ({page, shop}) => {
  await openApp(page, '/?tab=cont');
  await page.getByText('Vanzari telefonice').filter({visible: true}).click();
  await visible(page, 'fullNameField').fill('Ion Pop');
  await visible(page, 'emailField').fill('ion@example.com');
  await visible(page, 'phoneField').fill('0722');
  await expect(page.getByText('Introdu un numar de telefon valid')).toBeVisible();
  await visible(page, 'phoneField').fill('0722 123 456');
  await visible(page, 'messageField').fill('Zece frigidere');
  await expect(visible(page, 'TeleSales/Send')).toBeDisabled();
  await visible(page, 'acceptTermsButton').click();
  await visible(page, 'TeleSales/Send').click();
  await expect(page.getByText('Solicitarea ta a fost inregistrata!')).toBeVisible();
  expect(shop.world.received.incidents[0]).toMatchObject({
    Name: 'Ion Pop',
    Subject: 'Telesales',
    origin: 'telesales',
    InteractionSubmotive: null,
  });
  await expect(visible(page, 'fullNameField')).toHaveValue('');
});

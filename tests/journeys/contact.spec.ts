/*
 * Sends the contact form as a customer and the call-back form as a guest, then compares what the
 * shop received with what was typed. The photos are made in the test: two that the form turns down
 * and one real picture that it has to turn upright and strip of its notes.
 */
import type {Page} from '@playwright/test';

import {button, expect, openApp, signIn, test, visible} from './fixture';
import type {CrmIncident} from '../../src/models/content';

/**
 * Only the name, the type and the exact size are real here; the content is a repeated byte and no
 * picture.
 */
const photo = (name: string, bytes: number) => ({
  name,
  mimeType: 'image/jpeg',
  buffer: Buffer.alloc(bytes, 1),
});

/** A camera's photo of 40 × 20 pixels and 5 MB, whose EXIF data say that it is to be turned upright. */
async function cameraPhoto(page: Page) {
  const drawn = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), {width: 40, height: 20});
    return canvas.toDataURL('image/jpeg').split(',')[1];
  });
  const jpeg = Buffer.from(drawn, 'base64');
  const exif = 'ffe1 0022 457869660000 4d4d002a00000008 0001 0112 0003 00000001 0006 0000 00000000';
  // The notes go right behind the two bytes that open a JPEG. The zeros follow the picture's end,
  // where they add size without changing it, and make this file larger than the refused
  // "mare.jpg".
  const buffer = Buffer.concat([
    jpeg.subarray(0, 2),
    Buffer.from(exif.replaceAll(' ', ''), 'hex'),
    jpeg.subarray(2),
    Buffer.alloc(5_000_000),
  ]);
  return {name: 'mic.jpg', mimeType: 'image/jpeg', buffer};
}

/**
 * The browser decodes the picture, so the size is the one a viewer would see.
 */
const sizeOf = (page: Page, base64: string) =>
  page.evaluate(async content => {
    const picture = Object.assign(new Image(), {src: `data:image/jpeg;base64,${content}`});
    await picture.decode();
    return [picture.naturalWidth, picture.naturalHeight];
  }, base64);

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

  for (const file of [photo('mare.jpg', 5_000_001), photo('mic.JPG', 100), await cameraPhoto(page)]) {
    // The wait begins before the press, or the chooser could open before anyone listens.
    const chooser = page.waitForEvent('filechooser');
    await visible(page, 'Photos/Add').click();
    await (await chooser).setFiles(file);
    // The comparison is case-sensitive: "mic.JPG" has a message to close just like "mare.jpg", and
    // only the camera's photo is accepted.
    if (file.name !== 'mic.jpg') {
      await button(page, 'Inchide').click();
    }
  }
  await expect(visible(page, 'Photos/Remove')).toBeVisible();

  await visible(page, 'Contact/Send').dblclick();
  await expect(page.getByText('Solicitarea ta a fost inregistrata!')).toBeVisible();
  // The button was pressed twice, but one request may arrive.
  expect(shop.world.received.incidents).toHaveLength(1);
  expect(shop.world.received.incidents[0]).toMatchObject({
    Subject: 'Va rog sa ma ajutati',
    origin: 'store_feedback',
    PhysicalStoreName: 'Pipera',
    Attachments: {Name: 'mic.jpg', Encoding: 'base64'},
  });
  // The camera's notes, such as the place, aren't sent. The picture is upright without them.
  const [{Attachments}] = shop.world.received.incidents as CrmIncident[];
  const {file = ''} = Attachments ?? {};
  expect(Buffer.from(file, 'base64').includes('Exif')).toBe(false);
  // A quarter turn makes 20 × 40 of the drawn 40 × 20.
  expect(await sizeOf(page, file)).toEqual([20, 40]);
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
  // All the fields are filled in by now, so only the terms still hold the button back.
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
  // The form is emptied once the request has been sent.
  await expect(visible(page, 'fullNameField')).toHaveValue('');
});

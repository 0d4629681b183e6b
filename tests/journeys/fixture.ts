import {existsSync} from 'node:fs';
import {join, resolve} from 'node:path';

import {expect, test as base, type Page} from '@playwright/test';

import {buildServer} from '../../local-shop/server';
import {PASSWORD} from '../../local-shop/world/people/people';
import type {World} from '../../local-shop/world/World';
import {consentTemplates} from '../../src/platform/consent/templates';

type Shop = {address: string; world: World; controls: World['controls']};

type Fixtures = {
  /** True for the first start on a device, with consent sheet and welcome pages. */
  firstVisit: boolean;
  edition: 'velmar' | 'keldaro';
  /** True for the build that includes the component gallery. */
  withGallery: boolean;
  /** A separate local shop for each journey. */
  shop: Shop;
};

function webBuildOf({edition, withGallery}: Pick<Fixtures, 'edition' | 'withGallery'>): string {
  const setting = edition === 'velmar' ? process.env.WEB_BUILD : process.env.WEB_BUILD_KELDARO;
  const folder = resolve(
    withGallery ? join('dist', `${edition}-gallery`) : (setting ?? join('dist', edition)),
  );
  if (!existsSync(join(folder, 'index.html'))) {
    const command = `npm run build:web ${edition}${withGallery ? ' gallery' : ''}`;
    throw new Error(`No browser build in ${folder}. Run \`${command}\` first.`);
  }
  return folder;
}

export const test = base.extend<Fixtures>({
  firstVisit: [false, {option: true}],
  edition: ['velmar', {option: true}],
  withGallery: [false, {option: true}],

  shop: async ({edition, withGallery}, use) => {
    const server = buildServer({webBuild: webBuildOf({edition, withGallery})});
    const address = await server.listen({port: 0, host: '127.0.0.1'});
    await use({address, world: server.world, controls: server.world.controls});
    await server.close();
  },

  baseURL: async ({shop}, use) => use(shop.address),

  page: async ({page, firstVisit}, use) => {
    if (!firstVisit) {
      await page.addInitScript(templates => {
        if (!localStorage.getItem('welcome-presented')) {
          localStorage.setItem('welcome-presented', 'true');
          const consents = templates.map(templateId => ({templateId, status: true}));
          localStorage.setItem('consents', JSON.stringify(consents));
        }
      }, Object.values(consentTemplates));
    }
    const errors: Error[] = [];
    page.on('pageerror', error => errors.push(error));
    await use(page);
    expect(errors, 'errors thrown in the page').toEqual([]);
  },
});

/** Opens the app and waits until the shop is there. The path may lead to a screen that covers the tab bar. */
export async function openApp(page: Page, path = '/') {
  await page.goto(path);
  await expect(page.getByTestId('HomeTab')).toBeAttached();
}

/** The screens below the focused one stay in the page, and can be seen until the new one has slid over them. */
const ON_FOCUSED_SCREEN = ':not([aria-hidden="true"] *)';

/** Finds a visible element of the focused screen. */
export const visible = (page: Page, testId: string) =>
  page.getByTestId(testId).and(page.locator(ON_FOCUSED_SCREEN)).filter({visible: true});

export const button = (page: Page, name: string) =>
  page.getByRole('button', {name, exact: true}).filter({visible: true});

/** Opens the app and signs one of the shop's customers in. */
export async function signIn(page: Page, email: string) {
  await openApp(page, '/?tab=cont');
  await page.getByTestId('Auth/LoginButton').click();
  await visible(page, 'emailField').fill(email);
  await visible(page, 'passwordField').fill(PASSWORD);
  await visible(page, 'loginButton').click();
  await expect(signedInCustomer(page)).toBeVisible();
}

/** Signs out on the account tab. */
export async function signOut(page: Page) {
  await visible(page, 'Logout').click();
  await visible(page, 'messageAction').click();
  await expect(page.getByTestId('Auth/LoginButton')).toBeVisible();
}

/** The account tab's name of whoever is signed in. */
export const signedInCustomer = (page: Page) => visible(page, 'Account/Customer');

/** Chooses the county ("region") or the locality ("city") in the address form. */
export async function choosePlace(page: Page, field: 'region' | 'city', place: string) {
  await visible(page, `AddressForm/${field}`).getByRole('button').click();
  await page
    .getByPlaceholder(/^Cauta un judet|^Cauta o localitate/)
    .filter({visible: true})
    .fill(place);
  await page.getByRole('radio', {name: place, exact: true}).click();
}

/** Chooses a day in the calendar, which opens on today's month. The first days on offer may be in the next one. */
export async function chooseDay(page: Page, day: string) {
  const save = button(page, 'Salveaza');
  const shownDay = visible(page, `Calendar/${day}`);
  await expect(save).toBeVisible();
  await expect(async () => {
    // The day itself only turns the page where it stands at the end of the month before.
    const target = (await shownDay.isVisible()) ? shownDay : visible(page, 'Calendar/right');
    await target.click({timeout: 1000});
    await expect(save).toBeEnabled({timeout: 500});
  }).toPass();
  await save.click();
}

/** Simulates switching to another app and back. */
export const returnToForeground = (page: Page) =>
  page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', {value: state, configurable: true});
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

/** Keeps requests pending until the returned function is called. */
export async function holdRequests(page: Page, address: RegExp) {
  let release: () => void = () => undefined;
  const released = new Promise<void>(resolve => (release = resolve));
  await page.route(address, route => released.then(() => route.continue()));
  return release;
}

/** The app's calls of an outside service. */
export const platformCalls = (page: Page, service: string) =>
  page.evaluate(name => (globalThis.platformCalls ?? []).filter(call => call.service === name), service);

export {expect};

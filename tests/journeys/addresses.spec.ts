import type {Page} from '@playwright/test';

import {PASSWORD} from '../../local-shop/world/people/people';
import {expect, openApp, test, visible} from './fixture';

const button = (page: Page, name: string) =>
  page.getByRole('button', {name, exact: true}).filter({visible: true});
const other = (page: Page) => page.getByTestId('MyAddresses/other');

async function openAddresses(page: Page) {
  await openApp(page, '/?tab=cont');
  await page.getByTestId('Auth/LoginButton').click();
  await visible(page, 'emailField').fill('ana@example.com');
  await visible(page, 'passwordField').fill(PASSWORD);
  await visible(page, 'loginButton').click();
  await button(page, 'Adrese').click();
  await expect(other(page)).toBeVisible();
}

async function choose(page: Page, field: string, place: string) {
  await visible(page, `AddressForm/${field}`).getByRole('button').click();
  await page
    .getByPlaceholder(/^Cauta un judet|^Cauta o localitate/)
    .filter({visible: true})
    .fill(place);
  await page.getByRole('radio', {name: place, exact: true}).click();
}

test('an address is added with little typing, changed and deleted', async ({page}) => {
  await openAddresses(page);
  await visible(page, 'MyAddresses/Add').click();
  await expect(visible(page, 'AddressForm/first_name')).toHaveValue('Ana');
  await choose(page, 'region', 'Cluj');
  await choose(page, 'city', 'Turda');
  await visible(page, 'AddressForm/street').fill('Str. Noua 7');
  await visible(page, 'AddressForm/Save').click();
  await expect(other(page)).toContainText('Str. Noua 7, Cluj, Turda, RO');

  await other(page).getByTestId('MyAddresses/Edit').last().click();
  await visible(page, 'AddressForm/street').fill('Str. Noua 8');
  await visible(page, 'AddressForm/Save').click();
  await expect(other(page)).toContainText('Str. Noua 8');

  await other(page).getByTestId('MyAddresses/Delete').last().click();
  await expect(page.getByText('Esti sigur ca vrei sa stergi aceasta adresa?')).toBeVisible();
  await button(page, 'Sterge').last().click();
  await expect(page.getByText('Adresa a fost stearsa!')).toBeVisible();
  await expect(other(page)).not.toContainText('Str. Noua');
});

test('a company brings its data along by its fiscal code', async ({page, shop}) => {
  await openAddresses(page);
  await visible(page, 'MyAddresses/Add').click();
  await visible(page, 'AddressForm/Company').click();
  await visible(page, 'AddressForm/company_fiscal_code').fill('12345674');
  await visible(page, 'AddressForm/company_bank').fill('Banca Mea');
  await expect(visible(page, 'AddressForm/company')).toHaveValue('ATELIER POPESCU SRL');
  await visible(page, 'AddressForm/Save').click();
  await expect(other(page)).toContainText('ATELIER POPESCU SRL');
  expect(shop.world.accounts.findByEmail('ana@example.com')?.addresses.at(-1)).toMatchObject({
    company_fiscal_code: 'RO12345674',
    company_bank: 'Banca Mea',
    region: 'Bucureşti',
    city: 'BUCURESTI SECTOR 2',
  });
});

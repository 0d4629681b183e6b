import type {Page} from '@playwright/test';

import {button, choosePlace, expect, signIn, test, visible} from './fixture';

const other = (page: Page) => page.getByTestId('MyAddresses/other');

async function openAddresses(page: Page) {
  await signIn(page, 'ana@example.com');
  await button(page, 'Adrese').click();
  await expect(other(page)).toBeVisible();
}

test('an address is added with little typing, changed and deleted', async ({page}) => {
  await openAddresses(page);
  await visible(page, 'MyAddresses/Add').click();
  await expect(visible(page, 'AddressForm/first_name')).toHaveValue('Ana');
  await choosePlace(page, 'region', 'Cluj');
  await choosePlace(page, 'city', 'Turda');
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

test('the menu of an address opens at its button, however long the address is', async ({page, shop}) => {
  const [address] = shop.world.accounts.findByEmail('ana@example.com')?.addresses ?? [];
  Object.assign(address ?? {}, {street: 'Strada cu nume lung '.repeat(80), default_shipping: false});
  await openAddresses(page);
  await page.getByRole('button', {name: /^Seteaza ca adresa standard, Strada cu nume lung/}).click();
  await expect(visible(page, 'MyAddresses/DefaultShipping')).toBeInViewport({ratio: 1});
});

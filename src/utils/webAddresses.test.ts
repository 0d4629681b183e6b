import {getPageURL, isPublicAddress, isShopAddress, isUrl, isValidURL} from './webAddresses';

test.each([
  ['https://www.velmar.example/suport-clienti', true],
  ['https://velmar.example', true],
  ['HTTPS://WWW.VELMAR.EXAMPLE/x', true],
  ['https://notvelmar.example/x', false],
  ['https://velmar.example.evil.example/x', false],
  ['https://velmar.example@evil.example/x', false],
  ['https://evil.example/https://velmar.example/', false],
  ['https://evil.example\\@velmar.example/', false],
  ['mailto:ajutor@velmar.example', false],
])('%s lies on the shop’s own domain: %s', (address, expected) => {
  expect(isShopAddress(address)).toBe(expected);
});

test.each([
  ['ab.ro', true, false],
  ['vezi ab.ro acum', true, false],
  ['vezi x.ro acum', false, false],
  ['https://www.velmar.example/telefoane', true, true],
  ['ftp://ab.ro', true, true],
  ['//localhost:4400', false, true],
  ['https://ab.ro/a b', true, false],
  ['https://fara-punct', false, false],
  ['/telefoane/cpl/', false, false],
  ['shop/apple', false, false],
  ['Apple.COM', false, false],
  ['', false, false],
  [undefined, false, false],
])('%p holds an address: %p, is one: %p', (text, holds, is) => {
  expect(isUrl(text)).toBe(holds);
  expect(isValidURL(text)).toBe(is);
});

test('the address of a page of the shop', () => {
  expect(getPageURL('/despre-noi/')).toBe('https://www.velmar.example/despre-noi/');
});

test.each([
  ['https://www.alt-magazin.example/telefoane/vega-600?culoare=verde#pret', true],
  ['HTTPS://Magazin.Example/A', true],
  ['//magazin.ro', true],
  ['ftp://ana:parola@magazin.ro:8080/', true],
  ['https://preț_bun.magazin.ro.', true],
  ['https://223.255.0.254', true],
  ['https://172.32.0.1/p', true],
  ['magazin.ro/telefon', false],
  ['javascript://magazin.ro', false],
  ['https://magazin.ro/un telefon', false],
  ['https://magazin.ro:8', false],
  ['https://magazin.r', false],
  ['https://magazin.ro2', false],
  ['https://-magazin.ro', false],
  [`https://${'a'.repeat(65)}.ro`, false],
  ['https://localhost/p', false],
  ['https://192.168.1.4/p', false],
  ['https://172.16.0.1/p', false],
  ['https://10.0.0.1', false],
  ['https://224.0.0.1', false],
])('%s can be opened by everybody: %s', (address, expected) => {
  expect(isPublicAddress(address)).toBe(expected);
});

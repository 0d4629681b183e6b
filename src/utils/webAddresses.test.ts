import {getPageURL, isShopAddress, isUrl, isValidURL} from './webAddresses';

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

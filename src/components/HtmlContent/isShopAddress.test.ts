/*
 * Checks that the host alone decides: letter case and a leading www don't matter, while lookalike
 * hosts, a shop name before or after an @ sign and mail addresses are judged correctly.
 */
import {isShopAddress} from './isShopAddress';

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

/*
 * Checks that only codes with a shop domain yield a SKU, decoded from the second to last part
 * between slashes, and that malformed escapes give undefined.
 */
import {scannedSku} from './scannedSku';

test.each([
  ['https://www.velmar.example/telefon-auralis/cpd/1234/', '1234'],
  ['https://www.velmar.example/telefon-auralis/cpd/A%2F1/?utm_source=raft', 'A/1'],
  ['https://www.altmagazin.example/telefon/cpd/1234/', undefined],
  ['velmar.example', undefined],
  ['https://velmar.example', ''],
  ['https://velmar.example/%E0%A4%A/', undefined],
  ['', undefined],
])('the code "%s"', (code, sku) => expect(scannedSku(code)).toBe(sku));

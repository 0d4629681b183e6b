import {getStockText} from './stock';

const date = '2025-11-05 00:00:00';

test.each<[string, Parameters<typeof getStockText>]>([
  ['resigilat', [0, 1, undefined, true]],
  ['expus in magazin', [0, 1]],
  ['stoc epuizat', [0, 0]],
  ['in stoc', [1, 0]],
  ['expus in magazin', [1, 0, undefined, false, true]],
  ['in stoc furnizor', [2]],
  ['din 05.11.2025', [3, 0, date]],
  ['din 05.11.2025', [3, 0, '2025-11-5 00:00:00']],
  ['precomanda', [3, 0, date, false, false, true]],
  ['precomanda', [3]],
  ['expus in magazin', [4]],
  ['N/A', [7]],
])('stock text "%s" of %p', (text, stock) => expect(getStockText(...stock)).toBe(text));

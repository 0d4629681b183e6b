import {localitiesList} from '@/data/localitiesList';

import {nearestLocality} from './nearestLocality';

test.each([
  ['Cluj-Napoca', 46.77, 23.6, 'Cluj'],
  ['Otopeni, in Ilfov', 44.55, 26.07, 'Bucuresti'],
  ['Satu Mare', 47.79, 22.88, 'Satu Mare'],
])('a shopper in %s', (_, latitude, longitude, county) => {
  expect(nearestLocality({latitude, longitude}, localitiesList)?.judet).toBe(county);
});

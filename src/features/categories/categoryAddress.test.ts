import {buildSettings} from '@/config/buildSettings';

import {categoryAddress} from './categoryAddress';

const SHOP = buildSettings.BASE_URL;

test.each([
  ['telefoane', undefined, undefined],
  ['telefoane', `${SHOP}/telefoane/cpl/`, `${SHOP}/telefoane/cpl/`],
  ['telefoane', '/telefoane/cpl/', `${SHOP}/telefoane/cpl/`],
  ['telefoane', 'shop/auralis', `${SHOP}/shop/auralis`],
  ['telefoane', '/pag/livrare.html', `${SHOP}/pag/livrare.html`],
  ['telefoane', 'pag/livrare.html', `${SHOP}/pag/livrare.html`],
  ['telefoane', 'smartphone-uri', `${SHOP}/smartphone-uri/cpl/`],
  ['telefoane', 'branduri', `${SHOP}/branduri`],
  ['telefoane/cpl/filtru/brand-3334/apple', undefined, `${SHOP}/telefoane/cpl/filtru/brand-3334/apple`],
])('the key %s with the address %s leads to %s', (url_key, url_absolute, expected) => {
  expect(categoryAddress({url_key, url_absolute})).toBe(expected);
});

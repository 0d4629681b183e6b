import {countyCode, extractCityName, removeSectorFromLocality} from './places';

test.each([
  ['Bucureşti', 'B'], // ş with cedilla
  ['București', 'B'], // ș with comma
  ['MUNICIPIUL BUCUREŞTI', 'B'],
  ['Bistriţa-Năsăud', 'BN'],
  ['Satu Mare', 'SM'],
  ['JUD. CLUJ', 'CJ'],
  ['Viena', undefined],
  [undefined, undefined],
])('the code of the county %p is %p', (name, code) => expect(countyCode(name)).toBe(code));

test.each([
  ['MUN. CLUJ-NAPOCA', 'CLUJ-NAPOCA'],
  ['Oraş Voluntari', 'Voluntari'],
  ['Sat Luna de Sus, Com. Floreşti', 'Luna de Sus'],
  ['Satu Mare', 'Satu Mare'],
  ['Sector 2 Mun. Bucureşti', 'BUCURESTI SECTOR 2'],
  ['', ''],
])('the place in %p is "%s"', (text, name) => expect(extractCityName(text)).toBe(name));

test.each([
  ['BUCURESTI SECTOR 2', 'BUCURESTI'],
  ['SECTOR 6 BUCURESTI', 'BUCURESTI'],
  ['Bucuresti Sector 2', 'Bucuresti Sector 2'],
  [undefined, ''],
])('the locality %p without its sector is "%s"', (name, locality) =>
  expect(removeSectorFromLocality(name)).toBe(locality),
);

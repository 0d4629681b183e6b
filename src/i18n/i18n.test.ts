/*
 * Checks that keys become Romanian texts with their values in place, and that a lookup which finds
 * nothing gives an empty string. The first two groups use the module imported here. The last test
 * swaps the build settings and loads the module afresh, since the brand and the domain are worked
 * out once, at load time.
 */
import {findText, t} from '@/i18n';

describe('looking a text up', () => {
  test.each([
    [t('register:errors:maxLength', {charLimit: 255}), 'Acest camp trebuie sa contina maximum 255 caractere'],
    [t('product:funding:oney.nextInstallments', {installmentsNumber: 2}), 'Urmata de 2 rate de:'],
    [t('myAccount:stores:details:days.5'), 'Sambata'],
    [t('filteringOptions:5'), 'Doar recenziile cu 5 stele'],
    [t('basket:extraServices:serviceRow:install'), ''],
    [t('reserveToStore:reservationForm:storeName', {storeName: 'A & <B>'}), 'Rezerva in magazinul A & <B>'],
    [t('vendor:productsSelledBy', {sellerName: undefined}), 'Produse vandute de '],
  ])('%s', (text, expected) => expect(text).toBe(expected));

  // "misc:toString" gives nothing because only a record's own entries count. "Dobanda" before the
  // colon is no namespace, so the sentence itself comes back, with 8 put in.
  test.each([
    ['an entry that the table lacks', 'filteringOptions:6', ''],
    ['a record', 'basket:checkout', ''],
    ['a name that every record inherits', 'misc:toString', ''],
    ['absent', undefined, ''],
    ['a sentence', 'Dobanda: {{promoInterest}}%', 'Dobanda: 8%'],
  ])('a composed key that is %s gives a text', (_, key, expected) => {
    expect(findText(key, {promoInterest: 8})).toBe(expected);
  });

  // The type checker reports a directive whose next line has no error; at run time the calls still
  // go through.
  test('a forgotten value fails the type check and leaves its place empty', () => {
    // @ts-expect-error: the number of products is missing
    expect(t('favourites:subtitle')).toBe(' produse');
    // @ts-expect-error: a value of another name
    expect(t('favourites:subtitle', {products: 1})).toBe(' produse');
    // @ts-expect-error: no such text
    expect(t('misc:contin')).toBe('');
  });
});

test.each([
  ['Keldaro', 'keldaro.example', 'Noul tau cont la Kelda'],
  ['Stage', 'stage.velmar.example', 'Noul tau cont la Velmar'],
])('the edition %s is named in its texts', (ENV_NAME, DOMAIN_BASE_URL, title) => {
  // Without the reset the modules loaded by the import above would be reused, with the brand they
  // already hold.
  jest.resetModules();
  const expoConfig = {extra: {settings: {ENV_NAME, DOMAIN_BASE_URL}}};
  // `doMock` stays where it is written, unlike `mock`, so it can use `expoConfig`; it has to run
  // before the load below.
  jest.doMock('expo-constants', () => ({__esModule: true, default: {expoConfig}}));
  const edition = jest.requireActual<typeof import('@/i18n')>('@/i18n');
  expect(edition.t('newAccount:title')).toBe(title);
  expect(edition.t('newAccount:benefitsTitle')).toBe(`Beneficiile contului ${DOMAIN_BASE_URL}`);
});

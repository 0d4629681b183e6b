/**
 * Loads the picture tables as each edition would see them and checks which pictures differ. The
 * edition is read while the modules load, so loadTables gives every call a fresh module registry
 * with its own mocked setting. changedKeys then compares the drawings by identity, which works
 * because both tables come from the same load.
 */
type Tables = typeof import('./Icons') & typeof import('./iconsNames');

function loadTables(isKeldaEdition: boolean): Tables {
  let tables: Tables | undefined;
  jest.isolateModules(() => {
    // doMock isn't hoisted, so it can use the parameter, but it has to run before the modules are
    // required.
    jest.doMock('@/config/buildSettings', () => ({isKeldaEdition}));
    tables = {...jest.requireActual('./Icons'), ...jest.requireActual('./iconsNames')};
  });
  return tables!;
}

const changedKeys = (one: object, other: Record<string, unknown>) =>
  Object.entries(one)
    .filter(([key, value]) => other[key] !== value)
    .map(([key]) => key)
    .sort();

test('the second edition replaces these pictures and shares the rest', () => {
  const {Icons, VelmarIcons, iconsNames, iconsNamesVelmar} = loadTables(true);
  expect(changedKeys(Icons, VelmarIcons)).toEqual([
    'Empty',
    'EmptyFavorite',
    'Favorite',
    'Home',
    'Logo',
    'LogoDark',
    'Menu',
    'Setting',
    'ShopCart',
    'WelcomeFirst',
    'WelcomeSecond',
    'WelcomeThird',
  ]);
  expect(Icons.Logo).toBe(Icons.LogoDark);
  expect(Icons.Empty).toBe(Icons.EmptyFavorite);
  expect(Object.keys(iconsNames)).toEqual(Object.keys(iconsNamesVelmar));
});

test('every other edition shows the main pictures', () => {
  const {Icons, VelmarIcons} = loadTables(false);
  expect(changedKeys(Icons, VelmarIcons)).toEqual([]);
  expect(new Set([Icons.Logo, Icons.LogoDark, Icons.Empty, Icons.EmptyFavorite]).size).toBe(4);
});

import {deviceName, devicePlace, lastLogin} from './deviceTexts';

const login = (more: object) => ({id: 1, client_type: 'web', ip: '192.0.2.1', ...more});

test.each([
  [{client_type: 'app', os_name: 'Android', os_version: '15'}, 'Aplicatia Velmar / Android 15'],
  [{client_type: 'app'}, 'Aplicatia Velmar '],
  [
    {os_name: 'macOS', os_version: '15', browser_name: 'Safari', browser_version: '18'},
    'macOS 15 / Safari 18',
  ],
  [{browser_name: 'Firefox'}, 'Firefox '],
  [{}, ''],
])('%j is named "%s"', (device, name) => expect(deviceName(login(device))).toBe(name));

test('a place without a city is the country', () =>
  expect([{city: 'Cluj', country_code: 'RO'}, {country_code: 'DE'}, {}].map(login).map(devicePlace)).toEqual([
    'Cluj, RO',
    'DE',
    '',
  ]));

test.each([
  ['2025-11-05T23:03:09Z', '06 noiembrie 2025 01:03:09'],
  ['2025-11-05 08:03:09 UTC', '05 noiembrie 2025 10:03:09'],
  ['2025-11-05 08:03:09', '05 noiembrie 2025 10:03:09'],
  // The distance from UTC is today's, in summer too.
  ['2025-07-01T08:00:00.000Z', '01 iulie 2025 10:00:00'],
  ['ieri', 'ieri'],
  [undefined, ''],
])('%s is shown as "%s"', (last_login, shown) => {
  const now = new Date();
  jest.spyOn(now, 'getTimezoneOffset').mockReturnValue(-120);
  expect(lastLogin(login({last_login}), now)).toBe(shown);
});

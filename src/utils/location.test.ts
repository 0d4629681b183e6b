import {getDistanceBetween, getLocationDistance} from './location';

test('distances on the globe', () => {
  expect(getDistanceBetween(0, 0, 0, 1)).toBeCloseTo(69.09, 2);
  expect(getDistanceBetween(0, 0, 0, 1, 'K')).toBeCloseTo(111.19, 2);
  expect(getLocationDistance(44.4268, 26.1025, 46.7712, 23.6236)).toBeCloseTo(324, 0); // Bucuresti to Cluj-Napoca
});

test.each([
  [44.5, 26.1],
  [44.4378, 26.0946],
  [-90, 180],
])('a point is no distance away from itself (%p, %p)', (lat, lon) => {
  expect(getLocationDistance(lat, lon, lat, lon)).toBe(0);
  expect(getDistanceBetween(lat, lon, String(lat), String(lon))).toBe(0);
});

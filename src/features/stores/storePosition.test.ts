/*
 * Checks which backend coordinates count as a position, and that the distance follows suit.
 */
import {distanceToStore, storePosition} from './storePosition';

test.each([
  ['44.4268', '26.1025', {latitude: 44.4268, longitude: 26.1025}],
  ['necunoscuta', '26.1025', undefined],
  ['', '', undefined],
  ['44268', '26.1025', undefined],
])('a store at "%s", "%s"', (latitude, longitude, position) => {
  expect(storePosition({latitude, longitude})).toEqual(position);
  const distance = distanceToStore({latitude, longitude}, {latitude: 44.4268, longitude: 26.1025}, 1);
  // Zero for the usable pair, as both points are equal, and undefined for the rest.
  expect(distance).toBe(position && 0);
});

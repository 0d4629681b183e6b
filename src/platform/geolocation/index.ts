/*
 * Asks for permission, then takes whichever comes first: a position or the end of the time limit.
 */
import {Accuracy, getCurrentPositionAsync, requestForegroundPermissionsAsync} from 'expo-location';

import type {Geolocation} from './types';

const failAfter = (timeLimit: number) =>
  new Promise<never>((_, reject) =>
    setTimeout(() => reject(new Error('No position was found in time.')), timeLimit),
  );

export const geolocation: Geolocation = {
  getCurrentPosition: async timeLimit => {
    const {granted} = await requestForegroundPermissionsAsync();
    if (!granted) {
      throw new Error('Access to the position was refused.');
    }
    // The limit starts only here, so the time the user takes to answer doesn't count.
    return Promise.race([getCurrentPositionAsync({accuracy: Accuracy.Balanced}), failAfter(timeLimit)]);
  },
};

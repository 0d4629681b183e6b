import {NativeModules} from 'react-native';

import type {Sensor} from './types';

interface NativeSensor {
  configureSDK(baseUrl: string): void;
  getSensorData(callback: (data: string) => void): void;
}

/** The module isn't public, so it can be missing in a build. */
const nativeSensor: NativeSensor | undefined = NativeModules.AkamaiBMP;

export const sensor: Sensor = {
  configure: baseUrl => nativeSensor?.configureSDK(baseUrl),
  getSensorData: async () =>
    nativeSensor && new Promise<string>(resolve => nativeSensor.getSensorData(resolve)),
};

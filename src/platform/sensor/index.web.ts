import {notePlatformCall} from '@/platform/platformCalls';

import type {Sensor} from './types';

export const sensor: Sensor = {
  configure: baseUrl => notePlatformCall('sensor', 'configure', baseUrl),
  getSensorData: async () => {
    notePlatformCall('sensor', 'getSensorData');
    return undefined;
  },
};

import NetInfo from '@react-native-community/netinfo';

import type {NetworkFacility} from './types';

// Turns off a request to a test address every minute, whose result the app doesn't use.
NetInfo.configure({reachabilityShouldRun: () => false});

export const network: NetworkFacility = {
  getState: () => NetInfo.fetch(),
  subscribe: listener => NetInfo.addEventListener(listener),
};

import NetInfo from '@react-native-community/netinfo';

import type {NetworkFacility} from './types';

// Would ask an address on the internet every minute, for an answer that the app doesn't read.
NetInfo.configure({reachabilityShouldRun: () => false});

export const network: NetworkFacility = {
  getState: () => NetInfo.fetch(),
  subscribe: listener => NetInfo.addEventListener(listener),
};

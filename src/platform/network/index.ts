import NetInfo from '@react-native-community/netinfo';

import type {NetworkFacility} from './types';

export const network: NetworkFacility = {
  getState: () => NetInfo.fetch(),
  subscribe: listener => NetInfo.addEventListener(listener),
};

import {useEffect, useState} from 'react';

import {network} from '@/platform/network';

/** Whether the device has a network; null until that is known. */
export function useInternet() {
  const [isConnected, setIsConnected] = useState<boolean | null>(null);
  useEffect(() => network.subscribe(({type}) => setIsConnected(type !== 'none' && type !== 'unknown')), []);
  return {isConnected};
}

import {useEffect, useState} from 'react';

import {findStoreVersion} from './storeVersion';

/** Asks the device's app store once, when the caller is first shown. Empty until it has answered. */
export function useGetStoreVersion() {
  const [storeVersion, setStoreVersion] = useState('');

  useEffect(() => {
    let isShown = true;
    void findStoreVersion().then(version => isShown && setStoreVersion(version));
    return () => {
      isShown = false;
    };
  }, []);

  return {storeVersion};
}

import {useEffect, useState} from 'react';

import {findStoreVersion} from './findStoreVersion';

/** Loads the version in the app store once. Empty until it has loaded. */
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

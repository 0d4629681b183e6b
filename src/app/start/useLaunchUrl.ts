import {useEffect, useState} from 'react';

import {readLaunchUrl} from '../navigation/launchLink';

/** The address that started the app, null for none, undefined until it is known. */
export function useLaunchUrl(): string | null | undefined {
  const [launchUrl, setLaunchUrl] = useState<string | null>();
  useEffect(() => {
    void readLaunchUrl().then(setLaunchUrl);
  }, []);
  return launchUrl;
}

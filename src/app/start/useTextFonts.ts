import {loadAsync} from 'expo-font';
import {useEffect, useState} from 'react';

import {fontFaces} from '@/theme/fontFaces';

// Asked for before anything is drawn, so that the fonts travel while the app asks for its data.
const loading = loadAsync(fontFaces).catch(error => console.warn('The fonts could not be loaded', error));
let areSettled = false;
void loading.then(() => {
  areSettled = true;
});

/** Whether texts can be drawn in their own faces; in the system's when these can't be had. */
export function useTextFonts(): boolean {
  const [isSettled, setIsSettled] = useState(areSettled);
  useEffect(() => {
    void loading.then(() => setIsSettled(true));
  }, []);
  return isSettled;
}

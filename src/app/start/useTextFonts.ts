import {loadAsync} from 'expo-font';
import {useEffect, useState} from 'react';

import {fontFaces} from '@/theme/fontFaces';

/** Texts are drawn in the system's face rather than later than this. */
const LONGEST_WAIT = 5000; // ms

let loading: Promise<void> | undefined;
let areSettled = false;

/** Asks for the fonts, once: before anything is drawn, so that they travel while the app asks for its data. */
export function loadTextFonts(): Promise<void> {
  loading ??= Promise.race([
    loadAsync(fontFaces),
    new Promise<void>(resolve => setTimeout(resolve, LONGEST_WAIT)),
  ])
    .catch(error => console.warn('The fonts could not be loaded', error))
    .then(() => {
      areSettled = true;
    });
  return loading;
}

/** Whether texts can be drawn in their own faces; in the system's when these can't be had. */
export function useTextFonts(): boolean {
  const [isSettled, setIsSettled] = useState(areSettled);
  useEffect(() => {
    void loadTextFonts().then(() => setIsSettled(true));
  }, []);
  return isSettled;
}

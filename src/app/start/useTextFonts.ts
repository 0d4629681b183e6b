import {useEffect, useState} from 'react';

import {loadFaces} from './loadFaces';

/** Maximum delay of the first text. After it the system font is used. */
const LONGEST_WAIT = 5000; // ms

let loading: Promise<void> | undefined;
let areSettled = false;

/** Starts loading the fonts, once, before the first render, so that they load in parallel with the data. */
export function loadTextFonts(): Promise<void> {
  loading ??= Promise.race([loadFaces(), new Promise<void>(resolve => setTimeout(resolve, LONGEST_WAIT))])
    .catch(error => console.warn('The fonts could not be loaded', error))
    .then(() => {
      areSettled = true;
    });
  return loading;
}

/** Whether text can be rendered: the fonts have loaded, or loading has failed and the system font is used. */
export function useTextFonts(): boolean {
  const [isSettled, setIsSettled] = useState(areSettled);
  useEffect(() => {
    void loadTextFonts().then(() => setIsSettled(true));
  }, []);
  return isSettled;
}

import {interceptBrowserBack} from './interceptBrowserBack';
import type {BackHandler, HardwareBack} from './types';

const handlers: BackHandler[] = [];
let fallback = () => {};

const pressBack = (): boolean => [...handlers].reverse().some(handler => handler());

window.addEventListener('keydown', event => {
  if (event.key === 'Escape' && !event.defaultPrevented && !event.isComposing && pressBack()) {
    event.preventDefault();
  }
});

interceptBrowserBack({hasHandlers: () => handlers.length > 0, pressBack, goBackInApp: () => fallback()});

export const hardwareBack: HardwareBack = {
  setFallback: goBack => {
    fallback = goBack;
  },
  subscribe: handler => {
    // The same function may subscribe twice; each subscription removes only its own entry.
    const entry: BackHandler = () => handler();
    handlers.push(entry);
    return () => {
      const position = handlers.indexOf(entry);
      if (position >= 0) {
        handlers.splice(position, 1);
      }
    };
  },
};

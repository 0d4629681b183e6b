/*
 * Offers Escape and the browser's Back to the subscribers through one shared list, from the latest
 * to the earliest, until one uses the press.
 */
import {interceptBrowserBack} from './interceptBrowserBack';
import type {BackHandler, HardwareBack} from './types';

const handlers: BackHandler[] = [];

/**
 * Works on a copy, since reverse changes an array in place and a handler may unsubscribe while it
 * runs.
 */
const pressBack = (): boolean => [...handlers].reverse().some(handler => handler());

window.addEventListener('keydown', event => {
  if (event.key === 'Escape' && !event.defaultPrevented && !event.isComposing && pressBack()) {
    event.preventDefault();
  }
});

const reportHandler = interceptBrowserBack({hasHandlers: () => handlers.length > 0, pressBack});

export const hardwareBack: HardwareBack = {
  subscribe: handler => {
    // The same function may subscribe twice; each subscription removes only its own entry.
    const entry: BackHandler = () => handler();
    handlers.push(entry);
    // Comes after the push, because the interceptor checks whether there are handlers.
    reportHandler();
    return () => {
      const position = handlers.indexOf(entry);
      if (position >= 0) {
        handlers.splice(position, 1);
      }
    };
  },
};

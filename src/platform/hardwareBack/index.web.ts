import {interceptBrowserBack} from './interceptBrowserBack';
import type {BackHandler, HardwareBack} from './types';

const handlers: BackHandler[] = [];

const pressBack = (): boolean => [...handlers].reverse().some(handler => handler());

window.addEventListener('keydown', event => {
  if (event.key === 'Escape' && !event.defaultPrevented && !event.isComposing && pressBack()) {
    event.preventDefault();
  }
});

interceptBrowserBack(() => handlers.length > 0, pressBack);

export const hardwareBack: HardwareBack = {
  subscribe: handler => {
    // Subscribing the same function twice must not let one end remove the other.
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

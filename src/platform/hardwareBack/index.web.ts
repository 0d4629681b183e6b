import {interceptBrowserBack} from './interceptBrowserBack';
import type {BackHandler, HardwareBack} from './types';

const handlers: BackHandler[] = [];
let goUp = () => {};

const pressBack = (): boolean => [...handlers].reverse().some(handler => handler());

window.addEventListener('keydown', event => {
  if (event.key === 'Escape' && !event.defaultPrevented && !event.isComposing && pressBack()) {
    event.preventDefault();
  }
});

interceptBrowserBack({isWanted: () => handlers.length > 0, pressBack, goUp: () => goUp()});

export const hardwareBack: HardwareBack = {
  setWayUp: handler => {
    goUp = handler;
  },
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

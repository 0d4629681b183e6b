import type {BootSplash} from './types';

const FADE_DURATION = 220; // ms

let isShown = true;

export const bootSplash: BootSplash = {
  get isShown() {
    return isShown;
  },
  hide: ({fade = false} = {}) => {
    isShown = false;
    const splash = document.getElementById('boot-splash');
    if (splash && fade) {
      splash.animate({opacity: 0}, FADE_DURATION).onfinish = () => splash.remove();
    } else {
      splash?.remove();
    }
  },
};

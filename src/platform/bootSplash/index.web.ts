import type {BootSplash} from './types';

const FADE_DURATION = 220; // ms

export const bootSplash: BootSplash = {
  hide: ({fade = false} = {}) => {
    const splash = document.getElementById('boot-splash');
    if (splash && fade) {
      splash.animate({opacity: 0}, FADE_DURATION).onfinish = () => splash.remove();
    } else {
      splash?.remove();
    }
  },
};

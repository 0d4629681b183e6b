import type {BrowserTabs} from './types';

export const browserTabs: BrowserTabs = {
  shareStorage: true,
  onSecretChange: (key, listener) => {
    window.addEventListener('storage', event => {
      // Without a key, the whole storage has been cleared.
      if (event.key === key || event.key === null) {
        listener();
      }
    });
  },
  // Old browsers, and pages without HTTPS, have no locks.
  alone: async (name, task) => (navigator.locks ? navigator.locks.request(name, task) : task()),
};

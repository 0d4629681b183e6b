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
  async alone(name, task) {
    let hasBegun = false;
    const begin = () => {
      hasBegun = true;
      return task();
    };
    try {
      return await navigator.locks.request(name, begin);
    } catch (error) {
      if (hasBegun) {
        throw error;
      }
      // Old browsers, and pages without HTTPS, have no locks. Those that block the site's storage refuse them.
      return task();
    }
  },
};

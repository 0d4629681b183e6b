import type {BrowserTabs} from './types';

export const browserTabs: BrowserTabs = {
  shareStorage: false,
  onSecretChange: () => undefined,
  alone: (_, task) => task(),
};

import {flushSync} from 'react-dom';

import type {UseAppearanceFade} from './types';

const isMotionReduced = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;

/** The pictures of the old and the new look lie above the page, which stays usable. */
const rules = document.createElement('style');
document.head.append(rules);

export const useAppearanceFade: UseAppearanceFade = ({duration}) => ({
  fade: change => {
    if (!('startViewTransition' in document) || isMotionReduced()) {
      change();
      return;
    }
    rules.textContent = `
      ::view-transition {pointer-events: none}
      ::view-transition-group(root), ::view-transition-old(root), ::view-transition-new(root) {
        animation-duration: ${duration}ms;
      }
    `;
    document.startViewTransition(() => flushSync(change));
  },
  layer: null,
});

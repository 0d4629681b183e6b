import {useSyncExternalStore} from 'react';

const viewport = window.visualViewport;

const subscribe = (onChange: () => void) => {
  viewport?.addEventListener('resize', onChange);
  viewport?.addEventListener('scroll', onChange);
  return () => {
    viewport?.removeEventListener('resize', onChange);
    viewport?.removeEventListener('scroll', onChange);
  };
};

/** On-screen keyboards overlap the page. Only the visual viewport becomes smaller. */
const coveredHeight = () =>
  viewport && viewport.scale === 1
    ? Math.max(0, Math.round(window.innerHeight - viewport.offsetTop - viewport.height))
    : 0;

/** The height of the on-screen keyboard, which covers the bottom of a sheet. */
export const useKeyboardInset = (): number => useSyncExternalStore(subscribe, coveredHeight);

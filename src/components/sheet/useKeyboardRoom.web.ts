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

/** A phone's browser lays its keyboard over the page; only the visible part of the page tells of it. */
const coveredHeight = () =>
  viewport && viewport.scale === 1
    ? Math.max(0, Math.round(window.innerHeight - viewport.offsetTop - viewport.height))
    : 0;

/** The height at the foot of a sheet that the keyboard hides. */
export const useKeyboardRoom = (): number => useSyncExternalStore(subscribe, coveredHeight);

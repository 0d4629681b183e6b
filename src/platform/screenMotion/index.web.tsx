import {useEffectEvent, useLayoutEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import '../hiddenScreens';
import type {ScreenMotionProps} from './types';

const DURATION = 200; // ms
/** The second press of a double tap was meant for the screen before. */
const PRESS_GUARD = 300; // ms

const START_FRAMES: Record<string, Keyframe> = {
  default: {transform: 'translateX(24px)', opacity: 0},
  fade_from_bottom: {transform: 'translateY(24px)', opacity: 0},
  slide_from_bottom: {transform: 'translateY(100%)'},
};

const isMotionReduced = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Screens that had mounted before the current commit. */
const mountedScreens = new WeakSet<Element>();
/** A screen unmounts in the current commit. */
let isUnmounting = false;

/** In a browser the stack navigator hides the old screen at once. Here it stays visible beneath the new one. */
function animateOpening(screen: HTMLElement, beneath: Element, startFrame: Keyframe) {
  const visible = {'--screen-visibility': 'visible', pointerEvents: 'none'};
  beneath.animate([visible, visible], DURATION);
  screen.animate([startFrame, {}], {duration: DURATION, easing: 'cubic-bezier(0.2, 0, 0, 1)'});
  screen.animate([{pointerEvents: 'none'}, {pointerEvents: 'none'}], PRESS_GUARD);
}

export function ScreenMotion({options: {animation, presentation}, children}: ScreenMotionProps) {
  const content = useRef<View>(null);

  const open = useEffectEvent((screen: HTMLElement) => {
    const startFrame =
      START_FRAMES[animation ?? (presentation === 'modal' ? 'slide_from_bottom' : 'default')];
    const beneath = screen.previousElementSibling;
    // A screen that replaces another one has nothing to show beneath it, nor have those of a restored stack.
    if (startFrame && beneath && mountedScreens.has(beneath) && !isUnmounting && !isMotionReduced()) {
      animateOpening(screen, beneath, startFrame);
    }
  });

  useLayoutEffect(() => {
    const screen = (content.current as unknown as HTMLElement).closest<HTMLElement>('[style*="display"]');
    if (screen) {
      open(screen);
      queueMicrotask(() => mountedScreens.add(screen));
    }
    return () => {
      isUnmounting = true;
      queueMicrotask(() => {
        isUnmounting = false;
      });
    };
  }, []);

  return (
    <View ref={content} style={styles.content}>
      {children}
    </View>
  );
}

/** For what may change only when the new screen covers the old one. */
export function afterScreenMotion(callBack: () => void): () => void {
  const timer = setTimeout(callBack, isMotionReduced() ? 0 : DURATION);
  return () => clearTimeout(timer);
}

const visibility = 'var(--screen-visibility, visible)';

const styles = StyleSheet.create({
  content: {flex: 1, ...({visibility, contentVisibility: visibility} as object)},
});

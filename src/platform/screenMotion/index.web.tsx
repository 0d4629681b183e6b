import {useLayoutEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import '../hiddenScreens';
import type {ScreenMotionProps} from './types';

// In a browser the navigation only shows one screen and hides the others. These rules let a new screen come in from
// the right or from below, and the one beneath it come back from the left. The second press of a double tap was meant
// for the screen before, so a new one takes none at first.
const rules = document.createElement('style');
rules.textContent = `
  [data-opens] {animation: take-no-press 300ms, var(--opening, none) 200ms cubic-bezier(0.2, 0, 0, 1)}
  [data-opens="first"] {animation: none}
  @keyframes take-no-press {from, to {pointer-events: none}}

  @media (prefers-reduced-motion: no-preference) {
    [data-opens] {transition: transform 200ms cubic-bezier(0.2, 0, 0, 1), opacity 150ms linear}
    [data-opens="default"] {--opening: from-right}
    [data-opens="fade_from_bottom"] {--opening: from-below}
    [data-opens="slide_from_bottom"] {--opening: from-edge}
    [data-opens][aria-hidden="true"][style*="display: none"] {
      transform: translateX(-24px);
      opacity: 0.3;
      transition: none;
    }
    [data-opens][aria-hidden="true"][style*="display: none"]:has(+ [data-opens="slide_from_bottom"]) {
      transform: none;
      opacity: 1;
      animation: take-no-press 300ms, var(--opening, none) 200ms, stay-beneath 200ms;
    }
    @keyframes from-right {from {transform: translateX(24px); opacity: 0.3}}
    @keyframes from-below {from {transform: translateY(24px); opacity: 0.3}}
    @keyframes from-edge {from {transform: translateY(100%)}}
    @keyframes stay-beneath {from, to {visibility: visible; content-visibility: visible; pointer-events: none}}
  }
`;
document.head.append(rules);

export function ScreenMotion({options: {animation, presentation}, children}: ScreenMotionProps) {
  const content = useRef<View>(null);
  const motion = animation ?? (presentation === 'modal' ? 'slide_from_bottom' : 'default');

  useLayoutEffect(() => {
    const screen = (content.current as unknown as HTMLElement).closest<HTMLElement>('[style*="display"]');
    const isFirst = !screen?.previousElementSibling;
    screen?.setAttribute('data-opens', isFirst ? 'first' : motion);
  }, [motion]);

  return (
    <View ref={content} style={styles.content}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({content: {flex: 1}});

type Listener = (isHidden: boolean) => void;

const screens = new Set<object>();
let report: Listener = () => undefined;

/** The tab navigator's owner says how the bar is hidden and shown. */
export function onTabBarChange(listener: Listener) {
  report = listener;
}

/**
 * Hides the tab bar until the returned function is called. Several screens may hide it at once: when one opens
 * another, the new one gains the focus before the old one loses it.
 */
export function hideTabBar(): () => void {
  const screen = {};
  screens.add(screen);
  report(true);
  return () => {
    screens.delete(screen);
    report(screens.size > 0);
  };
}

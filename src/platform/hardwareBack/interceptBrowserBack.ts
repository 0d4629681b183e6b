/** A `popstate` event follows a call of `history.go` well within this time. */
const STEP_TIMEOUT = 1000; // ms

/**
 * Why the app itself moved through the history:
 * - `navigation`: React Navigation did, to keep the history in step with its screens.
 * - `restore`: back to the current page, before the app's own handlers are asked about the press.
 * - `repeat`: the press again, since no handler used it.
 * - `stay`: from the guard entry to the first screen.
 * - `fallback`: the same, and then the app goes back by itself.
 */
type StepPurpose = 'navigation' | 'restore' | 'repeat' | 'stay' | 'fallback';

type AppBack = {
  hasHandlers: () => boolean;
  /** Returns whether a handler used the press. */
  pressBack: () => boolean;
  /** Called when the history holds no earlier page. */
  goBackInApp: () => void;
};

/**
 * Gives the app's handlers the browser's Back button. The `popstate` event comes after the browser has moved and can't
 * be prevented: the move is undone, the handlers are called, and the move is repeated when none of them used the press.
 */
export function interceptBrowserBack({hasHandlers, pressBack, goBackInApp}: AppBack) {
  const {history, location} = window;
  const browserGo = history.go.bind(history);
  let expectedStep: {purpose: StepPurpose; until: number} | undefined;

  const step = (delta: number, purpose: StepPurpose) => {
    expectedStep = {purpose, until: Date.now() + STEP_TIMEOUT};
    browserGo(delta);
  };

  // React Navigation moves through the history with this function.
  history.go = delta => step(delta ?? 0, 'navigation');

  // The state of each entry holds its position, which tells Forward from Back, and that of the app's first entry.
  const currentEntry = (): {position: number; address: string} => ({
    position: history.state?.position ?? history.length - 1,
    address: location.href,
  });
  let shownEntry = currentEntry();
  const firstPosition: number = history.state?.firstPosition ?? shownEntry.position;
  const shownPositions = new Set([shownEntry.position]);
  const numberEntries = (method: 'pushState' | 'replaceState', distance: 0 | 1) => {
    const write = history[method].bind(history);
    history[method] = (state, title, url) => {
      write({...state, position: shownEntry.position + distance, firstPosition}, title, url);
      shownEntry = currentEntry();
      shownPositions.add(shownEntry.position);
    };
  };
  numberEntries('pushState', 1);
  numberEntries('replaceState', 0);

  // Without a guard entry before the first screen, Back would leave the page instead of closing a sheet. It is added by
  // the first press, because Safari's Back skips entries that were added without one.
  const isOnGuard = () => Boolean(history.state?.isGuard);
  const addGuard = () => {
    if (shownEntry.position === firstPosition && !isOnGuard()) {
      const {state} = history;
      history.replaceState({isGuard: true}, '');
      history.pushState(state, '');
    }
  };
  window.addEventListener('click', addGuard, {capture: true});
  window.addEventListener('keydown', addGuard, {capture: true});

  const leave = () => {
    if (firstPosition > 0) {
      browserGo(-1);
    } else {
      step(1, 'fallback');
    }
  };

  // Forward returns to the guard entry, at which the page was left, and loads it again or restores it from the
  // back/forward cache.
  if (isOnGuard()) {
    history.pushState(null, '');
  }
  window.addEventListener('pageshow', ({persisted}) => {
    if (persisted && isOnGuard()) {
      step(1, 'stay');
    }
  });

  const handleStep = (event: PopStateEvent) => {
    const purpose = expectedStep && expectedStep.until > Date.now() ? expectedStep.purpose : undefined;
    expectedStep = undefined;
    const leftEntry = shownEntry;
    shownEntry = currentEntry();
    const isForwardStep = shownEntry.position > leftEntry.position;
    // Screens without an address of their own, such as the filters, have the address of the screen beneath them. After a
    // reload their history entries open that screen again: a step between two of them seems to do nothing, so it is
    // repeated.
    const isRepeatedPage =
      shownEntry.address === leftEntry.address && !shownPositions.has(shownEntry.position);
    if (purpose === 'navigation') {
      return;
    }
    if (purpose === 'stay') {
      event.stopImmediatePropagation();
    } else if (purpose === 'fallback') {
      event.stopImmediatePropagation();
      goBackInApp();
    } else if (purpose === 'restore') {
      event.stopImmediatePropagation();
      if (!pressBack()) {
        step(-1, 'repeat');
      }
    } else if (purpose === undefined && !isForwardStep && hasHandlers()) {
      event.stopImmediatePropagation();
      step(1, 'restore');
    } else if (isOnGuard()) {
      event.stopImmediatePropagation();
      leave();
    } else if (isRepeatedPage) {
      event.stopImmediatePropagation();
      step(isForwardStep ? 1 : -1, 'repeat');
    }
  };

  window.addEventListener('popstate', handleStep, {capture: true});
}

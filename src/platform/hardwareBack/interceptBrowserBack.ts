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

type Guard = {isGuard: true; hasPageBefore: boolean};

const guard = (): Guard | undefined => (window.history.state?.isGuard ? window.history.state : undefined);

/** Adds a history entry before the first screen. Without it Back would leave the page instead of closing a sheet. */
function addGuard() {
  const {history, location} = window;
  if (!history.state || guard()) {
    const newGuard: Guard = guard() ?? {isGuard: true, hasPageBefore: history.length > 1};
    history.replaceState(newGuard, '', location.href);
    history.pushState(null, '', location.href);
  }
}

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
  const {history} = window;
  const browserGo = history.go.bind(history);
  let expectedStep: {purpose: StepPurpose; until: number} | undefined;
  let isForwardStep = false;
  let isRepeatedPage = false;

  const step = (delta: number, purpose: StepPurpose) => {
    expectedStep = {purpose, until: Date.now() + STEP_TIMEOUT};
    browserGo(delta);
  };

  const leave = ({hasPageBefore}: Guard) => {
    if (hasPageBefore) {
      browserGo(-1);
    } else {
      step(1, 'fallback');
    }
  };

  // Forward may restore the page from the back/forward cache, at the guard entry at which it was left.
  window.addEventListener('pageshow', ({persisted}) => {
    if (persisted && guard()) {
      step(1, 'stay');
    }
  });

  addGuard();

  // React Navigation moves through the history with this function.
  history.go = delta => step(delta ?? 0, 'navigation');

  // Screens without an address of their own, such as the filters, have the address of the screen beneath them. After a
  // reload their history entries open that screen again: a step between two of them seems to do nothing, so it is
  // repeated.
  const shownEntries = new Set<string | undefined>([window.navigation?.currentEntry?.key]);
  window.navigation?.addEventListener('currententrychange', ({navigationType}) => {
    // React Navigation rewrites the entry of each screen that it shows.
    if (navigationType !== 'traverse') {
      shownEntries.add(window.navigation.currentEntry?.key);
    }
  });

  window.navigation?.addEventListener('navigate', ({navigationType, destination}) => {
    const {currentEntry} = window.navigation;
    const isStep = navigationType === 'traverse';
    isForwardStep = isStep && destination.index > (currentEntry?.index ?? 0);
    isRepeatedPage = isStep && destination.url === currentEntry?.url && !shownEntries.has(destination.key);
  });

  const handleStep = (event: PopStateEvent) => {
    const purpose = expectedStep && expectedStep.until > Date.now() ? expectedStep.purpose : undefined;
    expectedStep = undefined;
    const guarding = guard();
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
    } else if (guarding) {
      event.stopImmediatePropagation();
      leave(guarding);
    } else if (isRepeatedPage) {
      event.stopImmediatePropagation();
      step(isForwardStep ? 1 : -1, 'repeat');
    }
  };

  window.addEventListener('popstate', handleStep, {capture: true});
}

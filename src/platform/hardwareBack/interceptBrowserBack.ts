/** A step through the history that the app itself asks for is answered well within this time. */
const STEP_TIME_LIMIT = 1000; // ms

type StepPurpose = 'navigation' | 'offer' | 'repeat' | 'stay' | 'up';

type Guard = {isGuard: true; hasPageBefore: boolean};

const guard = (): Guard | undefined => (window.history.state?.isGuard ? window.history.state : undefined);

/** One entry below the first screen, so that Back can close what lies over that screen. */
function placeGuard() {
  const {history, location} = window;
  if (!history.state || guard()) {
    const newGuard: Guard = guard() ?? {isGuard: true, hasPageBefore: history.length > 1};
    history.replaceState(newGuard, '', location.href);
    history.pushState(null, '', location.href);
  }
}

type AppBack = {
  isWanted: () => boolean;
  pressBack: () => boolean;
  /** Back has no page to return to. */
  goUp: () => void;
};

/**
 * Lets the app use the browser's Back button. The browser moves first and tells afterwards, so a
 * press that concerns the app is taken back, offered to the app, and repeated when nobody used it.
 */
export function interceptBrowserBack({isWanted, pressBack, goUp}: AppBack) {
  const {history} = window;
  const browserGo = history.go.bind(history);
  let expectedStep: {purpose: StepPurpose; until: number} | undefined;
  let isForwardStep = false;
  let isRepeatedPage = false;

  const step = (delta: number, purpose: StepPurpose) => {
    expectedStep = {purpose, until: Date.now() + STEP_TIME_LIMIT};
    browserGo(delta);
  };

  const leave = ({hasPageBefore}: Guard) => {
    if (hasPageBefore) {
      browserGo(-1);
    } else {
      step(1, 'up');
    }
  };

  // Forward brings the page back as it was left.
  window.addEventListener('pageshow', ({persisted}) => {
    if (persisted && guard()) {
      step(1, 'stay');
    }
  });

  placeGuard();

  // The navigation keeps the history in step with its screens through this function.
  history.go = delta => step(delta ?? 0, 'navigation');

  // Screens without an address of their own share one. After a reload their entries all open the same screen,
  // so steps between them would seem to do nothing.
  const shownEntries = new Set<string | undefined>([window.navigation?.currentEntry?.key]);
  window.navigation?.addEventListener('currententrychange', ({navigationType}) => {
    // The navigation writes an entry as soon as it shows it; others are only passed.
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
    } else if (purpose === 'up') {
      event.stopImmediatePropagation();
      goUp();
    } else if (purpose === 'offer') {
      event.stopImmediatePropagation();
      if (!pressBack()) {
        step(-1, 'repeat');
      }
    } else if (purpose === undefined && !isForwardStep && isWanted()) {
      event.stopImmediatePropagation();
      step(1, 'offer');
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

/** A step through the history that the app itself asks for is answered well within this time. */
const STEP_TIME_LIMIT = 1000; // ms

/** By then the browser has left the page, or has nowhere to go. */
const LEAVING_TIME_LIMIT = 300; // ms

type StepPurpose = 'navigation' | 'offer' | 'repeat' | 'stay';

const GUARD = {isGuard: true};

const isAtGuard = () => Boolean(window.history.state?.isGuard);

/** One entry below the first screen, so that Back can close what lies over that screen. */
function placeGuard() {
  const {history, location} = window;
  if (!history.state || isAtGuard()) {
    history.replaceState(GUARD, '', location.href);
    history.pushState(null, '', location.href);
  }
}

/**
 * Lets the app use the browser's Back button. The browser moves first and tells afterwards, so a
 * press that concerns the app is taken back, offered to the app, and repeated when nobody used it.
 */
export function interceptBrowserBack(isWanted: () => boolean, pressBack: () => boolean) {
  const {history} = window;
  const browserGo = history.go.bind(history);
  let expectedStep: {purpose: StepPurpose; until: number} | undefined;
  let isForwardStep = false;

  const step = (delta: number, purpose: StepPurpose) => {
    expectedStep = {purpose, until: Date.now() + STEP_TIME_LIMIT};
    browserGo(delta);
  };

  const leavePage = () => {
    browserGo(-1);
    setTimeout(() => isAtGuard() && step(1, 'stay'), LEAVING_TIME_LIMIT);
  };

  placeGuard();

  // The navigation keeps the history in step with its screens through this function.
  history.go = delta => step(delta ?? 0, 'navigation');

  window.navigation?.addEventListener('navigate', event => {
    const currentIndex = window.navigation.currentEntry?.index ?? 0;
    isForwardStep = event.navigationType === 'traverse' && event.destination.index > currentIndex;
  });

  const handleStep = (event: PopStateEvent) => {
    const purpose = expectedStep && expectedStep.until > Date.now() ? expectedStep.purpose : undefined;
    expectedStep = undefined;
    if (purpose === 'navigation') {
      return;
    }
    if (purpose === 'stay') {
      event.stopImmediatePropagation();
    } else if (purpose === 'offer') {
      event.stopImmediatePropagation();
      if (!pressBack()) {
        step(-1, 'repeat');
      }
    } else if (purpose === undefined && !isForwardStep && isWanted()) {
      event.stopImmediatePropagation();
      step(1, 'offer');
    } else if (isAtGuard()) {
      event.stopImmediatePropagation();
      leavePage();
    }
  };

  window.addEventListener('popstate', handleStep, {capture: true});
}

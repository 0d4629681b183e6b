/** A `popstate` event follows a call of `history.go` well within this time. */
const STEP_TIMEOUT = 1000; // ms

/**
 * Why the app itself moved through the history:
 * - `navigation`: React Navigation did, to keep the history in step with its screens.
 * - `restore`: back to the current page, before the app's own handlers are asked about the press.
 * - `repeat`: the press again, since no handler used it or it led to the same screen.
 */
type StepPurpose = 'navigation' | 'restore' | 'repeat';

type AppBack = {
  hasHandlers: () => boolean;
  /** Returns whether a handler used the press. */
  pressBack: () => boolean;
};

/**
 * Gives the app's handlers the browser's Back button. The `popstate` event comes after the browser has moved and can't
 * be prevented: the move is undone, the handlers are called, and the move is repeated when none of them used the press.
 * Returns a function to call when a handler was added.
 */
export function interceptBrowserBack({hasHandlers, pressBack}: AppBack): () => void {
  const {history, location} = window;
  const browserGo = history.go.bind(history);
  let expectedStep: {purpose: StepPurpose; delta: number; until: number} | undefined;

  const step = (delta: number, purpose: StepPurpose) => {
    expectedStep = {purpose, delta, until: Date.now() + STEP_TIMEOUT};
    browserGo(delta);
  };

  // React Navigation moves through the history with this function.
  history.go = delta => step(delta ?? 0, 'navigation');

  // The state of each entry holds its position, counted from the app's first entry: a press may pass several entries,
  // because browsers skip those on which nothing was pressed. The `id` is React Navigation's.
  const currentEntry = (): {position: number; id?: string; address: string} => ({
    position: history.state?.position ?? 0,
    id: history.state?.id,
    address: location.href,
  });
  let shownEntry = currentEntry();
  const shownPositions = new Set([shownEntry.position]);
  const numberEntries = (method: 'pushState' | 'replaceState', distance: 0 | 1) => {
    const write = history[method].bind(history);
    history[method] = (state, title, url) => {
      write({...state, position: shownEntry.position + distance}, title, url);
      shownEntry = currentEntry();
      shownPositions.add(shownEntry.position);
    };
  };
  numberEntries('pushState', 1);
  numberEntries('replaceState', 0);

  // On the first entry Back would leave the page without a `popstate` event, so the entry is pushed a second time. Not
  // before it was pressed: Back would skip it.
  let isPressed = false;
  const repeatFirstEntry = () => {
    if (shownEntry.position === 0 && isPressed && hasHandlers()) {
      history.pushState(history.state, '');
    }
  };
  const handlePress = (event: MouseEvent | KeyboardEvent) => {
    // With these keys the browser itself goes back and forward.
    if (!event.altKey && !event.metaKey) {
      isPressed = true;
      repeatFirstEntry();
    }
  };
  window.addEventListener('click', handlePress, {capture: true});
  window.addEventListener('keydown', handlePress, {capture: true});

  const handleStep = (event: PopStateEvent) => {
    const ownStep = expectedStep && expectedStep.until > Date.now() ? expectedStep : undefined;
    expectedStep = undefined;
    isPressed = false;
    const leftEntry = shownEntry;
    shownEntry = currentEntry();
    const distance = shownEntry.position - leftEntry.position;
    if (distance < 0 && shownEntry.id === leftEntry.id) {
      // Since the first entry was repeated, React Navigation may have changed the address of the repetition.
      history.replaceState(history.state, '', leftEntry.address);
    }
    // The first entry has the same `id` as its repetition. Screens without an address of their own, such as the filters,
    // have the address of the screen beneath them, and after a reload their entries open that screen again.
    const isSameScreen =
      shownEntry.address === leftEntry.address &&
      (shownEntry.id === leftEntry.id || !shownPositions.has(shownEntry.position));
    if (ownStep?.purpose === 'navigation') {
      return;
    }
    if (ownStep?.purpose === 'restore') {
      event.stopImmediatePropagation();
      if (!pressBack()) {
        step(-ownStep.delta, 'repeat');
      }
    } else if (!ownStep && distance < 0 && hasHandlers()) {
      event.stopImmediatePropagation();
      step(-distance, 'restore');
    } else if (isSameScreen) {
      event.stopImmediatePropagation();
      step(distance > 0 ? 1 : -1, 'repeat');
    }
  };

  window.addEventListener('popstate', handleStep, {capture: true});
  return repeatFirstEntry;
}

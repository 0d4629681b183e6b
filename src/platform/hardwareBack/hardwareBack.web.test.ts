/*
 * Checks Escape and the browser's Back against a real window history. The tests share that history
 * and the one set of listeners added at import, so their order matters: the first one creates the
 * repeated entry to which the last one returns.
 */
import {hardwareBack} from './index.web';

const pressEscape = () => window.dispatchEvent(new KeyboardEvent('keydown', {key: 'Escape'}));

/** Moves as the browser's buttons do, and waits for the page to arrive, however busy the machine is. */
async function pressBrowser(distance: number, arrival: () => boolean) {
  // The history's own `go` is left to React Navigation.
  History.prototype.go.call(window.history, distance);
  // Moves through the history are asynchronous, so the page is polled, for 500 turns of 10 ms at
  // most. After that the checks of the test report what didn't arrive.
  for (let turn = 0; turn < 500 && !arrival(); turn += 1) {
    await new Promise(resolve => setTimeout(resolve, 10));
  }
}

test('repeats the first entry when it was pressed and there is a handler, so that Back can be used', async () => {
  window.history.replaceState({id: 'listing'}, '');
  const {length} = window.history;
  const closeSheet = jest.fn(() => true);

  // Alt and an arrow are the browser's own Back and don't count as a press, so the subscription
  // after it adds no entry.
  window.dispatchEvent(new KeyboardEvent('keydown', {key: 'ArrowLeft', altKey: true}));
  const endEarly = hardwareBack.subscribe(closeSheet);
  expect(window.history).toHaveLength(length);
  endEarly();
  document.body.click();
  expect(window.history).toHaveLength(length);
  // The click above has counted as a press, though there was no handler then. This subscription
  // therefore adds the second entry at once, and the next click, now at position 1, adds none.
  const end = hardwareBack.subscribe(closeSheet);
  document.body.click();
  expect(window.history).toHaveLength(length + 1);

  await pressBrowser(-1, () => closeSheet.mock.calls.length === 1);
  expect(closeSheet).toHaveBeenCalledTimes(1);
  expect(window.history.state).toMatchObject({id: 'listing', position: 1});
  end();
});

test('asks the latest subscriber first and stops at the one that uses the press', () => {
  const asked: string[] = [];
  const subscribe = (name: string, usesPress: boolean) =>
    hardwareBack.subscribe(() => {
      asked.push(name);
      return usesPress;
    });
  const ends = [subscribe('screen', true), subscribe('sheet', true), subscribe('notice', false)];

  pressEscape();
  // "notice" doesn't use the press, so "sheet" is asked; it does, and "screen" is never reached.
  expect(asked).toEqual(['notice', 'sheet']);

  ends[1]();
  asked.length = 0;
  pressEscape();
  expect(asked).toEqual(['notice', 'screen']);

  // Ends "sheet" a second time, which must not remove another subscriber's entry.
  ends.forEach(end => end());
  asked.length = 0;
  pressEscape();
  expect(asked).toEqual([]);
});

test.each([
  ['one page', -1, '/produs'],
  ['two pages at once', -2, '/listare'],
])(
  "keeps the browser's Back from the navigation only when a subscriber uses it: %s",
  async (_, distance, path) => {
    // Stands for React Navigation's listener. The interceptor's own was added at import, runs
    // earlier and can stop the event.
    const heardByNavigation = jest.fn();
    window.addEventListener('popstate', heardByNavigation);
    window.history.pushState({id: 'listing'}, '', '/listare');
    window.history.pushState({id: 'product'}, '', '/produs');
    window.history.pushState({id: 'cart'}, '', '/cos');

    let usesPress = true;
    const handler = jest.fn(() => usesPress);
    const end = hardwareBack.subscribe(handler);
    const isOn = (place: string) => window.location.pathname === place;
    // The address is "/cos" before the move as well as after it is undone, so the handler's call
    // has to be awaited too.
    await pressBrowser(distance, () => handler.mock.calls.length === 1 && isOn('/cos'));
    expect(handler).toHaveBeenCalledTimes(1);
    expect(heardByNavigation).not.toHaveBeenCalled();
    expect(window.location.pathname).toBe('/cos');

    usesPress = false;
    // The page goes back, returns, asks the handler and goes back again. Only the last of these
    // three steps may reach the navigation.
    await pressBrowser(distance, () => heardByNavigation.mock.calls.length === 1 && isOn(path));
    expect(handler).toHaveBeenCalledTimes(2);
    expect(heardByNavigation).toHaveBeenCalledTimes(1);
    expect(window.location.pathname).toBe(path);

    end();
    // The step before has left the cart, so it is pushed again on top of the expected page.
    window.history.pushState({id: 'cart'}, '', '/cos');
    await pressBrowser(-1, () => isOn(path));
    expect(handler).toHaveBeenCalledTimes(2);
    expect(window.location.pathname).toBe(path);
    window.removeEventListener('popstate', heardByNavigation);
  },
);

test("leaves the browser's Forward to the navigation", async () => {
  window.history.pushState({id: 'product'}, '', '/produs');
  window.history.pushState({id: 'cart'}, '', '/cos');
  await pressBrowser(-1, () => window.location.pathname === '/produs');

  const heardByNavigation = jest.fn();
  window.addEventListener('popstate', heardByNavigation);
  const handler = jest.fn(() => true);
  // Subscribes only after the step back, which would otherwise have been undone.
  const end = hardwareBack.subscribe(handler);
  await pressBrowser(1, () => heardByNavigation.mock.calls.length === 1);
  expect(heardByNavigation).toHaveBeenCalledTimes(1);
  expect(handler).not.toHaveBeenCalled();
  expect(window.location.pathname).toBe('/cos');
  end();
  window.removeEventListener('popstate', heardByNavigation);
});

test('keeps the step between the first entry and its repetition from the navigation', async () => {
  // After the tests above the position is 6, so this moves by 1 - 6 = -5, to the repetition of the
  // first entry.
  await pressBrowser(1 - window.history.state.position, () => window.history.state.position === 1);
  const heardByNavigation = jest.fn();
  window.addEventListener('popstate', heardByNavigation);
  // Changes only the repetition's address; the step back must carry it over to the first entry.
  window.history.replaceState(window.history.state, '', '/telefoane');
  await pressBrowser(-1, () => window.history.state.position === 0);
  expect(heardByNavigation).not.toHaveBeenCalled();
  expect(window.location.pathname).toBe('/telefoane');
  window.removeEventListener('popstate', heardByNavigation);
});

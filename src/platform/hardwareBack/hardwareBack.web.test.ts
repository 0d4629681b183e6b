import {hardwareBack} from './index.web';

const pressEscape = () => window.dispatchEvent(new KeyboardEvent('keydown', {key: 'Escape'}));

/** Goes back or forward and waits for the page to arrive, however busy the machine is. Some presses take several steps. */
async function pressBrowser(direction: 'back' | 'forward', arrival: () => boolean) {
  window.history[direction]();
  for (let turn = 0; turn < 500 && !arrival(); turn += 1) {
    await new Promise(resolve => setTimeout(resolve, 10));
  }
}

test('adds an entry before the first screen with the first press, and Back uses it', async () => {
  window.history.replaceState({id: 'listing'}, '');
  const {length} = window.history;
  document.body.click();
  document.body.click();
  expect(window.history).toHaveLength(length + 1);

  const closeSheet = jest.fn(() => true);
  const end = hardwareBack.subscribe(closeSheet);
  await pressBrowser('back', () => closeSheet.mock.calls.length === 1);
  expect(closeSheet).toHaveBeenCalledTimes(1);
  expect(window.history.state).toMatchObject({id: 'listing'});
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
  expect(asked).toEqual(['notice', 'sheet']);

  ends[1]();
  asked.length = 0;
  pressEscape();
  expect(asked).toEqual(['notice', 'screen']);

  ends.forEach(end => end());
  asked.length = 0;
  pressEscape();
  expect(asked).toEqual([]);
});

test("keeps the browser's Back from the navigation only when a subscriber uses it", async () => {
  const heardByNavigation = jest.fn();
  window.addEventListener('popstate', heardByNavigation);
  window.history.pushState({id: 'product'}, '', '/produs');
  window.history.pushState({id: 'cart'}, '', '/cos');

  let usesPress = true;
  const handler = jest.fn(() => usesPress);
  const end = hardwareBack.subscribe(handler);
  const isOn = (path: string) => window.location.pathname === path;
  await pressBrowser('back', () => handler.mock.calls.length === 1 && isOn('/cos'));
  expect(handler).toHaveBeenCalledTimes(1);
  expect(heardByNavigation).not.toHaveBeenCalled();
  expect(window.location.pathname).toBe('/cos');

  usesPress = false;
  await pressBrowser('back', () => heardByNavigation.mock.calls.length === 1 && isOn('/produs'));
  expect(handler).toHaveBeenCalledTimes(2);
  expect(heardByNavigation).toHaveBeenCalledTimes(1);
  expect(window.location.pathname).toBe('/produs');

  end();
  window.history.pushState({id: 'cart'}, '', '/cos');
  await pressBrowser('back', () => isOn('/produs'));
  expect(handler).toHaveBeenCalledTimes(2);
  expect(window.location.pathname).toBe('/produs');
  window.removeEventListener('popstate', heardByNavigation);
});

test("leaves the browser's Forward to the navigation", async () => {
  window.history.pushState({id: 'product'}, '', '/produs');
  window.history.pushState({id: 'cart'}, '', '/cos');
  await pressBrowser('back', () => window.location.pathname === '/produs');

  const heardByNavigation = jest.fn();
  window.addEventListener('popstate', heardByNavigation);
  const handler = jest.fn(() => true);
  const end = hardwareBack.subscribe(handler);
  await pressBrowser('forward', () => heardByNavigation.mock.calls.length === 1);
  expect(heardByNavigation).toHaveBeenCalledTimes(1);
  expect(handler).not.toHaveBeenCalled();
  expect(window.location.pathname).toBe('/cos');
  end();
  window.removeEventListener('popstate', heardByNavigation);
});

import {hardwareBack} from './index.web';

const nextStep = () => new Promise(resolve => setTimeout(resolve, 50));

const pressEscape = () => window.dispatchEvent(new KeyboardEvent('keydown', {key: 'Escape'}));

async function pressBrowserBack() {
  window.history.back();
  await nextStep();
}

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
  await pressBrowserBack();
  expect(handler).toHaveBeenCalledTimes(1);
  expect(heardByNavigation).not.toHaveBeenCalled();
  expect(window.location.pathname).toBe('/cos');

  usesPress = false;
  await pressBrowserBack();
  expect(handler).toHaveBeenCalledTimes(2);
  expect(heardByNavigation).toHaveBeenCalledTimes(1);
  expect(window.location.pathname).toBe('/produs');

  end();
  window.history.pushState({id: 'cart'}, '', '/cos');
  await pressBrowserBack();
  expect(handler).toHaveBeenCalledTimes(2);
  expect(window.location.pathname).toBe('/produs');
  window.removeEventListener('popstate', heardByNavigation);
});

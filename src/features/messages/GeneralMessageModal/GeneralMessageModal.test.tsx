/*
 * Tests the message modal together with the real message provider, while the sheet, links, web
 * view and dispatch are mocked. `raise` renders both and adds a message, and `messages` gives the
 * tests the provider's current value. Fake timers make the closing of the sheet and the delay of
 * the actions exact.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {type ReactNode, type Ref, useEffect, useImperativeHandle, useState} from 'react';
import {Pressable} from 'react-native';

import {GeneralMessageProvider, useGeneralMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {openAddress} from '@/platform/links';
import {setCartError} from '@/state/cart/actions';
import {LightTheme} from '@/testing/LightTheme';

import {GeneralMessageModal} from './GeneralMessageModal';

/**
 * The prefix `mock` is required: Jest hoists the factories above this line and accepts outside
 * variables only with such names. It is read when the hook is called, by which time it is set.
 */
const mockDispatch = jest.fn();
jest.mock('@/state/storeHooks', () => ({useAppDispatch: () => mockDispatch}));
jest.mock('@/platform/links', () => ({openAddress: jest.fn()}));
// A plain string acts as a host component, so a test can read the props that were passed to it.
jest.mock('@/platform/webView', () => ({WebView: 'WebView'}));

// Mocks a sheet that takes 300 ms to close and can be closed by its handle.
function MockSheet({
  ref,
  onDismiss,
  children,
}: {
  ref?: Ref<unknown>;
  onDismiss?: () => void;
  children?: ReactNode;
}) {
  const [isPresented, setIsPresented] = useState(false);
  // The content stays mounted for the 300 ms, and `onDismiss` comes at their end, as after a
  // closing animation.
  const dismiss = () =>
    setTimeout(() => {
      setIsPresented(false);
      onDismiss?.();
    }, 300);
  // `dismiss` and `close` are the same here, so the tests don't depend on which one the modal
  // calls.
  useImperativeHandle(ref, () => ({present: () => setIsPresented(true), dismiss, close: dismiss}));
  return isPresented ? (
    <>
      <Pressable testID="pullDown" onPress={dismiss} />
      {children}
    </>
  ) : null;
}
// The wrapper looks up `MockSheet` when it renders, not when the hoisted factory runs.
jest.mock('@/components/sheet/Sheet', () => ({Sheet: (props: object) => <MockSheet {...props} />}));

type Messages = ReturnType<typeof useGeneralMessage>;
let messages: Messages;
const Listener = () => {
  const current = useGeneralMessage();
  // Without a dependency list the effect runs after every render of the listener, so `messages`
  // doesn't keep an outdated value.
  useEffect(() => {
    messages = current;
  });
  return null;
};

/**
 * The message is added after rendering, because `messages` is set by an effect of that first
 * render.
 */
function raise(...message: Parameters<Messages['addMessage']>) {
  render(
    <LightTheme>
      <GeneralMessageProvider>
        <Listener />
        <GeneralMessageModal />
      </GeneralMessageProvider>
    </LightTheme>,
  );
  act(() => messages.addMessage(...message));
}

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => {
  jest.useFakeTimers();
  // The mocks are shared by all tests, and calls left from one would count in the next.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('closing a message removes it and the cart’s error', () => {
  raise('Produsul nu mai este in stoc. Alege altul.');
  fireEvent.press(screen.getByText('Inchide'));
  // The message is gone from the provider at once, but the sheet needs its 300 ms before the text
  // disappears.
  expect(messages.message).toBeUndefined();
  expect(mockDispatch).toHaveBeenCalledWith(setCartError(null));
  wait(300);
  expect(screen.queryByText(/Produsul/)).toBeNull();
});

// The numbers are the expected calls of the action and of the cancel action.
test.each([
  ['its button', 'Sterge', 1, 0],
  ['the cancel button', 'Renunta', 0, 1],
])('%s runs its action 500 ms after the press', (_name, label, actions, cancels) => {
  const action = jest.fn();
  const cancel = jest.fn();
  raise('Stergi adresa?', 'confirm', 'Sterge', action, cancel);
  fireEvent.press(screen.getByText(label));
  // Checks both sides of the limit: nothing has run at 499 ms, and one more millisecond completes
  // the 500.
  wait(499);
  expect(action).not.toHaveBeenCalled();
  expect(cancel).not.toHaveBeenCalled();
  wait(1);
  expect(action).toHaveBeenCalledTimes(actions);
  expect(cancel).toHaveBeenCalledTimes(cancels);
});

test('pulling the sheet down runs no action', () => {
  const action = jest.fn();
  // The same mock serves as action and cancel action, so one assertion covers both.
  raise('Stergi adresa?', 'confirm', 'Sterge', action, action);
  fireEvent.press(screen.getByTestId('pullDown'));
  // Longer than the closing and the delay of the actions together, so a late call would be
  // noticed.
  wait(1000);
  expect(messages.message).toBeUndefined();
  expect(action).not.toHaveBeenCalled();
});

test('`removeMessage` closes the sheet', () => {
  raise('Asteptam raspunsul magazinului.');
  act(() => messages.removeMessage('Asteptam raspunsul magazinului.'));
  wait(300);
  expect(screen.queryByText(/Asteptam/)).toBeNull();
});

test('only the shop’s own data-update page opens in the app', async () => {
  // The first link has this path on another host and the second has it relative to the shop. A
  // comparison of the path alone would wrongly open both in the app.
  const page = 'suport-clienti/eroare-actualizare-date';
  raise(
    `Date gresite. <a href="https://evil.example/${page}">strain</a> <a href="/${page}">formular</a>` +
      '<a href="javascript:alert(1)">script</a>',
  );
  // The script link is pressed first, while `openAddress` has no calls yet, so the assertion can
  // demand none at all.
  fireEvent.press(await screen.findByText('script'));
  expect(openAddress).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('strain'));
  expect(openAddress).toHaveBeenCalledWith(`https://evil.example/${page}`);
  expect(screen.queryByTestId('inAppPage')).toBeNull();

  fireEvent.press(screen.getByText('formular'));
  // The relative link has been completed with the shop's host, and the page gets a header of its
  // own.
  expect(screen.getByTestId('inAppPage').props.source).toEqual({
    uri: `https://www.velmar.example/${page}`,
    headers: {'X-Window-Location': 'mobileWebview'},
  });
});

/*
 * Checks that the card payment still comes to an end on Android while the SDK's form covers the
 * app. The real platform component runs against a mocked SDK, whose callbacks are captured so that
 * a test can submit or fail the form. Timers are fake and move only through `elapse`, which lets
 * time pass only while a headless task is registered. A payment that lost its task too early would
 * therefore hang here.
 */
import {act, render} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {AppRegistry, Platform} from 'react-native';
import {Provider} from 'react-redux';

import type {Cart} from '@/models/cart';
import type {AdyenConfig} from '@/models/content';
import {appStorage} from '@/platform/storage';
import {updateCartSuccess} from '@/state/cart/actions';
import {setAdyenConfig} from '@/state/globalConfig/actions';
import {createAppStore} from '@/state/store';
import {LightTheme} from '@/testing/LightTheme';
import {scriptGateway} from '@/testing/scriptedGateway';

import {OrderCardPayment} from './OrderCardPayment';

const FORM_TASK = 1;
/**
 * The names start with `mock` because jest lets a mock factory use only such variables from
 * outside.
 */
const mockForm = {hide: jest.fn(), handle: jest.fn()};
/**
 * The ids of tasks that have started and not yet been reported as finished.
 */
const mockRunningTasks = new Set<number>();

interface SdkProps {
  children: ReactNode;
  onSubmit(data: object, form: typeof mockForm): void;
  onError(error: {errorCode: string}, form: typeof mockForm): void;
}
/**
 * Both are set again at each render of the mocked checkout, so they hold the latest callbacks.
 */
let mockSubmit: SdkProps['onSubmit'];
let mockReportError: SdkProps['onError'];

// Loads the real `index`, so that its own handling of the SDK and the task is what runs.
jest.mock('@/platform/cardPayment', () => jest.requireActual('@/platform/cardPayment/index'));
jest.mock('react-native/Libraries/ReactNative/NativeHeadlessJsTaskSupport', () => ({
  __esModule: true,
  default: {notifyTaskFinished: (id: number) => mockRunningTasks.delete(id)},
}));
jest.mock('@adyen/react-native', () => ({
  AdyenDropIn: mockForm,
  AdyenCheckout: ({children, onSubmit, onError}: SdkProps) => {
    mockSubmit = onSubmit;
    mockReportError = onError;
    return children;
  },
  useAdyenCheckout: () => ({start: mockStartForm, isReady: true, paymentMethods: {}}),
}));

/** The SDK opens its form as an activity above the app and starts a task with it. */
function mockStartForm() {
  // The task counts as running at once, but its JavaScript side starts in a timer, which
  // `openForm` runs with `elapse(0)`.
  mockRunningTasks.add(FORM_TASK);
  setTimeout(() => AppRegistry.startHeadlessTask(FORM_TASK, 'ADYEN_DROPIN_TASK', {}), 0);
}

/** Android runs the timers of an app that something covers only while it has a task. */
const elapse = (duration: number) =>
  act(() => jest.advanceTimersByTimeAsync(mockRunningTasks.size > 0 ? duration : 0));

const cart = {total: 9, token: 'C1', cart_items: {A_1: {sku: 'A', additional_data: {zivuzer: {}}}}};
const onClosed = jest.fn();

async function openForm() {
  const store = createAppStore();
  store.dispatch(updateCartSuccess({cart: cart as unknown as Cart}));
  store.dispatch(setAdyenConfig({clientKey: 'test_ABCDEFGH'} as AdyenConfig));
  render(
    <LightTheme>
      <Provider store={store}>
        <OrderCardPayment paymentMethods={{}} orderOptions={{}} onClosed={onClosed} />
      </Provider>
    </LightTheme>,
  );
  await elapse(0);
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
  // The same token as in `cart`, so that the stored cart and the one in the store agree.
  appStorage.set('cartToken', 'C1');
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('the card form closes when the connection broke while the order was sent', async () => {
  // Only the cart can be fetched; the order request has no scripted answer.
  const gateway = scriptGateway({'GET checkout/cart?collect_totals=1': {cart}});
  await openForm();
  act(() => mockSubmit({}, mockForm));
  // These 25 seconds pass only because the task is still running; with no task `elapse` would
  // advance by 0.
  await elapse(25_000);
  expect(gateway.names()).toContain('POST v2/checkout/order');
  expect(mockForm.hide.mock.calls).toEqual([[false]]);
  expect(onClosed).toHaveBeenCalledTimes(1);
  expect(mockRunningTasks.size).toBe(0);
});

test('the card form doesn’t cover the checkout while the shop can not be asked for the order', async () => {
  scriptGateway();
  await openForm();
  act(() => mockSubmit({}, mockForm));
  await elapse(1000);
  expect(mockForm.hide.mock.calls).toEqual([[false]]);
  // The form was hidden by `onWaiting`, not by the end of the payment, which would have called
  // `onClosed` as well.
  expect(onClosed).not.toHaveBeenCalled();
});

test('no timers are left running after the shopper has closed the card form', async () => {
  await openForm();
  expect(mockRunningTasks.size).toBe(1);
  mockReportError({errorCode: 'canceledByShopper'}, mockForm);
  // Runs timers that are already due, without giving the task more time to finish.
  await elapse(0);
  expect(mockRunningTasks.size).toBe(0);
});

import {act, render} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Platform} from 'react-native';

import type {BrowserFormProps, Card, CardPaymentProps} from './types';

const mockDropIn = {hide: jest.fn(), handle: jest.fn()};
const mockStart = jest.fn();
let mockMethods: {type: string}[] = [];
let mockReportError: (error: {errorCode: string}, component: typeof mockDropIn) => void;

jest.mock('@adyen/react-native', () => ({
  AdyenDropIn: mockDropIn,
  AdyenCheckout: ({children, onError: report}: {children: ReactNode; onError: typeof mockReportError}) => {
    mockReportError = report;
    return children;
  },
  useAdyenCheckout: () => ({
    start: mockStart,
    isReady: true,
    paymentMethods: {paymentMethods: mockMethods},
  }),
}));

const {CardPayment} = jest.requireActual<typeof import('./index')>('./index');

const onError = jest.fn();
const notLinked = () => {
  throw new Error('Not linked');
};

function open(clientKey = 'test_ABCDEFGH', more: Partial<CardPaymentProps> = {}) {
  const settings = {environment: 'test', clientKey, returnUrl: 'velmar://'} as CardPaymentProps['settings'];
  return render(
    <CardPayment
      settings={settings}
      source={{session: {id: 'CS1', sessionData: 'a'}}}
      onError={onError}
      BrowserForm={() => null}
      {...more}
    />,
  );
}

beforeEach(() => {
  jest.clearAllMocks();
  mockStart.mockReset();
  mockMethods = [{type: 'scheme'}];
});

test.each([
  [true, [{type: 'scheme'}], 'scheme'],
  [true, [], 'dropIn'],
  [false, [{type: 'scheme'}], 'dropIn'],
])('starts with a card %s, of %p: %s', (startsWithCard, methods, started) => {
  mockMethods = methods;
  const {unmount} = open(undefined, {startsWithCard});
  expect(mockStart.mock.calls).toEqual([[started]]);
  expect(mockDropIn.hide).not.toHaveBeenCalled();
  unmount();
  expect(mockDropIn.hide.mock.calls).toEqual([[false]]);
});

test.each<[string, string | undefined, () => void, string]>([
  ['without a usable key', 'live', () => undefined, 'noClientKey'],
  ['that the SDK refuses to open', undefined, notLinked, 'invalidPaymentMethods'],
])('a form %s is reported, and the screen stays', (_, key, start, errorCode) => {
  mockStart.mockImplementation(start);
  const {unmount} = open(key);
  expect(onError).toHaveBeenCalledWith({errorCode}, expect.anything());
  unmount();
  expect(mockDropIn.hide).not.toHaveBeenCalled();
});

test.each([
  ['android', 'canceledByShopper', 0],
  ['android', 'invalidAction', 1],
  ['ios', 'canceledByShopper', 1],
] as const)('on %s a form that reports %s is hidden %i times', (system, errorCode, times) => {
  jest.replaceProperty(Platform, 'OS', system);
  onError.mockImplementationOnce((_, form) => form.hide(false));
  const {unmount} = open();
  mockReportError({errorCode}, mockDropIn);
  unmount();
  expect(mockDropIn.hide).toHaveBeenCalledTimes(times);
  jest.restoreAllMocks();
});

test('in a browser, a form that unmounts during a payment says so at once, and nothing when the result comes', async () => {
  const {CardPayment: BrowserPayment} = jest.requireActual<typeof import('./index.web')>('./index.web');
  const onComplete = jest.fn();
  let form: BrowserFormProps;
  const {unmount} = render(
    <BrowserPayment
      settings={{} as CardPaymentProps['settings']}
      source={{session: {id: 'CS1', sessionData: 'a'}}}
      onComplete={onComplete}
      onError={onError}
      BrowserForm={props => {
        form = props;
        return null;
      }}
    />,
  );
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({resultCode: 'Authorised'}));
  act(() => form.onSubmit({} as Card, false));
  unmount();
  expect(onError.mock.calls).toEqual([[{errorCode: 'resultLost'}, expect.anything()]]);
  await act(async () => new Promise(resolve => setTimeout(resolve, 0)));
  expect([onComplete, onError].map(({mock}) => mock.calls.length)).toEqual([0, 1]);
});

import {renderScreen} from '@/testing/renderScreen';

import {SessionCardPayment} from './SessionCardPayment';

type Form = {hide: (isSuccess: boolean) => void};
let mockForm: {
  onComplete: (result: object, form: Form) => void;
  onError: (error: {errorCode: string}, form: Form) => void;
};
jest.mock('@/platform/cardPayment', () => ({
  ...jest.requireActual('@/platform/cardPayment/types'),
  CardPayment: (props: typeof mockForm) => {
    mockForm = props;
    return null;
  },
}));

test.each([
  ['an authorised payment', {resultCode: 'Authorised'}, undefined, 'succeeded'],
  ['a refused one', {resultCode: 'Refused'}, undefined, 'refused'],
  ['an answer without a result', {}, undefined, 'unknown'],
  ['a form that the shopper closes', undefined, 'canceledByShopper', 'cancelled'],
  ['a session that can not be opened', undefined, 'sessionError', 'failed'],
  ['a payment whose answer is lost', undefined, 'resultLost', 'unknown'],
  ['an error that says nothing about the payment', undefined, 'ioException', 'unknown'],
])('%s', (_, result, errorCode, outcome) => {
  const onEnd = jest.fn();
  const form = {hide: jest.fn()};
  renderScreen(() => <SessionCardPayment session={{id: 'S', sessionData: 'D'}} onEnd={onEnd} />, {
    name: 'Pay',
  });
  if (errorCode) {
    mockForm.onError({errorCode}, form);
  }
  mockForm.onComplete(result ?? {resultCode: 'Authorised'}, form);
  expect(onEnd.mock.calls).toEqual([[outcome]]);
});

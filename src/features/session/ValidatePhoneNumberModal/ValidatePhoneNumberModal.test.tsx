import {act, fireEvent, screen} from '@testing-library/react-native';

import {setUserInformation} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {ValidatePhoneNumberModal, type ValidatePhoneNumberModalProps} from './ValidatePhoneNumberModal';

jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));

const SEND = 'POST customer-management/sms-code/send';
const CHECK = 'PUT customer-management/sms-code/8/validate';
const customer = {id: 7, email: 'ana@example.ro', first_name: 'Ana', last_name: 'Pop', telephone: ''};

const onClose = jest.fn();
const type = (testId: string, text: string) => fireEvent.changeText(screen.getByTestId(testId), text);
const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByTestId(`PhoneValidation/${name}`));
    await untilIdle();
  });

async function openSheet(props: Partial<ValidatePhoneNumberModalProps> = {}, flags = {}) {
  onClose.mockClear();
  const gateway = scriptGateway({[SEND]: {data: {id: 8}}, [CHECK]: {}});
  const store = createAppStore();
  store.dispatch(setUserInformation({customer}));
  const Host = () => (
    <ValidatePhoneNumberModal visible onClose={onClose} telephone="" disabledPhoneInput={false} {...props} />
  );
  renderScreen(Host, {name: 'Host', store, flags});
  await act(untilIdle);
  return {gateway, store};
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ['0722 12', /^Sunt acceptate numere de telefon mobil/],
  ['0212345678901234', 'Acest camp trebuie sa contina maximum 15 caractere'],
])('no code is sent to %s', async (number, fault) => {
  const {gateway} = await openSheet();
  expect(screen.getByTestId('PhoneValidation/Send')).toBeDisabled();
  type('mobileField', number);
  await press('Send');
  expect(screen.getByTestId('PhoneValidation/PhoneError')).toHaveTextContent(fault);
  expect(gateway.names()).toEqual([]);
});

test('the validated number is added to the customer’s current record, and `onClose` is called once', async () => {
  const {gateway, store} = await openSheet();
  type('mobileField', '0722000111');
  await press('Send');
  expect(screen.getByTestId('PhoneValidation/Send')).toBeDisabled();
  gateway.fail(CHECK, 400, {message: 'Cod <b>gresit</b>'});
  // Neither the message nor the next attempt waits for the record.
  gateway.hold('GET customer-management/customer');
  type('smsCodeField', '1');
  await press('Save');
  expect(screen.getByTestId('PhoneValidation/CodeError')).toHaveTextContent('Cod gresit');
  expect(screen.getByTestId('PhoneValidation/Save')).toBeDisabled();

  const check = gateway.hold(CHECK);
  type('smsCodeField', '123456');
  await press('Save');
  act(() => void store.dispatch(setUserInformation({customer: {...customer, first_name: 'Ana-Maria'}})));
  await act(() => check.answer({}));
  expect(store.getState().authInfo.customer_data?.customer).toMatchObject({
    first_name: 'Ana-Maria',
    telephone: '0722000111',
    is_telephone_validated: true,
  });
  await press('Cancel');
  expect(onClose.mock.calls).toEqual([[true]]);
});

test.each([
  ['lost', undefined, '+40722000111', true],
  ['lost', undefined, '0722000999', false],
  ['a refusal of the repeated request', 400, '0722000111', true],
])(
  'the answer is %s (%s): the record tells whether %s is validated',
  async (_, status, held, isValidated) => {
    const {gateway} = await openSheet();
    type('mobileField', '0722000111');
    await press('Send');
    gateway.fail(CHECK, status, {message: 'Cod folosit'});
    gateway.answer('GET customer-management/customer', {
      customer: {...customer, telephone: held, is_telephone_validated: true},
    });
    type('smsCodeField', '123456');
    await press('Save');
    expect(onClose.mock.calls).toEqual(isValidated ? [[true]] : []);
    expect(screen.queryByTestId('PhoneValidation/CodeError') === null).toBe(isValidated);
  },
);

test('a number that is corrected while its code is being sent can get another code at once', async () => {
  const {gateway} = await openSheet();
  const sent = gateway.hold(SEND);
  type('mobileField', '0722000112');
  await press('Send');
  type('mobileField', '0722000111');
  await act(() => sent.answer({data: {id: 8}}));
  expect(screen.getByTestId('PhoneValidation/Send')).toBeEnabled();
  expect(screen.getByTestId('PhoneValidation/Send')).toHaveTextContent('Retrimite SMS');
});

test('with a country selection the field holds the number without its prefix, and the request has both', async () => {
  const {gateway} = await openSheet(
    {telephone: '+40722000111', disabledPhoneInput: true},
    {abroadDelivery: true},
  );
  expect(screen.getByTestId('mobileField').props.value).toBe('722000111');
  await press('Send');
  expect(gateway.requests.map(({body}) => body)).toEqual([{telephone: '+40722000111'}]);
});

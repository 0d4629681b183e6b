import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {buildSettings} from '@/config/buildSettings';
import {CARD_SAVED_PATH} from '@/features/payment/paymentPages';
import type {Customer} from '@/models/customer';
import {setUserInformation} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {PayUCardsScreen} from './PayUCardsScreen';

jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));

const CARDS = 'GET customer-management/card-token';
const ADDRESSES = 'GET customer-management/address';
const PAGE = 'POST payment/payu_cc/validate-card';

const shop = `https://www.${buildSettings.DOMAIN_BASE_URL}`;
const card = (id: number, more: object = {}) => ({
  id,
  cc_mask: `4111 ${id}`,
  cc_exp_date: '2099-01-31',
  is_default: false,
  ...more,
});
const company = {
  id: 1,
  company: 'Atelier SRL',
  company_fiscal_code: 'RO1',
  company_reg_no: 'J1',
  telephone: '',
  default_billing: true,
};
const home = {id: 2, street: 'Str. Lunga 1', telephone: ''};
const customer = {id: 7, email: 'ana@example.com', telephone: '0722123456'} as Customer;

let gateway: ReturnType<typeof scriptGateway>;
beforeEach(() => {
  gateway = scriptGateway({
    [CARDS]: {card_tokens: [card(1), card(2, {is_default: true}), card(3, {cc_exp_date: '2020-01-31'})]},
    [ADDRESSES]: {addresses: [home, company]},
    [PAGE]: {data: {result: {data: {url: 'https://pay.example/card'}}}},
  });
});

async function open(flags: object = {}) {
  const store = createAppStore();
  store.dispatch(setUserInformation({customer}));
  renderScreen(PayUCardsScreen, {store, flags: {useAdyen: false, ...flags}});
  await act(untilIdle);
}
const message = () => screen.getByTestId('GeneralMessage').props.children;
const press = (testID: string, position = 0) =>
  act(async () => {
    fireEvent.press(screen.getAllByTestId(testID)[position]);
    await untilIdle();
  });

test('the default card comes first, and neither it nor an expired one can become the default', async () => {
  await open();
  expect(screen.getAllByText(/^4111/).map(({props}) => props.children)).toEqual([
    '4111 2',
    '4111 1',
    '4111 3',
  ]);
  gateway.answer('PATCH customer-management/card-token/1', {});
  for (const position of [0, 2, 1]) {
    await press('SavedCards/SetDefault', position);
  }
  expect(gateway.names().filter(name => name.startsWith('PATCH'))).toEqual([
    'PATCH customer-management/card-token/1',
  ]);
});

test('a card is deleted after a question, and stays when the shop refuses', async () => {
  await open();
  await press('SavedCards/Delete', 1);
  expect(gateway.names()).not.toContain('DELETE customer-management/card-token/1');
  gateway.fail('DELETE customer-management/card-token/1', 400, {message: 'Card folosit'});
  await press('SavedCards/ConfirmDelete');
  expect(message()).toBe('Card folosit');
  expect(screen.getByText('4111 1')).toBeTruthy();
});

test('while a card is being deleted, another one can’t be, until the shop has answered', async () => {
  await open();
  const deletion = gateway.hold('DELETE customer-management/card-token/1');
  await press('SavedCards/Delete', 1);
  await press('SavedCards/ConfirmDelete');
  await press('SavedCards/Delete', 2);
  expect(screen.queryByTestId('SavedCards/ConfirmDelete')).toBeNull();

  await act(() => deletion.fail(400));
  gateway.answer('DELETE customer-management/card-token/3', {});
  await press('SavedCards/Delete', 2);
  await press('SavedCards/ConfirmDelete');
  expect(gateway.names()).toContain('DELETE customer-management/card-token/3');
});

test('a failed request isn’t shown as an empty list of cards', async () => {
  gateway.fail(CARDS, 500);
  await open();
  expect(screen.queryByText('Nu ai niciun card salvat.')).toBeNull();
  gateway.answer(CARDS, {card_tokens: []});
  await press('LoadFailure/Retry');
  expect(screen.getByText('Nu ai niciun card salvat.')).toBeTruthy();
});

const end = `${shop}/${CARD_SAVED_PATH}`;

test.each([
  ['the shop’s page says so', end, shop, 'Cardul a fost salvat'],
  ['the shop’s page names an error', `${end}?err=3`, shop, 'Salvarea cardului a fost refuzata.'],
  ['another page claims it', end, 'https://pay.example', undefined],
])('saving on the processor’s page ends when %s', async (_, href, page, result) => {
  await open();
  await press('SavedCards/Add');
  expect(gateway.requests.find(({name}) => name === PAGE)?.body).toEqual({
    billing_address: {
      ...company,
      email: customer.email,
      telephone: customer.telephone,
      company: {name: 'Atelier SRL', fiscal_code: 'RO1', registration_number: 'J1'},
    },
  });
  const view = screen.UNSAFE_getByType('WebView' as never);
  act(() => view.props.onMessage(JSON.stringify({href}), page));
  expect(message()).toBe(result);
  expect(screen.queryByTestId('PaymentPage') !== null).toBe(result === undefined);
});

test('without an address the shopper is told what the processor needs', async () => {
  gateway.answer(ADDRESSES, {addresses: []});
  await open();
  await press('SavedCards/Add');
  expect(message()).toMatch(/adresa de facturare/);
  expect(gateway.names()).not.toContain(PAGE);
});

test.each([
  ['4111111111111111', {resultCode: 'Authorised'}, 'Salvarea cardului a fost realizata cu succes.', 2],
  ['4000000000001000', {resultCode: 'Refused'}, 'Salvarea cardului a fost refuzata.', 1],
  ['4000000000005001', {resultCode: 'Error'}, 'Ne pare rau, a aparut o eroare. Te rugam sa reincerci.', 1],
])('card %s in the gateway’s form', async (number, answer, result, timesRead) => {
  gateway.answer('POST payment/adyen_cc/validate-card', {result: {data: {id: 'CS1', sessionData: 'a!b'}}});
  const request = jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    const body = String(url).endsWith('/payments') ? answer : {amount: {currency: 'RON', value: 0}};
    expect(String(url)).not.toContain(number);
    expect(options?.credentials).toBe('omit');
    return {ok: true, json: async () => body} as Response;
  });
  await open({useAdyen: true});
  expect(screen.queryByTestId('SavedCards/SetDefault')).toBeNull();
  await press('SavedCards/Add');
  const fields = {Number: number, Expiry: '12/99', Cvc: '123', HolderName: 'Ana Pop'};
  Object.entries(fields).forEach(([name, value]) =>
    fireEvent.changeText(screen.getByTestId(`CardForm/${name}`), value),
  );
  await press('CardForm/Submit');
  expect(message()).toBe(result);
  await waitFor(() => expect(gateway.names().filter(name => name === CARDS)).toHaveLength(timesRead));
  request.mockRestore();
});

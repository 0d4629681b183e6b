import {act, fireEvent, screen} from '@testing-library/react-native';
import {View} from 'react-native';

import {setPaymentMethods} from '@/features/checkout/payment/paymentMethods';
import type {Cart} from '@/models/cart';
import type {Customer} from '@/models/customer';
import type {CheckoutPaymentMethod} from '@/models/payments';
import type {Store} from '@/models/stores';
import {navigationRef} from '@/navigation/navigate';
import {updateCartSuccess} from '@/state/cart/actions';
import {updatePaymentType} from '@/state/cartSelection/actions';
import {setUserInformation} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {getStoresSuccess} from '@/state/stores/actions';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press} from '@/testing/userActions';

import {CartPaymentMethodsScreen} from './CartPaymentMethodsScreen';

jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));

const METHODS = 'GET checkout/cart/paymentMethod';
const PAYMENT = 'POST checkout/cart/paymentMethod';

const card = (id: number, more: object = {}) => ({id, cc_mask: `Card ${id}`, is_default: false, ...more});
const method = (code: string, options: object = {}, more: object = {}) =>
  ({code, title: code, options, ...more}) as CheckoutPaymentMethod;

const plan = (code: string, installment_value: number) => ({
  code,
  label: `${code}X ONEY`,
  loan_simulation: {credit_cost: 0, installments: [{installment_no: 1, installment_value}]},
});
const credit = {
  installments: [
    {installment_no: 6, installment_value: 200, is_promo: false},
    {installment_no: 12, installment_value: 100, is_promo: true},
  ],
  age_interval: {min: 18, max: 70},
  occupations: [
    {occupation: 'Salariat', min_income: 1500},
    {occupation: 'Pensionar', min_income: 500},
  ],
};

const cartWith = (more: object = {}) =>
  ({
    token: 'C1',
    total: 100,
    cart_items: {A_1: {sku: 'A'}},
    billing_address: {customer_type: 1},
    ...more,
  }) as unknown as Cart;

let gateway: ReturnType<typeof scriptGateway>;
let store: ReturnType<typeof createAppStore>;
beforeEach(() => {
  gateway = scriptGateway();
  store = createAppStore();
  store.dispatch(updateCartSuccess({cart: cartWith()}));
});

async function open(methods: CheckoutPaymentMethod[], customer?: Partial<Customer>) {
  gateway.answer(METHODS, {paymentMethods: methods});
  if (customer) {
    store.dispatch(setUserInformation({customer: customer as Customer}));
  }
  const otherScreens = {CartSummaryScreen: () => <View testID="Summary" />};
  renderScreen(CartPaymentMethodsScreen, {store, otherScreens});
  await act(untilIdle);
}
const tick = (code: string) => press(`Checkout/Option/${code}`);
const type = (testID: string, text: string) => fireEvent.changeText(screen.getByTestId(testID), text);
const choice = () => store.getState().cartSelection.selectedPaymentMethod;
const canGoOn = () => !screen.getByTestId('Cart/Next').props.accessibilityState?.disabled;

/** The card's data in the selected payment. */
const paidCard = () => {
  const {card_token, enable_pbc} = choice()?.form_data as {
    card_token?: {id?: string; installments?: number};
    enable_pbc: boolean;
  };
  return [card_token?.id, card_token?.installments ?? undefined, enable_pbc];
};

test('a saved card with instalments waits for their number, and another card forgets it', async () => {
  const cards = {a: card(1), b: card(2, {is_default: true, installments: [3, 6]})};
  await open([method('payu_cc', {enable_pbc: true, card_tokens: cards})]);
  expect([paidCard(), canGoOn()]).toEqual([['2', undefined, false], false]);
  fireEvent.press(screen.getAllByText('Numarul de rate')[0]);
  fireEvent.press(screen.getByText('6'));
  expect([paidCard(), canGoOn()]).toEqual([['2', 6, false], true]);

  await press('Payment/KeepCard');
  expect([paidCard(), canGoOn()]).toEqual([[undefined, undefined, true], true]);
  await press('Payment/Card/2');
  expect([paidCard(), canGoOn()]).toEqual([['2', 3, false], true]);
  await press('Payment/Card/1');
  expect([paidCard(), canGoOn()]).toEqual([['1', undefined, false], true]);
  await press('Payment/Card/1');
  expect([paidCard(), canGoOn()]).toEqual([[undefined, undefined, false], false]);
});

test('a saved card that the cart refuses stays chosen, with its instalments', async () => {
  const methods = () => {
    const cards = {a: card(1), b: card(2, {is_default: true, installments: [3, 6]})};
    return [method('payu_cc', {enable_pbc: true, card_tokens: cards})];
  };
  await open(methods());
  fireEvent.press(screen.getAllByText('Numarul de rate')[0]);
  fireEvent.press(screen.getByText('6'));
  gateway.fail(PAYMENT, 400, {message: 'Refuzat'});
  gateway.answer(METHODS, {paymentMethods: methods()});
  await press('Cart/Next');
  expect(screen.getByTestId('Payment/Card/2')).toBeChecked();
  expect([paidCard(), canGoOn()]).toEqual([['2', 6, false], true]);
});

describe('with the summary in front', () => {
  const goOn = async () => {
    gateway.answer(PAYMENT, {data: cartWith({payment_method: {payment_code: 'payu_cc'}})});
    await press('Cart/Next');
  };
  const goBack = () => act(async () => navigationRef.goBack());

  test('other instalments don’t replace the chosen card, but do so when the shopper comes back', async () => {
    const methods = (...installments: number[]) => {
      const cards = {a: card(1, {is_default: true}), b: card(2, {installments})};
      return [method('payu_cc', {enable_pbc: true, card_tokens: cards})];
    };
    await open(methods(3));
    await press('Payment/Card/2');
    await goOn();
    act(() => setPaymentMethods(methods(3, 6), 'internal'));
    expect(paidCard()).toEqual(['2', 3, false]);
    await goBack();
    expect(screen.getByTestId('Payment/Card/1')).toBeChecked();
    expect(paidCard()).toEqual(['1', undefined, false]);
  });

  test('a new card is still to be saved when the shopper comes back', async () => {
    await open([method('payu_cc', {enable_pbc: true})]);
    await press('Payment/KeepCard');
    await goOn();
    await goBack();
    expect(paidCard()).toEqual([undefined, undefined, true]);
  });
});

test.each([
  ['an expired card is not chosen by itself', {enable_pbc: true}, {cc_exp_date: '2020-01-31'}, false],
  ['a card that is not shown is not paid with', {enable_pbc: false}, {}, true],
])('%s', async (_, options, more, isReady) => {
  store.dispatch(
    updatePaymentType({payment_code: 'payu_cc', form_data: {card_token: {id: '1'}, enable_pbc: true}}),
  );
  await open([method('payu_cc', {...options, card_tokens: {a: card(1, {is_default: true, ...more})}})]);
  expect([paidCard(), canGoOn()]).toEqual([[undefined, undefined, false], isReady]);
});

test('one of the instalment plans is always chosen', async () => {
  await open([method('oney_facilypay', {installments: [plan('3', 123.5), plan('4', 90)]})]);
  await tick('oney_facilypay');
  expect(choice()?.form_data).toEqual(plan('3', 123.5));
  expect(screen.getByText('123.50 lei')).toBeTruthy();
  await press('Oney/4');
  expect([choice()?.form_data, canGoOn()]).toEqual([plan('4', 90), true]);
});

test('a credit needs an applicant of the right age, with an occupation and its income', async () => {
  const year = String(new Date().getFullYear() - 2000 - 19).padStart(2, '0');
  await open([method('fintara', credit), method('ipay')]);
  await tick('fintara');
  type('Fintara/income', 'mult');
  expect(screen.getByText('Valoarea introdusa nu este valida')).toBeTruthy();
  type('Fintara/income', '700');
  expect(screen.getByText('Venitul trebuie sa fie minimum 800')).toBeTruthy();
  type('Fintara/ID', '500010122114');
  expect(screen.getByText(/minimum 13 caractere/)).toBeTruthy();
  type('Fintara/ID', '0000101221144');
  expect(screen.getByText(/18 - 70 ani/)).toBeTruthy();
  const socialNumber = `5${year}0101221144`;
  type('Fintara/ID', socialNumber);
  expect(canGoOn()).toBe(false);
  fireEvent.press(screen.getAllByText('Statut profesional').at(-1)!);
  fireEvent.press(screen.getByText('Pensionar'));
  const application = {
    income: '700',
    occupation: 'Pensionar',
    social_number: socialNumber,
    installment_no: 12,
    installment_value: 100,
  };
  expect([choice()?.form_data, canGoOn()]).toEqual([application, true]);
  await press('Fintara/Rate/6');
  expect(choice()?.form_data).toEqual({...application, installment_no: 6, installment_value: 200});
  type('Fintara/income', '');
  expect(canGoOn()).toBe(false);
  await tick('ipay');
  expect(canGoOn()).toBe(true);
});

test('an application is sent as it is shown: a term with and without the promotion, an occupation of before', async () => {
  const year = String(new Date().getFullYear() - 30).slice(2);
  const form_data = {income: '4000', occupation: 'Student', social_number: `1${year}0101221144`};
  store.dispatch(updateCartSuccess({cart: cartWith({payment_method: {payment_code: 'fintara', form_data}})}));
  const installments = [
    {installment_no: 12, installment_value: 110, is_promo: false},
    {installment_no: 12, installment_value: 100, is_promo: true},
  ];
  await open([method('fintara', {...credit, installments})]);
  expect(screen.getByText('Student')).toBeVisible();
  for (const position of [1, 0]) {
    await press(screen.getAllByTestId('Fintara/Rate/12')[position]);
    const rates = screen.getAllByTestId('Fintara/Rate/12');
    expect(rates[position]).toBeChecked();
    expect(rates[1 - position]).not.toBeChecked();
    expect(choice()?.form_data).toEqual({
      ...form_data,
      installment_no: 12,
      installment_value: installments[position].installment_value,
    });
  }
});

test('a consultant’s client pays in a store, whatever is ticked', async () => {
  const stores = [{id: 1, erp_id: 12, name: 'Iasi'}] as Store[];
  store.dispatch(getStoresSuccess(stores));
  const methods = [method('payu_cc'), method('pay_in_store', {enable_installments: true})];
  await open(methods, {sales_consultant_id: 9, store_id: 12});
  const place = {payinstore_location: 12, enable_installments: false};
  expect([choice(), canGoOn()]).toEqual([{payment_code: 'pay_in_store', form_data: place}, true]);
  await tick('payu_cc');
  expect([choice(), canGoOn()]).toEqual([{payment_code: 'pay_in_store', form_data: place}, true]);
  expect(screen.getByText('Iasi')).toBeTruthy();

  await press('PayInStore/ChangeInstalments');
  await press('PayInStore/Instalments');
  await press('PayInStore/Save');
  expect(screen.getByText('CNP invalid')).toBeTruthy();
  type('PayInStore/SocialNumber', '1850101221144');
  await press('PayInStore/Save');
  const withInstalments = {...place, enable_installments: true, social_number: '1850101221144'};
  expect(choice()?.form_data).toEqual(withInstalments);

  screen.unmount();
  await open(methods);
  expect(choice()?.form_data).toEqual(withInstalments);
});

test('a company can not pay on delivery where the shop warns it', async () => {
  store.dispatch(updateCartSuccess({cart: cartWith({billing_address: {customer_type: 2}})}));
  await open([method('cash_on_delivery', {warning: {'2': 'Doar persoane fizice'}})]);
  expect(screen.getByText('Doar persoane fizice')).toBeTruthy();
  await tick('cash_on_delivery');
  expect([choice(), canGoOn()]).toEqual([null, false]);
  // Selected before the billing address became a company's.
  act(() => void store.dispatch(updatePaymentType({payment_code: 'cash_on_delivery', form_data: {}})));
  expect(canGoOn()).toBe(false);
});

test('the next step opens once, with the method that is chosen and recorded', async () => {
  await open([method('ipay'), method('payu_wire')]);
  await tick('ipay');
  gateway.answer(PAYMENT, {data: cartWith({payment_method: {payment_code: 'payu_wire'}})});
  await press('Cart/Next');
  expect(screen.queryByTestId('Summary')).toBeNull();

  const recorded = gateway.hold(PAYMENT);
  await press('Cart/Next');
  await press('Cart/Next');
  await tick('payu_wire');
  await act(() => recorded.answer({data: cartWith({payment_method: {payment_code: 'ipay'}})}));
  expect(gateway.names().filter(name => name === PAYMENT)).toHaveLength(2);
  expect(screen.queryByTestId('Summary')).toBeNull();

  gateway.answer(PAYMENT, {data: cartWith({payment_method: {payment_code: 'payu_wire'}})});
  await press('Cart/Next');
  expect(screen.getByTestId('Summary')).toBeTruthy();
});

test('methods that could not be read can be asked for again', async () => {
  renderScreen(CartPaymentMethodsScreen, {store});
  await act(untilIdle);
  expect(canGoOn()).toBe(false);
  gateway.answer(METHODS, {paymentMethods: [method('ipay')]});
  await press('LoadFailure/Retry');
  expect(screen.getByTestId('Checkout/Option/ipay')).toBeTruthy();
});

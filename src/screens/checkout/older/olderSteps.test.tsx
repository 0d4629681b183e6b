import {act, fireEvent, screen, within} from '@testing-library/react-native';
import {type ComponentType, type ReactNode, use, useEffect} from 'react';

import {CountriesContext} from '@/components/CountriesModal/CountriesContext';
import {publishServices, type ServiceRegistry} from '@/gateway/services/Services';
import {VendorService} from '@/gateway/services/VendorService';
import type {Customer} from '@/models/customer';
import {navigationRef} from '@/navigation/navigate';
import {updateCartSuccess} from '@/state/cart/actions';
import {setAllPaymentMethods} from '@/state/cartSelection/actions';
import {GeneralStateContext} from '@/state/generalState/GeneralStateProvider';
import {setUserInformation} from '@/state/session/actions';
import {createAppStore, store as appStore} from '@/state/store';
import {getStoresSuccess} from '@/state/stores/actions';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press} from '@/testing/userActions';
import {defaultCountry} from '@/utils/defaultCountry';

import {BillingScreen} from './BillingScreen';
import {postBilling, postDelivery} from './cartPosts';
import {CheckoutStep4} from './CheckoutStep4';
import {CheckoutStep5} from './CheckoutStep5';
import {DeliveryScreen} from './DeliveryScreen';

jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));
// Its animation would keep the tests waiting.
jest.mock('@/components/CustomProgressBar/CustomProgressBar', () => ({CustomProgressBar: () => null}));

const ADDRESS = 'POST checkout/cart/address';
const PAYMENT = 'POST checkout/cart/paymentMethod';
const METHODS = 'GET checkout/cart/paymentMethod';
const ORDER = 'POST v2/checkout/order';

const ana = {id: 1, email: 'ana@example.ro', first_name: 'Ana', last_name: 'Pop', telephone: '0722000111'};
const home = {
  id: 5,
  first_name: 'Ana',
  last_name: 'Pop',
  email: 'veche@example.ro',
  telephone: '0722123456',
  street: 'Str. Mare 1',
  region: 'Iași',
  city: 'Iași',
  country_code: 'RO',
  customer_type: 1,
} as const;
const cart = {
  token: 'C1',
  email: 'cos@example.ro',
  total: 150,
  sub_total: 150,
  cart_items: {A_1: {id: 1, sku: 'A', name: 'A', seller_id: 1, seller_name: 'V', quantity: 1, total: 150}},
  billing_address: home,
};
const card = (id: number, more: object = {}) => ({id, cc_mask: `Card ${id}`, is_default: id === 3, ...more});
const cash = {code: 'cash_on_delivery', title: 'Numerar', options: {}};
const wire = {code: 'payu_wire', title: 'Transfer', options: {has_ship_to_store: true}};
const store = {id: 70, erp_id: 7, name: 'Iulius Mall', address: 'Str. Palat 1', customer_ship_to_store: true};

interface Situation {
  customer?: object | null;
  cart?: object;
  methods?: object[];
  saved?: object[];
}

const Nothing = () => null;

async function open(
  Screen: ComponentType,
  {customer = ana, cart: more = {}, methods = [cash, wire], saved = [home]}: Situation = {},
) {
  const locationService = {userLastLocation: null};
  publishServices({vendorsService: new VendorService(), locationService} as unknown as ServiceRegistry);
  const present = {...cart, ...more};
  const gateway = scriptGateway({
    [METHODS]: {paymentMethods: methods},
    'GET checkout/cart?collect_totals=1': {cart: present},
    [ADDRESS]: {data: present},
    [PAYMENT]: {data: present},
    'GET customer-management/address': {addresses: saved},
    'GET cms/regions': {regions: [{id: 5, name: 'Iaşi', url_key: 'Iasi'}]},
    'GET cms/cities/5': {cities: [{id: 51, name: 'Paşcani'}]},
  });
  createAppStore();
  if (customer) {
    appStore.dispatch(setUserInformation({customer: customer as Customer}));
  }
  appStore.dispatch(getStoresSuccess([store] as never));
  appStore.dispatch(setAllPaymentMethods(methods as never));
  appStore.dispatch(updateCartSuccess({cart: present as never}));
  const others = ['DeliveryScreen', 'CheckoutStep4', 'CheckoutStep5'].filter(name => name !== Screen.name);
  renderScreen(Screen, {
    store: appStore,
    flags: {oldCart: true},
    otherScreens: Object.fromEntries(others.map(name => [name, Nothing])),
  });
  await act(untilIdle);
  return gateway;
}

const present = () => navigationRef.getCurrentRoute()?.name;
const sent = ({requests}: ReturnType<typeof scriptGateway>, ...names: string[]) =>
  requests.filter(({name}) => names.includes(name)).map(({body}) => body);

afterEach(() => jest.restoreAllMocks());

test.each([
  ['goods', {}, 'DeliveryScreen'],
  ['virtual goods', {virtual: 1}, 'CheckoutStep4'],
])('the invoice of %s is confirmed with the cart’s e-mail, and leads on', async (_, more, next) => {
  const gateway = await open(BillingScreen, {cart: more});
  await press('Cart/Next');
  expect(sent(gateway, ADDRESS)).toEqual([
    expect.objectContaining({street: home.street, email: cart.email, address_type: 1}),
  ]);
  expect(present()).toBe(next);
});

test('a delivery to the billing address is saved along with it, with its planned day', async () => {
  const gateway = await open(BillingScreen, {
    cart: {
      shipping_address: {...home, same_as_shipping: true},
      planned_shipping: {delivery_date: '2027-01-07'},
    },
  });
  await press('Cart/Next');
  expect(sent(gateway, ADDRESS)).toMatchObject([
    {address_type: 1},
    {address_type: 2, same_as_shipping: true, delivery_date: '2027-01-07'},
  ]);
});

test.each([
  ['has had the invoice address since then', postBilling, {}, false],
  ['has had the delivery address since then', postDelivery, {}, false],
  ['has it as a company’s', postBilling, {customer_type: 2}, true],
  ['doesn’t answer', postBilling, undefined, true],
])(
  'a new address is sent at once, and after a failure again, also if the account %s',
  async (account, post, other, saveAddress) => {
    const typed = {...home, id: null, street: account, saveAddress: true};
    const gateway = await open(BillingScreen, {saved: [{...typed, id: 6, ...other}]});
    const before = gateway.requests.length;
    gateway.fail(ADDRESS);
    await act(() => post(typed));
    expect(gateway.names()[before]).toBe(ADDRESS);

    if (!other) {
      gateway.hold('GET customer-management/address');
    }
    jest.useFakeTimers();
    void post(typed);
    await act(() => jest.advanceTimersByTimeAsync(5000));
    jest.useRealTimers();
    expect(sent(gateway, ADDRESS)).toMatchObject([{saveAddress: true}, {saveAddress}]);
  },
);

test.each<[string, ComponentType, string]>([
  ['invoice', BillingScreen, ADDRESS],
  ['delivery', DeliveryScreen, ADDRESS],
  ['payment', CheckoutStep4, PAYMENT],
])('the %s stays when the shop refuses it, and when no answer comes', async (_, Step, request) => {
  const gateway = await open(Step);
  gateway.fail(request, 400, {message: 'Nu se poate'});
  await press('Cart/Next');
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent('Nu se poate');
  gateway.fail(request);
  await press('Cart/Next');
  expect([sent(gateway, request).length, present()]).toEqual([2, Step.name]);
});

test('a guest types the address at once, and the cart gets it with an international number', async () => {
  const gateway = await open(BillingScreen, {customer: null, cart: {virtual: 1, billing_address: null}});
  const type = async (name: string, text: string) => {
    fireEvent.changeText(screen.getByTestId(`AddressForm/${name}`), text);
    await act(untilIdle);
  };
  expect(screen.queryByTestId('AddressForm/SaveToAccount')).toBeNull();
  await type('first_name', 'Ștefan');
  expect(screen.getByText('Diacriticile nu sunt acceptate.')).toBeVisible();
  for (const [name, text] of Object.entries({first_name: 'Stefan', last_name: 'Pop', street: 'B'})) {
    await type(name, text);
  }
  await type('telephone', '0722 99');
  expect(screen.getByText('Numarul de telefon este invalid.')).toBeVisible();
  await type('telephone', '0722 999 888');
  for (const [field, place] of Object.entries({region: 'Iaşi', city: 'Paşcani'})) {
    fireEvent.press(within(screen.getByTestId(`AddressForm/${field}`)).getByRole('button'));
    await act(untilIdle);
    fireEvent.press(screen.getByText(place));
    await act(untilIdle);
  }
  await press('AddressForm/Save');
  await press('Cart/Next');
  expect(sent(gateway, ADDRESS)).toMatchObject([
    {first_name: 'Stefan', street: 'B', telephone: '+40722999888', zip_code: '000000', country_code: 'RO'},
  ]);
});

/** The billing step of a shop that also delivers abroad. */
function BillingAbroad() {
  const {countries, setCountries} = use(GeneralStateContext);
  useEffect(() => {
    setCountries([defaultCountry, {code: 'DE', name: 'Germania', phone_prefix: '+49', active: true}]);
  }, [setCountries]);
  return (
    <CountriesContext value={countries}>
      <BillingScreen />
    </CountriesContext>
  );
}

test('a company’s phone number stands behind its country’s prefix, and comes back with the country', async () => {
  await open(BillingAbroad, {
    cart: {billing_address: {...home, customer_type: 2, telephone: '+40722123456'}},
  });
  await press('Icon/edit');
  const phones = [screen.getByTestId('AddressForm/telephone').props.value];
  for (const country of ['Germania', 'Romania']) {
    await press(within(screen.getByTestId('AddressForm/country_code')).getByRole('button'));
    await press(screen.getByText(country));
    phones.push(screen.getByTestId('AddressForm/telephone').props.value);
  }
  expect(phones).toEqual(['722123456', '', '722123456']);
});

test('without an invoice address the goods go to the saved one, which comes later, or a new one is typed', async () => {
  await open(DeliveryScreen, {cart: {billing_address: null}, saved: [{...home, default_shipping: true}]});
  expect(screen.getByText(/Str. Mare 1/)).toBeVisible();
  screen.unmount();
  await open(DeliveryScreen, {customer: null, cart: {billing_address: null}});
  await press('AddressPreview/New');
  expect(screen.getByTestId('AddressForm/street')).toBeVisible();
});

test('a day that is planned no longer is taken back from the cart', async () => {
  const planned_shipping = {delivery_date: '2027-01-07', additional_delivery_dates: ['2027-01-07'], tax: 25};
  const gateway = await open(DeliveryScreen, {cart: {planned_shipping}});
  expect(screen.getByTestId('Delivery/Day')).toHaveTextContent(/07 Ianuarie/);
  await press('Delivery/Planned');
  await press('Cart/Next');
  expect(sent(gateway, ADDRESS)).toMatchObject([{address_type: 2, delivery_date: null}]);

  // Planned again in the review step.
  await act(async () => navigationRef.goBack());
  expect(screen.getByTestId('Delivery/Day')).toHaveTextContent(/07 Ianuarie/);
});

test.each([
  ['is confirmed', store, [{store_location_id: 7}]],
  ['that takes no deliveries any more isn’t', {...store, customer_ship_to_store: false}, []],
  ['that is gone isn’t either', {...store, erp_id: 8}, []],
])('the cart’s store %s', async (_, known, expected) => {
  const gateway = await open(DeliveryScreen, {
    cart: {billing_address: null, shipping_address: {store_location_id: 7}},
  });
  act(() => void appStore.dispatch(getStoresSuccess([known] as never)));
  await press('Cart/Next');
  expect(sent(gateway, ADDRESS)).toMatchObject(expected);
});

test('an address that is chosen while another one is sent isn’t passed over', async () => {
  const work = {...home, id: 6, street: 'Str. Noua 7'};
  const gateway = await open(BillingScreen, {saved: [home, work]});
  const answer = gateway.hold(ADDRESS);
  await press('Cart/Next');
  await press('AddressPreview/Saved');
  fireEvent.press(screen.getByText(/Str. Noua 7/));
  fireEvent.press(screen.getByText('Continua'));
  await act(() => answer.answer({data: cart}));
  expect(present()).toBe('BillingScreen');
  expect(screen.getByText(/Str. Noua 7/)).toBeVisible();
});

test('the first saved card that hasn’t expired is preselected, and needs a number of instalments', async () => {
  const expired = card(1, {cc_exp_date: '2020-01-31'});
  const card_tokens = {a: expired, b: card(2, {installments: [3, 6]}), c: card(3)};
  const gateway = await open(CheckoutStep4, {
    methods: [{code: 'payu_cc', title: 'Card', options: {card_tokens, enable_pbc: true}}, cash],
  });
  expect(screen.queryByText('Card 1')).toBeNull();
  expect(screen.getByTestId('Payment/Card/2')).toBeChecked();
  // The tick is drawn.
  expect(screen.getByTestId('Payment/UseSavedCard')).not.toBeEmptyElement();
  expect(screen.getByTestId('Cart/Next')).toBeDisabled();
  fireEvent.press(screen.getByText('Numarul de rate'));
  await act(untilIdle);
  fireEvent.press(screen.getByText('6'));
  await act(untilIdle);
  await press('Cart/Next');
  expect(sent(gateway, PAYMENT)).toMatchObject([
    {payment_code: 'payu_cc', form_data: {card_token: {id: '2', installments: 6}}},
  ]);

  await press('Payment/UseSavedCard');
  await press('Payment/KeepCard');
  await press('Cart/Next');
  expect(sent(gateway, PAYMENT)[1]).toEqual({payment_code: 'payu_cc', form_data: {enable_pbc: true}});
});

test('the earlier choice not to pay with a saved card is kept', async () => {
  const payment_method = {payment_code: 'payu_cc', form_data: {enable_pbc: false}};
  const gateway = await open(CheckoutStep4, {
    cart: {payment_method},
    methods: [{code: 'payu_cc', title: 'Card', options: {card_tokens: {b: card(2)}, enable_pbc: true}}],
  });
  await press('Cart/Next');
  expect(sent(gateway, PAYMENT)).toEqual([payment_method]);
});

test.each([
  ['has expired', {a: card(2, {cc_exp_date: '2020-01-31'})}, [{enable_pbc: false}]],
  ['was deleted', {}, [{enable_pbc: false}]],
  [
    'offers no instalments any more',
    {a: card(2)},
    [{card_token: {id: '2', '3ds': expect.anything()}, enable_pbc: false}],
  ],
  ['offers others', {a: card(2, {installments: [6]})}, []],
])('the cart’s saved card %s: what isn’t shown isn’t sent', async (_, card_tokens, expected) => {
  const form_data = {card_token: {id: '2', installments: 3}, enable_pbc: false};
  const gateway = await open(CheckoutStep4, {
    cart: {payment_method: {payment_code: 'payu_cc', form_data}},
    methods: [{code: 'payu_cc', title: 'Card', options: {card_tokens, enable_pbc: true}}, cash],
  });
  await press('Cart/Next');
  expect(sent(gateway, PAYMENT)).toEqual(expected.map(data => ({payment_code: 'payu_cc', form_data: data})));
});

test('the cart’s instalment plan is sent with its present rates, and only while it is offered', async () => {
  const plan = (installments_no: number, credit_cost: number) => ({
    code: `oney_${installments_no}x`,
    installments_no,
    loan_simulation: {credit_cost},
  });
  const offering = (offered: object) => [{code: 'oney_facilypay', options: {installments: [offered]}}, cash];
  const form_data = {...plan(3, 10), installments_no: '3'};
  const payment_method = {payment_code: 'oney_facilypay', form_data};
  const gateway = await open(CheckoutStep4, {cart: {payment_method}, methods: offering(plan(4, 30))});
  expect(screen.getByTestId('Cart/Next')).toBeDisabled();
  act(() => void appStore.dispatch(setAllPaymentMethods(offering(plan(3, 20)) as never)));
  await press('Cart/Next');
  expect(sent(gateway, PAYMENT)).toEqual([{...payment_method, form_data: plan(3, 20)}]);

  gateway.answer(METHODS, {paymentMethods: offering(plan(3, 40))});
  await act(async () => navigationRef.goBack());
  await press('Cart/Next');
  expect(sent(gateway, PAYMENT)[1]).toMatchObject({form_data: plan(3, 40)});
});

const ready = {
  shipping_address: home,
  payment_method: {payment_code: 'payu_wire', payment_title: 'Transfer'},
};

test.each([
  ['a customer is called at the invoice’s number', ana, home, undefined, home.telephone],
  ['or else at the account’s', ana, {...home, telephone: ''}, undefined, ana.telephone],
  ['a guest at the one that is typed', null, home, '0733 444 555', '0733 444 555'],
])('the order: %s', async (_, customer, billing_address, typed, telephone) => {
  const gateway = await open(CheckoutStep5, {customer, cart: {...ready, billing_address}});
  if (typed) {
    fireEvent.changeText(screen.getByTestId('SummaryGuestUser/Phone'), '0733');
    await act(untilIdle);
    expect(screen.getByTestId('Summary/SendOrder')).toBeDisabled();
    fireEvent.changeText(screen.getByTestId('SummaryGuestUser/Phone'), typed);
    await act(untilIdle);
  }
  gateway.hold(ORDER);
  await press('Summary/SendOrder');
  await press('Summary/SendOrder');
  expect(sent(gateway, ORDER, ADDRESS, PAYMENT)).toEqual([
    {customer_account_telephone: telephone, newsletters: []},
  ]);
});

test('a company can’t order with a voucher of the environment fund', async () => {
  const line = {...cart.cart_items.A_1, child_items: [{sku: 'BYBRABLAAFM', name: 'AFM'}]};
  const billing_address = {...home, customer_type: 2};
  const gateway = await open(CheckoutStep5, {cart: {...ready, billing_address, cart_items: {A_1: line}}});
  await press('Summary/SendOrder');
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent(/^Ne pare rau, voucherele AFM/);
  expect(sent(gateway, ORDER)).toEqual([]);
});

test('an empty delivery record isn’t shown', async () => {
  await open(CheckoutStep5, {cart: {...ready, shipping_address: {address_type: 2}}});
  expect(screen.getByTestId('Summary/Modify/Billing')).toBeVisible();
  expect(screen.queryByTestId('Summary/Modify/Delivery')).toBeNull();
});

test('an order that now goes to a store is paid in another way, and the shopper hears of it', async () => {
  const payment_method = {payment_code: 'cash_on_delivery', payment_title: 'Numerar'};
  const gateway = await open(CheckoutStep5, {
    cart: {...ready, payment_method, shipping_address: {...home, store_location_id: 7}},
  });
  expect(within(screen.getByTestId('Delivery/Store')).getByText('IULIUS MALL')).toBeVisible();
  await press('Summary/Modify/Delivery');
  await press('ChangeChoice/Modify');
  expect(sent(gateway, PAYMENT, ADDRESS)).toMatchObject([
    {payment_code: 'payu_wire'},
    {store_location_id: 7, address_type: 2},
  ]);
  expect(screen.getByText(/a fost modificata si metoda de plata/)).toBeVisible();
});

test('the delivery step shows what the cart has when the shopper returns to it, and saves no address again', async () => {
  const gateway = await open(DeliveryScreen);
  await press('Cart/Next');
  expect(present()).toBe('CheckoutStep4');
  const changed = {...home, street: 'Str. Noua 7', same_as_shipping: false, saveAddress: true};
  act(() => void appStore.dispatch(updateCartSuccess({cart: {...cart, shipping_address: changed} as never})));
  await act(async () => navigationRef.goBack());
  expect(screen.getByText(/Str. Noua 7/)).toBeVisible();
  await press('Cart/Next');
  expect(sent(gateway, ADDRESS).at(-1)).toMatchObject({street: 'Str. Noua 7', saveAddress: false});
});

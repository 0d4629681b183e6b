import * as messages from '@/components/GeneralMessage/GeneralMessageProvider';
import {
  billToDeliveryAddress,
  confirmBilling,
  keepBillingAddress,
  presetBillingAddress,
} from '@/features/checkout/billing/billingAddress';
import {preselectHomeAddress, setDeliveryAddress} from '@/features/checkout/delivery/setDeliveryAddress';
import {getPaymentMethods} from '@/features/checkout/payment/paymentMethods';
import type {Cart} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';
import type {Store} from '@/models/stores';
import {appStorage, secureStorage} from '@/platform/storage';
import {forgetClient} from '@/screens/auth/CartConsultantAuthScreen/forgetClient';
import {getAddressesSuccess, setConsultantModeCustomer} from '@/state/addresses/actions';
import {updateCartSuccess} from '@/state/cart/actions';
import {
  updateBillingAddress,
  updateDeliveryAddress,
  updateDeliveryMethod,
  updateDeliveryStore,
} from '@/state/cartSelection/actions';
import {createAppStore} from '@/state/store';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {chooseCarrier, chooseDeliveryAddress, planDelivery} from './chooseDelivery';
import {confirmDelivery} from './confirmDelivery';
import {onChangeDeliveryMethod} from './deliveryChanges';
import {reserve} from './reservation';

const ADDRESS = 'POST checkout/cart/address';
const METHODS = 'GET checkout/cart/paymentMethod';

const home = {
  street: 'Str. Mare 1',
  city: 'Iasi',
  region: 'Iaşi',
  country_code: 'RO',
  customer_type: 1,
} as const;
const other = {...home, street: 'Str. Mica 2'};
const inCluj = {...home, street: 'Str. Lunga 3', region: 'Cluj'};
const company = {...inCluj, street: 'Str. Fabricii 4', customer_type: 2} as const;
const abroad = {...home, street: 'Rue 3', city: 'Paris', country_code: 'FR'};
const iasi = {id: 1, erp_id: 101, customer_ship_to_store: true} as Store;
const cluj = {...iasi, id: 2, erp_id: 102};

const cart = (more: Partial<Cart> = {}) =>
  ({
    token: 'C1',
    total: 1,
    sub_total: 1,
    available_online: true,
    shipping_method: 'internal',
    available_stores: ['101', '102'],
    eligible_shipping_regions: {101: ['IS'], 102: ['CJ']},
    planned_shipping: {additional_delivery_dates: ['2027-01-05']},
    ...more,
  }) as Cart;

let gateway: ReturnType<typeof scriptGateway>;
let store: ReturnType<typeof createAppStore>;
const choices = () => store.getState().cartSelection;
const posted = () =>
  gateway.requests.filter(({name}) => name === ADDRESS).map(({body}) => body as CustomerAddress);

beforeEach(async () => {
  await secureStorage.removeItem('userToken');
  appStorage.set('cartToken', 'C1');
  gateway = scriptGateway({[ADDRESS]: {data: cart()}, [METHODS]: {paymentMethods: []}});
  store = createAppStore();
  store.dispatch(updateCartSuccess({cart: cart()}));
  jest.spyOn(messages, 'addMessage').mockImplementation();
});

afterEach(() => jest.restoreAllMocks());

test('a planned day is sent with each home address, and removed when the shopper switches to a store', async () => {
  await chooseDeliveryAddress(home);
  planDelivery('2027-01-05');
  await untilIdle();
  await chooseDeliveryAddress(other);
  expect(posted().map(({street, delivery_date}) => [street, delivery_date])).toEqual([
    [home.street, undefined],
    [home.street, '2027-01-05'],
    [other.street, '2027-01-05'],
  ]);
  await onChangeDeliveryMethod({type: 'ship_to_store'});
  expect(posted().at(-1)).toMatchObject({street: other.street, delivery_date: null});
  expect(choices().deliveryMethod).toMatchObject({type: 'ship_to_store', plannedShippingDate: null});
});

test('a deselected day stays deselected, also after a failed request or when the cart offers no days any more', async () => {
  await chooseDeliveryAddress(home);
  planDelivery('2027-01-05');
  await untilIdle();
  gateway.fail(ADDRESS, 500, {});
  planDelivery(null);
  await untilIdle();
  await chooseDeliveryAddress(other);
  expect(posted().at(-1)).toMatchObject({street: other.street, delivery_date: null});

  planDelivery('2027-01-05');
  await untilIdle();
  store.dispatch(updateCartSuccess({cart: cart({planned_shipping: {}})}));
  await confirmDelivery();
  expect(posted().at(-1)).toMatchObject({street: other.street, delivery_date: null});
});

test('switching to delivery abroad and back keeps the home address', async () => {
  await chooseDeliveryAddress(home);
  store.dispatch(updateCartSuccess({cart: cart({shipping_address: home})}));
  await onChangeDeliveryMethod({type: 'abroad_delivery'});
  expect(choices().deliveryMethod.address).toBeNull();
  await onChangeDeliveryMethod({type: 'internal'});
  expect(choices().deliveryMethod.address).toMatchObject(home);
});

test('another address abroad resets the carrier', async () => {
  store.dispatch(updateDeliveryMethod('abroad_delivery'));
  await chooseDeliveryAddress(abroad);
  await chooseCarrier({productName: 'Economic'});
  expect(posted().at(-1)).toMatchObject({
    delivery_method: 'abroad_delivery',
    delivery_method_options: {productName: 'Economic'},
  });
  await chooseDeliveryAddress({...choices().deliveryMethod.address!, street: 'Rue 4'});
  expect(posted().at(-1)).not.toHaveProperty('delivery_method_options');
});

test('a store chosen earlier is sent with the new method, unless the cart isn’t available there', async () => {
  store.dispatch(updateDeliveryStore(iasi));
  await onChangeDeliveryMethod({type: 'ship_to_store'});
  await untilIdle();
  expect(posted()).toEqual([expect.objectContaining({store_location_id: 101})]);

  store.dispatch(updateDeliveryMethod('internal'));
  store.dispatch(updateCartSuccess({cart: cart({available_stores: ['102']})}));
  await onChangeDeliveryMethod({type: 'reservation'});
  expect(choices().deliveryMethod.store).toBeNull();
});

describe('delivery by a store', () => {
  const regional = () => choices().deliveryMethod.reserveInStoreOptions?.address?.street;

  test('keeps the address if it is in the store’s area, else takes the first saved one there that isn’t a company’s', async () => {
    store.dispatch(updateDeliveryMethod('reservation'));
    store.dispatch(getAddressesSuccess([company, inCluj, home, other]));
    await reserve(iasi, 'regional_delivery');
    expect(regional()).toBe(home.street);
    expect(posted()).toEqual([expect.objectContaining({street: home.street, warehouse_id: 101})]);

    store.dispatch(getAddressesSuccess([other, company, inCluj]));
    await reserve(iasi, 'pickUp');
    await reserve(iasi, 'regional_delivery');
    expect(regional()).toBe(home.street);
    await reserve(cluj, 'regional_delivery');
    expect(regional()).toBe(inCluj.street);
  });

  test('sends nothing without an address in the store’s area', async () => {
    store.dispatch(getAddressesSuccess([company]));
    await reserve(cluj, 'regional_delivery');
    expect([regional(), posted()]).toEqual([undefined, []]);
  });
});

describe('the invoice', () => {
  test('follows the delivery until it has an address of its own', async () => {
    await chooseDeliveryAddress(home);
    billToDeliveryAddress();
    await chooseDeliveryAddress(other);
    billToDeliveryAddress();
    await untilIdle();
    expect(choices().billingMethod.address).toMatchObject({street: other.street, address_type: 1});
  });

  test.each([
    ['stays with the address that the cart has for it', company, company],
    ['stays with a company at the customer’s home', {...home, customer_type: 2} as const, home],
    ['follows the delivery again when both were the same', home, other],
  ])('on a later visit it %s', async (_, billing_address, billed) => {
    store.dispatch(updateCartSuccess({cart: cart({shipping_address: home, billing_address})}));
    keepBillingAddress();
    await chooseDeliveryAddress(other);
    billToDeliveryAddress();
    await untilIdle();
    expect(choices().billingMethod.address?.street).toBe(billed.street);
  });

  test('an address that was chosen while the one before was on its way stays', async () => {
    store.dispatch(updateBillingAddress(home));
    const answer = gateway.hold(ADDRESS);
    const confirmed = confirmBilling();
    await untilIdle();
    store.dispatch(updateBillingAddress(other));
    await answer.answer({data: cart({billing_address: home})});
    expect(await confirmed).toBe(true);
    expect(posted()).toEqual([{...home, address_type: 1, zip_code: '000000'}]);
    expect(choices().billingMethod.address).toBe(other);
  });

  test('a refused address isn’t confirmed, and the reason is shown', async () => {
    store.dispatch(updateDeliveryAddress(home));
    store.dispatch(updateBillingAddress(home));
    gateway.fail(ADDRESS, 400, {message: 'Strada nu există.'});
    expect([await confirmDelivery(), await confirmBilling()]).toEqual([false, false]);
    expect(messages.addMessage).toHaveBeenCalledWith('Strada nu există.');
    expect(choices()).toMatchObject({deliveryMethod: {address: home}, billingMethod: {address: home}});
  });
});

test('a consultant’s cart preselects no address of the previous client', () => {
  const client = {isGuest: false, phone: '0722', email: '', customerId: 1, addresses: [other]};
  store.dispatch(setConsultantModeCustomer({...client, isGuest: true, addresses: []}));
  store.dispatch(updateCartSuccess({cart: cart({shipping_address: home, billing_address: home})}));
  const begin = () => {
    setDeliveryAddress();
    presetBillingAddress();
    return [choices().deliveryMethod.address, choices().billingMethod.address];
  };
  expect(begin()).toEqual([null, null]);
  store.dispatch(setConsultantModeCustomer({...client, addresses: [home]}));
  expect(begin()).toMatchObject([home, home]);
});

describe('a saved address that was corrected in the account', () => {
  const old = {...home, id: 5};
  const corrected = {...old, street: 'Str. Mare 11'};
  const presentStreets = () => {
    const {deliveryMethod, billingMethod} = choices();
    return [deliveryMethod.address, deliveryMethod.reserveInStoreOptions?.address, billingMethod.address].map(
      address => address?.street,
    );
  };

  test.each<[string, Partial<Cart>, number[]]>([
    ['at home', {shipping_address: old, billing_address: old}, [0, 2]],
    [
      'for the store’s van',
      {shipping_method: 'regional_delivery', shipping_address: {...old, warehouse_id: 101}},
      [1],
    ],
  ])('replaces the one that the cart still has: %s', (_, inCart, places) => {
    store.dispatch(getAddressesSuccess([corrected]));
    store.dispatch(updateCartSuccess({cart: cart(inCart)}));
    setDeliveryAddress();
    presetBillingAddress();
    const streets = presentStreets();
    expect(places.map(place => streets[place])).toEqual(places.map(() => corrected.street));
  });

  test('replaces a selected one, also when another delivery method is chosen and left again', async () => {
    store.dispatch(updateDeliveryAddress(old));
    store.dispatch(updateBillingAddress(old));
    store.dispatch(getAddressesSuccess([corrected]));
    preselectHomeAddress();
    presetBillingAddress();
    expect(presentStreets()).toEqual([corrected.street, undefined, corrected.street]);
    store.dispatch(updateDeliveryAddress(old));
    await onChangeDeliveryMethod({type: 'ship_to_store'});
    await onChangeDeliveryMethod({type: 'internal'});
    expect(posted().at(-1)?.street).toBe(corrected.street);
  });
});

test('a planned day that the cart still has is forgotten once it is no longer offered', () => {
  const begin = (...days: string[]) => {
    const planned_shipping = {delivery_date: '2027-01-05', additional_delivery_dates: days};
    store.dispatch(updateCartSuccess({cart: cart({shipping_address: home, planned_shipping})}));
    setDeliveryAddress();
    return choices().deliveryMethod.plannedShippingDate;
  };
  expect([begin('2027-01-05'), begin('2027-01-06')]).toEqual(['2027-01-05', null]);
});

describe('for the next client of a consultant', () => {
  const client = {isGuest: true, phone: '0722', email: '', customerId: null, addresses: []};

  test('nothing of the one before is preselected, and the cart forgets what it can', async () => {
    const service = {charge_code: 'urcare', seller_id: 1, carrier: ['rapid'], name: 'Urcare', value: 25};
    const ofLastClient = cart({
      shipping_method: 'regional_delivery',
      shipping_address: {...home, warehouse_id: 101},
      planned_shipping: {delivery_date: '2027-01-05', additional_delivery_dates: ['2027-01-05']},
      payment_method: {payment_code: 'fintara', form_data: {social_number: '1850101221144'}},
      shipping_services: [
        {...service, selected: true},
        {...service, charge_code: 'montaj', selected: false},
      ],
    });
    store.dispatch(updateCartSuccess({cart: ofLastClient}));
    store.dispatch(updateDeliveryAddress(home));
    gateway.answer('PUT checkout/cart', {cart: ofLastClient});
    gateway.answer(METHODS, {paymentMethods: [{code: 'fintara', title: 'Credit', options: {}}]});

    await forgetClient();
    store.dispatch(setConsultantModeCustomer(client));
    setDeliveryAddress();
    expect(choices().deliveryMethod.reserveInStoreOptions?.address).toBeUndefined();
    store.dispatch(updateDeliveryMethod('internal'));
    await getPaymentMethods();
    expect(choices()).toMatchObject({deliveryMethod: {address: null}, selectedPaymentMethod: null});
    expect(gateway.requests.filter(({name}) => name === 'PUT checkout/cart').map(({body}) => body)).toEqual([
      {service: {charge_code: 'urcare', seller_id: 1, carrier: 'rapid'}},
    ]);
  });

  test('the way of delivery is the one whose cost and day the cart has', async () => {
    const inStore = {shipping_method: 'ship_to_store', shipping_address: {store_location_id: 101}} as const;
    store.dispatch(updateCartSuccess({cart: cart(inStore)}));
    await forgetClient();
    store.dispatch(setConsultantModeCustomer(client));
    setDeliveryAddress();
    expect(choices().deliveryMethod.type).toBe('ship_to_store');
  });

  test('the planned day of the one before is taken back from the cart', async () => {
    const planned_shipping = {delivery_date: '2027-01-05', additional_delivery_dates: ['2027-01-05']};
    store.dispatch(setConsultantModeCustomer({...client, addresses: [other]}));
    store.dispatch(updateCartSuccess({cart: cart({shipping_address: home, planned_shipping})}));
    setDeliveryAddress();
    expect(choices().deliveryMethod).toMatchObject({address: other, plannedShippingDate: null});
    await confirmDelivery();
    expect(posted()).toEqual([expect.objectContaining({street: other.street, delivery_date: null})]);
  });
});

import {act, screen} from '@testing-library/react-native';
import {type ReactNode, useState} from 'react';

import type {Customer, CustomerAddress} from '@/models/customer';
import {getAddressesSuccess} from '@/state/addresses/actions';
import {setUserInformation} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press} from '@/testing/userActions';

import {AddressPreview} from './AddressPreview';

jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));

const customer = {id: 1, email: 'ana@example.com', first_name: 'Ana', last_name: 'Pop'} as Customer;
const addressIn = (city: string, id: number): CustomerAddress => ({
  id,
  customer_type: 1,
  first_name: 'Ana',
  last_name: 'Pop',
  street: `Str. ${city}`,
  region: 'Cluj',
  city,
  country_code: 'RO',
});
const near = addressIn('Turda', 1);
const far = addressIn('Dej', 2);
const taxOf = (city: string) => `GET checkout/shipping-tax/location?city=${city}&region=Cluj`;
const tax = (value: number) => ({data: {tax_total: {value}}});

async function openPreview(script: object, account: Partial<Customer> = {}, saved?: CustomerAddress[]) {
  const gateway = scriptGateway({
    [taxOf('Turda')]: tax(0),
    [taxOf('Gherla')]: tax(0),
    [taxOf('Dej')]: tax(0),
    ...script,
  });
  const store = createAppStore();
  store.dispatch(setUserInformation({customer: {...customer, ...account}}));
  if (saved) {
    store.dispatch(getAddressesSuccess(saved));
  }
  const onSelectedAddress = jest.fn();
  let show: (address: CustomerAddress | null) => void = () => undefined;
  function Page() {
    const [address, setAddress] = useState<CustomerAddress | null>(near);
    show = setAddress;
    return <AddressPreview currentSelectedAddress={address} onSelectedAddress={onSelectedAddress} />;
  }
  renderScreen(Page, {store});
  await act(untilIdle);
  return {
    gateway,
    onSelectedAddress,
    show: (address: CustomerAddress | null) =>
      act(async () => {
        show(address);
        await untilIdle();
      }),
  };
}

const shownTax = () => screen.queryByTestId('Address/ExtraTaxes');

afterEach(() => jest.restoreAllMocks());

test('the extra charge is that of the shown address, whenever the answers come', async () => {
  const {gateway, show} = await openPreview({[taxOf('Turda')]: tax(15)});
  expect(shownTax()).toHaveTextContent('Taxa de transport suplimentara: 15,00 lei');
  const late = gateway.hold(taxOf('Dej'));
  await show(far);
  expect(shownTax()).toBeNull();
  await show(addressIn('Gherla', 3));
  await act(() => late.answer(tax(40)));
  expect(shownTax()).toBeNull();
});

test('an empty record keeps the shown address; null removes it', async () => {
  const {show} = await openPreview({});
  await show({address_type: 2});
  expect(screen.getByText(/Str. Turda/)).toBeTruthy();
  await show(null);
  expect(screen.getByText('In acest moment nu ai o adresa de livrare setata.')).toBeTruthy();
});

test('another saved address is picked, and reported when it is confirmed', async () => {
  const {onSelectedAddress} = await openPreview({}, {}, [near, far]);
  await press(screen.getByTestId('AddressPreview/Saved'));
  await press(screen.getByText(/Str. Dej/));
  expect(onSelectedAddress).not.toHaveBeenCalled();
  await press(screen.getByText('Continua'));
  expect(onSelectedAddress.mock.calls).toEqual([[far]]);
  expect(screen.getByTestId('AddressPreview/FullAddress')).toHaveTextContent(/Str. Dej/);
});

test('saved addresses that failed to load can be requested again', async () => {
  const {gateway} = await openPreview({});
  await press(screen.getByTestId('AddressPreview/Saved'));
  gateway.answer('GET customer-management/address', {addresses: [far]});
  await press(await screen.findByTestId('LoadFailure/Retry'));
  expect(screen.getByText(/Str. Dej/)).toBeTruthy();
});

test('a consultant takes another address but does not change the client’s', async () => {
  await openPreview({}, {sales_consultant_id: 5});
  expect(screen.queryByLabelText('Modifica adresa')).toBeNull();
  expect(screen.getByTestId('AddressPreview/New')).toBeTruthy();
});

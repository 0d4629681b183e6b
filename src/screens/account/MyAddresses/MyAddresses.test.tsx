import {act, screen, within} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Dimensions} from 'react-native';

import {useGeneralMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import type {Customer, CustomerAddress} from '@/models/customer';
import {setUserInformation} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {press} from '@/testing/userActions';

import {MyAddresses} from './MyAddresses';

jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));

const LIST = 'GET customer-management/address';
const DELETE = 'DELETE customer-management/address/1';

const person: CustomerAddress = {
  id: 1,
  customer_type: 1,
  first_name: 'Ana',
  last_name: 'Pop',
  telephone: '0722123456',
  street: 'Str. Lunga 1',
  default_billing: true,
  default_shipping: true,
};
const company: CustomerAddress = {
  id: 2,
  customer_type: 2,
  company: 'ATELIER SRL',
  street: 'Str. Garii 2',
  zip_code: '400001',
};

let message: ReturnType<typeof useGeneralMessage>['message'];

async function openScreen(script: object) {
  const gateway = scriptGateway({...script});
  const store = createAppStore();
  store.dispatch(setUserInformation({customer: {id: 1, email: 'ana@example.com'} as Customer}));
  const Page = () => {
    message = useGeneralMessage().message;
    return <MyAddresses />;
  };
  renderScreen(Page, {store});
  await act(untilIdle);
  return gateway;
}

const group = (type: string) => within(screen.getByTestId(`MyAddresses/${type}`));

/** The menu's button is at this height of the screen. */
async function openMenuAt(top: number) {
  jest
    .spyOn(require('react-native').View.prototype, 'measureInWindow')
    .mockImplementation((report: any) => report(300, top, 23, 23));
  await press(screen.getByLabelText(/^Seteaza ca adresa standard/));
}

afterEach(() => jest.restoreAllMocks());

test('a list that failed can be asked for again; a standard address for both stands twice', async () => {
  const gateway = await openScreen({});
  gateway.answer(LIST, {addresses: [person, company]});
  await press(await screen.findByTestId('LoadFailure/Retry'));
  expect(group('shipping').getByText('Ana Pop - 0722123456')).toBeTruthy();
  expect(group('billing').getByText('Ana Pop')).toBeTruthy();
  expect(group('other').getByText('ATELIER SRL')).toBeTruthy();
});

test('an address is deleted once it was confirmed, and stays when the shop refuses', async () => {
  const gateway = await openScreen({[LIST]: {addresses: [person]}});
  gateway.fail(DELETE, 400, {message: 'Nu se poate.'});
  await press(group('shipping').getByText('Sterge'));
  expect(gateway.names()).not.toContain(DELETE);
  const {customAction} = message!;
  await act(async () => {
    customAction?.();
    await untilIdle();
  });
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent('Nu se poate.');
  expect(group('shipping').getByText(/Ana Pop/)).toBeTruthy();

  const deletion = gateway.hold(DELETE);
  gateway.fail(LIST);
  await act(async () => {
    customAction?.();
    await untilIdle();
  });
  await press(group('shipping').getByText('Sterge'));
  expect(message).toMatchObject({type: 'info'});
  await act(() => deletion.answer({}));
  expect(group('shipping').queryByText(/Ana Pop/)).toBeNull();
});

test('a company’s address becomes the one for invoices, with all it holds, before the list is read again', async () => {
  const CHANGE = 'PUT customer-management/address/2';
  const gateway = await openScreen({[LIST]: {addresses: [person, company]}, [CHANGE]: {}});
  await openMenuAt(100);
  expect(screen.queryByText('Seteaza ca adresa standard de livrare')).toBeNull();
  gateway.fail(LIST);
  await press(screen.getByText('Seteaza ca adresa standard de facturare'));
  expect(gateway.requests.find(({name}) => name === CHANGE)?.body).toEqual({
    ...company,
    default_billing: true,
    same_as_shipping: false,
  });
  expect(group('billing').getByText('ATELIER SRL')).toBeTruthy();
  expect(group('billing').queryByText('Ana Pop')).toBeNull();
});

test('an address becomes the one for deliveries alone', async () => {
  const CHANGE = 'PUT customer-management/address/3';
  const other = {...person, id: 3, default_billing: false, default_shipping: false};
  const gateway = await openScreen({[LIST]: {addresses: [person, other]}, [CHANGE]: {}});
  await openMenuAt(100);
  await press(screen.getByText('Seteaza ca adresa standard de livrare'));
  expect(gateway.requests.find(({name}) => name === CHANGE)?.body).toEqual({
    ...other,
    default_shipping: true,
    same_as_shipping: false,
  });
});

test('a second choice in the menu waits for the answer to the first one', async () => {
  const CHANGE = 'PUT customer-management/address/3';
  const other = {...person, id: 3, default_billing: false, default_shipping: false};
  const gateway = await openScreen({[LIST]: {addresses: [person, other]}});
  const change = gateway.hold(CHANGE);
  await openMenuAt(100);
  await press(screen.getByTestId('MyAddresses/DefaultShipping'));
  await openMenuAt(100);
  expect(screen.getByTestId('MyAddresses/DefaultBilling')).toBeDisabled();
  await act(() => change.fail(400));
  expect(screen.getByTestId('MyAddresses/DefaultBilling')).toBeEnabled();
});

test('the menu of an address at the end of the screen opens above its button', async () => {
  await openScreen({[LIST]: {addresses: [person, company]}});
  const {height} = Dimensions.get('window');
  await openMenuAt(height - 30);
  expect(screen.getByTestId('MyAddresses/Menu')).toHaveStyle({bottom: 30});
});

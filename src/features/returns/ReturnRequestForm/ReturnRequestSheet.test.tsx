import {act, screen} from '@testing-library/react-native';

import type {Customer} from '@/models/customer';
import type {ReturnEligibleItem} from '@/models/orders';
import {setUserInformation} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {ReturnRequestSheet} from './ReturnRequestSheet';

jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));

const item = {id: 1, sku: 'TV1', title: 'Televizor', quantity: 1} as ReturnEligibleItem;
const REQUIRED = 'Acest camp este obligatoriu';

afterEach(() => jest.restoreAllMocks());

test('a customer without an e-mail reads on opening that it is needed, until the account has one', async () => {
  scriptGateway();
  const store = createAppStore();
  const signIn = (email: string) =>
    act(async () => {
      store.dispatch(setUserInformation({customer: {id: 9, email} as Customer}));
      await untilIdle();
    });
  await signIn('');
  renderScreen(
    () => (
      <ReturnRequestSheet
        item={item}
        bankDetails={{isVisible: false, isRequired: false}}
        onClosed={jest.fn()}
      />
    ),
    {name: 'Returns', store},
  );
  await act(untilIdle);
  expect(screen.getAllByText(REQUIRED)).toHaveLength(1);
  await signIn('ana@example.com');
  expect(screen.queryByText(REQUIRED)).toBeNull();
});

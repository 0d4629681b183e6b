import {act, screen} from '@testing-library/react-native';
import {useState} from 'react';

import type {CustomerAddress} from '@/models/customer';
import {getAddressesSuccess} from '@/state/addresses/actions';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import {Text} from '@/theme/Text';

import {PickupAddressField} from './PickupAddressField';

test('the chosen address follows its correction in the account', async () => {
  const saved: CustomerAddress = {id: 3, customer_type: 1, street: 'Str. Veche 1'};
  scriptGateway({'GET customer-management/address': {addresses: [saved]}});
  function Form() {
    const [address, setAddress] = useState(saved);
    return (
      <>
        <PickupAddressField label="Adresa" address={address} onChange={setAddress} />
        <Text testID="chosen">{address.street}</Text>
      </>
    );
  }
  const store = renderScreen(Form);
  await act(untilIdle);
  act(() => void store.dispatch(getAddressesSuccess([{...saved, street: 'Str. Noua 2'}])));
  expect(screen.getByTestId('chosen')).toHaveTextContent('Str. Noua 2');
});

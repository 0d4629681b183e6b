import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createRef, type ReactNode} from 'react';

import {LightTheme} from '@/testing/LightTheme';

import {AfmVoucherForm, type AfmVoucherFormHandle} from './AfmVoucherForm';

jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));

const CODE = 'ro40ABCDEFGH1234';
const PHONE = '0722 000 111';

function openForm(waste_types?: {[key: string]: string}) {
  const onChange = jest.fn();
  const form = createRef<AfmVoucherFormHandle>();
  render(
    <LightTheme>
      <AfmVoucherForm ref={form} data={{waste_types}} onChange={onChange} />
    </LightTheme>,
  );
  return {form, reported: () => onChange.mock.lastCall?.[0]};
}
const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);

test('each valid change is reported, and an invalid one withdraws the voucher but keeps what was typed', () => {
  const {reported} = openForm();
  type('codeField', CODE);
  expect(reported()).toBeUndefined();
  type('phoneField', PHONE);
  expect(reported()).toEqual({code: CODE, phone: PHONE});
  type('phoneField', '0733000222');
  expect(reported()).toEqual({code: CODE, phone: '0733000222'});
  type('codeField', `${CODE}5`);
  expect(reported()).toBeUndefined();
  expect(screen.getByTestId('phoneField')).toHaveProp('value', '0733000222');
});

test.each([
  ['codeField', '', 'Acest camp este obligatoriu'],
  ['codeField', 'RO40-BCDEFGH1234', 'Introdu un voucher valid'],
  ['codeField', 'RO40ABCDEFGH123', 'Introdu un voucher valid'],
  ['phoneField', '0722 000 111 222', 'Acest camp trebuie sa contina maximum 15 caractere'],
  ['phoneField', '07220001', 'Numarul de telefon trebuie sa contina 10 cifre.'],
])('%s with "%s": %s', (field, text, error) => {
  openForm();
  type(field, 'x');
  type(field, text);
  expect(screen.getByText(error)).toBeVisible();
});

test('where the offer asks for a kind of waste, the voucher needs one', () => {
  jest.useFakeTimers();
  const {form, reported} = openForm({7: 'Frigider', a: 'Aragaz'});
  type('codeField', CODE);
  type('phoneField', PHONE);
  expect(reported()).toBeUndefined();
  act(() => form.current?.triggerErrors());
  expect(screen.getByText('Acest camp este obligatoriu')).toBeVisible();

  fireEvent.press(screen.getByText('Selectează tipul de deșeu'));
  act(() => jest.runAllTimers());
  fireEvent.press(screen.getByText('Frigider'));
  expect(reported()).toEqual({code: CODE, phone: PHONE, wasteType: '7'});
  expect(screen.queryByText('Acest camp este obligatoriu')).toBeNull();
  jest.useRealTimers();
});

/*
 * Drives the top-up form as a customer would and checks the last value it handed to its parent.
 * What matters is that an incomplete form takes back a top-up reported earlier.
 */
import {fireEvent, screen} from '@testing-library/react-native';

import type {CatalogProduct, RechargeOption} from '@/models/product';
import {renderScreen} from '@/testing/renderScreen';

import {RechargeType} from './RechargeType';

// The `require` sits inside the factory because Jest hoists this call above the imports.
jest.mock('@/components/sheet/Sheet', () => require('@/testing/PlainSheet'));

/**
 * The amounts follow from the id, so 5 is listed as "5€ (25 RON Credit 5)".
 */
const option = (id: number, category_type: RechargeOption['category_type']): RechargeOption => ({
  id,
  guid: `guid-${id}`,
  name: `Credit ${id}`,
  recharge_value: id,
  selling_price: id * 5,
  fiscal_currency: 'RON',
  category_type,
});
const direct = option(5, 'DIRECT_RECHARGE');
const code = option(7, 'CASHUP_PINPRINTING');

function openForm(options: RechargeOption[]) {
  const onTopUpChange = jest.fn();
  const product = {offers: [{zivuzer_options: options}]} as unknown as CatalogProduct;
  renderScreen(() => <RechargeType product={product} onTopUpChange={onTopUpChange} />, {name: 'TopUp'});
  return {
    // Undefined both before the first call and after a call that took the top-up back.
    reported: () => onTopUpChange.mock.lastCall?.[0],
    type: (phone: string) => fireEvent.changeText(screen.getByTestId('TopUp/Phone'), phone),
    press: (text: string) => fireEvent.press(screen.getByText(text)),
  };
}

test('a top-up is handed over while it is complete, and taken back as soon as it is not', () => {
  const {reported, type, press} = openForm([direct, code]);
  type('0722 123 456');
  expect(reported()).toBeUndefined();
  press('Alege');
  press('5€ (25 RON Credit 5)');
  expect(reported()).toEqual({option: direct, phoneNumber: '0722 123 456'});

  // Neither text is a valid number: the first has 4 digits, the second 16 characters including
  // spaces. The option stays chosen, so a valid number alone completes the form again.
  type('0722');
  expect(reported()).toBeUndefined();
  screen.getByText('Numarul de telefon trebuie sa contina 10 cifre.');
  type('0722 123 456 789');
  expect(reported()).toBeUndefined();
  screen.getByText('Acest camp trebuie sa contina maximum 15 caractere');
  type('0733123456');
  expect(reported()).toEqual({option: direct, phoneNumber: '0733123456'});

  // Changing the kind drops the option but not the typed phone number, which must not turn up in
  // the code's top-up.
  press('Reincarcare Cod/Pin');
  expect(reported()).toBeUndefined();
  press('Alege');
  press('7€ (35 RON Credit 7)');
  expect(reported()).toEqual({option: code, phoneNumber: ''});
});

test('what is sold as a code only asks for an option too, and for no phone number', () => {
  const {reported, press} = openForm([code]);
  expect(screen.queryByTestId('TopUp/Phone')).toBeNull();
  expect(reported()).toBeUndefined();
  press('Alege');
  press('7€ (35 RON Credit 7)');
  expect(reported()).toEqual({option: code, phoneNumber: ''});
});

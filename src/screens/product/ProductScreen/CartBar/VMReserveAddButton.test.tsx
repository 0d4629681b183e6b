/*
 * Renders the button with plain props and checks which callback a press reaches, so `barState` is
 * tested through what the customer sees. The quantity rules are also called directly, because
 * typed text and the limit have more cases than the plus and minus buttons can reach.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import type {ComponentProps} from 'react';

import {LightTheme} from '@/testing/LightTheme';

import {isAllowedQuantity, readQuantity} from './quantityRules';
import {VMReserveAddButton} from './VMReserveAddButton';

type Props = ComponentProps<typeof VMReserveAddButton>;

/**
 * `props` is spread last, so a test names only what differs from a product in stock.
 */
function show(props: Partial<Props>) {
  const actions = {onAdd: jest.fn(), onPressResealed: jest.fn()};
  render(
    <VMReserveAddButton
      stockStatus={1}
      disabled={false}
      reservationAvailability={false}
      displayResealedButton={false}
      isLoadingAction={false}
      isSpecialCampaign={false}
      withQuantity={false}
      {...actions}
      {...props}
    />,
    {wrapper: LightTheme},
  );
  return actions;
}

// The label depends on the stock status alone, so locked rows still find their button by its usual
// text and expect 0 calls.
test.each<[string, Partial<Props>, label: string, adds: number]>([
  ['in stock', {}, 'Adauga in cos', 1],
  ['still to come', {stockStatus: 3}, 'Precomanda', 1],
  ['sold out', {stockStatus: 0}, 'Adauga in cos', 0],
  ['in stores alone', {stockStatus: 4}, 'Adauga in cos', 0],
  ['in stores that reserve it', {stockStatus: 4, reservationAvailability: true}, 'Adauga in cos', 1],
  ['on its way into the cart', {isLoadingAction: true}, 'Adauga in cos', 0],
  ['without its top-up', {disabled: true}, 'Adauga in cos', 0],
])('a product %s', (_, props, label, adds) => {
  const {onAdd} = show(props);
  fireEvent.press(screen.getByText(label));
  expect(onAdd).toHaveBeenCalledTimes(adds);
});

// Status 0 without a reservation makes the product unavailable, yet the button must stay pressable
// when there are open-box units to lead to.
test('what is sold out leads to its open-box units', () => {
  const {onAdd, onPressResealed} = show({stockStatus: 0, displayResealedButton: true});
  fireEvent.press(screen.getByText('Vezi resigilate'));
  expect(onPressResealed).toHaveBeenCalledTimes(1);
  expect(onAdd).not.toHaveBeenCalled();
});

test('packages are counted from 1 to 20', () => {
  const {onAdd} = show({withQuantity: true});
  const press = (step: 'Minus' | 'Plus') => fireEvent.press(screen.getByTestId(`Product/Quantity${step}`));
  press('Minus');
  screen.getByText('1 buc');
  // Starting at 1, 25 presses would reach 26, so the last six must have no effect.
  Array.from({length: 25}, () => press('Plus'));
  screen.getByText('20 buc');
  fireEvent.press(screen.getByText('Adauga in cos'));
  expect(onAdd).toHaveBeenCalledWith(20);
});

test('typed text that isn’t an allowed quantity is ignored', () => {
  expect(['3', '2,5', '0', '-1', '', 'doi'].map(readQuantity)).toEqual([
    3,
    2.5,
    undefined,
    undefined,
    undefined,
    undefined,
  ]);
  // The second argument is given explicitly, so the result doesn't depend on the edition the tests
  // run in.
  expect([isAllowedQuantity(40, true), isAllowedQuantity(40, false)]).toEqual([true, false]);
});

/*
 * Drives the date sheet with a fixed clock through its calendar and its save button. The days
 * offered lie on both sides of a year's end, which tests the order of months as well as the rules
 * for pressing a day.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';

import {LightTheme} from '@/testing/LightTheme';

import {SelectDate} from './SelectDate';

const selectDate = jest.fn();
const onClose = jest.fn();

function open(availableDays: string[]) {
  render(
    <LightTheme>
      <SelectDate availableDays={availableDays} selectDate={selectDate} onClose={onClose} />
    </LightTheme>,
  );
}

const press = (testId: string) => fireEvent.press(screen.getByTestId(testId));

beforeEach(() => {
  // Months count from 0, so 11 is December. The sheet opens on the month of today, which must be
  // fixed for the titles below to hold.
  jest.useFakeTimers({now: new Date(2026, 11, 29, 12)});
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('in December the days of January can be reached and chosen', () => {
  open(['2026-12-30', '2027-01-04']);
  expect(screen.getByText('Decembrie 2026')).toBeVisible();
  // December is the first month with an available day, so there is no arrow back.
  expect(screen.queryByTestId('Calendar/left')).toBeNull();

  press('Calendar/right');
  expect(screen.getByText('Ianuarie 2027')).toBeVisible();
  expect(screen.queryByTestId('Calendar/right')).toBeNull();

  press('Calendar/2027-01-04');
  press('continueButton');
  expect(selectDate).toHaveBeenCalledWith('2027-01-04');
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a day of the next month turns the page without being chosen; a second press on a day clears it', () => {
  open(['2026-12-30', '2027-01-02']);
  // The grid of December also shows the first days of January. This press only turns the page.
  press('Calendar/2027-01-02');
  expect(screen.getByText('Ianuarie 2027')).toBeVisible();
  expect(screen.getByTestId('continueButton')).toBeDisabled();

  press('Calendar/2027-01-02');
  expect(screen.getByTestId('continueButton')).toBeEnabled();
  press('Calendar/2027-01-02');
  expect(screen.getByTestId('continueButton')).toBeDisabled();

  // January 5 is not among the available days, so the press changes nothing.
  press('Calendar/2027-01-05');
  expect(screen.getByTestId('continueButton')).toBeDisabled();
});

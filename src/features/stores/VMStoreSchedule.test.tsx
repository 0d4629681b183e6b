/*
 * Renders a whole week and checks the lines into which the schedule component folds it.
 */
import {render, screen} from '@testing-library/react-native';

import type {ScheduleEntry} from '@/models/stores';
import {LightTheme} from '@/testing/LightTheme';

import {VMStoreSchedule} from './VMStoreSchedule';

const DAYS = ['Luni', 'Marti', 'Miercuri', 'Joi', 'Vineri', 'Sambata', 'Duminica'];

test('neighbouring days with the same hours share a line', () => {
  // Wednesday (index 2) opens at 12:00 and so splits the run of 10:00 days; Sunday (index 6) has
  // dashes for both hours.
  const schedule = DAYS.map((day_name, index): ScheduleEntry => {
    const [opening_hours, closing_hours] =
      index === 6 ? ['-', '-'] : [index === 2 ? '12:00' : '10:00', '21:00'];
    return {day: String(index + 1) as ScheduleEntry['day'], day_name, opening_hours, closing_hours};
  });
  render(
    <LightTheme>
      <VMStoreSchedule store={{schedule}} />
    </LightTheme>,
  );
  // Seven days become four lines. Sunday's three dashes are its two hours and the separator.
  [
    'Luni - Marti: 10:00 - 21:00',
    'Miercuri: 12:00 - 21:00',
    'Joi - Sambata: 10:00 - 21:00',
    'Duminica: - - -',
  ].forEach(line => expect(screen.getByText(line)).toBeTruthy());
});

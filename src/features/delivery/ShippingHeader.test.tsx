import {act, render, screen} from '@testing-library/react-native';
import type {ComponentProps} from 'react';

import {LightTheme} from '@/testing/LightTheme';

import {ShippingHeader} from './ShippingHeader';

const textOf = (props: ComponentProps<typeof ShippingHeader>) => {
  render(<ShippingHeader {...props} />, {wrapper: LightTheme});
  const texts: string[] = [];
  const collect = (node: unknown): void => {
    if (typeof node === 'string') {
      texts.push(node);
    } else if (Array.isArray(node)) {
      node.forEach(collect);
    } else if (node && typeof node === 'object' && 'children' in node) {
      collect(node.children);
    }
  };
  collect(screen.toJSON());
  return texts.join('');
};

beforeEach(() => jest.useFakeTimers({now: new Date('2026-01-30T10:00:00')}));
afterEach(() => jest.useRealTimers());

test.each<[string, ComponentProps<typeof ShippingHeader>, RegExp]>([
  ['nothing without an estimate', {estimatedDeliveryDaysNumber: 3, deliverToLocality: 'IASI'}, /^$/],
  [
    'the day, in the city without its sector',
    {deliveryDays: '2-3', estimatedDeliveryDaysNumber: 3, deliverToLocality: 'BUCURESTI SECTOR 1'},
    /^Livrare estimata in BUCURESTI pe 02 \w+$/,
  ],
  [
    'working days when no day is known',
    {deliveryDays: '2-3', estimatedDeliveryDaysNumber: 0},
    /^Estimare de livrare: 2-3 zile lucratoare\.$/,
  ],
  [
    'the day that was chosen, the carrier and the region',
    {plannedShippingData: {delivery_date: '2026-02-05'}, carrier: 'Curier', region: 'Cluj'},
    /^Livrare prin 5 februarie\. Livrat de Curier din Cluj\.$/,
  ],
  [
    'the region alone',
    {deliveryDays: 2, region: 'Cluj'},
    /^Estimare de livrare: 2 zile lucratoare\. Livrat de din Cluj\.$/,
  ],
])('tells %s', (_, props, text) => expect(textOf(props)).toMatch(text));

test('a page that stays open past midnight promises a day later', () => {
  render(<ShippingHeader deliveryDays="2-3" estimatedDeliveryDaysNumber={3} />, {wrapper: LightTheme});
  screen.getByText(/ 02 /);
  act(() => jest.advanceTimersByTime(14 * 60 * 60 * 1000 + 60_000));
  screen.getByText(/ 03 /);
});

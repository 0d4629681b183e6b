/*
 * Follows the offer groups through opening and closing, and checks which callback fires when and
 * with which numbers. Fake timers stand in for the animation, so the test decides when a group has
 * finished moving.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';

import type {ProductListItem} from '@/models/catalogue';
import {LightTheme} from '@/testing/LightTheme';
import {Text} from '@/theme/Text';

import {type OfferGroup, VMOtherOffers} from './VMOtherOffers';

const products = [{sku: 'A1', name: 'Husa'} as ProductListItem];
/**
 * The empty group isn't shown and doesn't count, so "Folii" has index 2 and not 3.
 */
const groups: OfferGroup[] = [
  {tab_name: 'Huse', products},
  {tab_name: 'Goala', products: []},
  {tab_name: 'Cabluri', products},
  {tab_name: 'Folii', products},
];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('reports where an opened group sits, after it has opened, and ignores taps until then', () => {
  const onExpandItem = jest.fn();
  const onCollapseItem = jest.fn();
  render(
    <LightTheme>
      <VMOtherOffers
        title="Accesorii"
        data={groups}
        renderOtherOffers={({item}) => <Text>{item.name}</Text>}
        onExpandItem={onExpandItem}
        onCollapseItem={onCollapseItem}
      />
    </LightTheme>,
  );
  expect(screen.queryByText('Goala')).toBeNull();

  fireEvent.press(screen.getByText('Huse'));
  // Falls within the animation. If it counted, it would close the group again.
  fireEvent.press(screen.getByText('Huse'));
  expect(onExpandItem).not.toHaveBeenCalled();
  // Longer than the 300 ms of the animation, so the end callback has run.
  act(() => jest.advanceTimersByTime(400));
  expect(onExpandItem.mock.calls).toEqual([[0, 0]]);

  fireEvent.press(screen.getByText('Folii'));
  act(() => jest.advanceTimersByTime(400));
  // "Huse" is still open above, and the expected offset of 466 includes that.
  expect(onExpandItem).toHaveBeenLastCalledWith(2, 400 + 66);

  expect(onCollapseItem).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Huse'));
  // Closing is reported at the press, before the animation has run.
  expect(onCollapseItem).toHaveBeenCalledWith(0);
  act(() => jest.advanceTimersByTime(400));
  // Still two calls: the end of a closing animation doesn't count as an opening.
  expect(onExpandItem).toHaveBeenCalledTimes(2);
});

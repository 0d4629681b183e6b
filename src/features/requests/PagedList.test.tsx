import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {FlatList, View} from 'react-native';
import {Provider} from 'react-redux';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {createAppStore} from '@/state/store';
import {LightTheme} from '@/testing/LightTheme';
import {scriptGateway} from '@/testing/scriptedGateway';
import {Text} from '@/theme/Text';

import {PagedList} from './PagedList';
import {usePagedRequest} from './usePagedRequest';

const ROW = 500;
const VIEW = 600;

let gateway: ReturnType<typeof scriptGateway>;
let reported = 0;

beforeEach(() => {
  jest.useFakeTimers();
  gateway = scriptGateway();
  reported = 0;
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

function Letters({moreLabel}: {moreLabel?: string}) {
  const letters = usePagedRequest(
    ['letters'],
    async page => ({items: (await orvikAxiosInstance.get<string[]>(`letters/${page}`)).data}),
    {idOf: letter => letter},
  );
  return (
    <PagedList
      list={letters}
      moreLabel={moreLabel}
      keyOf={letter => letter}
      skeleton={<View />}
      header={<Text onPress={() => void letters.reload()}>Reload</Text>}
      renderItem={letter => <Text>{letter}</Text>}
    />
  );
}

const shownLetters = () => screen.queryAllByText(/^[A-Z]$/).map(({props}) => props.children);

/** In ms. By default the answers are there, but the list still waits for its rows to be measured. */
const wait = (time = 20) => act(() => jest.advanceTimersByTimeAsync(time));

/** Waits for the answers. Like a phone, reports the height of the rows only when it has changed. */
async function settle() {
  await wait();
  const height = shownLetters().length * ROW;
  if (height !== reported) {
    reported = height;
    fireEvent(screen.UNSAFE_getByType(FlatList), 'contentSizeChange', 390, height);
    await wait();
  }
}
async function scrollTo(y: number) {
  fireEvent.scroll(screen.UNSAFE_getByType(FlatList), {
    nativeEvent: {
      contentOffset: {x: 0, y},
      contentSize: {width: 390, height: reported},
      layoutMeasurement: {width: 390, height: VIEW},
    },
  });
  await wait();
}
async function open(moreLabel?: string) {
  render(
    <LightTheme>
      <Provider store={createAppStore()}>
        <Letters moreLabel={moreLabel} />
      </Provider>
    </LightTheme>,
  );
  fireEvent(screen.UNSAFE_getByType(FlatList), 'layout', {
    nativeEvent: {layout: {x: 0, y: 0, width: 390, height: VIEW}},
  });
  await settle();
}
const names = () => gateway.names().map(name => name.replace('GET letters/', ''));

test('a list that is reloaded at its end goes on with the second page', async () => {
  gateway.answer('GET letters/1', ['A', 'B', 'C', 'D']);
  gateway.answer('GET letters/2', ['E', 'F', 'G', 'H']);
  await open();
  expect(names()).toEqual(['1']);
  await scrollTo(4 * ROW - VIEW);
  await settle();
  expect(shownLetters()).toHaveLength(8);

  const first = gateway.hold('GET letters/1');
  fireEvent.press(screen.getByText('Reload'));
  await settle();
  expect(shownLetters()).toHaveLength(8);
  void first.answer(['A', 'B', 'C', 'D']);
  await settle();
  await settle();
  expect(names()).toEqual(['1', '2', '1', '2']);
});

test('whoever reaches the end while a page is pending gets the one after it too', async () => {
  gateway.answer('GET letters/1', ['A', 'B', 'C', 'D']);
  const second = gateway.hold('GET letters/2');
  gateway.answer('GET letters/3', ['F']);
  await open();
  await scrollTo(4 * ROW - VIEW - 100);
  await scrollTo(4 * ROW - VIEW);
  // The new row takes the place of the loader, so the list's height doesn't change.
  void second.answer(['E']);
  await wait(150);
  expect(names()).toEqual(['1', '2', '3']);
});

test('a failed page is requested again by its button only', async () => {
  gateway.answer('GET letters/1', ['A']);
  await open();
  expect(names()).toEqual(['1', '2']);
  await scrollTo(10);
  await scrollTo(0);
  expect(names()).toEqual(['1', '2']);
  gateway.answer('GET letters/2', []);
  fireEvent.press(screen.getByText('Reincearca'));
  await settle();
  expect(names()).toEqual(['1', '2', '2']);
  expect(screen.queryByText('Reincearca')).toBeNull();
});

test('with a button for more, scrolling loads nothing, and the button stays after a failure', async () => {
  gateway.answer('GET letters/1', ['A']);
  gateway.fail('GET letters/2');
  await open('Mai multe');
  await scrollTo(10);
  expect(names()).toEqual(['1']);
  fireEvent.press(screen.getByText('Mai multe'));
  await settle();
  gateway.answer('GET letters/2', ['B']);
  fireEvent.press(screen.getByText('Mai multe'));
  await settle();
  expect(shownLetters()).toEqual(['A', 'B']);
  expect(names()).toEqual(['1', '2', '2']);
});

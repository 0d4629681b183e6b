/*
 * Tests the search text hook with the app's store, a scripted gateway and fake timers. openSearch
 * scripts an answer for each given term, renders the hook and returns the means to type, change
 * focus and unmount; pass then moves the clock, and the tests read the requests from the gateway
 * and the suggestions from the store. The clock is faked and the store created before each test,
 * so no pause or text is carried over from an earlier one.
 */
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {setSearchingKeyword} from '@/state/general/actions';
import {getSearchSuggestionsState} from '@/state/selectors';
import {createAppStore, store} from '@/state/store';
import {scriptGateway} from '@/testing/scriptedGateway';

import {useSearchText} from './useSearchText';

/**
 * Jest hoists the mock below above this line and lets its factory use outer variables only if
 * their names start with "mock". The value is read at each call, so a test can change it between
 * renders.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));

/**
 * The term is encoded as in the request: "a&b/" becomes term=a%26b%2F.
 */
const nameOf = (term: string) => `GET suggest?term=${encodeURIComponent(term)}&size=5`;
const answerOf = (term: string) => ({data: {terms: [`${term}!`]}});

const Store = ({children}: {children: ReactNode}) => <Provider store={store}>{children}</Provider>;
/**
 * The async variant also lets promises settle, so answers reach the store. pass(0) does just that,
 * without using up any of the typing pause.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const suggestedTerms = () => getSearchSuggestionsState(store.getState()).suggestions.terms;

function openSearch(...terms: string[]) {
  const gateway = scriptGateway(Object.fromEntries(terms.map(term => [nameOf(term), answerOf(term)])));
  const {result, rerender, unmount} = renderHook(useSearchText, {wrapper: Store});
  const type = (text: string) => act(() => result.current.onInputChangeText(text));
  const focus = (isFocused: boolean) => {
    mockIsFocused = isFocused;
    // Changing the variable alone triggers no render, so the hook would not notice the new focus.
    rerender(undefined);
  };
  return {gateway, search: result, type, focus, unmount};
}

beforeEach(() => {
  jest.useFakeTimers();
  createAppStore();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('one request follows the last letter of a burst, from three characters on', async () => {
  const {gateway, search, type} = openSearch('a&b/');
  type('a&');
  await pass(500);
  // Two characters are too few, so the pause ends without a request.
  expect(gateway.names()).toEqual([]);

  type('a&b');
  // The next letter comes 400 ms into the pause and starts it anew. The request is therefore due
  // 500 ms after "a&b/": not yet at 499, but one millisecond later.
  await pass(400);
  type('a&b/');
  expect(search.current.searchText).toBe('a&b/');
  await pass(499);
  expect(gateway.names()).toEqual([]);
  await pass(1);
  expect(gateway.names()).toEqual([nameOf('a&b/')]);
  expect(suggestedTerms()).toEqual(['a&b/!']);
});

test('the answer for an earlier text never replaces that of a later one', async () => {
  const {gateway, search, type} = openSearch('telefon', 'televizor');
  // Holds this answer back until late.answer, so that it arrives after the one for "televizor".
  const late = gateway.hold(nameOf('telefon'));
  type('telefon');
  await pass(500);
  // prefill doesn't wait for the typing pause, so pass(0) is enough for the answer.
  act(() => search.current.prefill('televizor'));
  await pass(0);
  expect(suggestedTerms()).toEqual(['televizor!']);
  late.answer(answerOf('telefon'));
  await pass(100);
  expect(suggestedTerms()).toEqual(['televizor!']);
});

test('an answer that holds no lists stands for no results', async () => {
  const {gateway, search} = openSearch();
  gateway.answer(nameOf('telefon'), {});
  act(() => search.current.prefill('telefon'));
  await pass(0);
  expect(getSearchSuggestionsState(store.getState())).toMatchObject({suggestions: {}, firstSearch: false});
});

test('nothing comes for a text that was cleared', async () => {
  const {gateway, search, type} = openSearch();
  const late = gateway.hold(nameOf('telefon'));
  type('telefon');
  await pass(500);
  // Leaves two things open for clear to stop: the pause for this text, and the held answer for
  // "telefon".
  type('telefon alb');
  act(() => search.current.clear());
  late.answer(answerOf('telefon'));
  await pass(1000);
  expect(gateway.names()).toEqual([nameOf('telefon')]);
  expect(getSearchSuggestionsState(store.getState()).firstSearch).toBe(true);
  expect(search.current.searchText).toBe('');
});

test('a text that search was left with before it was asked for is asked for at the next opening', async () => {
  const first = openSearch('laptop');
  first.type('laptop');
  await pass(500);
  // The pause for "telefon" is still running at unmount, which cancels it. The text stays in the
  // store, where the answered term is still "laptop", and that difference makes the next opening
  // ask.
  first.type('telefon');
  first.unmount();
  await pass(1000);
  expect(first.gateway.names()).toEqual([nameOf('laptop')]);

  const {gateway} = openSearch('telefon');
  await pass(0);
  expect(gateway.names()).toEqual([nameOf('telefon')]);
  expect(suggestedTerms()).toEqual(['telefon!']);
  act(() => void store.dispatch(setSearchingKeyword('')));
});

test('a text from the search of another tab is asked for when this one comes to the front', async () => {
  const {gateway, focus} = openSearch('laptop');
  focus(false);
  // Changes the text past the hook, as another tab would. Without focus nothing is requested, even
  // after a full typing pause.
  act(() => void store.dispatch(setSearchingKeyword('laptop')));
  await pass(500);
  expect(gateway.names()).toEqual([]);
  focus(true);
  await pass(0);
  expect(suggestedTerms()).toEqual(['laptop!']);
});

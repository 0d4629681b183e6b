import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {GeneralMessageProvider, useGeneralMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {reportAnswer} from '@/gateway/reachability';
import {endCustomerSession} from '@/state/session/customerRequests';
import {createAppStore} from '@/state/store';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {addsTo, useKnownRecords} from './addsTo';
import {holds, isChanged} from './holds';
import {refreshAnswers} from './refreshAnswers';
import {type ChangeOptions, useChange} from './useChange';
import {useRequest} from './useRequest';

let gateway: ReturnType<typeof scriptGateway>;

beforeEach(() => {
  gateway = scriptGateway({'GET returns': ['first']});
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const store = createAppStore();
const wrapper = ({children}: {children: ReactNode}) => (
  <Provider store={store}>
    <GeneralMessageProvider>{children}</GeneralMessageProvider>
  </Provider>
);

const readReturns = async () => (await orvikAxiosInstance.get<string[]>('returns')).data;
const onDone = jest.fn();

async function open<Found = number>(options: ChangeOptions<string, number, Found> = {}) {
  onDone.mockClear();
  const {result} = renderHook(
    () => ({
      message: useGeneralMessage().message?.message,
      returns: useRequest(['returns', 'page', 1], readReturns),
      change: useChange(
        async (name: string) => (await orvikAxiosInstance.post<number>('returns', {name})).data,
        {
          refreshes: [['returns']],
          onDone,
          ...options,
        },
      ),
    }),
    {wrapper},
  );
  await act(untilIdle);
  return result;
}
const posts = () => gateway.names().filter(name => name === 'POST returns').length;

test('two presses send once; the button is locked until the mounted list shows the change', async () => {
  const screen = await open();
  const post = gateway.hold('POST returns');
  await act(async () => {
    void screen.current.change.send('second');
    void screen.current.change.send('second');
    await untilIdle();
  });
  expect(screen.current.change).toMatchObject({isBusy: true, busyWith: 'second'});

  const list = gateway.hold('GET returns');
  await act(() => post.answer(2));
  expect(onDone.mock.calls).toEqual([[2, 'second']]);
  expect(screen.current.change.isBusy).toBe(true);
  await act(() => list.answer(['first', 'second']));
  expect(screen.current).toMatchObject({returns: {data: ['first', 'second']}, change: {isBusy: false}});
  expect(posts()).toBe(1);
});

test('a list that was still loading when the change was sent shows it', async () => {
  gateway.hold('GET returns');
  const screen = await open();
  gateway.answer('GET returns', ['first', 'second']);
  gateway.answer('POST returns', 2);
  await act(async () => void (await screen.current.change.send('second')));
  expect(screen.current.returns).toMatchObject({data: ['first', 'second'], isLoading: false});
});

test('a refusal is shown, and the record that may have caused it is read again', async () => {
  const screen = await open({failure: 'Cererea nu a fost trimisa'});
  gateway.fail('POST returns', 422);
  gateway.answer('GET returns', ['changed']);
  let isDone: boolean | undefined;
  await act(async () => void (isDone = await screen.current.change.send('second')));
  expect(isDone).toBe(false);
  expect(screen.current.message).toBe('Cererea nu a fost trimisa');
  expect(screen.current.returns.data).toEqual(['changed']);
  expect(onDone).not.toHaveBeenCalled();
});

describe('after a lost answer', () => {
  const findAnswer = async (name: string) => ((await readReturns()).includes(name) ? 2 : null);

  test.each([
    ['it answers something else', reportAnswer, 100],
    ['some time has passed', () => undefined, 5000],
  ])('the backend is asked once %s, and what it holds counts as done', async (_, giveSign, duration) => {
    const screen = await open({findAnswer});
    gateway.fail('GET returns');
    jest.useFakeTimers();
    await act(async () => {
      void screen.current.change.send('second');
      await jest.advanceTimersByTimeAsync(100);
    });
    expect(screen.current.message).toContain('Este posibil sa fi fost inregistrata');
    expect(screen.current.change.isBusy).toBe(true);

    gateway.answer('GET returns', ['first', 'second']);
    await act(async () => {
      giveSign();
      await jest.advanceTimersByTimeAsync(duration);
    });
    expect(onDone.mock.calls).toEqual([[2, 'second']]);
    expect(screen.current).toMatchObject({message: undefined, change: {isBusy: false}});
    expect(posts()).toBe(1);
  });

  test('the refusal of a repeated request is no failure, when the first one has succeeded', async () => {
    const screen = await open({findAnswer});
    gateway.fail('POST returns', 400, {message: 'Exista deja'});
    gateway.answer('GET returns', ['first', 'second']);
    await act(async () => void (await screen.current.change.send('second')));
    expect(onDone.mock.calls).toEqual([[2, 'second']]);
    expect(screen.current.message).toBeUndefined();
  });

  test.each([
    [500, 1, undefined],
    [undefined, 0, expect.stringContaining('nu a fost inregistrata')],
  ])('a change that is not there after a second look has failed (%s)', async (status, refusals, said) => {
    const onFailure = jest.fn();
    const screen = await open({findAnswer, onFailure});
    gateway.fail('POST returns', status);
    jest.useFakeTimers();
    await act(async () => {
      void screen.current.change.send('second');
      await jest.advanceTimersByTimeAsync(2500);
    });
    expect(onFailure).toHaveBeenCalledTimes(refusals);
    expect(screen.current.message).toEqual(said);
    expect(onDone).not.toHaveBeenCalled();
    expect(posts()).toBe(1);
  });
});

const REFUSED = 'Poti returna cel mult 1 bucata';
const MAY_BE_DONE = expect.stringContaining('Este posibil sa fi fost inregistrata');
const NOT_DONE = expect.stringContaining('nu a fost inregistrata');
const earlier = {id: 1, name: 'TV', note: null};
const ours = {id: 2, name: 'TV', note: ''};
const another = {id: 2, name: 'TV', note: 'Alt cont'};
type Thing = typeof ours | typeof earlier;

const readRecords = async () => (await orvikAxiosInstance.get<Thing[]>('records')).data;
const isSent = (record: object, name: string) => holds(record, {name, note: ''});

/** Sends a change that fails, and returns what the shopper reads. */
async function add(screen: Awaited<ReturnType<typeof open>>, status: number | undefined) {
  gateway.fail('POST returns', status, {message: REFUSED});
  jest.useFakeTimers();
  await act(async () => {
    void screen.current.change.send('TV');
    await jest.advanceTimersByTimeAsync(2500);
  });
  expect(onDone).toHaveBeenCalledTimes(screen.current.message ? 0 : 1);
  return screen.current.message;
}

test.each<
  [answer: string, status: number | undefined, known: object[] | undefined, after: object[], said: unknown]
>([
  ['a refusal', 400, [earlier], [earlier], REFUSED],
  ['a refusal', 400, [earlier], [another, earlier], REFUSED],
  ['a refusal', 400, undefined, [ours, earlier], REFUSED],
  ['a refusal', 400, [earlier], [ours, earlier], undefined],
  ['a lost answer', undefined, [earlier], [earlier], NOT_DONE],
  ['a lost answer', undefined, [earlier], [another, earlier], MAY_BE_DONE],
  ['a lost answer', undefined, undefined, [ours, earlier], MAY_BE_DONE],
  ['a lost answer', undefined, [earlier], [ours, earlier], undefined],
])(
  'only a record that is new and equal proves what was added (%s, %s, %j, %j)',
  async (_, status, known, after, said) => {
    const screen = await open({key: ['add'], ...addsTo(readRecords, isSent, known as typeof after)});
    gateway.answer('GET records', after);
    expect(await add(screen, status)).toEqual(said);
  },
);

test.each([
  ['a refusal', 400, [ours, earlier], REFUSED],
  ['a lost answer', undefined, [ours, earlier], MAY_BE_DONE],
])(
  'a record proves nothing if the list could not be read since an equal one was added (%s, %s, %j)',
  async (_, status, after, said) => {
    gateway.answer('GET records', [earlier]);
    const known = renderHook(
      () => useKnownRecords<Thing>(['records'], async () => ({items: await readRecords()})),
      {wrapper},
    ).result;
    await act(untilIdle);
    gateway.fail('GET records');
    await act(async () => {
      await refreshAnswers([['records']]);
      await untilIdle();
    });

    const screen = await open({key: ['add'], ...addsTo(readRecords, isSent, known.current)});
    gateway.answer('GET records', after);
    expect(await add(screen, status)).toEqual(said);
  },
);

test.each([
  ['a failure of the backend', 500],
  ['a page of a proxy', 302],
  ['a lost connection', undefined],
])('after %s, a change that nobody can look up may be done', async (_, status) => {
  const screen = await open();
  gateway.fail('POST returns', status, {message: 'Eroare'});
  await act(async () => void (await screen.current.change.send('second')));
  expect(screen.current.message).toEqual(MAY_BE_DONE);
});

test('somebody who has signed out meanwhile hears nothing of the change', async () => {
  const screen = await open();
  const post = gateway.hold('POST returns');
  await act(async () => {
    void screen.current.change.send('second');
    await untilIdle();
    endCustomerSession();
    await post.answer(2);
  });
  expect(onDone).not.toHaveBeenCalled();
  expect(screen.current.message).toBeUndefined();
});

test('changes that are pressed offline are neither delayed nor sent again', async () => {
  const options = {findAnswer: async () => ((await readReturns()).length > 1 ? 2 : null)};
  const [first, second] = [await open(options), await open(options)];
  gateway.fail('GET returns');
  gateway.fail('POST returns');
  jest.useFakeTimers();
  await act(async () => {
    void first.current.change.send('first');
    void second.current.change.send('second');
    await jest.advanceTimersByTimeAsync(20);
  });
  expect(posts()).toBe(2);

  gateway.answer('GET returns', ['first']);
  gateway.answer('POST returns', 2);
  await act(async () => {
    reportAnswer();
    await jest.advanceTimersByTimeAsync(60_000);
  });
  expect(posts()).toBe(2);
  expect(second.current).toMatchObject({message: NOT_DONE, change: {isBusy: false}});
});

test.each<[after: object, known: boolean | 'unclear']>([
  [{street: 'Str. Noua 2', phone: '0722', isMain: true}, true],
  [{street: 'Str. Veche 1', phone: '0722', isMain: true}, false],
  [{street: 'Strada Noua 2', phone: '+40722', isMain: true}, 'unclear'],
])('a changed record that is neither as it was nor as it was sent proves nothing: %j', (after, known) => {
  const sent = {street: 'Str. Noua 2 ', phone: '0722', isMain: 1};
  const before = {street: 'Str. Veche 1', phone: '0722', isMain: 1, id: 7};
  const look = () => isChanged(after, sent, before);
  if (known === 'unclear') {
    expect(look).toThrow();
  } else {
    expect(look()).toBe(known);
  }
});

import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {GeneralMessageProvider, useGeneralMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {reportAnswer} from '@/gateway/reachability';
import {endCustomerSession} from '@/state/session/customerRequests';
import {createAppStore} from '@/state/store';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {useChange} from './useChange';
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

async function open(options: Parameters<typeof useChange<string, number>>[1] = {}) {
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

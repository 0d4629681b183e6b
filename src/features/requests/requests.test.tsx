import {onlineManager} from '@tanstack/react-query';
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {logOutUserStart, postLoginSuccess} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {countedPage} from './countedPage';
import {prefetchPublicRequest} from './prefetchPublicRequest';
import {readPublicRequest} from './readPublicRequest';
import {usePagedRequest} from './usePagedRequest';
import {useRequest} from './useRequest';

let gateway: ReturnType<typeof scriptGateway>;
let store: ReturnType<typeof createAppStore>;

beforeEach(() => {
  gateway = scriptGateway();
  store = createAppStore();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const wrapper = ({children}: {children: ReactNode}) => <Provider store={store}>{children}</Provider>;
const read = async (path: string) => (await orvikAxiosInstance.get<{text: string}>(path)).data.text;
const readItems = async (path: string) => (await orvikAxiosInstance.get<string[]>(path)).data;
const settle = () => act(untilIdle);

describe('one answer', () => {
  const open = (path: string, options?: Parameters<typeof useRequest>[2]) =>
    renderHook(({path: current}: {path: string}) => useRequest([current], () => read(current), options), {
      wrapper,
      initialProps: {path},
    });
  const signIn = (id: number) =>
    act(async () => void store.dispatch(postLoginSuccess({customer: {id} as never})));

  test('a late answer for an earlier key is dropped', async () => {
    const tv = gateway.hold('GET tv');
    gateway.answer('GET phones', {text: 'phones'});
    const {result, rerender} = open('tv');
    expect(result.current).toMatchObject({isLoading: true, hasFailed: false});
    rerender({path: 'phones'});
    await settle();
    await act(() => tv.answer({text: 'tv'}));
    expect(result.current).toMatchObject({data: 'phones', isLoading: false});
  });

  test('a customer never sees the answer to another one, nor to the guest before', async () => {
    gateway.answer('GET orders', {text: 'of a guest'});
    const {result} = open('orders');
    await settle();
    const first = gateway.hold('GET orders');
    await signIn(1);
    expect(result.current.data).toBeUndefined();

    gateway.answer('GET orders', {text: 'of the second'});
    await act(async () => void store.dispatch(logOutUserStart()));
    await signIn(2);
    await act(() => first.answer({text: 'of the first'}));
    await settle();
    expect(result.current.data).toBe('of the second');
  });

  test('a failure is reported until the connection is back; later ones keep what is shown', async () => {
    const {result} = open('orders');
    await settle();
    expect(result.current).toMatchObject({hasFailed: true, isLoading: false});

    gateway.answer('GET orders', {text: 'orders'});
    await act(async () => {
      onlineManager.setOnline(false);
      onlineManager.setOnline(true);
      await untilIdle();
    });
    expect(result.current).toMatchObject({data: 'orders', hasFailed: false});

    gateway.fail('GET orders', 500);
    await act(() => result.current.reload());
    expect(result.current).toMatchObject({data: 'orders', hasFailed: false, isReloading: false});
  });

  test.each([
    ['fresh', 59_000, 1],
    ['stale', 61_000, 2],
  ])(
    'a prefetched answer that is %s is shown; only a stale one is requested again',
    async (_, age, times) => {
      gateway.answer('GET banners', {text: 'banners'});
      await prefetchPublicRequest(['banners'], () => read('banners'));
      const now = Date.now();
      jest.spyOn(Date, 'now').mockReturnValue(now + age);
      const {result} = open('banners', {isPublic: true, freshFor: 60_000});
      expect(result.current.data).toBe('banners');
      await settle();
      await signIn(1);
      expect(gateway.names().filter(name => name === 'GET banners')).toHaveLength(times);
    },
  );
});

describe('pages', () => {
  const open = () =>
    renderHook(
      () =>
        usePagedRequest(['reviews'], async page => ({items: await readItems(`reviews/${page}`)}), {
          idOf: item => item,
        }),
      {wrapper},
    );
  const loadMore = (list: {current: {loadMore: () => void}}) =>
    act(async () => {
      list.current.loadMore();
      list.current.loadMore();
      await untilIdle();
    });

  test('pages come one at a time, a failed one again, until one brings nothing new', async () => {
    gateway.answer('GET reviews/1', ['A', 'B']);
    const {result: list} = open();
    await settle();
    gateway.fail('GET reviews/2', 500);
    await loadMore(list);
    expect(list.current).toMatchObject({items: ['A', 'B'], hasMoreFailed: true, hasMore: true});

    gateway.answer('GET reviews/2', ['B', 'C']);
    gateway.answer('GET reviews/3', ['C']);
    await loadMore(list);
    await loadMore(list);
    await loadMore(list);
    expect(list.current).toMatchObject({items: ['A', 'B', 'C'], hasMoreFailed: false, hasMore: false});
    expect(gateway.names()).toEqual([1, 2, 2, 3].map(page => `GET reviews/${page}`));
  });

  test('a pull starts with the first page, and drops the further one that is pending', async () => {
    gateway.answer('GET reviews/1', ['A']);
    gateway.answer('GET reviews/2', ['B']);
    const {result: list} = open();
    await settle();
    await loadMore(list);
    const third = gateway.hold('GET reviews/3');
    await loadMore(list);

    gateway.answer('GET reviews/1', ['Z']);
    await act(() => list.current.reload());
    await act(() => third.answer(['C']));
    expect(list.current).toMatchObject({items: ['Z'], hasMore: true, isReloading: false});
    await loadMore(list);
    expect(list.current.items).toEqual(['Z', 'B']);

    gateway.fail('GET reviews/1', 500);
    await act(() => list.current.reload());
    expect(list.current).toMatchObject({items: ['Z', 'B'], hasFailed: false, isReloading: false});
  });

  test('a list that counts its pages loads all of them, and no further one', async () => {
    const page = (current_page: number, items: string[]) => ({items, meta: {current_page, total_pages: 2}});
    gateway.answer('GET orders/1', page(1, ['A']));
    gateway.answer('GET orders/2', page(2, ['B']));
    const {result: list} = renderHook(
      () =>
        usePagedRequest(
          ['orders'],
          async number => {
            const {data} = await orvikAxiosInstance.get<ReturnType<typeof page>>(`orders/${number}`);
            return countedPage(data.items, data.meta);
          },
          {idOf: item => item},
        ),
      {wrapper},
    );
    await settle();
    await loadMore(list);
    await loadMore(list);
    expect(list.current).toMatchObject({items: ['A', 'B'], hasMore: false});
    expect(gateway.names()).toEqual(['GET orders/1', 'GET orders/2']);
  });
});

describe('a request that is never answered', () => {
  const load = () => readItems('stores');
  const screen = {
    one: () => renderHook(() => useRequest(['stores'], load, {isPublic: true}), {wrapper}),
    paged: () =>
      renderHook(
        () =>
          usePagedRequest(['stores'], async () => ({items: await load()}), {
            idOf: item => item,
            isPublic: true,
          }),
        {wrapper},
      ),
  };
  const later = (ms: number) => {
    const now = Date.now();
    jest.spyOn(Date, 'now').mockReturnValue(now + ms);
  };

  test.each<[what: string, kind: keyof typeof screen, again: (first: {unmount: () => void}) => unknown]>([
    [
      'a screen that opens again',
      'one',
      ({unmount}) => {
        unmount();
        screen.one();
      },
    ],
    [
      'a list that opens again',
      'paged',
      ({unmount}) => {
        unmount();
        screen.paged();
      },
    ],
    ['a second screen', 'one', () => screen.one()],
    ['code outside of components', 'one', () => void readPublicRequest(['stores'], load)],
  ])('%s waits for it only as long as a slow backend needs', async (_, kind, again) => {
    const requests = () => gateway.names().length;
    gateway.hold('GET stores');
    const first = screen[kind]();
    await settle();
    later(5500);
    again(first);
    await settle();
    expect(requests()).toBe(1);

    later(3000);
    gateway.answer('GET stores', ['Brasov']);
    again(first);
    await settle();
    expect(requests()).toBe(2);
  });

  test.each(['one', 'paged'] as const)('a return to the screen sends it again (%s)', async kind => {
    gateway.hold('GET stores');
    const {result} = screen[kind]();
    await settle();
    later(9000);
    gateway.answer('GET stores', ['Brasov']);
    const {current} = result;
    await act(async () => ('refresh' in current ? current.refresh() : current.reload()));
    await settle();
    expect(result.current).toMatchObject(
      kind === 'one' ? {data: ['Brasov'], isLoading: false} : {items: ['Brasov'], isLoading: false},
    );
  });
});

test('two places that read the same at the same time get one answer, or one failure', async () => {
  const readTwice = async () => {
    gateway.hold('GET orders');
    const first = read('orders').catch(error => error.response?.status);
    await untilIdle();
    const held = gateway.hold('GET orders');
    const second = read('orders').catch(error => error.response?.status);
    await untilIdle();
    return {held, both: Promise.all([first, second])};
  };
  const answered = await readTwice();
  await answered.held.answer({text: 'latest'});
  expect(await answered.both).toEqual(['latest', 'latest']);

  const refused = await readTwice();
  await refused.held.fail(500);
  expect(await refused.both).toEqual([500, 500]);
  expect(gateway.names()).toHaveLength(4);
});

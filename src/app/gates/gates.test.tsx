import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {ReactElement} from 'react';
import {Provider} from 'react-redux';

import {appRestart} from '@/platform/appRestart';
import {openAddress} from '@/platform/links';
import {setAkamaiBlocked, setMaintenance} from '@/state/general/actions';
import {getAkamaiBlocked, getMaintenanceState} from '@/state/selectors';
import {createAppStore} from '@/state/store';
import {LightTheme} from '@/testing/LightTheme';
import {scriptGateway} from '@/testing/scriptedGateway';

import {AppBlocked} from './AppBlocked';
import {Maintenance} from './Maintenance';

jest.mock('@/platform/links', () => ({
  canOpenAddress: jest.fn(async () => true),
  openAddress: jest.fn(async () => true),
}));

const CAMPAIGN = 'GET promo/campaign/?include_products=1';
const CATEGORIES = 'GET catalog/category/tree';

let gateway: ReturnType<typeof scriptGateway>;
let store: ReturnType<typeof createAppStore>;

const show = (gate: ReactElement) =>
  render(
    <LightTheme>
      <Provider store={store}>{gate}</Provider>
    </LightTheme>,
  );

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function press(label: RegExp) {
  fireEvent.press(screen.getByText(label));
  await wait(0);
}

beforeEach(() => {
  jest.useFakeTimers();
  gateway = scriptGateway();
  store = createAppStore();
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe('Maintenance', () => {
  const close = (state: object) => act(() => store.dispatch(setMaintenance({isOn: true, ...state})));

  test('offers another try five minutes before the announced end', async () => {
    jest.setSystemTime(Date.parse('2025-11-06T06:50:00+02:00'));
    close({endsAt: '2025-11-06 07:00:00'});
    show(<Maintenance />);
    await wait(299_000);
    expect(screen.queryByText(/Reincearca/)).toBeNull();
    await wait(1_000);
    screen.getByText(/Reincearca/);
  });

  test('offers it right after the phone has slept through the end', async () => {
    jest.setSystemTime(Date.parse('2025-11-06T00:00:00+02:00'));
    close({endsAt: '2025-11-06 07:00:00'});
    show(<Maintenance />);
    await wait(60_000);
    expect(screen.queryByText(/Reincearca/)).toBeNull();
    // The clock goes on, but no timer.
    jest.setSystemTime(Date.parse('2025-11-06T08:00:00+02:00'));
    await wait(1_000);
    screen.getByText(/Reincearca/);
  });

  test('waits out an end that is months ahead', async () => {
    jest.setSystemTime(Date.parse('2025-09-06T06:50:00+02:00'));
    close({endsAt: '2025-11-06 07:00:00'});
    show(<Maintenance />);
    await wait(60_000);
    expect(screen.queryByText(/Reincearca/)).toBeNull();
  });

  test('a failed try locks the button for 61 seconds, a good one starts the app', async () => {
    gateway.fail(CAMPAIGN, 404);
    close({});
    show(<Maintenance />);
    await press(/Reincearca/);
    screen.getByText('Reincearca (01:00)');
    await wait(18_000);
    await press(/\(00:42\)/);
    await wait(42_000);
    screen.getByText('Reincearca (00:00)');
    expect(gateway.names()).toEqual([CAMPAIGN]);

    await wait(1_000);
    gateway.answer(CAMPAIGN, {products: []});
    await press(/^Reincearca$/);
    await wait(100);
    expect(getMaintenanceState(store.getState()).isOn).toBeFalsy();
  });

  test('an app that is too old leads to the store and never asks the shop', async () => {
    close({message: 'Te rugam sa actualizezi aplicatia', endsAt: '2999-01-01 00:00:00'});
    show(<Maintenance />);
    await press(/Actualizeaza-ti aplicatia/);
    expect(openAddress).toHaveBeenCalledTimes(1);
    expect(gateway.names()).toEqual([]);
  });
});

describe('AppBlocked', () => {
  const restart = jest.fn();
  const data = [{name: 'Referinta', value: '18.af'}, {name: 'Adresa IP', value: ''}, undefined];

  beforeEach(() => {
    restart.mockClear();
    appRestart.onRestart(restart);
    store.dispatch(setAkamaiBlocked('Contacteaza-ne', []));
  });

  test('shows what the support asks for, and nothing without a message', () => {
    show(<AppBlocked message="Contacteaza-ne" data={data} />);
    screen.getByText('Referinta: 18.af');
    expect(screen.queryByText(/Adresa IP/)).toBeNull();
    screen.rerender(
      <LightTheme>
        <Provider store={store}>
          <AppBlocked message="" data={data} />
        </Provider>
      </LightTheme>,
    );
    expect(screen.queryByText(/Referinta/)).toBeNull();
  });

  test.each([
    ['an answer', () => gateway.answer(CATEGORIES, []), false],
    ['another failure', () => gateway.fail(CATEGORIES, 500), true],
    ['no connection', () => undefined, true],
  ])('%s starts the app over', async (_, prepare, staysBlocked) => {
    prepare();
    show(<AppBlocked message="" data={[]} />);
    await press(/Reincearca/);
    expect(getAkamaiBlocked(store.getState()).status).toBe(staysBlocked);
    await wait(100);
    expect(restart).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['status', () => gateway.fail(CATEGORIES, 403)],
    ['status in the body', () => gateway.fail(CATEGORIES, 400, {statusCode: 403})],
  ])('a refusal by its %s locks the button for half a minute', async (_, refuse) => {
    refuse();
    show(<AppBlocked message="" data={[]} />);
    await press(/Reincearca/);
    await press(/Reincearca/);
    await wait(29_000);
    await press(/Reincearca/);
    expect(gateway.names()).toEqual([CATEGORIES]);
    await wait(1_000);
    await press(/Reincearca/);
    expect(gateway.names()).toHaveLength(2);
    expect(restart).not.toHaveBeenCalled();
  });

  test.each([
    [403, 0],
    [500, 1],
  ])('two quick tries that are answered by %i start the app over %i times', async (status, times) => {
    const request = gateway.hold(CATEGORIES);
    show(<AppBlocked message="" data={[]} />);
    await press(/Reincearca/);
    await press(/Reincearca/);
    void request.fail(status);
    await wait(200);
    expect(gateway.names()).toHaveLength(2);
    expect(restart).toHaveBeenCalledTimes(times);
  });
});

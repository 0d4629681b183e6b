import {AxiosError, type AxiosAdapter, type InternalAxiosRequestConfig} from 'axios';

import {buildSettings} from '@/config/buildSettings';
import {appStorage, deviceStorage, secureStorage} from '@/platform/storage';

import {failureMessage} from './failureMessage';
import {registerGatewayHandlers} from './gatewayHandlers';
import {orvikAxiosInstance} from './orvikAxiosInstance';
import {isSensorProtected} from './requestHeaders';
import {publishServices, type ServiceRegistry} from './services/Services';

const handlers = {
  onMaintenance: jest.fn(),
  onBlocked: jest.fn(),
  onSessionEnded: jest.fn(),
  onAccountChanged: jest.fn(),
};
const logEvent = jest.fn();

function answerWith(status: number, data: unknown): AxiosAdapter {
  return async config => {
    const response = {
      status,
      data: typeof data === 'string' ? data : JSON.stringify(data),
      headers: {},
      config,
      statusText: '',
    };
    if (status >= 400) {
      throw new AxiosError(`Request failed with status code ${status}`, undefined, config, {}, response);
    }
    return response;
  };
}

function neverAnswer(): AxiosAdapter {
  return ({signal}) =>
    new Promise((_, reject) => {
      signal?.addEventListener?.('abort', () => reject(new AxiosError('canceled', AxiosError.ERR_CANCELED)));
    });
}

async function sentHeaders(method: 'get' | 'post', path: string) {
  let headers: InternalAxiosRequestConfig['headers'] | undefined;
  await orvikAxiosInstance.request({
    method,
    url: path,
    adapter: async config => {
      headers = config.headers;
      return {status: 200, data: {}, headers: {}, config, statusText: ''};
    },
  });
  return headers!;
}

beforeEach(async () => {
  jest.clearAllMocks();
  registerGatewayHandlers(handlers);
  publishServices({analyticsService: {logEvent}} as unknown as ServiceRegistry);
  appStorage.remove('cartToken');
  await Promise.all([secureStorage.removeItem('userToken'), deviceStorage.removeItem('cartInfo')]);
});

describe('identical requests', () => {
  it('cancel the older one, which fails with a message of its own and no text for the customer', async () => {
    const first = orvikAxiosInstance.post('a', {}, {adapter: neverAnswer()}).catch(error => error);
    const other = orvikAxiosInstance.post('a', {page: 2}, {adapter: answerWith(200, ['other'])});
    const second = orvikAxiosInstance.post('a', {}, {adapter: answerWith(200, ['second'])});
    const error = await first;
    expect(error.message).toBe('Duplicate request cancelled a post');
    expect(failureMessage(error)).toBeUndefined();
    expect((await second).data).toEqual(['second']);
    expect((await other).data).toEqual(['other']);
  });

  it('that only read get the answer of the last one, unless another customer has asked it', async () => {
    const read = (adapter: AxiosAdapter) =>
      orvikAxiosInstance.get('b', {adapter}).then(
        ({data}) => data,
        error => error.message,
      );
    const asGuest = read(neverAnswer());
    await new Promise(resolve => setTimeout(resolve, 0));
    await secureStorage.setItem('userToken', 'customer');
    const asCustomer = [neverAnswer(), neverAnswer(), answerWith(200, ['last'])].map(read);
    expect(await Promise.all(asCustomer)).toEqual([['last'], ['last'], ['last']]);
    expect(await asGuest).toBe('Duplicate request cancelled b get');
  });
});

describe('tokens', () => {
  it('are sent only when stored, and an old cart record is moved to its present place', async () => {
    const guest = await sentHeaders('get', 'x');
    expect([guest.has('X-Customer-Token'), guest.has('X-Cart-Token')]).toEqual([false, false]);

    await deviceStorage.setItem('cartInfo', JSON.stringify({cart: {token: 'old-cart'}}));
    await secureStorage.setItem('userToken', 'customer');
    const customer = await sentHeaders('get', 'x');
    expect([customer.get('X-Customer-Token'), customer.get('X-Cart-Token')]).toEqual([
      'customer',
      'old-cart',
    ]);
    expect([appStorage.getString('cartToken'), await deviceStorage.getItem('cartInfo')]).toEqual([
      'old-cart',
      null,
    ]);
  });
});

it.each(['//other.example/a', 'https://other.example/a', 'a'])('%s is asked for at the gateway', path => {
  expect(orvikAxiosInstance.getUri({url: path})).toMatch(`${buildSettings.ORVIK_URL}/`);
});

it.each([
  ['post', '/v2/customer-management/customer/login', true],
  ['post', '/customer-management/sms-code/send', true],
  ['post', 'customer-management/customer/resetPassword/token-1', true],
  ['get', 'customer-management/customer/check-account', false],
  ['post', 'checkout/cart/couponing', false],
  ['post', 'checkout/cart/item', false],
])('the sensor protects %s %s: %s', (method, path, isProtected) => {
  expect(isSensorProtected(method, path)).toBe(isProtected);
});

describe('answers that concern the whole app', () => {
  const fail = (status: number, data: object) =>
    expect(orvikAxiosInstance.get('oms/orders/5', {adapter: answerWith(status, data)})).rejects.toBeDefined();

  it('switch maintenance on, also by the status in the body of a failure', async () => {
    const body = {statusCode: 444, message: 'Revenim', ends_at: '2027-01-01 10:00:00'};
    await fail(500, body);
    expect(handlers.onMaintenance).toHaveBeenCalledWith(body);
    await orvikAxiosInstance.get('x', {adapter: answerWith(200, body)});
    expect(handlers.onMaintenance).toHaveBeenCalledTimes(1);
  });

  it('have no text for the customer beside their notice, and the notice stands without one', async () => {
    const asked = (status: number, data: unknown) =>
      orvikAxiosInstance.get('x', {adapter: answerWith(status, data)}).catch(failure => failure);
    const closed = await asked(444, {message: null, ends_at: {}, theme: null});
    expect(handlers.onMaintenance).toHaveBeenCalledWith({message: undefined, ends_at: '', theme: null});
    const blocked = await asked(403, '<html>Access denied</html>');
    expect(handlers.onBlocked).toHaveBeenCalledWith({message: '', data: []});
    const messages = [closed, blocked, await asked(444, {message: 'Revenim'})].map(error =>
      failureMessage(error, 'A aparut o eroare'),
    );
    expect(messages).toEqual([undefined, undefined, undefined]);
  });

  it.each([
    [{}, '', []],
    [{'reference error': 'R1'}, expect.stringContaining('email'), [{name: 'Referinta', value: 'R1'}]],
  ])('block the app: %j', async (body, message, data) => {
    await fail(403, body);
    expect(handlers.onBlocked).toHaveBeenCalledWith({message, data});
  });

  it('end the session of the customer whose token was refused, and no one else’s', async () => {
    appStorage.set('biometricLogin', 'hasActiveBiometricLogin');
    await fail(401, {message: 'Sesiune expirata'});
    expect(handlers.onSessionEnded).not.toHaveBeenCalled();
    expect(appStorage.getString('biometricLogin')).toBeUndefined();
    expect(logEvent).toHaveBeenCalledWith(
      'Logout_401',
      expect.objectContaining({errorMessage: 'Sesiune expirata'}),
    );

    await secureStorage.setItem('userToken', 'customer');
    await fail(401, {});
    expect(handlers.onSessionEnded).toHaveBeenCalledTimes(1);
  });
});

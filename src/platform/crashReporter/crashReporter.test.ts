/*
 * Takes the two hooks that crashReporter hands to Sentry.init and runs a logged request error
 * through them in Sentry's order: first the breadcrumb, then the event that contains it.
 */
import type * as Sentry from '@sentry/react-native';
import {AxiosError, AxiosHeaders, type InternalAxiosRequestConfig} from 'axios';

const mockInit = jest.fn();
// Jest lifts this above the imports. The arrow function reads mockInit only when init is called,
// by which time it exists.
jest.mock('@sentry/react-native', () => ({init: (options: unknown) => mockInit(options)}));
jest.mock('@/config/buildSettings', () => ({buildSettings: {SENTRY_DSN: 'https://key@crashes.example/1'}}));

test('a logged request error leaves its text in the crash report, and no token', () => {
  const {crashReporter} = jest.requireActual<typeof import('.')>('./index');
  crashReporter.setEnabled(true);
  // Filled only because setEnabled(true) came before.
  const {beforeBreadcrumb, beforeSend}: Sentry.ReactNativeOptions = mockInit.mock.calls[0][0];

  const headers = new AxiosHeaders({'X-Customer-Token': 'T-0-K-E-N'});
  const config = {url: 'oms/orders', headers} as InternalAxiosRequestConfig;
  // The token stands in the address and in the headers, so both ways out are tried.
  const error = new AxiosError('Request failed at https://shop.example/a?token=T-0-K-E-N', 'E', config);
  const breadcrumb = beforeBreadcrumb!({
    category: 'console',
    message: `Not read ${error}`,
    data: {arguments: ['Not read', error], logger: 'console'},
  });
  const extra = {error, request: {'X-Customer-Token': 'T-0-K-E-N'}};
  const event = beforeSend!({type: undefined, breadcrumbs: [breadcrumb!], extra}, {});

  expect(event).toEqual({
    breadcrumbs: [
      {
        category: 'console',
        message: 'Not read AxiosError: Request failed at https://shop.example/a',
        data: {logger: 'console'},
      },
    ],
    extra: {
      error: 'AxiosError: Request failed at https://shop.example/a',
      request: {'X-Customer-Token': '***'},
    },
  });
});

/*
 * Drives the scanner screen with a mocked camera, navigation and permission check. The tests that
 * scan first script the gateway, then open the screen, feed it codes through the camera's event
 * and look at the requests, the opened tab or the message.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useEffect} from 'react';

import {GeneralMessageProvider, useGeneralMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {openTab} from '@/navigation/navigate';
import {permissions} from '@/platform/permissions';
import {LightTheme} from '@/testing/LightTheme';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {QRScannerScreen} from './QRScannerScreen';

/**
 * The prefix "mock" is needed: Jest hoists jest.mock above the imports and lets a factory refer to
 * outer variables with such names. The object is read only when useAppNavigation is called, by
 * which time it has been assigned.
 */
const mockNavigation = {isFocused: jest.fn(() => true), goBack: jest.fn()};
jest.mock('@/navigation/routeParams', () => ({useAppNavigation: () => mockNavigation}));
jest.mock('@/navigation/navigate', () => ({openTab: jest.fn()}));
jest.mock('@/platform/permissions', () => ({permissions: {check: jest.fn()}}));
// A string serves as a host component, so the camera can be found by its test ID and its props
// called without native code.
jest.mock('@/platform/camera', () => ({QrCodeCamera: 'QrCodeCamera'}));

const codeOf = (sku: string) => `https://www.velmar.example/telefon/cpd/${sku}/`;

/**
 * Refreshed after each render of Messages, which sits inside the provider, so that the tests can
 * read the current message from outside React.
 */
let messages: ReturnType<typeof useGeneralMessage>;
function Messages() {
  const current = useGeneralMessage();
  useEffect(() => {
    messages = current;
  });
  return null;
}

/**
 * The permission has to be set before rendering, because the screen checks it on mounting. The
 * wait lets the answer settle; without it the camera wouldn't be there to find.
 */
async function openScanner(permission: 'granted' | 'denied' = 'granted') {
  jest.mocked(permissions.check).mockResolvedValue(permission);
  render(
    <LightTheme>
      <GeneralMessageProvider>
        <QRScannerScreen />
        <Messages />
      </GeneralMessageProvider>
    </LightTheme>,
  );
  await act(untilIdle);
}

/**
 * The event name "code" reaches the camera's onCode prop.
 */
const see = (code: string) =>
  act(async () => {
    fireEvent(screen.getByTestId('QRScanner/Camera'), 'code', code);
  });

beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.restoreAllMocks());

test('a burst of reports opens the product once', async () => {
  const gateway = scriptGateway({'GET catalog/product/A%201': {product: {sku: 'A 1'}}});
  await openScanner();
  await see(codeOf('A%201'));
  // An accepted code leaves isReading set, so this report is dropped whether or not the first
  // request has been answered.
  await see(codeOf('A%201'));
  await act(untilIdle);
  expect(gateway.names()).toEqual(['GET catalog/product/A%201']);
  expect(jest.mocked(openTab).mock.calls).toEqual([['ProductsTab', 'ProductScreen', {productSKU: 'A 1'}]]);
});

test('a product that the catalogue lacks is refused, and the next code is read', async () => {
  const gateway = scriptGateway({'GET catalog/product/2': {product: {sku: '2'}}});
  gateway.fail('GET catalog/product/1', 404);
  await openScanner();
  await see(codeOf('1'));
  await act(untilIdle);
  expect(messages.message?.message).toBe('Codul QR scanat nu reprezinta un produs Velmar');
  // The pause after a refusal holds back only the refused code, so a different one is read at
  // once, even with the message still showing.
  await see(codeOf('2'));
  await act(untilIdle);
  expect(openTab).toHaveBeenCalledTimes(1);
});

test('a scanner that was closed meanwhile opens nothing', async () => {
  const gateway = scriptGateway();
  const answer = gateway.hold('GET catalog/product/1');
  await openScanner();
  await see(codeOf('1'));
  // A single false is enough: readCode asks for the focus once, after the answer has come.
  mockNavigation.isFocused.mockReturnValueOnce(false);
  await act(() => answer.answer({product: {sku: '1'}}));
  expect(openTab).not.toHaveBeenCalled();
});

test('without the permission the scanner says so and closes', async () => {
  await openScanner('denied');
  expect(messages.message).toMatchObject({type: 'error', message: expect.stringContaining('camera')});
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});

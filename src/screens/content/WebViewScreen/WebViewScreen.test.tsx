/*
 * Checks that a link decides only the path of the page shown, and that a link to pay again leads
 * to the card form when the flag is on. Each test starts on an empty screen and follows the same
 * link.
 */
import {act, screen} from '@testing-library/react-native';

import {readLink} from '@/navigation/linkState';
import {openLink} from '@/navigation/navigate';
import {useRouteParams} from '@/navigation/routeParams';
import {renderScreen} from '@/testing/renderScreen';
import {Text} from '@/theme/Text';
import {getPageURL} from '@/utils/webAddresses';

import {WebViewScreen} from './WebViewScreen';

// A plain element takes the place of the native web view, so its props can be inspected.
jest.mock('@/platform/webView', () => ({WebView: 'WebView'}));

const PATH = '/plateste-comanda/a1';
/**
 * The query tries to set another address and a script; neither may reach the page.
 */
const LINK = `${PATH}?url=https://evil.example&injectedJavascript=alert(1)`;

const Home = () => null;
/**
 * Prints the path it was given, for the test to read.
 */
const AdyenRetryPaymentScreen = () => (
  <Text testID="PayAgain">{useRouteParams<'AdyenRetryPaymentScreen'>()?.paymentPath}</Text>
);

const followLink = (useAdyen: boolean) => {
  renderScreen(Home, {flags: {useAdyen}, otherScreens: {WebViewScreen, AdyenRetryPaymentScreen}});
  act(() => openLink(readLink(LINK)!));
};

test('a link shows the shop’s page of its path, whatever else it holds', () => {
  followLink(false);
  const {source, injectedScript} = screen.getByTestId('WebPage').props;
  expect(source).toEqual({uri: getPageURL(PATH), headers: {'X-Window-Location': 'mobileWebview'}});
  expect(injectedScript).not.toContain('alert');
});

test('with the app’s own card form an order is paid again there', () => {
  followLink(true);
  expect(screen.getByTestId('PayAgain')).toHaveTextContent(PATH);
  expect(screen.queryByTestId('WebPage')).toBeNull();
});

import {act, render} from '@testing-library/react-native';
import {Linking} from 'react-native';
import {Provider} from 'react-redux';

import {setGlobalServices} from '@/app/start/setGlobalServices';
import {buildSettings} from '@/config/buildSettings';
import {forgetOrder, keepOrder} from '@/features/checkout/placeOrder/keptOrder';
import {navigationRef} from '@/navigation/navigate';
import {postLoginSuccess} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {LightTheme} from '@/testing/LightTheme';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {RootStack} from './RootStack';
import {ShopNavigation} from './ShopNavigation';

jest.mock('./screenLayout', () => ({screenLayout: () => null}));

setGlobalServices();

const order = {increment_id: '7001', items: []} as never;
const kept = {customerId: 7, order, isForClient: false, isUnpaid: true, sentAt: 0};

test.each([
  ['the shop knows', 'registered', true, '', 'CartConfirmationScreen', undefined],
  ['the shop may not know yet', 'pending_payment', true, '', 'UnfinishedPaymentScreen', true],
  ['has failed', 'pending_payment', true, '?err=1', 'UnfinishedPaymentScreen', false],
  ['is already shown', 'registered', false, '', 'CartConfirmationScreen', undefined],
])(
  'a bank’s app that returns from a payment which %s',
  async (_, status_code, isKept, query, screen, isUnclear) => {
    const followed = jest.spyOn(Linking, 'addEventListener');
    scriptGateway({'GET oms/orders?page_no=1': {orders: [{id: 5, increment_id: '7001', status_code}]}});
    const store = createAppStore();
    store.dispatch(postLoginSuccess({customer: {id: 7} as never}));
    render(
      <LightTheme>
        <Provider store={store}>
          <ShopNavigation launchUrl={null} showWelcome={false}>
            <RootStack />
          </ShopNavigation>
        </Provider>
      </LightTheme>,
    );
    forgetOrder();
    if (isKept) {
      keepOrder(kept);
    }
    act(() => navigationRef.navigate('CartConfirmationScreen'));
    await import('@/features/checkout/placeOrder/resumeOrder');
    await act(async () => {
      const url = `${buildSettings.BASE_URL}/checkout/comanda-finalizata${query}`;
      followed.mock.calls.forEach(([, follow]) => follow({url}));
      await untilIdle();
    });
    const {name, params} = navigationRef.getCurrentRoute()!;
    expect([name, (params as {isUnclear?: boolean} | undefined)?.isUnclear]).toEqual([screen, isUnclear]);
  },
);

/*
 * Checks that the copy of the stores in Redux and the result of the hook are both served by a
 * single request.
 */
import {renderHook, waitFor} from '@testing-library/react-native';
import {Provider} from 'react-redux';

import {getStoresInfoState} from '@/state/selectors';
import {store} from '@/state/store';
import {scriptGateway} from '@/testing/scriptedGateway';

import {prefetchStores, useStores} from './useStores';

test('one request serves the screens, the cart and the checkout', async () => {
  const gateway = scriptGateway({'GET cms/stores': {stores: [{id: 1, name: 'Pipera'}]}});
  await prefetchStores();
  expect(getStoresInfoState(store.getState())).toMatchObject([{name: 'Pipera'}]);

  const {result} = renderHook(useStores, {
    wrapper: ({children}) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() => expect(result.current.data).toMatchObject([{name: 'Pipera'}]));
  await prefetchStores();
  // Three reads have happened by now, two prefetches and one by the hook, yet the gateway has seen
  // one request.
  expect(gateway.names()).toEqual(['GET cms/stores']);
});

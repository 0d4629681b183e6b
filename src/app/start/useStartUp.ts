/*
 * Sends the requests the app needs at its start, and repeats part of them after maintenance. start
 * runs once on mount and ends with loadShop, which covers the cart count, the website
 * configuration and the feeds. When the shop opens again, loadShop runs alone. Countries are
 * loaded separately, depending on a feature flag.
 */
import {use, useEffect, useEffectEvent, useRef} from 'react';
import {useSelector} from 'react-redux';

import {useFeatureFlag} from '@/config/featureFlags';
import {readSeenNotifications} from '@/features/notifications/notificationHistory';
import {verifyNotifications} from '@/features/notifications/verifyNotifications';
import {getCartCountCall} from '@/state/cart/actions';
import {displayTabNavigator, loadStartUpData} from '@/state/general/actions';
import {GeneralStateContext} from '@/state/generalState/GeneralStateProvider';
import {loadCountries} from '@/state/generalState/loadCountries';
import {getFeedsDataStart} from '@/state/home/actions';
import {getMaintenanceState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

import {loadWebsiteConfiguration} from './websiteConfiguration';

/** Sends the app's initial requests, in this order. */
export function useStartUp() {
  const dispatch = useAppDispatch();
  const {getFeatureFlagValue, setFeatureFlagsValues} = useFeatureFlag();
  const {setCountries} = use(GeneralStateContext);
  const isShopClosed = useSelector(getMaintenanceState).isOn;
  const wasShopClosed = useRef(false);
  const deliversAbroad = getFeatureFlagValue('abroadDelivery');

  // As effect events, loadShop and start see current values without being dependencies, so a new
  // render doesn't send the requests again.
  const loadShop = useEffectEvent(() => {
    dispatch(getCartCountCall());
    void loadWebsiteConfiguration(dispatch, setFeatureFlagsValues);
    dispatch(getFeedsDataStart());
  });

  const start = useEffectEvent(() => {
    const seenNotifications = readSeenNotifications();
    if (seenNotifications) {
      void verifyNotifications(seenNotifications, dispatch);
    }
    dispatch(loadStartUpData({afterMaintenance: false}));
    dispatch(displayTabNavigator());
    loadShop();
  });
  useEffect(() => start(), []);

  // These failed during maintenance. Without them the app would use its default flags, have no offers, and show an empty
  // cart on its tab.
  useEffect(() => {
    if (isShopClosed) {
      wasShopClosed.current = true;
    } else if (wasShopClosed.current) {
      // Cleared so that one closure leads to one reload. On a normal first mount the ref is false,
      // and start alone makes the requests.
      wasShopClosed.current = false;
      loadShop();
    }
  }, [isShopClosed]);

  useEffect(() => {
    // If the flag turns on only after the configuration has arrived, the effect runs again and
    // loads the countries then. A failed load leaves them as they were.
    if (deliversAbroad) {
      loadCountries().then(setCountries, () => undefined);
    }
  }, [deliversAbroad, setCountries]);
}

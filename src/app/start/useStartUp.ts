import {use, useEffect, useEffectEvent} from 'react';

import {useFeatureFlag} from '@/config/featureFlags';
import {askForBannersAhead} from '@/screens/home/HomeScreen/bannersRequest';
import {getCartCountCall} from '@/state/cart/actions';
import {getCategoriesListStart} from '@/state/categories/actions';
import {displayTabNavigator, loadStartUpData} from '@/state/general/actions';
import {GeneralStateContext} from '@/state/generalState/GeneralStateProvider';
import {loadCountries} from '@/state/generalState/loadCountries';
import {getFeedsDataStart} from '@/state/home/actions';
import {useAppDispatch} from '@/state/storeHooks';

import {readSeenNotifications, verifyNotifications} from './verifyNotifications';
import {loadWebsiteConfiguration} from './websiteConfiguration';

/** Starts what the app needs, in this order; the answers arrive in any. */
export function useStartUp() {
  const dispatch = useAppDispatch();
  const {getFeatureFlagValue, setFeatureFlagsValues} = useFeatureFlag();
  const {setCountries} = use(GeneralStateContext);
  const deliversAbroad = getFeatureFlagValue('abroadDelivery');

  const start = useEffectEvent(() => {
    const seenNotifications = readSeenNotifications();
    if (seenNotifications) {
      void verifyNotifications(seenNotifications, dispatch);
    }
    dispatch(loadStartUpData({afterMaintenance: false}));
    dispatch(displayTabNavigator());
    dispatch(getCartCountCall());
    void loadWebsiteConfiguration(dispatch, setFeatureFlagsValues);
    dispatch(getFeedsDataStart());
    // The first screen would ask for these only after the customer and the campaign are known.
    dispatch(getCategoriesListStart());
    askForBannersAhead();
  });
  useEffect(() => start(), []);

  useEffect(() => {
    if (deliversAbroad) {
      loadCountries().then(setCountries, () => undefined);
    }
  }, [deliversAbroad, setCountries]);
}

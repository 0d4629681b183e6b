/*
 * Reacts when the app moves between foreground and background. On a return it dispatches the feeds
 * request, refreshes the feature flags and reports activity, and for a signed-in customer it also
 * starts forwarding push subscription changes. On the way out it reports inactivity. Module-level
 * state keeps the push listener single, even if the hook mounts again.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {AppState, type AppStateStatus} from 'react-native';

import {useFeatureFlag} from '@/config/featureFlags';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pushSdk} from '@/platform/pushSdk';
import {getFeedsDataStart} from '@/state/home/actions';
import {getAuthInfoState} from '@/state/selectors';
import {store} from '@/state/store';
import {useAppDispatch} from '@/state/storeHooks';

import {reportActivity} from './activityReports';
import {refreshFeatureFlags} from './websiteConfiguration';

/**
 * Reads the store at the time of the call, so the lasting push listener notices later sign-ins and
 * sign-outs.
 */
const isSignedIn = () => Boolean(getAuthInfoState(store.getState())?.customer);

let sendsSubscriptionChanges = false;

/** Added once and never removed. It does nothing while nobody is signed in. */
function sendSubscriptionChanges() {
  if (sendsSubscriptionChanges) {
    return;
  }
  sendsSubscriptionChanges = true;
  pushSdk.subscribeToSubscriptionChanges(({id, isOptedIn}) => {
    if (isSignedIn()) {
      orvikAxiosInstance
        .put('customer-management/customer', {push_notification_enabled: isOptedIn, push_notification_id: id})
        .catch(() => undefined);
    }
  });
}

/** Handles changes between foreground and background. */
export function useAppStatus() {
  const dispatch = useAppDispatch();
  const {setFeatureFlagsValues} = useFeatureFlag();
  const previousStatus = useRef<AppStateStatus>(AppState.currentState);

  const handleChange = useEffectEvent((status: AppStateStatus) => {
    const previous = previousStatus.current;
    // Updated before the branches, so each change is compared with the one right before it,
    // whether or not it led to anything.
    previousStatus.current = status;
    if (['inactive', 'background'].includes(previous) && status === 'active') {
      if (isSignedIn()) {
        sendSubscriptionChanges();
      }
      dispatch(getFeedsDataStart());
      void refreshFeatureFlags(setFeatureFlagsValues);
      void reportActivity('active', isSignedIn);
    } else if (previous === 'inactive' && status !== 'inactive') {
      // A return to active is handled above, so this is a step such as inactive to background.
      // Going straight from active to background reports nothing.
      void reportActivity('inactive', isSignedIn);
    }
  });

  useEffect(() => {
    // The listener is added once per mount; the effect event still sees the latest dispatch and
    // flag setter.
    const subscription = AppState.addEventListener('change', status => handleChange(status));
    return () => subscription.remove();
  }, []);
}

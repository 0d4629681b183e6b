/*
 * Carries the app's push calls over to OneSignal, or to an object that does nothing when the build
 * has no app id. The choice falls once, when the module loads, so callers use the same interface
 * in both cases and needn't check for an account. The SDK's events are reduced to the app's own
 * shapes before listeners get them, and both subscribe methods return the function that ends the
 * subscription.
 */
import {
  LogLevel,
  OneSignal,
  type NotificationClickEvent,
  type PushSubscriptionChangedState,
} from 'react-native-onesignal';

import {buildSettings, isStageBuild} from '@/config/buildSettings';

import type {PushSdk} from './types';

export type {PushClick, PushSdk, PushSubscription} from './types';

interface CampaignData {
  url?: string;
  notification_topic?: string;
}

const service: PushSdk = {
  start: ({isConsentRequired}) => {
    // Not in production: the detailed log contains phone numbers and addresses.
    OneSignal.Debug.setLogLevel(isStageBuild ? LogLevel.Verbose : LogLevel.None);
    // Has to come before initialize, so that the SDK already waits for consent when it starts up.
    OneSignal.setConsentRequired(isConsentRequired);
    OneSignal.initialize(buildSettings.ONESIGNAL);
    OneSignal.Location.setShared(true);
    // Asks only while the system would still show its prompt. The false keeps the SDK from sending
    // users who have refused to the settings instead. Nobody waits for this chain, so a failure is
    // swallowed here rather than left as an unhandled rejection.
    OneSignal.Notifications.canRequestPermission()
      .then(canRequest => canRequest && OneSignal.Notifications.requestPermission(false))
      .catch(() => undefined);
  },
  setConsentGiven: granted => OneSignal.setConsentGiven(granted),
  signIn: externalId => OneSignal.login(externalId),
  signOut: () => OneSignal.logout(),
  addTag: (key, value) => OneSignal.User.addTag(key, value),
  getSubscription: async () => ({
    id: await OneSignal.User.pushSubscription.getIdAsync(),
    isOptedIn: await OneSignal.User.pushSubscription.getOptedInAsync(),
  }),
  optIn: () => OneSignal.User.pushSubscription.optIn(),
  optOut: () => OneSignal.User.pushSubscription.optOut(),
  subscribeToSubscriptionChanges: listener => {
    // Kept in a constant because removeEventListener needs the very function that was added. A
    // missing id becomes null, as in the PushSubscription type.
    const report = ({current}: PushSubscriptionChangedState) =>
      listener({id: current.id ?? null, isOptedIn: current.optedIn});
    OneSignal.User.pushSubscription.addEventListener('change', report);
    return () => OneSignal.User.pushSubscription.removeEventListener('change', report);
  },
  subscribeToClicks: listener => {
    const report = ({notification}: NotificationClickEvent) => {
      // The payload is whatever the campaign was sent with, and may be absent. Listeners must
      // expect each of the three fields to be undefined.
      const data = notification.additionalData as CampaignData | undefined;
      listener({launchUrl: notification.launchURL, url: data?.url, topic: data?.notification_topic});
    };
    OneSignal.Notifications.addEventListener('click', report);
    return () => OneSignal.Notifications.removeEventListener('click', report);
  },
  isLocationShared: () => OneSignal.Location.isShared(),
  requestLocationPermission: () => OneSignal.Location.requestPermission(),
};

const doNothing = () => undefined;

/** For builds without an account. */
const noService: PushSdk = {
  start: doNothing,
  setConsentGiven: doNothing,
  signIn: doNothing,
  signOut: doNothing,
  addTag: doNothing,
  getSubscription: async () => ({id: null, isOptedIn: false}),
  optIn: doNothing,
  optOut: doNothing,
  subscribeToSubscriptionChanges: () => doNothing,
  subscribeToClicks: () => doNothing,
  isLocationShared: async () => false,
  requestLocationPermission: doNothing,
};

export const pushSdk = buildSettings.ONESIGNAL === '' ? noService : service;

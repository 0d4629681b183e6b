/*
 * Plays the push service in browsers: calls are recorded with notePlatformCall, while consent and
 * opt-in are kept in module variables that last until the page is reloaded. Only the subscription
 * id outlives that, in device storage. Changes of consent or opt-in are reported to the listeners
 * through reportChange.
 */
import {notePlatformCall} from '@/platform/platformCalls';
import {deviceStorage} from '@/platform/storage';

import type {PushSdk, PushSubscription} from './types';

export type {PushClick, PushSdk, PushSubscription} from './types';

const SUBSCRIPTION_ID_KEY = 'push-subscription-id';

const listeners = new Set<(subscription: PushSubscription) => void>();
let mayKnowDevice = true;
let isOptedIn = true;

/**
 * The id is made up on first need, then stored, so that later visits report the same one.
 */
async function readSubscriptionId(): Promise<string> {
  const storedId = await deviceStorage.getItem(SUBSCRIPTION_ID_KEY);
  if (storedId) {
    return storedId;
  }
  const id = `browser-${Math.random().toString(36).slice(2)}`;
  await deviceStorage.setItem(SUBSCRIPTION_ID_KEY, id);
  return id;
}

/**
 * Without consent the device counts as unknown and opted out, whatever isOptedIn holds. That flag
 * is left untouched, so the earlier choice shows again once consent is given.
 */
const getSubscription = async (): Promise<PushSubscription> =>
  mayKnowDevice ? {id: await readSubscriptionId(), isOptedIn} : {id: null, isOptedIn: false};

/**
 * Reading the id is asynchronous, so listeners hear of a change only after the call that made it
 * has returned.
 */
async function reportChange() {
  const subscription = await getSubscription();
  listeners.forEach(listener => listener(subscription));
}

export const pushSdk: PushSdk = {
  start: options => {
    // Can only withdraw: if consent is required, the id stays hidden until setConsentGiven(true).
    // If it isn't, the present value stands.
    mayKnowDevice &&= !options.isConsentRequired;
    notePlatformCall('push', 'start', options);
  },
  setConsentGiven: granted => {
    mayKnowDevice = granted;
    notePlatformCall('push', 'setConsentGiven', granted);
    void reportChange();
  },
  signIn: externalId => notePlatformCall('push', 'signIn', externalId),
  signOut: () => notePlatformCall('push', 'signOut'),
  addTag: (key, value) => notePlatformCall('push', 'addTag', key, value),
  getSubscription,
  optIn: () => {
    isOptedIn = true;
    notePlatformCall('push', 'optIn');
    void reportChange();
  },
  optOut: () => {
    isOptedIn = false;
    notePlatformCall('push', 'optOut');
    void reportChange();
  },
  subscribeToSubscriptionChanges: listener => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  subscribeToClicks: () => () => undefined,
  isLocationShared: async () => true,
  requestLocationPermission: () => notePlatformCall('push', 'requestLocationPermission'),
};

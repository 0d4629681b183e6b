/*
 * Opens web pages in a new tab and hands calls, messages and maps to a phone's apps. Other schemes
 * are refused before anything is noted or opened.
 */
import {notePlatformCall} from '@/platform/platformCalls';

import {APP_ADDRESS, PAGE_ADDRESS} from './schemes';
import type {Links} from './types';

/** Phones have apps for calls and messages; computers usually don't. */
const isOnPhone = () => window.matchMedia('(pointer: coarse)').matches;

export const openAddress: Links['openAddress'] = async address => {
  const isPage = PAGE_ADDRESS.test(address);
  if (!isPage && !APP_ADDRESS.test(address)) {
    return false;
  }
  notePlatformCall('links', 'openAddress', address);
  if (isPage) {
    window.open(address, '_blank', 'noopener');
  } else if (isOnPhone()) {
    // Stays in the current tab, since an app takes the address and a new tab would be left blank.
    window.location.assign(address);
  }
  return true;
};

export const canOpenAddress: Links['canOpenAddress'] = async address =>
  PAGE_ADDRESS.test(address) || APP_ADDRESS.test(address);

export const openAppSettings: Links['openAppSettings'] = async () =>
  notePlatformCall('links', 'openAppSettings');

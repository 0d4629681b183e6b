import {notePlatformCall} from '@/platform/platformCalls';

import type {Links} from './types';

const PAGE_ADDRESS = /^https?:\/\//i;

/** Addresses for other apps. A computer rarely has one; a phone's browser does. */
const APP_ADDRESS = /^(tel|sms|mailto|geo|maps):/i;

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
    window.location.assign(address);
  }
  return true;
};

export const canOpenAddress: Links['canOpenAddress'] = async address =>
  PAGE_ADDRESS.test(address) || APP_ADDRESS.test(address);

export const openAppSettings: Links['openAppSettings'] = async () =>
  notePlatformCall('links', 'openAppSettings');

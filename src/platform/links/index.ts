/*
 * Opens addresses outside the app, but only those whose scheme is on one of two lists. Failures
 * become an answer of false instead of an error.
 */
import {getCustomTabsSupportingBrowsersAsync, openBrowserAsync} from 'expo-web-browser';
import {Linking, Platform} from 'react-native';

import {isShopAddress} from '@/utils/webAddresses';

import {APP_ADDRESS, PAGE_ADDRESS} from './schemes';
import type {Links} from './types';

const isAllowed = (address: string) => PAGE_ADDRESS.test(address) || APP_ADDRESS.test(address);

/** Android hands the shop's own pages to this app, which has claimed them: such a page needs a browser by name. */
async function openInBrowser(address: string) {
  // The package has to be named in the call, or Android would choose this app again; without one,
  // openAddress answers false.
  const {preferredBrowserPackage} = await getCustomTabsSupportingBrowsersAsync();
  if (!preferredBrowserPackage) {
    throw new Error('No browser can be opened by name.');
  }
  await openBrowserAsync(address, {browserPackage: preferredBrowserPackage});
}

export const openAddress: Links['openAddress'] = async address => {
  if (!isAllowed(address)) {
    return false;
  }
  // Elsewhere, and for other sites' pages, the system chooses what opens the address.
  const isClaimedByApp = Platform.OS === 'android' && isShopAddress(address);
  return (isClaimedByApp ? openInBrowser(address) : Linking.openURL(address)).then(
    () => true,
    () => false,
  );
};

/**
 * An address of another kind is turned down before the system is asked.
 */
export const canOpenAddress: Links['canOpenAddress'] = async address =>
  isAllowed(address) && Linking.canOpenURL(address).catch(() => false);

export const openAppSettings: Links['openAppSettings'] = () => Linking.openSettings().catch(() => undefined);

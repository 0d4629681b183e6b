import {Linking} from 'react-native';

import {APP_ADDRESS, PAGE_ADDRESS} from './schemes';
import type {Links} from './types';

const isAllowed = (address: string) => PAGE_ADDRESS.test(address) || APP_ADDRESS.test(address);

export const openAddress: Links['openAddress'] = async address =>
  isAllowed(address) &&
  Linking.openURL(address).then(
    () => true,
    () => false,
  );

export const canOpenAddress: Links['canOpenAddress'] = async address =>
  isAllowed(address) && Linking.canOpenURL(address).catch(() => false);

export const openAppSettings: Links['openAppSettings'] = () => Linking.openSettings().catch(() => undefined);

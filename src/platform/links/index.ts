import {Linking} from 'react-native';

import type {Links} from './types';

export const openAddress: Links['openAddress'] = address =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );

export const canOpenAddress: Links['canOpenAddress'] = address =>
  Linking.canOpenURL(address).catch(() => false);

export const openAppSettings: Links['openAppSettings'] = () => Linking.openSettings().catch(() => undefined);

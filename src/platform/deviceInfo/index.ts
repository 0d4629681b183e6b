import * as Application from 'expo-application';
import * as Device from 'expo-device';
import * as Network from 'expo-network';
import {Platform} from 'react-native';

import type {DeviceInfo} from './types';

const isHuaweiDevice = Platform.OS === 'android' && /huawei/i.test(`${Device.manufacturer} ${Device.brand}`);

/**
 * Older Huawei phones carry Google's services. The list of platform features tells them apart, but
 * comes a moment later; until then the maker decides.
 */
let hasHuaweiServices = isHuaweiDevice;
if (isHuaweiDevice) {
  Device.getPlatformFeaturesAsync()
    .then(features => {
      hasHuaweiServices = !features.some(feature => feature.startsWith('com.google.android.'));
    })
    .catch(() => undefined);
}

export const deviceInfo: DeviceInfo = {
  platformName: Platform.OS === 'ios' ? 'ios' : 'android',
  deviceName: Device.deviceName ?? Device.modelName ?? '',
  modelId: Device.modelId ?? Device.modelName ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  systemName: Device.osName ?? '',
  systemVersion: Device.osVersion ?? '',
  buildId: Device.osBuildId ?? '',
  isTablet: Device.deviceType === Device.DeviceType.TABLET,
  get hasHuaweiServices() {
    return hasHuaweiServices;
  },
  getIpAddress: () => Network.getIpAddressAsync().catch(() => ''),
};

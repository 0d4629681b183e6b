export interface DeviceInfo {
  readonly platformName: 'android' | 'ios' | 'web';
  readonly deviceName: string;
  readonly modelId: string;
  readonly appVersion: string;
  readonly systemName: string;
  readonly systemVersion: string;
  readonly buildId: string;
  readonly isTablet: boolean;
  /** The device has Huawei's mobile services in place of Google's. */
  readonly hasHuaweiServices: boolean;
  /** Empty text when the address can't be found out. */
  getIpAddress(): Promise<string>;
}

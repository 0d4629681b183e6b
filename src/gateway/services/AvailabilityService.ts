import {deviceInfo} from '@/platform/deviceInfo';

export class AvailabilityService {
  /** The device has Huawei's mobile services in place of Google's. */
  get hasHuaweiServices(): boolean {
    return deviceInfo.hasHuaweiServices;
  }
}

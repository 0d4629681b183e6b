import {deviceInfo} from '@/platform/deviceInfo';
import {geolocation} from '@/platform/geolocation';
import type {Coordinates} from '@/platform/geolocation/types';

const TIME_LIMIT = 10_000; // ms

const HUAWEI_LOCATION: Coordinates = {latitude: 44.4396, longitude: 26.1521};

export type UserCoordinates = Coordinates | {latitude: null; longitude: null};

export class LocationService {
  /** The last position since the app was started. */
  userLastLocation: Coordinates | null = null;

  getGeolocation() {
    return geolocation.getCurrentPosition(TIME_LIMIT);
  }

  /** On Huawei devices there is no position, so one in Bucharest is used. */
  async getHuaweiLocation(): Promise<Coordinates> {
    return HUAWEI_LOCATION;
  }

  async getGoogleLocation(): Promise<UserCoordinates> {
    const {coords} = await this.getGeolocation();
    if (!coords) {
      return {latitude: null, longitude: null};
    }
    this.userLastLocation = {latitude: coords.latitude, longitude: coords.longitude};
    return this.userLastLocation;
  }

  /** Rejects without permission, or if no position is found in time. */
  getUserCoordinates(): Promise<UserCoordinates> {
    return deviceInfo.hasHuaweiServices ? this.getHuaweiLocation() : this.getGoogleLocation();
  }
}

import {openAddress} from '@/platform/links';
import {findMapApps} from '@/platform/mapApps';
import type {Place} from '@/platform/mapApps/types';

/** Shows a place in the device's own map, or on a web page if there is none. */
export const useMapsRedirect =
  ({latitude, longitude, name}: Place) =>
  async () => {
    const [ownMap] = await findMapApps({latitude, longitude, name});
    if (!(await openAddress(ownMap.address))) {
      const label = encodeURIComponent(name);
      await openAddress(`https://www.google.com/maps/@${latitude},${longitude}?q=${label}`);
    }
  };

import type {MapApps} from './types';

/** A browser can't tell which applications there are; these have a page of their own. */
export const findMapApps: MapApps['findMapApps'] = async ({latitude, longitude}) => [
  {name: 'Google Maps', address: `https://www.google.com/maps/search/?api=1&query=${latitude},${longitude}`},
  {name: 'Waze', address: `https://www.waze.com/ul?ll=${latitude},${longitude}&navigate=yes`},
  {
    name: 'OpenStreetMap',
    address: `https://www.openstreetmap.org/?mlat=${latitude}&mlon=${longitude}#map=17/${latitude}/${longitude}`,
  },
];

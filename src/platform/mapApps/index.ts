/*
 * Builds the addresses that open a place in the phone's map applications. The system's own entry
 * is always offered, while the others stay only if the phone says that it can open their address.
 */
import {Platform} from 'react-native';

import {canOpenAddress} from '@/platform/links';

import type {MapApp, MapApps, Place} from './types';

const OWN_APP = 'Harti';

function appsOfPhone({latitude, longitude, name}: Place): [own: MapApp, ...others: MapApp[]] {
  const point = `${latitude},${longitude}`;
  const label = encodeURIComponent(name);
  const waze = {name: 'Waze', address: `waze://?ll=${point}&navigate=yes`};
  return Platform.OS === 'ios'
    ? [
        {name: OWN_APP, address: `maps:?ll=${point}&q=${label}`},
        {name: 'Google Maps', address: `comgooglemaps://?q=${point}`},
        waze,
      ]
    : // Android hands this address to whichever application shows maps.
      [{name: OWN_APP, address: `geo:${point}?q=${point}(${label})`}, waze];
}

export const findMapApps: MapApps['findMapApps'] = async place => {
  const [own, ...others] = appsOfPhone(place);
  // `Promise.all` keeps the order, so positions match: with [false, true] on iOS, Google Maps is
  // dropped and Waze stays.
  const areInstalled = await Promise.all(others.map(({address}) => canOpenAddress(address)));
  return [own, ...others.filter((_, position) => areInstalled[position])];
};

import {MONTHS} from '@/constants/constants';
import {brandWord} from '@/i18n/editionWords';
import type {CustomerDeviceLogin} from '@/models/customer';
import {isoDate} from '@/utils/isoDate';

const nameAndVersion = (name = '', version = '') => (name ? `${name} ${version}` : '');

/** "Aplicatia Velmar / Android 15", "Windows 11 / Firefox 134.0" */
export function deviceName(login: CustomerDeviceLogin): string {
  const {client_type, os_name, os_version, browser_name, browser_version} = login;
  const system = nameAndVersion(os_name, os_version);
  if (client_type === 'app') {
    return `Aplicatia ${brandWord} ${system && `/ ${system}`}`;
  }
  return [system, nameAndVersion(browser_name, browser_version)].filter(Boolean).join(' / ');
}

export const devicePlace = ({city, country_code}: CustomerDeviceLogin) =>
  [city, country_code].filter(Boolean).join(', ');

const twoDigits = (count: number) => String(count).padStart(2, '0');
const HAS_ZONE = /(Z|[+-]\d\d:?\d\d)$/i;

/** "05 noiembrie 2025 14:03:59": the device's time, by its present distance from UTC. */
export function lastLogin({last_login}: CustomerDeviceLogin, now = new Date()): string {
  if (!last_login) {
    return '';
  }
  const written = isoDate(last_login);
  const hasTime = written.includes('T');
  const instant = Date.parse(hasTime && !HAS_ZONE.test(written) ? `${written}Z` : written);
  if (Number.isNaN(instant)) {
    return last_login;
  }
  const shown = new Date(instant - now.getTimezoneOffset() * 60_000);
  const day = `${twoDigits(shown.getUTCDate())} ${MONTHS[shown.getUTCMonth()].toLowerCase()}`;
  const time = [shown.getUTCHours(), shown.getUTCMinutes(), shown.getUTCSeconds()].map(twoDigits);
  return `${day} ${shown.getUTCFullYear()} ${time.join(':')}`;
}

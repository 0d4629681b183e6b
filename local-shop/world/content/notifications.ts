/*
 * Builds the push notifications for one shop address from the world's controls and clock. The
 * ready-made entries are dated backwards from now, so they keep the same age whenever the list is
 * asked for.
 */
import type {PushNotificationItem} from '../../../src/models/content';
import type {World} from '../World';

const DAY = 86_400;

/** Latest first: what `/control` has sent, then what everybody got before the shop opened. */
export function notificationsOf({controls, now}: World, shop: string): PushNotificationItem[] {
  // Whole epoch seconds, the unit of DAY: an entry one day old gets this number minus 86,400.
  const seconds = Math.floor(now().getTime() / 1000);
  // A null daysAgo leaves completed_at null, as in n-101. `more` is spread last, so it can replace
  // any field.
  const item = (
    id: string,
    name: string,
    text: string,
    daysAgo: number | null,
    more: Partial<PushNotificationItem> = {},
  ): PushNotificationItem => ({
    id,
    name,
    contents: {en: text},
    completed_at: daysAgo === null ? null : seconds - daysAgo * DAY,
    ...more,
  });
  // This switch also hides what controls.notifications holds.
  if (controls.withoutNotifications) {
    return [];
  }
  return [
    ...controls.notifications,
    item('n-104', 'Zilele Casei', 'Reduceri de până la 40% la electrocasnice, doar până duminică.', 1, {
      big_picture: `${shop}/cdn/media/banners/zilele-casei_mobil.jpg`,
      url: `${shop}/promo/zilele-casei/electrocasnice-mari`,
    }),
    item('n-103', 'Televizoare noi', 'Diagonale mari, prețuri mici. Vezi ce a ajuns în stoc.', 4, {
      data: {url: `${shop}/tv/cpl/`},
    }),
    item('n-102', '[TEST] Trimitere internă', 'Nu ar trebui să vezi acest mesaj.', 5),
    item('n-101', 'În pregătire', 'Încă nu a fost trimis.', null),
  ];
}

import type {Country, PushNotificationItem, WebsiteConfigEntry} from '@/models/content';
import type {Region, ScheduleEntry, Store} from '@/models/stores';

import {id, listOf, optional, recordOf, text} from './forms';

const store = recordOf<Store>({
  name: text,
  meta_title: text,
  address: text,
  latitude: text,
  longitude: text,
  region_name: text,
  phone: text,
  first_name: text,
  last_name: text,
  schedule: optional(
    listOf(recordOf<ScheduleEntry>({day_name: text, opening_hours: text, closing_hours: text})),
  ),
});

export const contentAnswers = {
  'GET config/website': recordOf<{website_configs: WebsiteConfigEntry[]}>({
    website_configs: listOf(recordOf({code: id, value: text})),
  }),
  'GET notification/onesignal/notifications': recordOf<{data?: PushNotificationItem[]}>({
    data: optional(
      listOf(
        recordOf({
          id,
          name: text,
          contents: value => ({en: '', ...optional(recordOf<{en: string}>({en: text}))(value)}),
          data: optional(recordOf({})),
        }),
      ),
    ),
  }),
  'GET cms/countries': recordOf<{countries: Country[]}>({
    countries: listOf(recordOf({code: id, name: text, phone_prefix: text})),
  }),
  'GET cms/regions': recordOf<{regions: Region[]}>({regions: listOf(recordOf({name: text, url_key: text}))}),
  'GET cms/stores': recordOf<{stores: Store[]}>({stores: listOf(store)}),
};

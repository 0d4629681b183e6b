import type {Country, PushNotificationItem, WebsiteConfigEntry} from '@/models/content';
import type {City, Region, ScheduleEntry, StockStore, Store} from '@/models/stores';

import {type Form, id, listOf, number, optional, recordOf, text} from './forms';

const storeTexts = {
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
};
const store = recordOf<Store>(storeTexts);

export type StoresAvailability = {product: {stockInfo?: StockStore[]}};

const availability = recordOf<StoresAvailability>({
  product: recordOf({stockInfo: optional(listOf(recordOf<StockStore>({...storeTexts, qty: number})))}),
});
/** The backend sends the product in the body, or in its `data`. */
const storesAvailability: Form<StoresAvailability> = body => {
  const {product, data} = recordOf<{product?: unknown; data?: {product?: unknown}}>({
    data: optional(recordOf({})),
  })(body);
  return availability({product: product ?? data?.product});
};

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
  'GET cms/cities/*': recordOf<{cities: City[]}>({cities: listOf(recordOf({name: text}))}),
  'GET catalog/product/store_availability/*': storesAvailability,
  'GET cms/blocks': recordOf<{blocks: {identifier: string; content: string}[]}>({
    blocks: listOf(recordOf({identifier: text, content: text})),
  }),
  'GET cms/pages/*': recordOf<{page?: {content: string}}>({page: optional(recordOf({content: text}))}),
  'GET cms/stores': recordOf<{stores: Store[]}>({stores: listOf(store)}),
};

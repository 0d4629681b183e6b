import type {PageMeta} from '@/models/common';
import type {
  BuyBackConfig,
  Country,
  CrmSubjects,
  PushNotificationItem,
  WebsiteConfigEntry,
} from '@/models/content';
import type {City, Region, Reservation, ScheduleEntry, StockStore, Store} from '@/models/stores';

import {anything, flag, type Form, id, listOf, number, optional, recordOf, text, withDefault} from './forms';
import {pageMeta} from './pages';

const storeMembers = {
  id: optional(number),
  region_id: optional(number),
  customer_ship_to_store: flag,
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
const store = recordOf<Store>(storeMembers);

export type StoresAvailability = {product: {stockInfo?: StockStore[]}};

const availability = recordOf<StoresAvailability>({
  product: recordOf({
    stockInfo: optional(listOf(recordOf<StockStore>({...storeMembers, qty: optional(number)}))),
  }),
});
/** The backend sends the product in the body, or in its `data`. */
const storesAvailability: Form<StoresAvailability> = body => {
  const {product, data} = recordOf<{product?: unknown; data?: {product?: unknown}}>({
    data: optional(recordOf({})),
  })(body);
  return availability({product: product ?? data?.product});
};

const reservation = recordOf<Reservation>({
  id,
  increment_id: text,
  created_at: text,
  store: withDefault(recordOf({name: text}), {name: ''}),
  items: listOf(
    recordOf<Reservation['items'][number]>({
      product_sku: text,
      product_name: text,
      additional_data: optional(recordOf({})),
    }),
  ),
});

/** The product has been reserved, so a missing number must not cause an error. */
const reserved: Form<{reservation?: {data?: {increment_id: string}}}> = withDefault(
  recordOf({reservation: optional(recordOf({data: optional(recordOf({increment_id: text}))}))}),
  {},
);

const subjects = recordOf<CrmSubjects>({
  levels: withDefault(recordOf({fields: listOf(recordOf({field: id, label: text, level: number}))}), {
    fields: [],
  }),
  types: listOf(
    recordOf<CrmSubjects['types'][number]>({
      SubjectId: id,
      Title: text,
      Level: number,
      ParentSubjectId: anything,
      IsFake: optional(flag),
    }),
  ),
});

const tradeInTexts = {title: '', subTitle: '', buybackUnavailableMessage: ''};

/** A setting of the website, in JSON. */
export const buyBackConfig = recordOf<BuyBackConfig>({
  bannerID: optional(number),
  title: text,
  subTitle: text,
  cardValues: listOf(recordOf({title: text, subtitle: text})),
  modalInfo: withDefault(
    recordOf({title: text, subTitle: text, buybackUnavailableMessage: text}),
    tradeInTexts,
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
          contents: withDefault(recordOf({en: text}), {en: ''}),
          data: optional(recordOf({})),
        }),
      ),
    ),
  }),
  'GET cms/countries': recordOf<{countries: Country[]}>({
    countries: listOf(recordOf({code: id, name: text, phone_prefix: text})),
  }),
  'GET cms/regions': recordOf<{regions: Region[]}>({
    regions: listOf(recordOf({id: optional(number), name: text, url_key: text})),
  }),
  'GET cms/cities/*': recordOf<{cities: City[]}>({cities: listOf(recordOf({name: text}))}),
  'GET catalog/product/store_availability/*': storesAvailability,
  'GET cms/blocks': recordOf<{blocks: {identifier: string; content: string}[]}>({
    blocks: listOf(recordOf({identifier: text, content: text})),
  }),
  'GET cms/pages/*': recordOf<{page?: {content: string}}>({page: optional(recordOf({content: text}))}),
  'GET oms/reservations': recordOf<{reservations: Reservation[]; meta: PageMeta}>({
    reservations: listOf(reservation),
    meta: pageMeta,
  }),
  'POST oms/reservations': reserved,
  'GET oms/reservations/*': recordOf<{reservation: Reservation}>({reservation}),
  'GET crm/subjects': subjects,
  'GET cms/stores': recordOf<{stores: Store[]}>({stores: listOf(store)}),
};

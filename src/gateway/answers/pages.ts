import type {ItemsPage, PageMeta} from '@/models/common';

import {anything, type Form, listOf, recordOf, withDefault} from './forms';

/** Without a count of pages there is a single one. */
export const pageMeta: Form<PageMeta> = value => {
  const {current_page, total_pages} = withDefault(anything<Partial<PageMeta>>, {})(value);
  return {current_page: Number(current_page) || 1, total_pages: Number(total_pages) || 1};
};

export const itemsPage = <Item>(item: Form<Item>): Form<ItemsPage<Item>> =>
  recordOf<ItemsPage<Item>>({
    data: recordOf<ItemsPage<Item>['data']>({items: listOf(item), metadata: pageMeta}),
  } as never);

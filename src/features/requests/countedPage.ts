import type {PageMeta} from '@/models/common';

import type {Page} from './usePagedRequest';

/** A page for `usePagedRequest` of an answer that counts its pages from 1. */
export const countedPage = <Item>(items: Item[], meta: PageMeta): Page<Item> => ({
  items,
  isLast: meta.current_page >= meta.total_pages,
});

import type {Page as PageAnswer} from '@/models/reviews';

/** An answer of the review lists, as `usePagedRequest` takes it. */
export const pageOf = <Item>({items, meta}: PageAnswer<Item>) => ({
  items,
  isLast: meta.page >= meta.total_pages - 1,
});

import type {Page as PageAnswer} from '@/models/reviews';

/** Converts a response with reviews for `usePagedRequest`. */
export const pageOf = <Item>({items, meta}: PageAnswer<Item>) => ({
  items,
  isLast: meta.page >= meta.total_pages - 1,
});

import {type InfiniteData, useInfiniteQuery} from '@tanstack/react-query';

import type {Id} from '@/models/common';

import {requestCache} from './requestCache';
import {useCustomerKey} from './useCustomerKey';

export type Page<Item, Extra = undefined> = {
  items: Item[];
  /** Only true ends the list at once; without it the list ends with a page that brings nothing new. */
  isLast?: boolean;
  /** What an answer holds besides its items: totals, filters. */
  extra?: Extra;
};

interface PagedRequestOptions<Item> {
  idOf: (item: Item) => Id;
  /** The number of the first page. */
  firstPage?: number;
  isEnabled?: boolean;
}

function collect<Item>(pages: Page<Item, unknown>[], idOf: (item: Item) => Id): Item[] {
  const items = new Map<Id, Item>();
  pages.flatMap(page => page.items).forEach(item => items.has(idOf(item)) || items.set(idOf(item), item));
  return [...items.values()];
}

/**
 * A list that comes in pages: one further page at a time, a late answer to an earlier key is dropped, and a page that
 * failed is asked for again by the next `loadMore`.
 */
export function usePagedRequest<Item, Extra = undefined>(
  key: readonly unknown[],
  loadPage: (page: number) => Promise<Page<Item, Extra>>,
  {idOf, firstPage = 1, isEnabled = true}: PagedRequestOptions<Item>,
) {
  const queryKey = [useCustomerKey(), ...key];
  const query = useInfiniteQuery(
    {
      queryKey,
      queryFn: ({pageParam}) => loadPage(pageParam),
      initialPageParam: firstPage,
      getNextPageParam: (last, pages, lastNumber) => {
        const bringsNews = collect(pages, idOf).length > collect(pages.slice(0, -1), idOf).length;
        return last.isLast || !bringsNews ? undefined : lastNumber + 1;
      },
      enabled: isEnabled,
    },
    requestCache,
  );
  const {data, isFetching, isFetchingNextPage, isFetchNextPageError, isError, hasNextPage} = query;

  return {
    items: data && collect(data.pages, idOf),
    /** Of the first page. */
    extra: data?.pages[0]?.extra,
    error: query.error,
    isLoading: isFetching && !data,
    hasFailed: isError && !isFetching && !data,
    isLoadingMore: isFetchingNextPage,
    /** The last further page failed. What is shown stays. */
    hasMoreFailed: isFetchNextPageError && !isFetching,
    hasMore: hasNextPage,
    loadMore: () => {
      if (hasNextPage && !isFetching) {
        void query.fetchNextPage();
      }
    },
    /** Starts anew with the first page; the others go once it is asked for. */
    reload: async () => {
      requestCache.setQueryData<InfiniteData<Page<Item, Extra>, number>>(
        queryKey,
        current => current && {pages: current.pages.slice(0, 1), pageParams: current.pageParams.slice(0, 1)},
      );
      await query.refetch();
    },
    isReloading: isFetching && !isFetchingNextPage && data !== undefined,
  };
}

import {keepPreviousData, useInfiniteQuery} from '@tanstack/react-query';
import {useState} from 'react';

import type {Id} from '@/models/common';

import {dropStalledRequest, requestCache} from './requestCache';
import {type RequestKey, useRequestKey} from './useRequestKey';

export type Page<Item, Extra = undefined> = {
  items: Item[];
  /** True ends the list. So does a page without new items, for a backend that doesn't tell. */
  isLast?: boolean;
  /** What the answer holds besides its items: totals, filters. */
  extra?: Extra;
};

interface PagedRequestOptions<Item> {
  idOf: (item: Item) => Id;
  /** The number of the first page. */
  firstPage?: number;
  isEnabled?: boolean;
  /** The answer is the same for all customers. */
  isPublic?: boolean;
  /** A new key's list takes the place of the earlier one once it is there, for a public list in another order. */
  keepsEarlierItems?: boolean;
}

/** The items of all pages. One that moved to a later page between two requests is listed once. */
function uniqueItems<Item>(pages: Page<Item, unknown>[], idOf: (item: Item) => Id): Item[] {
  const items = new Map<Id, Item>();
  pages.flatMap(page => page.items).forEach(item => items.has(idOf(item)) || items.set(idOf(item), item));
  return [...items.values()];
}

/**
 * Loads a list page by page: one further page at a time. A late answer for an earlier key is dropped. After a failed
 * page the next `loadMore` requests the same page again.
 */
export function usePagedRequest<Item, Extra = undefined>(
  key: RequestKey,
  loadPage: (page: number) => Promise<Page<Item, Extra>>,
  {
    idOf,
    firstPage = 1,
    isEnabled = true,
    isPublic = false,
    keepsEarlierItems = false,
  }: PagedRequestOptions<Item>,
) {
  const queryKey = useRequestKey(key, isPublic);
  const pages = {
    queryKey,
    queryFn: ({pageParam}: {pageParam: number}) => loadPage(pageParam),
    initialPageParam: firstPage,
    getNextPageParam: (last: Page<Item, Extra>, loaded: Page<Item, Extra>[], lastNumber: number) => {
      const hasNewItems = uniqueItems(loaded, idOf).length > uniqueItems(loaded.slice(0, -1), idOf).length;
      return last.isLast || !hasNewItems ? undefined : lastNumber + 1;
    },
    // A cached list would be requested again page by page when its screen mounts anew.
    gcTime: 0,
  };
  const query = useInfiniteQuery(
    {...pages, enabled: isEnabled, placeholderData: keepsEarlierItems ? keepPreviousData : undefined},
    requestCache,
  );
  const [isReloading, setIsReloading] = useState(false);
  const {data, isFetching, isFetchingNextPage, isFetchNextPageError, isError, hasNextPage} = query;
  const canLoadMore = hasNextPage && !isFetching && !isReloading;

  return {
    items: data && uniqueItems(data.pages, idOf),
    /** Of the first page. */
    extra: data?.pages[0]?.extra,
    error: query.error,
    isFetching,
    /** The first page is pending: there is nothing to show yet. */
    isLoading: isFetching && !data,
    /** The first page failed and there is nothing to show. */
    hasFailed: isError && !isFetching && !data,
    isLoadingMore: isFetchingNextPage,
    /** The last further page failed; the items before it stay. */
    hasMoreFailed: isFetchNextPageError && !isFetching,
    hasMore: hasNextPage,
    /** There is a next page, and nothing is pending. */
    canLoadMore,
    loadMore: () => {
      if (canLoadMore) {
        // A list may call twice before it renders again: the second call joins the pending request.
        void query.fetchNextPage({cancelRefetch: false});
      }
    },
    /** For pull-to-refresh: requests the first page only, which takes the place of all others once it is there. */
    reload: async () => {
      setIsReloading(true);
      await requestCache.cancelQueries({queryKey, exact: true});
      // A failure is in the query's state.
      await requestCache.infiniteQuery({...pages, pages: 1}).catch(() => undefined);
      setIsReloading(false);
    },
    isReloading,
    /** Requests the loaded pages again, in their place. */
    refresh: () => {
      dropStalledRequest(queryKey);
      void query.refetch();
    },
  };
}

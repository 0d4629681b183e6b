import {useState} from 'react';
import {useSelector} from 'react-redux';

import {usePagedRequest} from '@/features/requests/usePagedRequest';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {WishlistPage} from '@/models/cart';
import {getHasWishlistFailed, getWishlistInfoState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';
import {getWishlistIdsStart, getWishlistStart} from '@/state/wishlist/actions';

const loadPage = async (page: number) =>
  (await orvikAxiosInstance.get<WishlistPage>(`/checkout/wishlist?page_no=${page}`)).data;

/** The customer's favourites. The store holds the first page, for the tab's badge, and requests it after each change. */
export function useFavourites() {
  const dispatch = useAppDispatch();
  const firstPage = useSelector(getWishlistInfoState);
  const hasFailed = useSelector(getHasWishlistFailed);
  const [isRefreshing, setIsRefreshing] = useState(false);
  // Each response for the first page resets the list, even an unchanged one: favourites of later pages may
  // have been removed.
  const [shown, setShown] = useState({firstPage, version: 0});
  if (shown.firstPage !== firstPage) {
    setShown({firstPage, version: shown.version + 1});
    setIsRefreshing(false);
  } else if (isRefreshing && hasFailed) {
    setIsRefreshing(false);
  }

  const pageCount = firstPage?.metadata.total_pages ?? 0;
  const list = usePagedRequest(
    ['favourites', shown.version],
    async page => {
      const {products} = firstPage && page === 1 ? firstPage : await loadPage(page);
      return {items: products, isLast: page >= pageCount};
    },
    {idOf: ({sku}) => sku, isEnabled: firstPage !== null},
  );

  return {
    totalItems: firstPage?.metadata.total_items,
    list: {
      ...list,
      items: isRefreshing ? undefined : (list.items ?? firstPage?.products),
      isLoading: isRefreshing || (!firstPage && !hasFailed),
      hasFailed: !firstPage && hasFailed,
      // While reloading, the placeholder is shown in place of a refresh indicator.
      isReloading: false,
      reload: async () => {
        dispatch(getWishlistIdsStart());
        dispatch(getWishlistStart());
        setIsRefreshing(true);
      },
    },
  };
}

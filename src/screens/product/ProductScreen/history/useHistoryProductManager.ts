import {useEffect} from 'react';

import {addToHistoryStart} from '@/state/history/actions';
import type {ProductInfoEntry} from '@/state/product/types';
import {useAppDispatch} from '@/state/storeHooks';

import {historyEntry} from './historyEntry';

/** Adds the product to the recently viewed ones once it has loaded and its page is focused. */
export function useHistoryProductManager(entry: ProductInfoEntry | undefined, isFocused: boolean) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (isFocused && entry?.product) {
      dispatch(addToHistoryStart(historyEntry(entry.product, entry.breadcrumbs)));
    }
  }, [dispatch, entry, isFocused]);
}

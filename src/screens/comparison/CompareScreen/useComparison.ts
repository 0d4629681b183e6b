import {useEffect, useState} from 'react';

import {useRequest} from '@/features/requests/useRequest';
import {isUnanswered} from '@/gateway/isUnanswered';
import {deleteCompareProductStart} from '@/state/compare/actions';
import {loadingFinish} from '@/state/general/actions';
import {useAppDispatch} from '@/state/storeHooks';

import {type Compared, loadComparison} from './comparison';

/** The compared products. `onEmptied` runs when the shopper has removed the last one. */
export function useComparison(opened: Compared, onEmptied: () => void) {
  const dispatch = useAppDispatch();
  const [compared, setCompared] = useState(opened);
  const skus = 'skus' in compared ? compared.skus : undefined;
  const {data, error, isLoading, hasFailed, reload} = useRequest(
    ['comparison', compared],
    () => loadComparison(compared),
    {isEnabled: skus?.length !== 0, isPublic: true},
  );

  // While fewer products are loading, the table shows those that remain.
  const [lastAnswer, setLastAnswer] = useState(data);
  if (data && data !== lastAnswer) {
    setLastAnswer(data);
  }
  const products = (data ?? lastAnswer)?.filter(({sku}) => !skus || skus.includes(sku));

  // The way here may have switched on the app-wide loader.
  useEffect(() => {
    if (!isLoading) {
      dispatch(loadingFinish());
    }
    return () => void dispatch(loadingFinish());
  }, [isLoading, dispatch]);

  return {
    products,
    isLoading: isLoading && !products,
    hasFailed: hasFailed || skus?.length === 0,
    /** There may be something to compare: several products, or a backend that wasn't reached. */
    canRetry: isUnanswered(error) || (skus !== undefined && skus.length > 1),
    reload: () => void reload(),
    /** Removes a product here and from the shopper's list. Absent when the backend has chosen the products. */
    deleteSku:
      skus &&
      ((sku: string) => {
        const remaining = skus.filter(other => other !== sku);
        dispatch(deleteCompareProductStart({sku}));
        setCompared({skus: remaining});
        if (remaining.length === 0) {
          onEmptied();
        }
      }),
  };
}

import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import {useSelector} from 'react-redux';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {t} from '@/i18n';
import {resetCompareProductsError} from '@/state/compare/actions';
import {getCompareProductLoadingState, getCompareProductsErrorMessage} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

import {useCompareHandler} from './useCompareHandler';

/** The compare button of a screen's product cards, with its error messages. */
export function useCompareToggle() {
  const addMessage = useAddMessage();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isLoading = useSelector(getCompareProductLoadingState);
  const failure = useSelector(getCompareProductsErrorMessage);

  // Several mounted screens get the error, but only the focused one shows it.
  useEffect(() => {
    if (failure && !isLoading && isFocused) {
      addMessage(failure);
      dispatch(resetCompareProductsError());
    }
  }, [failure, isLoading, isFocused, addMessage, dispatch]);

  return useCompareHandler(() => addMessage(t('product:compareLimit')));
}

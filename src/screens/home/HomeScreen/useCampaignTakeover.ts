import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import {useSelector} from 'react-redux';

import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {checkTakeoverState, markPerformedTakeover} from '@/state/general/actions';
import {getTakeoverState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

/** Whenever home gets the focus, checks whether a campaign is to be shown instead of it, and opens that campaign. */
export function useCampaignTakeover() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const pendingSlug = useSelector(getTakeoverState)?.pendingTakeoverSlug;

  useEffect(() => {
    if (isFocused) {
      dispatch(checkTakeoverState(false));
    }
  }, [isFocused, dispatch]);

  useEffect(() => {
    if (!isFocused || !pendingSlug) {
      return;
    }
    // Deferred: a screen that opens while React Navigation initializes would replace home in the browser's history.
    const opening = setTimeout(() => {
      navigation.navigate(ScreenRoutes.PromotionsScreen, {withoutOpenTransition: true});
      dispatch(markPerformedTakeover(pendingSlug));
    }, 0);
    return () => clearTimeout(opening);
  }, [isFocused, pendingSlug, dispatch, navigation]);
}

/*
 * Watches the session while the form is open and replaces it with the sign-in, draft included,
 * when a customer is signed out or a guest has no stored e-mail.
 */
import {StackActions} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {useSelector} from 'react-redux';

import type {ReservationDraft} from '@/models/stores';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {useIsUserPresent} from '@/state/generalState/GeneralStateProvider';
import {getReservationInfo} from '@/state/selectors';

/** Customers whose session ends while they reserve return to the sign-in: only it asks for the e-mail. */
export function useSignInAgain(draft: ReservationDraft) {
  const navigation = useAppNavigation();
  const isSignedIn = useIsUserPresent();
  const {customer_email} = useSelector(getReservationInfo);
  // Keeps the value of the first render, which tells a customer who was signed out from a guest.
  const [wasSignedIn] = useState(isSignedIn);
  const isUnknown = !isSignedIn && (wasSignedIn || !customer_email);

  // Reads the latest draft without being a dependency, so a new draft object doesn't run the
  // effect again.
  const openSignIn = useEffectEvent(() =>
    navigation.dispatch(StackActions.replace(ScreenRoutes.ReservationAuthScreen, draft)),
  );
  useEffect(() => {
    if (isUnknown) {
      openSignIn();
    }
  }, [isUnknown]);
}

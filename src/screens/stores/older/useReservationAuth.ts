/*
 * Finds out step by step who reserves, and hands the draft on to the reservation form. The first
 * press checks the e-mail: an account brings up the password, any other result leads to the form
 * as a guest. The next press signs in, with a code in between if one is pending, and the form then
 * takes the place of this screen.
 */
import {StackActions} from '@react-navigation/native';
import {useState} from 'react';
import {useForm, useFormState} from 'react-hook-form';
import {useSelector} from 'react-redux';

import {useLock} from '@/features/requests/useLock';
import {whileLoading} from '@/features/requests/whileLoading';
import {checkAccount} from '@/features/session/accountCheck';
import type {Credentials} from '@/features/session/signIn';
import {useSignInSteps} from '@/features/session/useSignInSteps';
import {useUser} from '@/features/session/useUser';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {
  addReservationCustomerEmail,
  addReservationProductSku,
  addReservationStoreId,
} from '@/state/older/reservation/actions';
import {getReservationInfo} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

import {useReservationDraft} from './useReservationDraft';

const CODE_LIFETIME = 60; // s

/** Finds out who reserves: customers sign in, everybody else goes on as a guest. */
export function useReservationAuth() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const runAlone = useLock();
  const draft = useReservationDraft();
  const {customer_email} = useSelector(getReservationInfo);
  const {getCustomerAtReservation} = useUser();
  const [isEmailAccepted, setIsEmailAccepted] = useState(false);
  const form = useForm<Credentials>({
    mode: 'onChange',
    defaultValues: {email: customer_email, password: ''},
  });
  // The password has no rules until its field is mounted, so at first the e-mail alone decides.
  const {isValid} = useFormState({control: form.control});

  const {codeStage, signIn, pressInCodeStage} = useSignInSteps({
    source: 'reservation',
    codeLifetime: CODE_LIFETIME,
    // Loads the customer before the form opens. A shopper who has left this screen meanwhile isn't
    // pulled to the form, yet the result still tells whether a customer was found.
    enter: async () => {
      const customer = await getCustomerAtReservation();
      if (customer && navigation.isFocused()) {
        // Replaces this screen, so that Back opens the stores.
        navigation.dispatch(
          StackActions.replace(ScreenRoutes.ReservationFormScreen, {...draft, fromReservationAuth: true}),
        );
      }
      return customer !== undefined;
    },
  });

  const checkEmail = async (email: string) => {
    const {result} = await checkAccount('reservation', email);
    // The shopper may have changed the e-mail or left the screen during the check. Its answer then
    // no longer applies.
    if (form.getValues('email') !== email || !navigation.isFocused()) {
      return;
    }
    // Must come before the form opens: a guest's e-mail is read from the state there, and without
    // one useSignInAgain would return the guest to the sign-in.
    dispatch(addReservationCustomerEmail(email));
    if (result === 'account') {
      setIsEmailAccepted(true);
    } else {
      // Unlike the replacement after a sign-in, this keeps the screen below, so a guest can go
      // back and correct the e-mail.
      navigation.navigate(ScreenRoutes.ReservationFormScreen, draft);
    }
  };

  const send = (task: () => Promise<void>) => runAlone(() => whileLoading(task));

  // A pending code bypasses handleSubmit, as the e-mail and the password were checked in the step
  // before.
  return {
    form,
    isEmailAccepted,
    codeStage,
    canPress: isValid,
    press: codeStage.pending
      ? () => send(pressInCodeStage)
      : form.handleSubmit(values =>
          send(() => (isEmailAccepted ? signIn(values) : checkEmail(values.email))),
        ),
    /** Stores the reservation for the time after a password reset, which leaves this screen. */
    keepDraft: () => {
      dispatch(addReservationProductSku(draft.product_sku, draft.resealed_code));
      dispatch(addReservationStoreId(draft.store_location_id));
    },
  };
}

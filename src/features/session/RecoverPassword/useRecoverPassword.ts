/*
 * Holds the form state for a forgotten password, sends the request and keeps the message to show.
 * Success and failure both end in `show`, which fills the text and opens the popup. `close` then
 * hides the popup and informs the caller.
 */
import {useEffect, useState} from 'react';
import {useForm, useFormState} from 'react-hook-form';
import {Keyboard} from 'react-native';

import {useFormRules} from '@/components/form/useFormRules';
import {failureText} from '@/features/requests/failureText';
import {useLock} from '@/features/requests/useLock';
import {whileLoading} from '@/features/requests/whileLoading';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {t} from '@/i18n';
import {enableReturnToReservation} from '@/state/older/reservation/actions';
import {useAppDispatch} from '@/state/storeHooks';

import type {RecoverPasswordProps} from './RecoverPassword';

/** Delay until the sheet has opened; the sign-in form's keyboard would cover it. */
const KEYBOARD_DELAY = 300; // ms

const askForLink = (email: string) =>
  orvikAxiosInstance.post<{messages?: string[]}>('customer-management/customer/initResetPassword', {email});

export function useRecoverPassword({
  defaultEmail = '',
  fromReservation = false,
  onClose,
  recoverPasswordRef,
}: RecoverPasswordProps) {
  const dispatch = useAppDispatch();
  const runAlone = useLock();
  const {control, handleSubmit, reset, setValue} = useForm({
    mode: 'onChange',
    defaultValues: {email: defaultEmail},
  });
  const {isValid} = useFormState({control});
  const [answer, setAnswer] = useState('');
  const [isAnswerOpen, setIsAnswerOpen] = useState(false);

  // Clearing the timer on unmount keeps it from dismissing a keyboard that belongs to another
  // screen by then.
  useEffect(() => {
    const timer = setTimeout(() => Keyboard.dismiss(), KEYBOARD_DELAY);
    return () => clearTimeout(timer);
  }, []);

  // `defaultValues` covers only the first render, so a later address is set here. An empty default
  // leaves the typed text alone.
  useEffect(() => {
    if (defaultEmail) {
      setValue('email', defaultEmail, {shouldValidate: true});
    }
  }, [defaultEmail, setValue]);

  const show = (message: string | undefined) => {
    // `||` makes an empty message fall back to the general text too.
    setAnswer(message || t('recoverPassword:recoverPasswordError'));
    setIsAnswerOpen(true);
  };

  const request = async (email: string) => {
    try {
      const {data} = await askForLink(email);
      show(data?.messages?.[0]);
      // Runs only after success, so a failed request leaves the address in place for another try.
      reset({email: ''});
      if (fromReservation) {
        dispatch(enableReturnToReservation());
      }
    } catch (error) {
      const reason = failureText(error, t('recoverPassword:recoverPasswordError'));
      // A failure without a text opens no popup.
      if (reason) {
        show(reason);
      }
    }
  };

  return {
    control,
    rules: useFormRules('email'),
    canSend: isValid,
    send: handleSubmit(({email}) => runAlone(() => whileLoading(() => request(email)))),
    answer,
    isAnswerOpen,
    // The ref and the callback are both optional, so a caller may close its sheet through either.
    close: () => {
      recoverPasswordRef?.current?.dismiss();
      setIsAnswerOpen(false);
      onClose?.();
    },
  };
}

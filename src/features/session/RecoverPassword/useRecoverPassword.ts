import {isAxiosError} from 'axios';
import {useEffect, useState} from 'react';
import {useForm, useFormState} from 'react-hook-form';
import {Keyboard} from 'react-native';

import {useFormRules} from '@/components/formRules/useFormRules';
import {failureMessage} from '@/gateway/failureMessage';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {t} from '@/i18n';
import {loadingFinish, loadingStart} from '@/state/general/actions';
import {enableReturnToReservation} from '@/state/reservation/actions';
import {useAppDispatch} from '@/state/storeHooks';

import {useLock} from '@/features/requests/useLock';
import type {RecoverPasswordProps} from './RecoverPassword';

/** By then the sheet has opened. A keyboard that the form beneath had raised would cover it. */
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

  useEffect(() => {
    const timer = setTimeout(() => Keyboard.dismiss(), KEYBOARD_DELAY);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (defaultEmail) {
      setValue('email', defaultEmail, {shouldValidate: true});
    }
  }, [defaultEmail, setValue]);

  const show = (message: string | undefined) => {
    setAnswer(message || t('recoverPassword:recoverPasswordError'));
    setIsAnswerOpen(true);
  };

  const send = ({email}: {email: string}) =>
    runAlone(async () => {
      Keyboard.dismiss();
      dispatch(loadingStart());
      await askForLink(email).then(
        ({data}) => {
          show(data?.messages?.[0]);
          reset({email: ''});
          if (fromReservation) {
            dispatch(enableReturnToReservation());
          }
        },
        error => {
          // The notice about a lost connection speaks for itself.
          if (isAxiosError(error) && error.response) {
            show(failureMessage(error));
          }
        },
      );
      dispatch(loadingFinish());
    });

  return {
    control,
    rules: useFormRules('email'),
    canSend: isValid,
    send: handleSubmit(send),
    answer,
    isAnswerOpen,
    close: () => {
      recoverPasswordRef?.current?.dismiss();
      setIsAnswerOpen(false);
      onClose?.();
    },
  };
}

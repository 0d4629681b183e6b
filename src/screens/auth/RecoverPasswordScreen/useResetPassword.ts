import {useState} from 'react';
import {useForm, useFormState} from 'react-hook-form';

import type {FormRuleSet} from '@/components/form/rules';
import {useFormRules} from '@/components/form/useFormRules';
import {useChange} from '@/features/requests/useChange';
import {whileLoading} from '@/features/requests/whileLoading';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import {readCustomerToken} from '@/gateway/storedTokens';
import {t} from '@/i18n';
import {logOutUserStart} from '@/state/session/actions';
import {useAppDispatch} from '@/state/storeHooks';

type NewPassword = {password: string; confirmation: string};

const empty: NewPassword = {password: '', confirmation: ''};

/** Sets a new password with the token of an e-mail's link. */
export function useResetPassword(receivedToken: string) {
  const dispatch = useAppDispatch();
  const {password, passwordWithComplexity} = useFormRules();
  const {control, getValues, handleSubmit, reset} = useForm({mode: 'onChange', defaultValues: empty});
  const {isValid} = useFormState({control});
  const [isDone, setIsDone] = useState(false);

  const rules: Record<keyof NewPassword, FormRuleSet> = {
    password: passwordWithComplexity,
    confirmation: {
      ...password,
      validate: value => value === getValues('password') || t('register:errors:passwordsNotEqual'),
    },
  };

  const {send} = useChange(
    ({password: new_password, confirmation}: NewPassword) =>
      orvikAxiosInstance.post(pathOf`customer-management/customer/resetPassword/${receivedToken}`, {
        new_password,
        new_password_confirmation: confirmation,
      }),
    {
      onDone: async () => {
        reset(empty);
        // Not for guests: signing out would delete their cart.
        if (await readCustomerToken()) {
          dispatch(logOutUserStart());
        }
        setIsDone(true);
      },
    },
  );

  return {
    control,
    rules,
    canSend: isValid,
    submit: handleSubmit(values => whileLoading(async () => void (await send(values)))),
    isDone,
    closeSuccess: () => setIsDone(false),
  };
}

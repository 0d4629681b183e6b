import {useState} from 'react';
import {useFormState} from 'react-hook-form';
import {useSelector} from 'react-redux';

import type {FormRuleSet} from '@/components/form/rules';
import {useAppForm} from '@/components/form/useAppForm';
import {useFormRules} from '@/components/form/useFormRules';
import {useChange} from '@/features/requests/useChange';
import {changeKeptCredentials} from '@/features/session/quickSignIn';
import {failureMessage} from '@/gateway/failureMessage';
import {hasStatus} from '@/gateway/hasStatus';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {t} from '@/i18n';
import {getAuthInfoState} from '@/state/selectors';

export interface PasswordForm {
  oldPassword: string;
  newPassword: string;
  passwordConfirm: string;
}

const empty: PasswordForm = {oldPassword: '', newPassword: '', passwordConfirm: ''};

const changePassword = ({oldPassword, newPassword, passwordConfirm}: PasswordForm) =>
  orvikAxiosInstance.put('customer-management/customer', {
    changePassword: true,
    password: oldPassword,
    new_password: newPassword,
    new_password_confirmation: passwordConfirm,
  });

/**
 * Whether the account has the new password already. Nothing shows a password, but the backend accepts a change only with
 * the present one. Not after a refusal: the backend counts wrong passwords, and locks the account after a few.
 */
const findPassword = async ({newPassword}: PasswordForm, isRefused?: boolean) =>
  isRefused
    ? null
    : changePassword({oldPassword: newPassword, newPassword, passwordConfirm: newPassword}).catch(error => {
        if (hasStatus(error, 400)) {
          return null;
        }
        throw error;
      });

export function useChangePassword(onDone: () => void) {
  const email = useSelector(getAuthInfoState)?.customer.email;
  const {password, passwordWithComplexity} = useFormRules();
  const form = useAppForm<PasswordForm>({mode: 'all', defaultValues: empty});
  const {isValid} = useFormState({control: form.control});
  const [failure, setFailure] = useState('');

  const {send, isBusy} = useChange(changePassword, {
    onDone: (_answer, {newPassword}) => {
      void changeKeptCredentials(email, {password: newPassword});
      onDone();
    },
    findAnswer: findPassword,
    onFailure: error => setFailure(failureMessage(error, t('myAccount:returnProducts:errorMessage')) ?? ''),
  });

  const rules: Record<keyof PasswordForm, FormRuleSet> = {
    oldPassword: password,
    newPassword: passwordWithComplexity,
    passwordConfirm: {
      ...password,
      validate: value => value === form.getValues('newPassword') || t('register:errors:passwordsNotEqual'),
    },
  };

  return {
    form,
    rules,
    isValid,
    isSaving: isBusy,
    /** The reason why the backend refuses the password; may contain links. */
    failure,
    save: form.handleSubmit(async values => {
      setFailure('');
      await send(values);
    }),
  };
}

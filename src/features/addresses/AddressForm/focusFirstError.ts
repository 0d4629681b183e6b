import type {FieldErrors, UseFormReturn} from 'react-hook-form';

import type {CustomerAddress} from '@/models/customer';

import {FIELD_ORDER} from './fieldLooks';

/**
 * For a form that can't be sent yet. County and locality are no text fields, unless they are abroad, and nobody can type
 * in the e-mail.
 */
export const focusFirstError =
  ({setFocus}: Pick<UseFormReturn<CustomerAddress>, 'setFocus'>) =>
  (errors: FieldErrors<CustomerAddress>) => {
    const first = FIELD_ORDER.find(name => name !== 'email' && errors[name]?.ref?.focus);
    if (first) {
      setFocus(first);
    }
  };

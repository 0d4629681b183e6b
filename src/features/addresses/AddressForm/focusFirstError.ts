import type {FieldErrors, UseFormReturn} from 'react-hook-form';

import type {CustomerAddress} from '@/models/customer';

import {FIELD_ORDER} from './fieldLooks';

/**
 * Focuses the first text field with an error. In Romania county and locality are pickers, and the e-mail is read-only:
 * these can't be focused.
 */
export const focusFirstError =
  ({setFocus}: Pick<UseFormReturn<CustomerAddress>, 'setFocus'>) =>
  (errors: FieldErrors<CustomerAddress>) => {
    const first = FIELD_ORDER.find(name => name !== 'email' && errors[name]?.ref?.focus);
    if (first) {
      setFocus(first);
    }
  };

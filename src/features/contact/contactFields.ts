/*
 * Provides the contact forms with their starting values and the properties of their common text
 * fields. Values for a signed-in customer are laid over the empty ones, so the message stays blank
 * and the terms unticked. The validation rules travel with the field properties, so both forms
 * check the same things.
 */
import {useSelector} from 'react-redux';

import {atMost, required} from '@/components/form/rules';
import {t} from '@/i18n';
import type {Customer} from '@/models/customer';
import {getAuthInfoState} from '@/state/selectors';
import {multipleValidation, validatePhoneNumber} from '@/utils/validators';

import type {IncidentValues} from './useIncident';

export const EMPTY_VALUES: IncidentValues & {terms: boolean} = {
  fullName: '',
  phone: '',
  email: '',
  message: '',
  terms: false,
};

/**
 * The empty values come first so that the record's override them. Without a telephone, `phone`
 * becomes '' instead of undefined.
 */
const valuesOf = ({first_name, last_name, email, telephone}: Customer) => ({
  ...EMPTY_VALUES,
  fullName: `${first_name} ${last_name}`,
  email,
  phone: telephone ?? '',
});

/** The form's values with what the signed-in customer's record says; undefined for guests. */
export function useCustomerValues() {
  // The result is a new object on each render, so an effect that depends on it would run every
  // time.
  const customer = useSelector(getAuthInfoState)?.customer;
  return customer && valuesOf(customer);
}

/** Properties of the text fields that both forms have. */
export const contactFields = {
  fullName: {
    name: 'fullName',
    labelText: 'Nume si prenume',
    textContentType: 'name',
    testID: 'fullNameField',
    rules: {
      required,
      maxLength: atMost(60),
      validate: (value: unknown) => multipleValidation(value, ['alphaNumericWithDiacritics']),
    },
  },
  phone: {
    name: 'phone',
    labelText: 'Telefon',
    keyboardType: 'phone-pad',
    textContentType: 'telephoneNumber',
    testID: 'phoneField',
    rules: {
      maxLength: atMost(15),
      // There is no `required` here, so the validator alone decides about an empty number. `t` is
      // called during validation, which gives the message in the language of that moment, not of
      // the import.
      validate: (value: unknown) => validatePhoneNumber(value, t('register:errors:validPhone')),
    },
  },
  message: {
    name: 'message',
    multiline: true,
    autoCapitalize: 'sentences',
    testID: 'messageField',
    rules: {required},
  },
} as const;

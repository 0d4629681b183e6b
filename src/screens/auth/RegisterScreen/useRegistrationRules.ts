/*
 * Builds the validation rules for the text fields of the registration, keyed by field name.
 * General rules come from `useFormRules`, and the name, phone and repeated password get their own
 * here. A validator returns true or the text of the error to show.
 */
import type {UseFormReturn} from 'react-hook-form';

import {type FormRuleSet, lengthRules, required} from '@/components/form/rules';
import {useFormRules} from '@/components/form/useFormRules';
import {t} from '@/i18n';
import type {Country} from '@/models/content';
import {
  multipleValidation,
  validateInternationalPhoneNumber,
  validatePhoneNumber,
  ValidationTypes,
} from '@/utils/validators';

import type {RegistrationForm, TextFieldName} from './registration';

/** For phone numbers with or without a separate prefix. */
const phoneRule = (country: Country | undefined) => (value: unknown) =>
  country
    ? validateInternationalPhoneNumber(
        `${country.phone_prefix}${value}`,
        country.code,
        'Numarul de telefon este invalid.',
      )
    : validatePhoneNumber(value, t('register:errors:validPhone'));

/** `country`: the selected country of the phone number, if there is a choice. */
export function useRegistrationRules(
  {getValues}: UseFormReturn<RegistrationForm>,
  country: Country | undefined,
): Record<TextFieldName, FormRuleSet> {
  // Two password rules are needed: the new password must meet the complexity rule, while its
  // repetition uses the plain one and is then compared.
  const {email, password, passwordWithComplexity} = useFormRules();
  // Shared by first and last name: the lengths passed are 3 and 60, and letters with diacritics,
  // as in 'Parolă', are accepted.
  const name: FormRuleSet = {
    ...lengthRules(3, 60),
    validate: value => multipleValidation(value, [ValidationTypes.alphaNumericWithDiacritics]),
  };
  return {
    firstName: name,
    lastName: name,
    email,
    mobile: {required, validate: phoneRule(country)},
    password: passwordWithComplexity,
    password_confirm: {
      ...password,
      // Placed after the spread so that it replaces any `validate` from there. The password is
      // read when the check runs, so the comparison uses its latest value.
      validate: value => value === getValues('password') || t('register:errors:passwordsNotEqual'),
    },
  };
}

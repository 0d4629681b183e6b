import {useState} from 'react';

import {t} from '@/i18n';
import {validateEmail, validatePhoneNumber, type ValidationResult} from '@/utils/validators';

/** The `rules` of a react-hook-form field, which are checked in this order. */
export interface FormRuleSet {
  required?: {value: boolean; message: string};
  maxLength?: {value: number; message: string};
  minLength?: {value: number; message: string};
  validate?: (value: unknown) => ValidationResult;
}

const required = () => ({value: true, message: t('register:errors:requiredField')});
const atMost = (charLimit: number) => ({
  value: charLimit,
  message: t('register:errors:maxLength', {charLimit}),
});

/** Returns codes instead of messages, for the password strength meter. */
function checkComplexity(value: unknown): ValidationResult {
  const password = String(value ?? '');
  if (!/[A-Z]/.test(password)) {
    return 'complexity-uppercase';
  }
  if (!/[a-z]/.test(password)) {
    return 'complexity-lowercase';
  }
  if (!/\d/.test(password)) {
    return 'complexity-digit';
  }
  return /\W/.test(password) || 'complexity-special';
}

const buildRules = () =>
  ({
    email: {
      required: required(),
      maxLength: atMost(255),
      validate: value => validateEmail(value, t('register:errors:validEmail')),
    },
    password: {
      required: required(),
      minLength: {value: 6, message: t('register:errors:minLength', {charLimit: 6})},
    },
    passwordWithComplexity: {
      required: required(),
      minLength: {value: 6, message: 'complexity-length'},
      validate: checkComplexity,
    },
    firstName: {required: required(), maxLength: atMost(64)},
    lastName: {required: required(), maxLength: atMost(64)},
    termsAndConditions: {required: required()},
    phoneNumber: {
      required: required(),
      maxLength: atMost(15),
      validate: value => validatePhoneNumber(value, t('register:errors:validPhone')),
    },
  }) satisfies Record<string, FormRuleSet>;

type FormRules = Record<keyof ReturnType<typeof buildRules>, FormRuleSet>;

/** The validation rules that several forms use, or those of one field. */
export function useFormRules(): FormRules;
export function useFormRules(name: keyof FormRules): FormRuleSet;
export function useFormRules(name?: keyof FormRules): FormRules | FormRuleSet {
  const [rules] = useState<FormRules>(buildRules);
  return name ? rules[name] : rules;
}

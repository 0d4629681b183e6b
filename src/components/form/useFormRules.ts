import {useState} from 'react';

import {t} from '@/i18n';
import {validateEmail, validatePhoneNumber, type ValidationResult} from '@/utils/validators';

import {atLeast, atMost, type FormRuleSet, required} from './rules';

const SHORTEST_PASSWORD = 6;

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
      required,
      maxLength: atMost(255),
      validate: value => validateEmail(value, t('register:errors:validEmail')),
    },
    password: {required, minLength: atLeast(SHORTEST_PASSWORD)},
    passwordWithComplexity: {
      required,
      minLength: {value: SHORTEST_PASSWORD, message: 'complexity-length'},
      validate: checkComplexity,
    },
    firstName: {required, maxLength: atMost(64)},
    lastName: {required, maxLength: atMost(64)},
    termsAndConditions: {required},
    phoneNumber: {
      required,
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

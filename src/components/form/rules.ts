import {t} from '@/i18n';
import type {ValidationResult} from '@/utils/validators';

/** The `rules` of a react-hook-form field, which are checked in this order. */
export interface FormRuleSet {
  required?: {value: boolean; message: string};
  maxLength?: {value: number; message: string};
  minLength?: {value: number; message: string};
  /** Is called with the form's values too, so it can't have another second parameter. */
  validate?: (value: unknown, values?: object) => ValidationResult;
}

type Validate = NonNullable<FormRuleSet['validate']>;

export const requiredMessage = t('register:errors:requiredField');
export const required = {value: true, message: requiredMessage};

export const atMost = (charLimit: number) => ({
  value: charLimit,
  message: t('register:errors:maxLength', {charLimit}),
});

export const atLeast = (charLimit: number) => ({
  value: charLimit,
  message: t('register:errors:minLength', {charLimit}),
});

/** A required text with its shortest and longest length. */
export const lengthRules = (shortest: number, longest: number): FormRuleSet => ({
  required,
  maxLength: atMost(longest),
  minLength: atLeast(shortest),
});

/** Refuses values that contain only spaces, then checks by `validate`. */
export const filled =
  (validate: Validate = () => true): Validate =>
  value =>
    String(value ?? '').trim() === '' ? requiredMessage : validate(value);

/** For what has to be ticked or given, such as photos: `required` accepts `false` and an empty list. */
export const given: Validate = value =>
  (Array.isArray(value) ? value.length > 0 : Boolean(value)) || requiredMessage;

/** What is wrong with a text, for fields outside of react-hook-form. */
export function findError(text: string, {required, maxLength, minLength, validate}: FormRuleSet) {
  if (required && text === '') {
    return required.message;
  }
  if (maxLength && text.length > maxLength.value) {
    return maxLength.message;
  }
  if (minLength && text.length < minLength.value) {
    return minLength.message;
  }
  const result = validate?.(text) ?? true;
  return result === true ? undefined : result;
}

import type {FormRuleSet} from '@/components/form/rules';
import {t} from '@/i18n';

export const requiredMessage = () => t('register:errors:requiredField');

/** Rules for a required text with a minimum and maximum length. */
export const lengthRules = (least: number, most: number): FormRuleSet => ({
  required: {value: true, message: requiredMessage()},
  maxLength: {value: most, message: t('register:errors:maxLength', {charLimit: most})},
  minLength: {value: least, message: t('register:errors:minLength', {charLimit: least})},
});

export const titleRules = () => lengthRules(3, 150);
export const contentRules = () => lengthRules(30, 3000);

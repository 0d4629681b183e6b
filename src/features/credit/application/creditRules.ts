import {atLeast, atMost, findError, required} from '@/components/form/rules';
import {t} from '@/i18n';
import type {CheckoutPaymentMethod, FintaraInstalmentOption} from '@/models/payments';
import {checkCNPAndReturnYear} from '@/utils/validators';

type Options = NonNullable<CheckoutPaymentMethod['options']>;
export type Occupation = NonNullable<Options['occupations']>[number];

/** In lei. Used while no occupation is selected, or when the selected one is no longer offered. */
export const USUAL_MIN_INCOME = 800;

/** Both bounds are exclusive, and only the year of birth is compared. */
function isOfAge(socialNumber: string, interval: Options['age_interval']): boolean {
  const birthYear = checkCNPAndReturnYear(socialNumber);
  const age = new Date().getFullYear() - Number(birthYear);
  return birthYear !== false && (!interval || (age > interval.min && age < interval.max));
}

/** The error message for the personal code. */
export function socialNumberError(
  socialNumber: string,
  interval: Options['age_interval'],
): string | undefined {
  const ageInterval = interval ? `${interval.min} - ${interval.max}` : '';
  return findError(socialNumber, {
    required,
    maxLength: atMost(255),
    minLength: atLeast(13),
    validate: () => isOfAge(socialNumber, interval) || t('basket:checkout:fintara:ageError', {ageInterval}),
  });
}

/** The error message for the income. */
export function incomeError(income: string, minIncome: number): string | undefined {
  return findError(income, {
    required,
    validate: () => {
      if (!/^\d+(\.\d+)?$/.test(income.trim())) {
        return 'Valoarea introdusa nu este valida';
      }
      return Number(income) >= minIncome || t('basket:checkout:fintara:minIncome', {minIncome});
    },
  });
}

export const creditRates = ({options}: CheckoutPaymentMethod) =>
  (options?.installments ?? []) as FintaraInstalmentOption[];

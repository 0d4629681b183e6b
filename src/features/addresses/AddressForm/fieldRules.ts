import {atLeast, atMost, filled, type FormRuleSet, required} from '@/components/form/rules';
import {t} from '@/i18n';
import {internationalNumber} from '@/utils/internationalNumber';
import {
  isCIF,
  multipleValidation,
  validateEmail,
  validateInternationalPhoneNumber,
  validatePhoneNumber,
  type ValidationType,
} from '@/utils/validators';

import type {AddressFieldName} from './fieldLooks';

const written = (type: ValidationType) => filled(value => multipleValidation(value, [type]));

export const fiscalCodeError = isCIF('Codul introdus nu este valid');

/** The rules of an address in Romania, and of a company. */
export const fieldRules = {
  first_name: {required, maxLength: atMost(60), validate: written('alphaNumericWithDiacritics')},
  last_name: {required, maxLength: atMost(60), validate: written('alphaNumericWithDiacritics')},
  email: {
    required,
    maxLength: atMost(255),
    minLength: atLeast(5),
    validate: value => validateEmail(value, t('basket:checkout:errors:validEmail')),
  },
  company_fiscal_code: {
    required,
    maxLength: atMost(16),
    validate: filled(value => fiscalCodeError(value) ?? true),
  },
  company: {required, maxLength: atMost(255), validate: filled()},
  company_reg_no: {maxLength: atMost(255)},
  company_bank: {maxLength: atMost(40)},
  company_iban: {},
  telephone: {required, maxLength: atMost(15), validate: value => validatePhoneNumber(value)},
  region: {required},
  city: {required},
  street: {required, maxLength: atMost(255), minLength: atLeast(3), validate: written('street')},
  zip_code: {},
} satisfies Record<AddressFieldName, FormRuleSet>;

/** For a phone number without its country prefix. */
export const phoneRulesIn = (countryCode: string) => ({
  required,
  validate: (phone: unknown) =>
    validateInternationalPhoneNumber(
      internationalNumber(String(phone), countryCode) ?? '',
      countryCode,
      t('basket:checkout:errors:internationalValidPhone'),
    ),
});

/** For addresses abroad, whose formats vary: only presence and length are checked. */
export const abroadRules = {
  country_code: {required},
  region: {maxLength: atMost(60)},
  city: {required, validate: filled()},
  street: {required, maxLength: atMost(110), validate: filled()},
  zip_code: {required, maxLength: atMost(60), validate: filled()},
} satisfies Record<string, FormRuleSet>;

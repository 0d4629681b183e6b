import {atMost, filled, required} from '@/components/form/rules';
import {isCIF, multipleValidation, ValidationTypes} from '@/utils/validators';

const NAME_TYPES = [ValidationTypes.diacritics, ValidationTypes.alphaNumeric];

export const nameRules = {
  required,
  maxLength: atMost(60),
  validate: filled(value => multipleValidation(value, NAME_TYPES)),
};

export const streetRules = {required, maxLength: atMost(255), validate: filled()};

const fiscalCodeError = isCIF('Format acceptat: RO (optional) + 10 cifre');

export const checkFiscalCode = filled(value => fiscalCodeError(value) ?? true);

import {t} from '@/i18n';
import {validatePhoneNumber} from '@/utils/validators';

import {atMost, findError, required} from './rules';

const rules = {
  required,
  maxLength: atMost(15),
  validate: (phone: unknown) => validatePhoneNumber(phone, t('basket:checkout:errors:validPhone')),
};

/** What is wrong with a phone number; nothing for a good one. */
export const phoneError = (phone: string) => findError(phone, rules);

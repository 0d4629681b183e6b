import {t} from '@/i18n';
import {validatePhoneNumber} from '@/utils/validators';

import {atMost, requiredMessage} from './rules';

const longest = atMost(15);

/** What is wrong with a phone number; nothing for a good one. */
export function phoneError(phone: string): string | undefined {
  if (phone === '') {
    return requiredMessage;
  }
  if (phone.length > longest.value) {
    return longest.message;
  }
  const result = validatePhoneNumber(phone, t('basket:checkout:errors:validPhone'));
  return result === true ? undefined : result;
}

import {t} from '@/i18n';
import {validatePhoneNumber} from '@/utils/validators';

const LONGEST_PHONE = 15;

/** What is wrong with a phone number; nothing for a good one. */
export function phoneError(phone: string): string | undefined {
  if (phone === '') {
    return t('basket:checkout:errors:requiredField');
  }
  if (phone.length > LONGEST_PHONE) {
    return t('basket:checkout:errors:maxLength', {charLimit: LONGEST_PHONE});
  }
  const result = validatePhoneNumber(phone, t('basket:checkout:errors:validPhone'));
  return result === true ? undefined : result;
}

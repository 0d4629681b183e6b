import {RechargeTypeEnum} from '@/constants/enums';
import {t} from '@/i18n';
import type {RechargeOption} from '@/models/product';
import {validatePhoneNumber} from '@/utils/validators';

import type {TopUp} from '../addToCart/cartItem';

const LONGEST_PHONE = 15;

export type TopUpForm = {kind: RechargeTypeEnum; option?: RechargeOption; phone: string};

export const optionsOfKind = (options: readonly RechargeOption[], kind: RechargeTypeEnum) =>
  options.filter(({category_type}) => category_type === kind);

/** Straight to the phone, unless the product is sold as a code only. */
export const emptyForm = (options: readonly RechargeOption[]): TopUpForm => ({
  kind:
    optionsOfKind(options, RechargeTypeEnum.direct).length > 0 || options.length === 0
      ? RechargeTypeEnum.direct
      : RechargeTypeEnum.pincode,
  phone: '',
});

/** What is wrong with the number; nothing for a good one. */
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

/** What can be bought; nothing while something is missing. A code is sent to no number. */
export function completeTopUp({kind, option, phone}: TopUpForm): TopUp | undefined {
  if (!option) {
    return undefined;
  }
  if (kind === RechargeTypeEnum.pincode) {
    return {option, phoneNumber: ''};
  }
  return phoneError(phone) ? undefined : {option, phoneNumber: phone};
}

/** "5€ (25.5 RON Reincarcare)" */
export const formatRechargeOptionName = ({
  recharge_value,
  selling_price,
  fiscal_currency,
  name,
}: RechargeOption) => `${recharge_value}€ (${selling_price} ${fiscal_currency} ${name})`;

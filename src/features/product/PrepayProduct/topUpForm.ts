import {phoneError} from '@/components/formRules/phoneError';
import {RechargeTypeEnum} from '@/constants/enums';
import type {RechargeOption} from '@/models/product';

import type {TopUp} from '../addToCart/cartItem';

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

import {phoneError} from '@/components/form/phoneError';
import {RechargeTypeEnum} from '@/constants/enums';
import type {TopUp} from '@/features/cart/addToCart/cartItem';
import type {RechargeOption} from '@/models/product';

export type TopUpForm = {kind: RechargeTypeEnum; option?: RechargeOption; phone: string};

export const optionsOfKind = (options: readonly RechargeOption[], kind: RechargeTypeEnum) =>
  options.filter(({category_type}) => category_type === kind);

/** By default directly to the phone, unless the product is only available as a code. */
export const emptyForm = (options: readonly RechargeOption[]): TopUpForm => ({
  kind:
    optionsOfKind(options, RechargeTypeEnum.direct).length > 0 || options.length === 0
      ? RechargeTypeEnum.direct
      : RechargeTypeEnum.pincode,
  phone: '',
});

/** The complete top-up, or undefined. A code needs no phone number. */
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

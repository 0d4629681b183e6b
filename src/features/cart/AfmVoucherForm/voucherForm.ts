import {phoneError} from '@/components/form/phoneError';
import {findError, required, requiredMessage} from '@/components/form/rules';

import type {AfmVoucher} from '../addToCart/cartItem';

/** Labels of the appliance types, by key. */
export type WasteTypes = {[key: string]: string} | undefined;

const codeRules = {
  required,
  validate: (code: unknown) => /^RO[A-Z0-9]{14}$/i.test(String(code)) || 'Introdu un voucher valid',
};

export const asksForWasteType = (wasteTypes: WasteTypes) => Object.keys(wasteTypes ?? {}).length > 0;

/** The error of each invalid field. */
export const voucherErrors = ({code, phone, wasteType}: AfmVoucher, wasteTypes: WasteTypes) => ({
  code: findError(code, codeRules),
  phone: phoneError(phone),
  wasteType: asksForWasteType(wasteTypes) && !wasteType ? requiredMessage : undefined,
});

/** The voucher, or undefined while a field is invalid. */
export const completeVoucher = (voucher: AfmVoucher, wasteTypes: WasteTypes): AfmVoucher | undefined =>
  Object.values(voucherErrors(voucher, wasteTypes)).some(Boolean) ? undefined : voucher;

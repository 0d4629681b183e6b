import {phoneError} from '@/components/form/phoneError';
import type {AfmVoucher} from '@/features/product/addToCart/cartItem';
import {t} from '@/i18n';

/** Labels of the appliance types, by key. */
export type WasteTypes = {[key: string]: string} | undefined;

const CODE = /^RO[A-Z0-9]{14}$/i;

export const asksForWasteType = (wasteTypes: WasteTypes) => Object.keys(wasteTypes ?? {}).length > 0;

function codeError(code: string): string | undefined {
  if (code === '') {
    return t('basket:checkout:errors:requiredField');
  }
  return CODE.test(code) ? undefined : 'Introdu un voucher valid';
}

/** The error of each invalid field. */
export const voucherErrors = ({code, phone, wasteType}: AfmVoucher, wasteTypes: WasteTypes) => ({
  code: codeError(code),
  phone: phoneError(phone),
  wasteType:
    asksForWasteType(wasteTypes) && !wasteType ? t('basket:checkout:errors:requiredField') : undefined,
});

/** The voucher, or undefined while a field is invalid. */
export const completeVoucher = (voucher: AfmVoucher, wasteTypes: WasteTypes): AfmVoucher | undefined =>
  Object.values(voucherErrors(voucher, wasteTypes)).some(Boolean) ? undefined : voucher;

import {phoneError} from '@/components/formRules/phoneError';
import type {AfmVoucher} from '@/features/product/addToCart/cartItem';
import {t} from '@/i18n';

/** By key. */
export type WasteTypes = {[key: string]: string} | undefined;

const CODE = /^RO[A-Z0-9]{14}$/i;

export const asksForWasteType = (wasteTypes: WasteTypes) => Object.keys(wasteTypes ?? {}).length > 0;

function codeError(code: string): string | undefined {
  if (code === '') {
    return t('basket:checkout:errors:requiredField');
  }
  return CODE.test(code) ? undefined : 'Introdu un voucher valid';
}

/** What is wrong in each field; a good one has no error. */
export const voucherErrors = ({code, phone, wasteType}: AfmVoucher, wasteTypes: WasteTypes) => ({
  code: codeError(code),
  phone: phoneError(phone),
  wasteType:
    asksForWasteType(wasteTypes) && !wasteType ? t('basket:checkout:errors:requiredField') : undefined,
});

/** The voucher as soon as nothing is wrong with it. */
export const completeVoucher = (voucher: AfmVoucher, wasteTypes: WasteTypes): AfmVoucher | undefined =>
  Object.values(voucherErrors(voucher, wasteTypes)).some(Boolean) ? undefined : voucher;

import {OWN_SELLER_ID} from '@/config/buildSettings';
import type {OfferSeller, RechargeOption} from '@/models/product';

/** A complete prepaid top-up. A code needs no phone number. */
export type TopUp = {option: RechargeOption; phoneNumber: string};

/** A complete voucher of the environment fund. */
export type AfmVoucher = {code: string; phone: string; wasteType?: string};

type CartItemInput = {
  sku: string;
  quantity: number;
  seller?: OfferSeller;
  topUp?: TopUp;
  serviceSkus?: readonly string[];
  voucher?: {sku: string; values: AfmVoucher};
};

const relatedItem = (sku: string) => ({sku, seller_id: OWN_SELLER_ID, quantity: 1});

const topUpData = ({option: {category_type, guid}, phoneNumber}: TopUp) => ({
  zivuzer: {
    [`option_guid_${category_type}`]: guid,
    phone_number: phoneNumber,
    zivuzer_recharge: category_type,
  },
});

/** The `additional_data` of a voucher of the environment fund. */
export const fundVoucherData = ({code, phone, wasteType}: AfmVoucher) => ({
  afm: {voucher_code: code, telephone: phone, waste_type: wasteType},
});

/** The request body for adding a product with its options. */
export function cartItem({sku, quantity, seller, topUp, serviceSkus = [], voucher}: CartItemInput) {
  const related = [
    ...serviceSkus.map(relatedItem),
    ...(voucher ? [{...relatedItem(voucher.sku), additional_data: fundVoucherData(voucher.values)}] : []),
  ];
  return {
    sku,
    quantity,
    seller_id: seller?.id ?? OWN_SELLER_ID,
    ...(topUp && {additional_data: topUpData(topUp)}),
    ...(related.length > 0 && {related_items: related}),
  };
}

import type {Cart, SellerAmount} from '@/models/cart';
import type {Id} from '@/models/common';

type CartHolder = {cart?: Cart | null};

/** What one seller's part of the cart costs. */
export type VendorTotals = {
  /** The fee of the payment method. */
  paymentTax?: number;
  shippingTaxes?: SellerAmount[];
  /** They replace `shippingTaxes` when there are any. */
  shippingTaxesDetails?: SellerAmount[];
  discountTotals?: number;
  subtotal?: number;
  totals?: number;
  /** The deposits of all sellers: `details` names each one's. */
  sgrTaxes?: Cart['sgr_taxes'];
};

export function getVendorTotal({cart}: CartHolder, sellerId: Id): VendorTotals {
  const ofSeller = (amounts: SellerAmount[] | undefined) =>
    amounts?.filter(({seller_id}) => String(seller_id) === String(sellerId));
  return {
    paymentTax: cart?.payment_method?.additional_data?.payment_tax?.find(
      ({seller_id}) => String(seller_id) === String(sellerId),
    )?.value,
    shippingTaxes: ofSeller(cart?.shipping_taxes),
    shippingTaxesDetails: ofSeller(cart?.shipping_taxes_details),
    discountTotals: cart?.discount_totals?.[sellerId],
    subtotal: cart?.sub_totals?.[sellerId],
    totals: cart?.totals?.[sellerId],
    sgrTaxes: cart?.sgr_taxes,
  };
}

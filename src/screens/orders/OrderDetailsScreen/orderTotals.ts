import type {Id, Num} from '@/models/common';
import type {Invoice, Order, Suborder} from '@/models/orders';
import {toBani} from '@/utils/prices';

type SellerPart = Pick<Suborder, 'items'>;

const sumOf = (amounts: (Num | undefined)[]): number =>
  amounts.reduce<number>((sum, amount) => sum + (toBani(amount) || 0), 0) / 100;

/** What a seller's products cost less than their list prices. */
export const getDiscountAmount = ({items}: SellerPart): number =>
  sumOf(
    items.flatMap(({price, qty_ordered, row_total, additional_data}) => {
      // The price of a promo pack's line is that of all its pieces.
      const pieces = additional_data.bundle_info?.id ? 1 : qty_ordered;
      return [price * pieces, -row_total];
    }),
  );

export const getTotalProductsNo = ({items}: SellerPart): number =>
  items.reduce((sum, {qty_ordered}) => sum + (qty_ordered || 0), 0);

export const getOrderTotalProductsNo = ({suborders = []}: Pick<Order, 'suborders'>): number =>
  suborders.reduce((sum, suborder) => sum + getTotalProductsNo(suborder), 0);

/** The fee of the payment method: each seller's share, or the order's own. */
export const getOrderPaymentTax = ({suborders = [], payment}: Pick<Order, 'suborders' | 'payment'>): number =>
  sumOf(suborders.map(({payment_tax}) => payment_tax)) || payment?.additional_data?.payment_tax_total || 0;

/** The invoices of one seller. Those without a sale number are shown for every seller. */
export const getSuborderInvoices = (invoices: Invoice[], sellerId: Id): Invoice[] =>
  invoices.filter(
    ({online_sale_id}) => !online_sale_id || Number(online_sale_id.split('-')[1]) === Number(sellerId),
  );

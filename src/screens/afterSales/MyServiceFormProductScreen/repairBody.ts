/*
 * Maps the form values, the product and the logged-in customer to the fields of a repair request.
 * The name comes from the address and the email from the customer. The phone uses `||`, so an
 * empty number on the address also falls back to the customer's.
 */
import type {Customer, CustomerAddress} from '@/models/customer';
import type {RepairRequestBody, RepairServiceItem} from '@/models/orders';

export interface RepairValues {
  description: string;
  address?: CustomerAddress;
  /** One of the product's `pickup_dates`. */
  day?: string;
}

/** The request for a form without errors. */
export const repairBody = (
  {description, address, day}: RepairValues,
  {order_id, sku}: RepairServiceItem,
  customer: Customer | undefined,
): RepairRequestBody => ({
  address: address?.street,
  city: address?.city,
  county: address?.region,
  first_name: address?.first_name,
  last_name: address?.last_name,
  phone: address?.telephone || customer?.telephone,
  email: customer?.email,
  order_id,
  service_details: description,
  sku,
  pickup_date: day,
});

import type {Num, Id} from './common';
import type {CartLine, ShippingMethod} from './cart';
import type {CustomerAddress} from './customer';

// "payu_cc" card (hosted page of the card processor), "payu_wire" bank transfer, "oney_facilypay" instalments, "fintara" credit,
// "cash_on_delivery", "milestone" (as cash), "pay_in_store", "pay_in_store_reservation" (never for home delivery), "ipay" loyalty points,
// "adyen_cc" card (drop-in of the card gateway), "no_payment_required"; later codes are possible
export type PaymentCode = string;

export type CheckoutPaymentMethod = {
  code: PaymentCode;
  title: string;
  additional_data?: {payment_tax_total?: Num}; // cash_on_delivery: the fee
  options?: {
    // offered for that kind of delivery; absent = not offered. They also switch the delivery choices on
    has_ship_to_store?: boolean;
    shipping_methods?: {ship_to_store?: {available?: boolean}};
    has_reserve_in_store?: boolean;
    has_reserve_in_store_same_day?: boolean;
    has_abroad_delivery?: boolean;
    has_regional_delivery?: boolean;
    warning?: {'1'?: string; '2'?: string}; // cash_on_delivery: not available for that customer type (1 person, 2 company); shown in place of the fee
    card_tokens?: {[key: string]: SavedPaymentCard}; // payu_cc: saved cards, listed only with enable_pbc
    enable_pbc?: boolean;
    installments?: OneyPlan[] | FintaraInstalmentOption[]; // oney_facilypay, fintara
    age_interval?: {min: number; max: number}; // fintara; always send it and the next one
    occupations?: {occupation: string; min_income: number}[];
    enable_installments?: boolean; // pay_in_store: a consultant may record instalments
    payment_methods?: object; // adyen_cc: list for the drop-in, passed on unread; must be present
  };
};

export type SavedPaymentCard = {
  id: Id;
  cc_mask: string;
  cc_exp_date?: string; // must read as a date: "YYYY-MM-DD"
  is_default: boolean;
  installments?: Id[]; // shown and sent back unchanged
};

export type OneyLoanSimulation = {
  credit_amount: number;
  credit_cost: number;
  installments: {installment_no: number; installment_value: number}[];
}; // first = paid on the day of purchase
export type OneyInstalmentOption = {
  installments_no: number /* 3 or 4 */;
  loan_simulation?: OneyLoanSimulation;
};
export type OneyPlan = OneyInstalmentOption & {code: string; label: '3X ONEY' | '4X ONEY'};
export type FintaraInstalmentOption = {
  installment_no: number;
  installment_value: Num /* shown as received */;
  is_promo: boolean;
};
export type LoanSimulationOffers = {
  fintara?: FintaraInstalmentOption[];
  oney_facilypay?: OneyInstalmentOption[];
};
export type FintaraLead = {
  firstname: string;
  lastname: string;
  email: string;
  phone: string;
  amount: Num;
  rates: 12;
};

export type PaymentMethodData = {payment_code: PaymentCode; form_data?: object}; // form_data is absent only for "no_payment_required"

export type OrderRequest = {
  // each field only when it applies; {} is possible
  newsletters?: {id: Id; subscribe: true}[];
  campaigns?: {id: Id; subscribe: true}[];
  reserve_last_product_on_shelf_user_agreement?: boolean;
  payment_data?: object; // from the drop-in
  customer_account_telephone?: string; // older flow, with newsletters always present
};
export type PlacedOrder = {
  increment_id: string;
  email: string;
  first_name: string;
  last_name: string;
  total: number;
  discount_value?: number;
  coupons?: string;
  items: CartLine[];
  shipping_method: ShippingMethod;
  payment_method: {
    payment_code: PaymentCode;
    payment_title: string;
    additional_data?: {payment_tax?: {value: number}[]}; // a LIST here, a record in the cart
    form_data?: {payment_result?: {data?: BankTransfer[] | object}}; // a list only for bank transfer; the first entry shows
  };
  billing_address: CustomerAddress;
  shipping_address?: CustomerAddress;
  shipping_taxes?: {value: number}[];
  sgr_taxes?: {value: number}[]; // lists too
};
export type BankTransfer = {
  bank_name: string;
  bank_account: string;
  bank_swift: string;
  recipient_name: string;
  recipient_vat_id: string;
  reference: string;
};

export type PaymentFormData = {
  // what the customer still has to do
  form_submit_url?: string;
  form_inputs?: {[name: string]: Id | Id[]}; // page that posts itself
  redirect_url?: string;
  payment_result?: {
    type?: number /* 3 WITH data = the drop-in goes on inside the app */;
    data?: GatewayResult | {url?: string};
  };
};
export type GatewayResult = {
  resultCode:
    'Authorised' | 'Pending' | 'Received' | 'Refused' | 'Cancelled' | 'Error' | 'PresentToShopper' | string;
  action?: object;
};

import type {CartLine, ShippingMethod} from './cart';
import type {Num, Id} from './common';
import type {CustomerAddress} from './customer';

/**
 * Cards are "payu_cc", on a page of the processor, and "adyen_cc", inside the app. "payu_wire" is a bank transfer,
 * "oney_facilypay" pays in instalments, "fintara" on credit, "ipay" with loyalty points, "milestone" in cash. Besides:
 * "cash_on_delivery", "pay_in_store", "pay_in_store_reservation", "no_payment_required", and codes still to come.
 */
export type PaymentCode = string;

export type CheckoutPaymentMethod = {
  code: PaymentCode;
  title: string;
  additional_data?: {payment_tax_total?: Num}; // the fee of cash on delivery
  options?: {
    // the kinds of delivery that the method goes with:
    has_ship_to_store?: boolean;
    shipping_methods?: {ship_to_store?: {available?: boolean}};
    has_reserve_in_store?: boolean;
    has_reserve_in_store_same_day?: boolean;
    has_abroad_delivery?: boolean;
    has_regional_delivery?: boolean;
    // what the method asks and offers:
    warning?: {'1'?: string; '2'?: string}; // by `PersonType`: why such customers can't pay on delivery
    card_tokens?: {[key: string]: SavedPaymentCard}; // saved cards, which count only with `enable_pbc`
    enable_pbc?: boolean;
    installments?: OneyPlan[] | FintaraInstalmentOption[];
    age_interval?: {min: number; max: number}; // of the applicant for a credit
    occupations?: {occupation: string; min_income: number}[];
    enable_installments?: boolean; // a consultant may agree on instalments in the store
    payment_methods?: object; // for the card gateway's form, which alone reads it
  };
};

export type SavedPaymentCard = {
  id: Id;
  cc_mask: string;
  cc_exp_date?: string; // "YYYY-MM-DD"
  is_default: boolean;
  installments?: Id[]; // numbers of instalments
};

export type OneyLoanSimulation = {
  credit_amount: number;
  credit_cost: number;
  installments: {installment_no: number; installment_value: number}[]; // the first is due at the purchase
};
export type OneyInstalmentOption = {
  installments_no: number;
  loan_simulation?: OneyLoanSimulation;
};
export type OneyPlan = OneyInstalmentOption & {code: string; label: '3X ONEY' | '4X ONEY'};
export type FintaraInstalmentOption = {
  installment_no: number;
  installment_value: Num;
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

export type PaymentMethodData = {payment_code: PaymentCode; form_data?: object};

export type OrderRequest = {
  newsletters?: {id: Id; subscribe: true}[];
  campaigns?: {id: Id; subscribe: true}[];
  reserve_last_product_on_shelf_user_agreement?: boolean;
  payment_data?: object; // from the card gateway's form
  customer_account_telephone?: string; // in the older checkout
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
    additional_data?: {payment_tax?: {value: number}[]}; // a list, unlike the cart's
    form_data?: {payment_result?: {data: BankTransfer[]}}; // empty unless paid by bank transfer
  };
  billing_address: CustomerAddress;
  shipping_address?: CustomerAddress;
  shipping_taxes?: {value: number}[];
  sgr_taxes?: {value: number}[];
};
export type BankTransfer = {
  bank_name: string;
  bank_account: string;
  bank_swift: string;
  recipient_name: string;
  recipient_vat_id: string;
  reference: string;
};

/** What the customer still has to do to pay: a form that posts itself, a page, or a step inside the app. */
export type PaymentFormData = {
  form_submit_url?: string;
  form_inputs?: {[name: string]: Id | Id[]};
  redirect_url?: string;
  payment_result?: {
    type?: number; // 3, with data: the card gateway's form goes on
    data?: GatewayResult | {url?: string};
  };
};
export type GatewayResult = {
  resultCode:
    'Authorised' | 'Pending' | 'Received' | 'Refused' | 'Cancelled' | 'Error' | 'PresentToShopper' | string;
  action?: object;
};

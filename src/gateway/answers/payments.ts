import type {CartLine} from '@/models/cart';
import type {Id} from '@/models/common';
import type {CustomerAddress} from '@/models/customer';
import type {
  BankTransfer,
  CheckoutPaymentMethod,
  FintaraInstalmentOption,
  OneyPlan,
  PaymentFormData,
  PlacedOrder,
  SavedPaymentCard,
} from '@/models/payments';

import {
  anything,
  flag,
  type Form,
  id,
  listOf,
  number,
  optional,
  recordOf,
  recordsOf,
  text,
  withDefault,
} from './forms';

type Options = NonNullable<CheckoutPaymentMethod['options']>;

const card = recordOf<SavedPaymentCard>({
  id,
  cc_mask: text,
  is_default: flag,
  installments: optional(listOf(id)),
});

const loanSimulation = recordOf<NonNullable<OneyPlan['loan_simulation']>>({
  installments: listOf(recordOf({})),
});

/** The type of the instalments depends on the payment method. */
const instalment = recordOf<Partial<OneyPlan & FintaraInstalmentOption>>({
  loan_simulation: optional(loanSimulation),
  is_promo: optional(flag),
});

const options = recordOf<Options>({
  has_ship_to_store: optional(flag),
  shipping_methods: optional(recordOf({ship_to_store: optional(recordOf({available: optional(flag)}))})),
  has_reserve_in_store: optional(flag),
  has_reserve_in_store_same_day: optional(flag),
  has_abroad_delivery: optional(flag),
  has_regional_delivery: optional(flag),
  enable_pbc: optional(flag),
  enable_installments: optional(flag),
  warning: optional(recordOf({})),
  card_tokens: optional(recordsOf(card)),
  installments: optional(listOf(instalment)) as Form<Options['installments']>,
  age_interval: optional(recordOf({min: number, max: number})),
  occupations: optional(listOf(recordOf({occupation: id}))) as Form<Options['occupations']>,
  payment_methods: optional(anything<object>),
});

const method = recordOf<CheckoutPaymentMethod>({
  code: id,
  title: text,
  additional_data: optional(recordOf({})),
  options: optional(options),
});

type PaidBy = PlacedOrder['payment_method'];

const transfer = recordOf<BankTransfer>({
  bank_name: id,
  bank_account: text,
  bank_swift: text,
  recipient_name: text,
  recipient_vat_id: text,
  reference: text,
});

const paidBy = recordOf<PaidBy>({
  payment_code: text,
  payment_title: text,
  additional_data: optional(recordOf({payment_tax: optional(listOf(recordOf<{value: number}>({})))})),
  // Other payments have a record in the place of the list.
  form_data: optional(recordOf({payment_result: optional(recordOf({data: listOf(transfer)}))})),
});

const taxes = optional(listOf(recordOf<{value: number}>({})));

/** The order has been placed, so a missing field must not cause an error. */
const placedOrder = recordOf<PlacedOrder>({
  increment_id: text,
  email: text,
  first_name: text,
  last_name: text,
  items: listOf(recordOf<CartLine>({sku: id, name: text, seller_name: text} as never)),
  payment_method: withDefault(paidBy, {payment_code: '', payment_title: ''}),
  billing_address: withDefault(recordOf<CustomerAddress>({} as never), {}),
  shipping_address: optional(recordOf<CustomerAddress>({} as never)),
  shipping_taxes: taxes,
  sgr_taxes: taxes,
});

const paymentSteps = recordOf<PaymentFormData>({
  form_inputs: optional(recordsOf(anything<Id | Id[]>)),
  payment_result: optional(recordOf({type: optional(number), data: optional(anything<object>)})),
});

export const paymentAnswers = {
  'POST v2/checkout/order': recordOf<{order: PlacedOrder; payment_form_data?: PaymentFormData}>({
    order: placedOrder,
    payment_form_data: optional(paymentSteps),
  }),
  'GET checkout/cart/paymentMethod': recordOf<{paymentMethods?: CheckoutPaymentMethod[]}>({
    paymentMethods: optional(listOf(method)),
  }),
  'GET customer-management/card-token': recordOf<{card_tokens: SavedPaymentCard[]}>({
    card_tokens: listOf(card),
  }),
};

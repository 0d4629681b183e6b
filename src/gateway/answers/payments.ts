import type {CheckoutPaymentMethod, OneyPlan, SavedPaymentCard} from '@/models/payments';

import {anything, type Form, id, listOf, number, optional, recordOf, recordsOf, text} from './forms';

type Options = NonNullable<CheckoutPaymentMethod['options']>;

const card = recordOf<SavedPaymentCard>({id, cc_mask: text, installments: optional(listOf(id))});

const loanSimulation = recordOf<NonNullable<OneyPlan['loan_simulation']>>({
  installments: listOf(recordOf({})),
});

/** Each method has instalments of its own kind. */
const instalment = recordOf<Partial<OneyPlan>>({loan_simulation: optional(loanSimulation)});

const options = recordOf<Options>({
  shipping_methods: optional(recordOf({ship_to_store: optional(recordOf({}))})),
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

export const paymentAnswers = {
  'GET checkout/cart/paymentMethod': recordOf<{paymentMethods?: CheckoutPaymentMethod[]}>({
    paymentMethods: optional(listOf(method)),
  }),
  'GET customer-management/card-token': recordOf<{card_tokens: SavedPaymentCard[]}>({
    card_tokens: listOf(card),
  }),
};

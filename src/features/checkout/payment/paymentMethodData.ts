import {Dimensions} from 'react-native';

import {PaymentMethodsEnum, paymentsCode} from '@/constants/payments';
import type {Cart} from '@/models/cart';
import type {Id} from '@/models/common';
import type {CheckoutPaymentMethod, OneyPlan, PaymentMethodData, SavedPaymentCard} from '@/models/payments';

type OfferedMethod = Pick<CheckoutPaymentMethod, 'code'>;
type CartMethod = Pick<NonNullable<Cart['payment_method']>, 'payment_code'>;

/** The request body that selects a payment method. The cart's present method can be given as well. */
export function createPaymentMethodData(
  method: Partial<OfferedMethod & CartMethod>,
  oneyPlan?: OneyPlan | object,
): PaymentMethodData {
  const payment_code = (method.code || method.payment_code)!;
  switch (payment_code) {
    case PaymentMethodsEnum.cashOnDelivery:
    case PaymentMethodsEnum.wire:
    case PaymentMethodsEnum.fintara:
      return {payment_code, form_data: {}};
    case PaymentMethodsEnum.oney:
      return createOney(oneyPlan);
    case PaymentMethodsEnum.noPaymentRequired:
      return {payment_code};
    default:
      return {payment_code, form_data: {enable_pbc: false}};
  }
}

export const createOney = (plan?: OneyPlan | object): PaymentMethodData => ({
  payment_code: PaymentMethodsEnum.oney,
  form_data: {...plan},
});

/** A card that is entered on the processor's page. `enable_pbc`: the processor saves it for later orders. */
export const createOnlineCardWithClick = (enable_pbc: boolean): PaymentMethodData => ({
  payment_code: PaymentMethodsEnum.payU,
  form_data: {enable_pbc},
});

/** What the card processor wants to know of the device before it asks the customer's bank. */
function deviceDescription() {
  const {height, width} = Dimensions.get('screen');
  return {
    color_depth: 24,
    has_java: false,
    lang: 'en-US',
    screen_h: height,
    screen_w: width,
    timezone: -180,
  };
}

/** A saved card; without `card`, one that is entered on the processor's page. */
export const createOnlineCardWithMyCard = (
  card?: Pick<SavedPaymentCard, 'id'>,
  installments?: Id | null,
  enable_pbc = false,
): PaymentMethodData => ({
  payment_code: PaymentMethodsEnum.payU,
  form_data: {
    card_token: {'3ds': deviceDescription(), installments, id: card && String(card.id)},
    enable_pbc,
  },
});

/** Recorded by a store consultant. `location` is the store's `erp_id`. Instalments need the client's personal code. */
export const createPayInStoreConsultant = (
  location: Id,
  enable_installments: boolean,
  social_number = '',
): PaymentMethodData => ({
  payment_code: paymentsCode.pay_in_store,
  form_data:
    enable_installments && social_number !== ''
      ? {payinstore_location: location, enable_installments, social_number}
      : {payinstore_location: location, enable_installments: false},
});

import type {ShippingMethod} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';
import type {CheckoutPaymentMethod, PaymentMethodData} from '@/models/payments';
import type {Store} from '@/models/stores';

export const UPDATE_DELIVERY_METHOD = 'UPDATE_DELIVERY_METHOD' as const;
export const UPDATE_DELIVERY_ADDRESS = 'UPDATE_DELIVERY_ADDRESS' as const;
export const UPDATE_DELIVERY_STORE = 'UPDATE_DELIVERY_STORE' as const;
export const UPDATE_PLANNED_SHIPPING_METHOD = 'UPDATE_PLANNED_SHIPPING_METHOD' as const;
export const UPDATE_RESERVE_IN_STORE_OPTIONS = 'UPDATE_RESERVE_IN_STORE_OPTIONS' as const;
export const UPDATE_LOADING_ADDRESS = 'UPDATE_LOADING_ADDRESS' as const;
export const UPDATE_BILLING_ADDRESS = 'UPDATE_BILLING_ADDRESS' as const;
export const UPDATE_BILLING_TYPE = 'UPDATE_BILLING_TYPE' as const;
export const SET_PAYMENT_METHODS = 'SET_PAYMENT_METHODS' as const;
export const FETCH_PAYMENT_METHODS = 'FETCH_PAYMENT_METHODS' as const;
export const UPDATE_PAYMENT_TYPE = 'UPDATE_PAYMENT_TYPE' as const;
export const RESET_CART_SELECTION = 'RESET_CART_SELECTION' as const;

/** How a product reserved in a store reaches the customer. */
export type ReserveInStoreOptions = {
  type: 'pickUp' | 'delivery' | 'regional_delivery';
  /** Where the store brings it on the same day. */
  options?: Pick<
    CustomerAddress,
    'customer_type' | 'same_day' | 'city' | 'full_name' | 'region' | 'street' | 'telephone'
  > | null;
  /** Where it goes in a regional delivery. */
  address?: CustomerAddress | null;
};

export type BillingType = 'same' | 'another';

export type CartSelection = {
  deliveryMethod: {
    /** null when the cart's method isn't offered. */
    type: ShippingMethod | null;
    address: CustomerAddress | null;
    store: Store | null;
    plannedShippingDate: string | null;
    reserveInStoreOptions: ReserveInStoreOptions | null;
    addressLoading: boolean;
  };
  billingMethod: {type: BillingType; address: CustomerAddress | null};
  /** Methods offered for the chosen kind of delivery; null until they have been asked for. */
  filteredPaymentMethods: CheckoutPaymentMethod[] | null;
  allPaymentMethods: CheckoutPaymentMethod[] | null;
  selectedPaymentMethod: PaymentMethodData | null;
};

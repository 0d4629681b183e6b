export const ADD_PRODUCT_SKU = 'ADD_PRODUCT_SKU' as const;
export const ADD_STORE_ID = 'ADD_STORE_ID' as const;
export const ADD_CUSTOMER_EMAIL = 'ADD_CUSTOMER_EMAIL' as const;
export const ADD_CUSTOMER_INFO = 'ADD_CUSTOMER_INFO' as const;
export const ENABLE_RETURN_TO_RESERVATION = 'ENABLE_RETURN_TO_RESERVATION' as const;
export const DISABLE_RETURN_TO_RESERVATION = 'DISABLE_RETURN_TO_RESERVATION' as const;
export const CLEAR_RESERVATION_INFO = 'CLEAR_RESERVATION_INFO' as const;

/** The data to continue a reservation with, after the shopper has left it to reset the password. */
export type ReservationInfo = {
  customer_email: string;
  customer_firstname: string;
  customer_lastname: string;
  customer_phone: string;
  product_sku: string;
  resealed_code?: string;
  store_location_id: number; // 0: no store chosen
};

export type Reservation = {
  reservationInfo: ReservationInfo;
  /** Whether a password reset returns to the reservation from which it was started. */
  returnToScreen: boolean;
};

/** Actions of the reservation that no screen dispatches. */
export type UnsentReservationAction =
  | {
      type: typeof ADD_CUSTOMER_INFO;
      payload: Pick<ReservationInfo, 'customer_firstname' | 'customer_lastname' | 'customer_phone'>;
    }
  | {type: typeof CLEAR_RESERVATION_INFO};

import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {hasStatus} from '@/gateway/hasStatus';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CartAnswer} from '@/models/cart';
import {changeCart} from '@/state/cart/changeCart';

const REFUSED_VALUE = 400;

type DeliveryService = {charge_code: string; seller_id: number; carrier: string | null};

async function putCart(body: object): Promise<CartAnswer | undefined> {
  try {
    return await changeCart(() => orvikAxiosInstance.put<CartAnswer>('/checkout/cart', body));
  } catch (error) {
    // The calling form shows validation errors itself.
    if (!hasStatus(error, REFUSED_VALUE)) {
      addMessage('A aparut o eroare', 'error');
    }
    return undefined;
  }
}

/** Switches a delivery service of a seller on or off. */
export const addErpServices = (body: {service: DeliveryService}) => putCart(body);

/** Sets the e-mail and phone number of the cart's contact. */
export const setPhoneEmail = (telephone: string, email?: string | null) =>
  putCart({...(email && {email}), telephone});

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
    // The form that sent a value which the shop refuses says so itself.
    if (!hasStatus(error, REFUSED_VALUE)) {
      addMessage('A aparut o eroare', 'error');
    }
    return undefined;
  }
}

/** Switches a delivery service of a seller on or off. */
export const addErpServices = (body: {service: DeliveryService}) => putCart(body);

/** Whom the shop calls or writes to about this cart. */
export const setPhoneEmail = (telephone: string, email?: string | null) =>
  putCart({...(email && {email}), telephone});

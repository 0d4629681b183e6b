import {AddressTypeEnum} from '@/constants/enums';
import {showFailure} from '@/features/requests/showFailure';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Cart} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';
import type {PaymentMethodData} from '@/models/payments';
import {cartInData, changeCart} from '@/state/cart/changeCart';

import {plainAddress} from './delivery/cartAddress';
import {currentCart} from '@/features/cart/model/currentCart';

/** Answers with the cart as it is now. When the shop refuses, the customer is told why, and there is no answer. */
async function post(path: string, body: object): Promise<Cart | undefined> {
  try {
    await changeCart(() => orvikAxiosInstance.post<{data: Cart}>(path, body), cartInData);
    return currentCart() ?? undefined;
  } catch (error) {
    showFailure(error);
    return undefined;
  }
}

export const setShippingAddressApi = (address: CustomerAddress) => post('checkout/cart/address', address);

/** The forms of invoice addresses don't ask for it. */
const NO_ZIP_CODE = '000000';

export const setBillingAddressApi = (address: CustomerAddress) =>
  post('checkout/cart/address', {
    ...plainAddress(address),
    zip_code: address.zip_code || NO_ZIP_CODE,
    address_type: AddressTypeEnum.billing_address,
  });

export const setPaymentApi = (payment: PaymentMethodData) => post('/checkout/cart/paymentMethod', payment);

import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {AddressTypeEnum} from '@/constants/enums';
import {currentCart} from '@/features/cart/model/currentCart';
import {showFailure} from '@/features/requests/showFailure';
import {isUnanswered} from '@/gateway/isUnanswered';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {t} from '@/i18n';
import type {Cart} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';
import type {PaymentMethodData} from '@/models/payments';
import {cartInData, changeCart, LateAnswerError} from '@/state/cart/changeCart';
import {getCartInfoState, getConsultantModeCustomer} from '@/state/selectors';
import {store} from '@/state/store';

import {plainAddress} from './delivery/cartAddress';

/** Shows why the cart didn't take a choice of the checkout. */
export function showUnsaved(error: unknown) {
  if (error instanceof LateAnswerError) {
    addMessage('Magazinul raspunde greu. Te rugam sa incerci din nou.');
  } else {
    showFailure(error, t('myAccount:returnProducts:errorMessage'));
  }
}

/** Resolves with the updated cart, or with undefined on failure, after showing the reason. */
async function post(path: string, body: object): Promise<Cart | undefined> {
  const isForOrder = getCartInfoState(store.getState()).orderStage === 'sending';
  try {
    await changeCart(() => orvikAxiosInstance.post<{data: Cart}>(path, body), cartInData);
    return currentCart() ?? undefined;
  } catch (error) {
    // An order that is being sent doesn't need the answer: it looks at the cart, and goes on or says why not.
    if (!isForOrder) {
      showUnsaved(error);
    } else if (!isUnanswered(error)) {
      showFailure(error);
    }
    return undefined;
  }
}

/**
 * An address that isn't saved in the account keeps the e-mail of when it was typed. The guest may have corrected it
 * since, or signed in. For a consultant's client the cart can have somebody else's.
 */
function withPresentEmail(address: CustomerAddress): CustomerAddress {
  const email = currentCart()?.email;
  const isTyped = address.email && !address.id && !getConsultantModeCustomer(store.getState());
  return isTyped && email ? {...address, email} : address;
}

const postAddress = (address: CustomerAddress) => post('checkout/cart/address', withPresentEmail(address));

export const setShippingAddressApi = postAddress;

/** Billing addresses need a zip code, but their forms have no field for it. */
export const NO_ZIP_CODE = '000000';

export const setBillingAddressApi = (address: CustomerAddress) =>
  postAddress({
    ...plainAddress(address),
    zip_code: address.zip_code || NO_ZIP_CODE,
    address_type: AddressTypeEnum.billing_address,
  });

export const setPaymentApi = (payment: PaymentMethodData) => post('/checkout/cart/paymentMethod', payment);

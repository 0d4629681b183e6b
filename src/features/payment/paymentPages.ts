import type {PaymentFormData} from '@/models/payments';
import {escapeHtml} from '@/utils/html';
import {isShopAddress, readAddress} from '@/utils/webAddresses';

/** Paths of the shop's pages to which a payment service redirects at the end. */
export const ORDER_PAID_PATH = 'comanda-finalizata';
export const CARD_SAVED_PATH = 'cont/carduri-de-credit-salvate/payu/redirectionare';

export type PaymentOutcome = 'succeeded' | 'failed';

/**
 * The outcome of a payment, read from the address that the payment service has redirected to; undefined while the
 * payment goes on. Compares the address's parts, because other sites' addresses can contain the shop's as a text.
 */
export function pageOutcome(address: string, endPath: string): PaymentOutcome | undefined {
  const parts = isShopAddress(address) ? readAddress(address) : undefined;
  if (!parts || !`${parts.pathname}/`.includes(`/${endPath}/`)) {
    return undefined;
  }
  return parts.searchParams.has('err') ? 'failed' : 'succeeded';
}

/** The backend sends `null` for an empty value. */
const hiddenInput = (name: string, value: string | number | null) =>
  `<input type="hidden" name="${escapeHtml(name)}" value="${escapeHtml(value ?? '')}">`;

/** A page that posts the shopper to a payment service as soon as it has loaded. */
export function selfPostingPage({form_submit_url = '', form_inputs = {}}: PaymentFormData): string {
  const inputs = Object.entries(form_inputs).flatMap(([name, value]) =>
    Array.isArray(value) ? value.map(item => hiddenInput(`${name}[]`, item)) : hiddenInput(name, value),
  );
  return `<!doctype html><html><body onload="document.forms[0].submit()"><form method="POST" action="${escapeHtml(
    form_submit_url,
  )}">${inputs.join('')}</form></body></html>`;
}

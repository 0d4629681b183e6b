import type {PaymentCode, PaymentFormData} from '@/models/payments';
import {getPageURL, readAddress} from '@/utils/webAddresses';

/** An HTML page that posts to a payment service, or the service's address. */
export type PaymentPage = {form: PaymentFormData} | {url: string};

/** The page that posts the form belongs to the shop's origin, where an address such as "javascript:…" would run. */
const isWebPage = (url: string | undefined): url is string =>
  !!url && /^https?:$/.test(readAddress(url, getPageURL('/'))?.protocol ?? '');

const pageAt = (url: string | undefined): PaymentPage | undefined => (isWebPage(url) ? {url} : undefined);

/** The page on which an order has to be paid; undefined if there is none. */
export function paymentPageOf(
  code: PaymentCode | undefined,
  formData: PaymentFormData | null | undefined,
): PaymentPage | undefined {
  if (!formData) {
    return undefined;
  }
  const {form_submit_url, redirect_url, payment_result} = formData;
  const url = payment_result?.data && 'url' in payment_result.data ? payment_result.data.url : undefined;
  const form: PaymentPage | undefined = isWebPage(form_submit_url) ? {form: formData} : undefined;
  switch (code) {
    case 'ipay':
      return pageAt(url);
    case 'payu_cc':
      return pageAt(url) ?? form;
    case 'oney_facilypay':
      return redirect_url ? pageAt(url || redirect_url) : undefined;
    case 'fintara':
      return form ?? pageAt(url || redirect_url);
    case 'payu_wire':
      return form;
    default:
      return undefined;
  }
}

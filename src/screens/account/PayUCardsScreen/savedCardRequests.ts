import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {Customer, CustomerAddress} from '@/models/customer';
import type {SavedPaymentCard} from '@/models/payments';
import type {CardPaymentSession} from '@/platform/cardPayment/types';

export const savedCardsKey = ['savedCards'];

/** The default card first. */
export async function loadCards(): Promise<SavedPaymentCard[]> {
  const {data} = await orvikAxiosInstance.get<{card_tokens: SavedPaymentCard[]}>(
    'customer-management/card-token',
  );
  const defaultCard = data.card_tokens.find(({is_default}) => is_default);
  return defaultCard
    ? [defaultCard, ...data.card_tokens.filter(card => card !== defaultCard)]
    : data.card_tokens;
}

export const makeDefault = ({id}: SavedPaymentCard) =>
  orvikAxiosInstance.patch(pathOf`customer-management/card-token/${id}`);

export const deleteCard = ({id}: SavedPaymentCard) =>
  orvikAxiosInstance.delete(pathOf`customer-management/card-token/${id}`);

type Validation<Content> = {result?: {data?: Content}};

/** For some clients this response is wrapped in another `data`. */
const contentOf = <Content>(
  answer: Validation<Content> & {data?: Validation<Content>},
): Content | undefined => (answer.result ?? answer.data?.result)?.data;

/** The billing data in the card processor's format. */
function billingOf({company, ...address}: CustomerAddress, {email, telephone}: Customer) {
  const {company_fiscal_code: fiscal_code, company_reg_no: registration_number} = address;
  return {
    ...address,
    email,
    telephone: address.telephone || telephone,
    ...(fiscal_code && company && {company: {name: company, fiscal_code, registration_number}}),
  };
}

/** The address of the processor's page on which a card is saved. */
export async function startSavingOnPage(
  address: CustomerAddress,
  customer: Customer,
): Promise<string | undefined> {
  const {data} = await orvikAxiosInstance.post('/payment/payu_cc/validate-card', {
    billing_address: billingOf(address, customer),
  });
  return contentOf<{url?: string}>(data)?.url;
}

/** A session of the card gateway's form in which a card is saved. */
export async function startSavingInForm(): Promise<CardPaymentSession | undefined> {
  const {data} = await orvikAxiosInstance.post('payment/adyen_cc/validate-card');
  const session = contentOf<Partial<CardPaymentSession>>(data);
  return session?.id && session.sessionData ? {id: session.id, sessionData: session.sessionData} : undefined;
}

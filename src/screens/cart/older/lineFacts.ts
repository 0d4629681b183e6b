import {t} from '@/i18n';
import type {CartLine} from '@/models/cart';

type TopUp = NonNullable<NonNullable<CartLine['additional_data']>['zivuzer']>;

/** A top-up that goes straight to a phone number. The others are codes to type in. */
export const isDirectTopUp = (topUp: TopUp | undefined): topUp is TopUp =>
  topUp?.category_type === 'DIRECT_RECHARGE';

/** What the shopper has entered for a gift card or a top-up, each with its label. */
export function lineFacts({additional_data}: CartLine): [label: string, fact: string][] {
  const {gift_card: card, zivuzer: topUp} = additional_data ?? {};
  const facts: [string, string | undefined][] = [
    ['Email', card?.to_email],
    ['Mesaj', card?.message],
    [t('basket:option'), topUp?.name],
    [t('basket:phoneNumber'), isDirectTopUp(topUp) ? topUp.phone_number : undefined],
  ];
  return facts.filter((entry): entry is [string, string] => Boolean(entry[1]));
}

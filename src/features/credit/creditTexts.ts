import type {FintaraConfig} from '@/models/content';
import type {CheckoutPaymentMethod} from '@/models/payments';

const OWN_TITLE = ' Plata in 12 rate, fara dobanda, prin Fintara';

export const hasPromoRate = ({options}: CheckoutPaymentMethod) =>
  options?.installments?.some(rate => 'is_promo' in rate && rate.is_promo) ?? false;

/** Puts the interest into a text of the shop's settings. */
export const withInterest = (text: string, {promoInterest = '', standardInterest = ''}: FintaraConfig) =>
  text
    .replaceAll('{{promoInterest}}', () => promoInterest)
    .replaceAll('{{standardInterest}}', () => standardInterest);

/** The text about the credit's interest rate, from the shop's settings. */
export function creditPromo(
  method: CheckoutPaymentMethod,
  settings: FintaraConfig | null,
): string | undefined {
  const label = settings?.checkoutLabel?.[hasPromoRate(method) ? 'promo' : 'standard'];
  return settings && label ? withInterest(label, settings) : undefined;
}

/** The text for customers with a promotion. */
export const ownOfferTitle = (settings: FintaraConfig | null): string =>
  settings?.checkoutLabel?.userPromo ? withInterest(settings.checkoutLabel.userPromo, settings) : OWN_TITLE;

/*
 * Builds the banner's texts and the monthly instalment from the shop's settings, with built-in
 * wording for the general title and the subtitle. The functions are pure; the form's preview and
 * the product title share monthlyRate, so both show the same figure for the same amount.
 */
import {brandWord} from '@/i18n/editionWords';
import type {Num} from '@/models/common';
import type {FintaraConfig} from '@/models/content';
import {asText} from '@/utils/lenient';

/** Number of instalments, if the settings don't contain one. */
const PROMO_RATES = 12;

const OWN_TITLE = '{{firstName}}, te califici pentru a achizitiona produse in 12 rate, fara dobanda!';
const OWN_SUBTITLE = `Oferta este disponibila prin Fintara Bank doar anumitor clienti ${brandWord}.`;

/** One instalment in whole lei; undefined for an invalid amount. */
export function monthlyRate(amount: Num | undefined, settings: FintaraConfig | null): number | undefined {
  // The || also replaces a count of 0, which would divide by zero. 2400 over 12 gives 200, while 5
  // gives 0.42, rounds to 0 and ends as undefined.
  const rate = Math.round(Number(amount) / (settings?.promoRates || PROMO_RATES));
  return Number.isFinite(rate) && rate > 0 ? rate : undefined;
}

/**
 * The name is inserted by a function, because a plain replacement string would interpret patterns
 * such as "$&". Only the first placeholder is replaced.
 */
export const bannerTitle = (settings: FintaraConfig | null, firstName: string): string =>
  (asText(settings?.bannerTitle) || OWN_TITLE).replace('{{firstName}}', () => firstName);

export const bannerSubtitle = (settings: FintaraConfig | null): string =>
  asText(settings?.bannerSubTitle) || OWN_SUBTITLE;

/** The title on a product page, with the monthly instalment. */
export function productTitle(settings: FintaraConfig | null, firstName: string, price?: Num): string {
  // There is no instalment to name without a price; BannerFace leaves out an empty title.
  if (price === undefined) {
    return '';
  }
  const values: Record<string, string | number> = {
    firstName,
    promoRates: settings?.promoRates || PROMO_RATES,
    installmentValue: monthlyRate(price, settings) ?? '',
  };
  // The pattern admits only the keys of values, so the lookup can't miss; any other placeholder
  // stays in the text as written.
  return asText(settings?.productPageLabel?.userPromo).replace(
    /{{(firstName|promoRates|installmentValue)}}/g,
    (_, name: string) => String(values[name]),
  );
}

/*
 * Assembles the code and value pairs that configure the app, from constants in this module and
 * overrides in the controls. Feature flags are merged one by one, while an override of a website
 * setting replaces the whole value under its code. Values leave as strings: objects are serialised
 * to JSON, and overrides are passed on as the text they already are.
 */
import type {
  AdyenConfig,
  BuyBackConfig,
  ContactInfo,
  FeatureFlags,
  FintaraConfig,
  TeleSalesConfig,
  WebsiteConfigEntry,
} from '../../../src/models/content';
import type {ShopSettings} from '../../core/settings';
import type {Controls} from '../controls';

/**
 * Required makes the compiler demand a value for every flag, and featureFlagNames depends on that
 * to be complete. The value of useAdyen here is never sent, since websiteSettings sets it by
 * edition.
 */
const FLAGS: Required<FeatureFlags> = {
  qrCodeBasedOnGuid: true,
  smsVerification: true,
  reviewStore: false,
  resealedCatalog: true,
  oldCart: false,
  addCartButtonPromo: true,
  showVouchersDescription: false,
  animatedPDPHeader: true,
  favoriteStoreInPDP: true,
  canAddNewCard: true,
  abroadDelivery: false,
  footPrintsAI: false,
  useAdyen: false,
  billingScreen: false,
  buyBackConfig: false,
};

/**
 * Object.keys is typed as string[], so the cast restores the flag names for callers.
 */
export const featureFlagNames = Object.keys(FLAGS) as (keyof FeatureFlags)[];

const contact: ContactInfo = {
  contactPhone: '021 319 00 00',
  contactPhoneSecondary: '0372 110 000',
  scheduleWorkDays: 'Luni - Vineri: 08:00 - 21:00',
  scheduleSaturday: 'Sambata: 09:00 - 18:00',
  scheduleSunday: 'Duminica: 10:00 - 16:00',
  address: 'Șos. Virtuții 148, Sector 6, București',
  fax: '021 319 00 01',
};

const phoneSales: TeleSalesConfig = {
  InteractionChannel: '100000004',
  InteractionType: 'vanzare',
  InteractionMotive: 'vanzare-telefonica',
  InteractionSubmotive: 'comanda',
  origin: 'telesales',
};

const cardGateway: AdyenConfig = {
  clientKey: 'test_LOCALSHOP',
  appleMerchantID: 'merchant.local.shop',
  appleMerchantName: 'Magazin local',
};

/**
 * Placeholders in double braces go out unfilled. The promo disclaimer spells out its 12 instead of
 * using one, so it has to change together with promoRates.
 */
const credit: FintaraConfig = {
  bannerTitle: '{{firstName}}, ai un credit preaprobat',
  bannerSubTitle: 'Cumperi azi și plătești în rate, fără drumuri la bancă.',
  bannerWithModal: true,
  promoRates: 12,
  promoInterest: '0%',
  standardInterest: '18%',
  productPageLabel: {
    userPromo: '{{firstName}}, plătești {{promoRates}} rate a câte {{installmentValue}} lei, fără dobândă',
  },
  productPageModal: {standard: 'Dobândă standard {{standardInterest}} pe an'},
  checkoutLabel: {
    promo: 'Rate cu dobândă {{promoInterest}}',
    standard: 'Rate cu dobândă {{standardInterest}}',
    userPromo: 'Oferta ta: dobândă {{promoInterest}}',
  },
  checkoutDisclaimer: {
    promo: 'Dobânda de {{promoInterest}} se aplică pentru 12 rate.',
    standard: 'Creditul se acordă în urma analizei. Dobândă {{standardInterest}} pe an.',
  },
};

const tradeIn: BuyBackConfig = {
  bannerID: 45,
  title: 'Telefonul vechi valorează bani',
  subTitle: 'Află în două minute cât primești pe el la cumpărarea unuia nou.',
  cardValues: [
    {title: 'Până la 2.400 de lei', subtitle: 'pentru modelele recente'},
    {title: 'Pe loc', subtitle: 'reducerea se aplică în magazin'},
  ],
  modalInfo: {
    title: 'Cât primești pe telefon',
    subTitle: 'Răspunde la câteva întrebări despre starea lui.',
    buybackUnavailableMessage: 'Momentan nu putem prelua acest telefon.',
  },
};

/** What the app reads at its start. Flags changed on the control page win over the edition's own. */
export function websiteSettings(
  edition: ShopSettings['edition'],
  controls: Pick<Controls, 'flags' | 'websiteSettings'>,
): WebsiteConfigEntry[] {
  // Later spreads win: for keldaro useAdyen becomes true, yet a control that sets it to false
  // turns it off again.
  const flags: FeatureFlags = {...FLAGS, useAdyen: edition === 'keldaro', ...controls.flags};
  const entry = (code: string, value: object): WebsiteConfigEntry => ({code, value: JSON.stringify(value)});
  // The filter tests for the key, not the value, so a null override removes the built-in entry too
  // and no code appears twice. The menu label bypasses `entry` because JSON.stringify would put
  // quotes around it.
  const own = [
    entry('featureFlags', flags),
    entry('contactConfig', contact),
    entry('telesalesConfig', phoneSales),
    entry('adyenConfig', cardGateway),
    entry('fintaraConfig', credit),
    entry('buyback', tradeIn),
    {code: 'accountMenuCommunicationLabel', value: 'Comunicare si oferte'},
  ].filter(({code}) => !(code in controls.websiteSettings));
  // An empty array disappears in flatMap, so a null setting is missing from the result, while an
  // empty string is still sent. With buyback set to null and one new code added, six of the seven
  // built-in entries remain and the new one follows. An override of featureFlags also discards the
  // flags merged above.
  const replaced = Object.entries(controls.websiteSettings).flatMap(([code, value]) =>
    value === null ? [] : {code, value},
  );
  return [...own, ...replaced];
}

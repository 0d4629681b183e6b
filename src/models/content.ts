import type {Id} from './common';

export type WebsiteConfigEntry = {code: string; value: string}; // the value is a record as JSON, or a plain text

export type FeatureFlags = {
  [
    flag in
      | 'qrCodeBasedOnGuid'
      | 'smsVerification'
      | 'reviewStore'
      | 'resealedCatalog'
      | 'oldCart'
      | 'addCartButtonPromo'
      | 'showVouchersDescription'
      | 'animatedPDPHeader'
      | 'favoriteStoreInPDP'
      | 'canAddNewCard'
      | 'abroadDelivery'
      | 'footPrintsAI'
      | 'useAdyen'
      | 'billingScreen'
      | 'buyBackConfig'
  ]?: boolean;
};

export type ContactInfo = {
  contactPhone?: string;
  contactPhoneSecondary?: string;
  scheduleWorkDays?: string; // "Luni - Vineri: 08:00 - 21:00"
  scheduleSaturday?: string;
  scheduleSunday?: string;
  address?: string;
  fax?: string;
};

/** Fields that a phone-sales request carries as they are. */
export type TeleSalesConfig = {
  InteractionChannel: string;
  InteractionType: string;
  InteractionMotive: string;
  origin: string;
  [more: string]: unknown;
};
export type AdyenConfig = {clientKey: string; appleMerchantID: string; appleMerchantName: string};

/** Terms and texts of the credit provider. Texts may hold the insertions named beside them. */
export type FintaraConfig = {
  bannerTitle?: string; // {{firstName}}
  bannerSubTitle?: string;
  bannerWithModal?: boolean; // the banner opens the credit request
  promoRates?: number;
  promoInterest?: string; // "0%"
  standardInterest?: string;
  productPageLabel?: {userPromo?: string}; // {{firstName}} {{promoRates}} {{installmentValue}}
  productPageModal?: {standard?: string}; // {{standardInterest}}
  checkoutLabel?: {promo?: string; standard?: string; userPromo?: string}; // {{promoInterest}} or {{standardInterest}}
  checkoutDisclaimer?: {promo?: string; standard?: string}; // the same
};
export type BuyBackConfig = {
  bannerID?: number;
  title: string;
  subTitle: string;
  cardValues: {title: string; subtitle: string}[];
  modalInfo: {title: string; subTitle: string; buybackUnavailableMessage: string};
};

export type Country = {code: string; name: string; phone_prefix: string; active: boolean}; // "DE", "+49"

export type PushNotificationItem = {
  id: Id;
  name: string;
  contents: {en: string};
  big_picture?: string;
  completed_at: number | null; // in Unix seconds; null while it is being sent
  url?: string;
  data?: {url?: string};
};

/** Subjects of the contact form, a tree in which the customer chooses level by level. */
export type CrmSubjects = {
  levels: {fields: {field: string; label: string; level: number}[]}; // 1 is the top level; those below 1 don't count
  types: {
    SubjectId: string;
    Title: string;
    Level: number;
    ParentSubjectId: string | null;
    IsFake?: boolean; // can be chosen, but is sent as null
  }[];
};
export type CrmIncident = {
  Name: string;
  Subject: string;
  Email: string;
  Phone: string;
  Message: string;
  StoreId: 1;
  StoreName: string; // the edition: "velmar" or "keldaro"
  Attachments?: {Name: string; Type: string; Encoding: 'base64'; file: string}; // a single one
  origin?: string; // "store_feedback" or "telesales"
  PhysicalStoreName?: string;
  [levelField: string]: unknown; // the `SubjectId` chosen in each level, or null
};

/** What a page of the web shop tells the app that shows it. */
export type PageBridgeMessage = {
  eventType:
    'pageView' | 'pageChangeStart' | 'productAddToWishlist' | 'productAddToCompare' | 'productAddToCart';
  eventData: {
    pageName?: string;
    pagePathname?: string;
    pageParams?: {
      orderId?: Id;
      changeToken?: string;
      resetToken?: string;
      deleteToken?: string;
      campaignUrlKey?: string;
      campaignCategorySegments?: string[];
      searchTerm?: string;
      searchFiltersUrlKey?: string;
      shopUrlKey?: string;
      categoryUrlKey?: string;
      productSku?: string;
    };
    productSku?: string;
    sellerId?: number;
  };
};

import type {Id} from './common';

export type WebsiteConfigEntry = {code: string; value: string}; // value is JSON TEXT, except the last code below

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
  // replaces the built-in record whole
  contactPhone?: string;
  contactPhoneSecondary?: string;
  scheduleWorkDays?: string;
  scheduleSaturday?: string;
  scheduleSunday?: string; // "Luni - Vineri: 08:00 - 21:00"
  address?: string;
  fax?: string;
};
export type TeleSalesConfig = {
  InteractionChannel: string;
  InteractionType: string;
  InteractionMotive: string;
  origin: string;
  [more: string]: unknown;
}; // every member goes into the request
export type AdyenConfig = {clientKey: string; appleMerchantID: string; appleMerchantName: string};
export type FintaraConfig = {
  // credit settings; texts may hold the markers named beside them
  bannerTitle?: string; // {{firstName}}
  bannerSubTitle?: string;
  bannerWithModal?: boolean; // the banner opens the credit request
  promoRates?: number;
  promoInterest?: string;
  standardInterest?: string; // 12, "0%", "18%"
  productPageLabel?: {userPromo?: string}; // {{firstName}} {{promoRates}} {{installmentValue}}
  productPageModal?: {standard?: string}; // {{standardInterest}}
  checkoutLabel?: {promo?: string; standard?: string; userPromo?: string}; // {{promoInterest}} or {{standardInterest}}
  checkoutDisclaimer?: {promo?: string; standard?: string};
};
export type BuyBackConfig = {
  // replaces the built-in texts whole
  bannerID?: number;
  title: string;
  subTitle: string;
  cardValues?: {title: string; subtitle: string}[];
  modalInfo: {title: string; subTitle: string; buybackUnavailableMessage: string};
};

export type Country = {code: string; name: string; phone_prefix: string /* "+49" */; active: boolean};

export type PushNotificationItem = {
  id: Id;
  name: string;
  contents: {en: string};
  big_picture?: string;
  completed_at: number | null; // Unix seconds; null = hidden, its id still counts
  url?: string;
  data?: {url?: string};
};

export type CrmSubjects = {
  levels: {fields: {field: string; label: string; level: number}[]}; // level 1 = top; below 1 = ignored
  types: {
    SubjectId: string;
    Title: string;
    Level: number;
    ParentSubjectId: string | null;
    IsFake?: boolean;
  }[];
};
export type CrmIncident = {
  Name: string;
  Subject: string;
  Email: string;
  Phone: string;
  Message: string;
  StoreId: 1;
  StoreName: string; // "velmar" or "keldaro"
  Attachments?: {Name: string; Type: string; Encoding: 'base64'; file: string}; // one record, not a list
  origin?: string; // "store_feedback" or "telesales"
  PhysicalStoreName?: string;
  [levelField: string]: unknown; // SubjectId of each level; null when fake or not chosen. The phone-sales form adds the members of TeleSalesConfig
};

// Text that a shop page posts to the app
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

import type {ComponentType} from 'react';

/** The answer for one outside service. */
export interface ServiceConsent {
  templateId: string;
  status: boolean;
}

/** Colours are hexadecimal texts. */
export interface ConsentStyle {
  textColor: string;
  backgroundColor: string;
  secondaryBackgroundColor: string;
  linkColor: string;
  borderColor: string;
  /** The rest is used only where the sheet is our own. */
  buttonColor?: string;
  buttonTextColor?: string;
  regularFont?: string;
  boldFont?: string;
}

export interface ConsentPlatform {
  configure(): void;
  getStatus(): Promise<{shouldCollectConsent: boolean; consents: ServiceConsent[]}>;
  getConsents(): Promise<ServiceConsent[]>;
  /** The question at the first start. Resolves with the answers once the user has given them. */
  showFirstLayer(style: ConsentStyle): Promise<ServiceConsent[]>;
  /** The choice for each service. Resolves with the consents in force when it closes. */
  showSecondLayer(style: ConsentStyle): Promise<ServiceConsent[]>;
}

/** Draws the consent sheet where the app has to do so itself. Stands once, above all screens. */
export type ConsentSheetHost = ComponentType;

import type {VMTextInputProps} from '@/components/VMTextInput/VMTextInput';

type FieldLook = Pick<
  VMTextInputProps,
  'keyboardType' | 'textContentType' | 'autoComplete' | 'autoCapitalize'
> & {
  /** Translation key of the label and placeholder, below "basket:checkout:formStrings". */
  textKey: string;
};

/** The text fields of the address form, from top to bottom, and what phones and browsers fill them in with. */
export const fieldLooks = {
  first_name: {
    textKey: 'firstName',
    textContentType: 'givenName',
    autoComplete: 'given-name',
    autoCapitalize: 'words',
  },
  last_name: {
    textKey: 'lastName',
    textContentType: 'familyName',
    autoComplete: 'family-name',
    autoCapitalize: 'words',
  },
  email: {textKey: 'email', keyboardType: 'email-address'},
  company_fiscal_code: {textKey: 'companyFiscalCode', autoCapitalize: 'characters'},
  company: {textKey: 'company', textContentType: 'organizationName', autoCapitalize: 'words'},
  company_reg_no: {textKey: 'companyRegNo', autoCapitalize: 'characters'},
  company_bank: {textKey: 'companyBank', autoCapitalize: 'words'},
  company_iban: {textKey: 'companyIBAN', autoCapitalize: 'characters'},
  telephone: {
    textKey: 'mobile',
    keyboardType: 'phone-pad',
    textContentType: 'telephoneNumber',
    autoComplete: 'tel',
  },
  region: {textKey: 'region', textContentType: 'addressState', autoCapitalize: 'words'},
  city: {textKey: 'city', textContentType: 'addressCity', autoCapitalize: 'words'},
  street: {
    textKey: 'street',
    textContentType: 'fullStreetAddress',
    autoComplete: 'street-address',
    autoCapitalize: 'sentences',
  },
  zip_code: {textKey: 'zipCode', textContentType: 'postalCode', autoComplete: 'postal-code'},
} satisfies Record<string, FieldLook>;

export type AddressFieldName = keyof typeof fieldLooks;

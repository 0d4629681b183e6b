import {COMPANY_CUSTOMER_TYPE} from '@/constants/constants';
import {t} from '@/i18n';
import type {CustomerAddress} from '@/models/customer';

const joined = (parts: (string | undefined)[], separator: string) => parts.filter(Boolean).join(separator);

export const isCompanyAddress = ({customer_type}: CustomerAddress) => customer_type === COMPANY_CUSTOMER_TYPE;

/** A company's name, or that it is a person's address. */
export const ownerText = (address: CustomerAddress): string =>
  isCompanyAddress(address)
    ? address.company || t('basket:checkout:company')
    : t('basket:checkout:individual');

export const fullName = ({first_name, last_name}: CustomerAddress) => joined([first_name, last_name], ' ');

export const fiscalCodeText = ({company_fiscal_code}: CustomerAddress) =>
  `Cod fiscal: ${company_fiscal_code ?? ''}`;

export const placeText = ({street, region, city, country_code}: CustomerAddress) =>
  joined([street, region, city, country_code], ', ');

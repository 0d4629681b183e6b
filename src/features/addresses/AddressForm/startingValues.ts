import {INDIVIDUAL_CUSTOMER_TYPE} from '@/constants/constants';
import type {Country} from '@/models/content';
import type {Customer, CustomerAddress} from '@/models/customer';
import {defaultCountry} from '@/utils/defaultCountry';
import {withCommaLetters} from '@/utils/text';

import {isCompanyAddress} from '../addressTexts';

/** What is known about the person a new address is for. */
type Addressee = Pick<Partial<Customer>, 'first_name' | 'last_name' | 'telephone'>;

interface StartingValues {
  /** The address to change. */
  address: CustomerAddress | undefined;
  addressee: Addressee;
  email: string | undefined;
  fromBilling: boolean;
  fromAbroad: boolean;
  /** Whether an address in Romania is allowed. */
  withRo: boolean;
  countries: readonly Country[];
}

const EMPTY: CustomerAddress = {
  customer_type: INDIVIDUAL_CUSTOMER_TYPE,
  first_name: '',
  last_name: '',
  email: '',
  telephone: '',
  region: '',
  city: '',
  street: '',
  company: '',
  company_fiscal_code: '',
  company_reg_no: '',
  company_bank: '',
  company_iban: '',
  default_billing: false,
  default_shipping: false,
};

/** The country that a phone number belongs to. Without a prefix it is a Romanian one. */
function countryOfPhone(telephone: string, countries: readonly Country[]): Country | undefined {
  if (!telephone.startsWith('+')) {
    return defaultCountry;
  }
  const [longest] = countries
    .filter(({phone_prefix}) => phone_prefix && telephone.startsWith(phone_prefix))
    .sort((one, other) => other.phone_prefix.length - one.phone_prefix.length);
  return longest;
}

const withoutPrefix = (telephone: string, country: Country) => telephone.replace(country.phone_prefix, '');

/** Drops numbers of other countries. One with an unknown prefix is kept. */
function domesticPhone(telephone: string, countries: readonly Country[]) {
  const country = countryOfPhone(telephone, countries);
  return country && country.code !== defaultCountry.code ? '' : telephone;
}

function newAddress({
  addressee: {first_name = '', last_name = '', telephone},
  fromBilling,
  fromAbroad,
  withRo,
  countries,
}: StartingValues): CustomerAddress {
  const phone = telephone ?? '';
  const names = {first_name: withCommaLetters(first_name), last_name: withCommaLetters(last_name)};
  if (!fromAbroad) {
    return {...names, telephone: fromBilling ? '' : domesticPhone(phone, countries)};
  }
  const ofPhone = phone ? countryOfPhone(phone, countries) : undefined;
  const isAllowed = ofPhone && (withRo || ofPhone.code !== defaultCountry.code);
  const country = isAllowed ? ofPhone : withRo ? defaultCountry : undefined;
  return {
    ...names,
    country: country?.name ?? '',
    country_code: country?.code ?? '',
    telephone: isAllowed && !fromBilling ? withoutPrefix(phone, ofPhone) : '',
  };
}

/** The phone number of a saved address in the format of the form's field. */
function knownPhone(address: CustomerAddress, {fromBilling, fromAbroad, countries}: StartingValues) {
  const {telephone = '', country_code} = address;
  if (fromBilling || (fromAbroad && isCompanyAddress(address))) {
    return telephone;
  }
  if (!fromAbroad) {
    return domesticPhone(telephone, countries);
  }
  const country = countries.find(({code}) => code === country_code);
  return country ? withoutPrefix(telephone, country) : telephone;
}

function knownAddress(address: CustomerAddress, start: StartingValues): CustomerAddress {
  // The backend sends `null` for what an address lacks.
  const known: CustomerAddress = Object.fromEntries(
    Object.entries(address).filter(([, value]) => value !== null),
  );
  const {first_name = '', last_name = '', street = '', country_code = defaultCountry.code} = known;
  return {
    ...known,
    first_name: withCommaLetters(first_name),
    last_name: withCommaLetters(last_name),
    street: withCommaLetters(street),
    country_code,
    telephone: knownPhone({...known, country_code}, start),
  };
}

/** The form's initial values, filled with everything that is already known. */
export function startingValues(start: StartingValues): CustomerAddress {
  const {address, email} = start;
  const values = {...EMPTY, ...(address ? knownAddress(address, start) : newAddress(start))};
  return {...values, email: email || values.email};
}

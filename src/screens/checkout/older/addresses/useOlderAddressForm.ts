import {useEffect, useState} from 'react';
import {useWatch} from 'react-hook-form';
import {useSelector} from 'react-redux';

import {useAppForm} from '@/components/form/useAppForm';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {COMPANY_CUSTOMER_TYPE, INDIVIDUAL_CUSTOMER_TYPE} from '@/constants/constants';
import {startingValues} from '@/features/addresses/AddressForm/startingValues';
import {useCompanyLookup} from '@/features/addresses/AddressForm/useCompanyLookup';
import {useCountries} from '@/features/addresses/useCountries';
import {useLock} from '@/features/requests/useLock';
import type {CustomerAddress} from '@/models/customer';
import {getAuthInfoState, getCartInfoState} from '@/state/selectors';
import {defaultCountry} from '@/utils/defaultCountry';
import {internationalNumber, INVALID_PHONE_NUMBER} from '@/utils/internationalNumber';
import {replaceDiacritics} from '@/utils/text';

import {sharedZipCode} from './sharedZipCode';

export interface OlderAddressFormOptions {
  /** The selected address. */
  selectedAddress: CustomerAddress | undefined;
  /** Edits that address. Otherwise the form starts empty. */
  isEditing: boolean;
  onConfirm: (address: CustomerAddress) => void;
  onClose: () => void;
}

/** State of the address form. It doesn't post the address: its caller does. */
export function useOlderAddressForm({
  selectedAddress,
  isEditing,
  onConfirm,
  onClose,
}: OlderAddressFormOptions) {
  const addMessage = useAddMessage();
  const runAlone = useLock();
  const customer = useSelector(getAuthInfoState)?.customer;
  const email = useSelector(getCartInfoState).cart?.email;
  // The list is only loaded where deliveries abroad are on. Otherwise Romania is the only country.
  const countries = useCountries({isEnabled: false}).countries ?? [defaultCountry];
  const [savesAddress, setSavesAddress] = useState(false);

  const [defaultValues] = useState(() => {
    const values = startingValues({
      // As a person's: here the prefix stands in front of a company's phone number too.
      address: isEditing ? {...selectedAddress, customer_type: INDIVIDUAL_CUSTOMER_TYPE} : undefined,
      addressee: {first_name: customer?.first_name, last_name: customer?.last_name},
      email,
      fromBilling: false,
      fromAbroad: true,
      withRo: true,
      countries,
    });
    return {
      ...values,
      customer_type: (isEditing && selectedAddress?.customer_type) || INDIVIDUAL_CUSTOMER_TYPE,
      // The field rules don't accept diacritics.
      first_name: replaceDiacritics(values.first_name ?? ''),
      last_name: replaceDiacritics(values.last_name ?? ''),
    };
  });
  const form = useAppForm<CustomerAddress>({defaultValues});
  const [customerType, countryCode] = useWatch({
    control: form.control,
    name: ['customer_type', 'country_code'],
  });
  const isCompany = customerType === COMPANY_CUSTOMER_TYPE;
  const isInOwnCountry = countryCode === defaultValues.country_code;
  const {resetField} = form;
  useEffect(() => {
    // The choice of another country has emptied the phone number.
    if (isInOwnCountry) {
      resetField('telephone');
    }
  }, [isInOwnCountry, resetField]);
  const {locks, ...lookup} = useCompanyLookup(form, {isUserLoggedIn: true});

  const submit = (values: CustomerAddress) => {
    const telephone = internationalNumber(values.telephone ?? '', values.country_code);
    if (!telephone) {
      addMessage(INVALID_PHONE_NUMBER);
      return;
    }
    onConfirm({
      ...(isEditing && selectedAddress),
      ...values,
      id: (isEditing && selectedAddress?.id) || null,
      telephone,
      same_as_shipping: false,
      saveAddress: savesAddress,
      zip_code: values.zip_code || sharedZipCode(values, selectedAddress),
    });
    onClose();
  };

  return {
    form,
    countries,
    // Unlike the other fields, the county isn't locked by the company lookup.
    lookup: {...lookup, locks: {...locks, region: false}},
    withRo: true,
    isNew: !isEditing,
    isCompany,
    isDomestic: countryCode === defaultCountry.code,
    isUserLoggedIn: customer !== undefined,
    savesAddress,
    toggleSavesAddress: () => setSavesAddress(!savesAddress),
    submit: () =>
      runAlone(async () => {
        if (isCompany) {
          // The lookup runs on blur, and the button can be pressed before that.
          await lookup.lookUp();
        }
        await form.handleSubmit(submit)();
      }),
  };
}

import {useWatch} from 'react-hook-form';
import {useSelector} from 'react-redux';

import {useAppForm} from '@/components/form/useAppForm';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {COMPANY_CUSTOMER_TYPE} from '@/constants/constants';
import {useLock} from '@/features/requests/useLock';
import {isStaff} from '@/features/session/staff';
import type {Country} from '@/models/content';
import type {CustomerAddress} from '@/models/customer';
import {getAuthInfoState, getCartInfoState, getConsultantModeCustomer} from '@/state/selectors';
import {defaultCountry} from '@/utils/defaultCountry';
import {internationalNumber, INVALID_PHONE_NUMBER} from '@/utils/internationalNumber';

import {startingValues} from './startingValues';
import {useCompanyLookup} from './useCompanyLookup';
import {type HandOverOptions, useSubmitAddress} from './useSubmitAddress';

export interface AddressFormOptions extends HandOverOptions {
  /** The address is for the invoice. */
  fromBilling?: boolean;
  /** Allows other countries. For a delivery abroad, Romania is excluded. */
  fromAbroad?: boolean;
  /** Codes of the selectable counties; by default all. */
  filterRegions?: string[];
}

/** State, visible fields and submission of the address form. */
export function useAddressForm(options: AddressFormOptions, countries: readonly Country[]) {
  const {selectedAddress, fromBilling = false, fromAbroad = false, filterRegions, onConfirm} = options;
  const addMessage = useAddMessage();
  const runAlone = useLock();
  const customer = useSelector(getAuthInfoState)?.customer;
  const client = useSelector(getConsultantModeCustomer);
  const cartEmail = useSelector(getCartInfoState).cart?.email;
  const isInCheckout = onConfirm !== undefined;
  const isForClient = isInCheckout && isStaff(customer);
  const withRo = !isInCheckout || fromBilling;

  const form = useAppForm<CustomerAddress>({
    defaultValues: startingValues({
      address: selectedAddress ?? undefined,
      addressee: isForClient ? {telephone: client?.phone} : (customer ?? {}),
      // The cart can still have the previous client's.
      email: isForClient ? client?.email : cartEmail,
      fromBilling,
      fromAbroad,
      withRo,
      countries,
    }),
  });
  const [customerType, countryCode] = useWatch({
    control: form.control,
    name: ['customer_type', 'country_code'],
  });
  const isCompany = customerType === COMPANY_CUSTOMER_TYPE;
  const hasAbroadFields = fromAbroad && !isCompany;

  const lookup = useCompanyLookup(form, {isUserLoggedIn: Boolean(customer), filterRegions});
  const handOver = useSubmitAddress(options);

  const submit = async (values: CustomerAddress) => {
    const country_code = values.country_code || defaultCountry.code;
    const typedPhone = values.telephone ?? '';
    const telephone = fromAbroad && !fromBilling ? internationalNumber(typedPhone, country_code) : typedPhone;
    if (telephone === undefined) {
      addMessage(INVALID_PHONE_NUMBER);
      return;
    }
    await handOver.handOver({...values, telephone, country_code, same_as_shipping: false});
  };

  return {
    ...handOver,
    form,
    lookup,
    countries,
    fromBilling,
    fromAbroad,
    withRo,
    filterRegions,
    isNew: !selectedAddress,
    isInCheckout,
    isUserLoggedIn: customer !== undefined,
    isForClient,
    isCompany,
    hasAbroadFields,
    isDomestic: !hasAbroadFields || countryCode === defaultCountry.code,
    submit: () =>
      runAlone(async () => {
        if (isCompany) {
          // The button can be pressed while the fiscal code still has the focus, before its lookup has started.
          await lookup.lookUp();
        }
        await form.handleSubmit(submit)();
      }),
  };
}

export type AddressFormState = ReturnType<typeof useAddressForm>;

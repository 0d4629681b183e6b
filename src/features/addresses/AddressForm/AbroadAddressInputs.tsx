/*
 * Puts together the inputs of an address that may lie abroad, with the form's state deciding which
 * of them appear.
 */
import {AbroadPlaceFields} from './AbroadPlaceFields';
import {CountryField} from './CountryField';
import {CountryPhoneField} from './CountryPhoneField';
import type {AddressFormState} from './useAddressForm';

/**
 * Emptied when the country changes; the phone number is included because its prefix belongs to the
 * country.
 */
const OF_ANOTHER_COUNTRY = ['telephone', 'region', 'city', 'street', 'zip_code'] as const;

/** Country and phone number; for other countries than Romania also the place. */
export const AbroadAddressInputs = ({state}: {state: AddressFormState}) => (
  <>
    <CountryField state={state} emptied={OF_ANOTHER_COUNTRY} />
    {!state.fromBilling && <CountryPhoneField state={state} />}
    {!state.isDomestic && <AbroadPlaceFields state={state} />}
  </>
);

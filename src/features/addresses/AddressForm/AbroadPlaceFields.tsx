import {AddressField} from './AddressField';
import {abroadRules} from './fieldRules';
import type {AddressFormState} from './useAddressForm';

/** Region, city and so on as free text: the shop has lists for Romania only. */
export const AbroadPlaceFields = ({state}: {state: Pick<AddressFormState, 'form'>}) => (
  <>
    <AddressField
      state={state}
      name="region"
      next="city"
      rules={abroadRules.region}
      labelText="Regiune"
      placeholderText="Selecteaza regiunea"
    />
    <AddressField
      state={state}
      name="city"
      next="street"
      rules={abroadRules.city}
      labelText="Localitate"
      placeholderText="Selecteaza localitatea"
    />
    <AddressField state={state} name="street" rules={abroadRules.street} multiline />
    <AddressField state={state} name="zip_code" rules={abroadRules.zip_code} />
  </>
);

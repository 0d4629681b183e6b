import {AddressField} from './AddressField';
import type {AddressFormState} from './useAddressForm';

/** Who receives the goods or the invoice. */
export function PersonFields({state}: {state: AddressFormState}) {
  const {isUserLoggedIn, isForClient, isCompany} = state;
  // No autofill for consultants: the device would suggest their own name.
  const autofill = isForClient && ({textContentType: 'none', autoComplete: 'off'} as const);
  return (
    <>
      <AddressField state={state} name="first_name" next="last_name" {...autofill} />
      <AddressField
        state={state}
        name="last_name"
        next={isCompany ? 'company_fiscal_code' : 'street'}
        {...autofill}
      />
      {!isUserLoggedIn && <AddressField state={state} name="email" disabled />}
    </>
  );
}

import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';

import {AddressField} from './AddressField';
import {fieldRules} from './fieldRules';
import type {AddressFormState} from './useAddressForm';

interface CompanyFieldsProps {
  state: Pick<AddressFormState, 'form' | 'lookup'>;
  /** Returns true, or the error message for a fiscal code. */
  checkCode?: (code: unknown) => true | string;
}

/** A company's data. Most of it is filled in from the fiscal code. */
export function CompanyFields({
  state,
  checkCode = fieldRules.company_fiscal_code.validate,
}: CompanyFieldsProps) {
  const {locks, isBusy, isRefused, lookUp} = state.lookup;
  const sign = isBusy && <LottieAnimation width={14} height={14} />;
  const fiscalCodeRules = {
    ...fieldRules.company_fiscal_code,
    validate: (code: unknown) => (isRefused(code) ? 'Codul fiscal nu este valid' : checkCode(code)),
  };
  return (
    <>
      <AddressField
        state={state}
        name="company_fiscal_code"
        next="company_bank"
        rules={fiscalCodeRules}
        labelExtraInfo={sign}
        onBlur={() => void lookUp()}
      />
      <AddressField
        state={state}
        name="company"
        next="company_reg_no"
        disabled={locks.company}
        labelExtraInfo={sign}
      />
      <AddressField
        state={state}
        name="company_reg_no"
        next="company_bank"
        disabled={locks.company}
        labelExtraInfo={sign}
      />
      <AddressField state={state} name="company_bank" next="company_iban" />
      <AddressField state={state} name="company_iban" />
    </>
  );
}

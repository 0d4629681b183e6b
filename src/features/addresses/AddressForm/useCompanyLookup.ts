import {useRef, useState} from 'react';
import type {UseFormReturn} from 'react-hook-form';

import type {CustomerAddress} from '@/models/customer';

import {fiscalCodeError} from './fieldRules';
import {readCompany, type RegisteredCompany} from './readCompany';

/** What an address says about its company, beside the fiscal code. */
const COMPANY_DATA = [
  'company',
  'company_reg_no',
  'company_bank',
  'company_iban',
  'region',
  'city',
  'street',
  'zip_code',
] as const;

/** Whether two fiscal codes, each with or without its "RO", are one company's. */
const isSameCode = (one = '', other = '') => one.replace(/\D/g, '') === other.replace(/\D/g, '');

const unlocked = {company: false, region: false, street: false};

/**
 * Fills in a company's data by its fiscal code. Fields that the register has filled are read-only, so that the invoice
 * matches it; the others can be edited.
 */
export function useCompanyLookup(
  form: UseFormReturn<CustomerAddress>,
  {isUserLoggedIn, filterRegions}: {isUserLoggedIn: boolean; filterRegions?: string[]},
) {
  const {getValues, setValue, trigger} = form;
  const [saved] = useState(() => ({...getValues()}));
  const savedCode = saved.company_fiscal_code ?? '';
  const [isBusy, setIsBusy] = useState(false);
  const [locks, setLocks] = useState(savedCode ? unlocked : {company: true, region: true, street: true});
  /** The code that was looked up last, also while its request is pending. */
  const knownCode = useRef(savedCode);
  /** The company that the form was last filled with, by the saved address or by the register. */
  const former = useRef(saved);
  const refusedCode = useRef<string>(undefined);
  const pending = useRef<Promise<void>>(undefined);

  const fill = async (found: RegisteredCompany) => {
    const previousRegion = getValues('region');
    const given: CustomerAddress = found;
    const {company_fiscal_code: formerCode} = former.current;
    const isAnother = Boolean(formerCode) && !isSameCode(formerCode, found.company_fiscal_code);
    COMPANY_DATA.forEach(name => {
      // What was typed since then is about the new company.
      const isFormer = isAnother && getValues(name) === former.current[name];
      if (given[name] || (isFormer && getValues(name))) {
        setValue(name, given[name] ?? '');
      }
    });
    if (getValues('region') !== previousRegion && !found.city) {
      setValue('city', '');
    }
    setValue('company_fiscal_code', found.company_fiscal_code);
    knownCode.current = found.company_fiscal_code ?? '';
    former.current = {...getValues()};
    form.clearErrors();
    const isStreetGood = Boolean(found.street) && (await trigger('street'));
    setLocks(now => ({
      company: now.company && Boolean(found.company),
      region: now.region && Boolean(found.region),
      street: now.street && isStreetGood,
    }));
  };

  const ask = async (code: string) => {
    setIsBusy(true);
    const found = await readCompany(code, filterRegions).catch(() => undefined);
    if (knownCode.current !== code) {
      // Another code has been looked up since.
      return;
    }
    setIsBusy(false);
    if (getValues('company_fiscal_code') !== code) {
      // The shopper is typing another one.
      knownCode.current = '';
    } else if (found) {
      await fill(found);
    } else if (found === null) {
      refusedCode.current = code;
      await trigger('company_fiscal_code');
    } else {
      setLocks(unlocked);
    }
  };

  return {
    locks,
    isBusy,
    isRefused: (code: unknown) => code !== '' && code === refusedCode.current,
    /** Does nothing for a code that has already been looked up. Resolves when the data has been filled in. */
    lookUp: async () => {
      const code = getValues('company_fiscal_code') ?? '';
      if (!isUserLoggedIn) {
        // The endpoint requires a signed-in customer.
        setLocks(unlocked);
      } else if (code && code !== knownCode.current && !fiscalCodeError(code)) {
        knownCode.current = code;
        pending.current = ask(code);
      }
      await pending.current;
    },
  };
}

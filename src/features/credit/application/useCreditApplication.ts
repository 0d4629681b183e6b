import {useEffect, useEffectEvent, useState} from 'react';

import {PaymentMethodsEnum} from '@/constants/payments';
import type {Num} from '@/models/common';
import type {CheckoutPaymentMethod, FintaraInstalmentOption, PaymentMethodData} from '@/models/payments';

import {creditRates, incomeError, type Occupation, socialNumberError, USUAL_MIN_INCOME} from './creditRules';

type Application = {
  income: string;
  occupation: string;
  social_number: string;
  installment_no: number;
  installment_value: Num;
};
type EarlierChoice = Pick<PaymentMethodData, 'payment_code' | 'form_data'> | null | undefined;

export interface CreditApplicationInput {
  method: CheckoutPaymentMethod;
  /** Initial values; empty after a choice of another payment method. */
  earlier: EarlierChoice;
  /** Selected initially. */
  firstRate: FintaraInstalmentOption | undefined;
  /** Called on each change: with the application when it is complete, otherwise with undefined. */
  onChange: (application: PaymentMethodData | undefined) => void;
}

const applicationIn = (choice: EarlierChoice): Partial<Application> =>
  choice?.payment_code === PaymentMethodsEnum.fintara ? {...choice.form_data} : {};

/** The state of a credit application: the applicant's data and the instalment plan. */
export function useCreditApplication({method, earlier, firstRate, onChange}: CreditApplicationInput) {
  const {occupations = [], age_interval: ageInterval} = method.options ?? {};
  const [filled] = useState(() => applicationIn(earlier));
  const [income, setIncome] = useState(String(filled.income ?? ''));
  const [socialNumber, setSocialNumber] = useState(filled.social_number ?? '');
  const [chosenRate, setChosenRate] = useState(firstRate);
  const [occupationName, setOccupationName] = useState(filled.occupation);
  /** A field shows its error after its first blur. */
  const [visited, setVisited] = useState({income: income !== '', socialNumber: socialNumber !== ''});

  const occupation: Occupation | undefined = occupationName
    ? (occupations.find(offered => offered.occupation === occupationName) ?? {
        occupation: occupationName,
        min_income: USUAL_MIN_INCOME,
      })
    : undefined;
  // A term may be offered twice: with and without the promotion.
  const ofTerm = creditRates(method).filter(
    ({installment_no}) => installment_no === chosenRate?.installment_no,
  );
  const rate = ofTerm.find(({is_promo}) => is_promo === chosenRate?.is_promo) ?? ofTerm[0] ?? firstRate;
  const errors = {
    income: incomeError(income, occupation ? occupation.min_income : USUAL_MIN_INCOME),
    socialNumber: socialNumberError(socialNumber, ageInterval),
  };

  const isComplete = !errors.income && !errors.socialNumber && Boolean(occupation?.min_income);
  const application: Application | undefined = isComplete
    ? {
        income,
        occupation: occupation!.occupation,
        social_number: socialNumber,
        installment_no: rate?.installment_no ?? 0,
        installment_value: rate?.installment_value ?? 0,
      }
    : undefined;
  const content = application && JSON.stringify(application);
  const report = useEffectEvent(() =>
    onChange(application && {payment_code: PaymentMethodsEnum.fintara, form_data: application}),
  );
  useEffect(() => report(), [content]);

  const field = (name: keyof typeof visited, value: string, change: (text: string) => void) => ({
    value,
    onChange: (text: string) => {
      change(text);
      setVisited({...visited, [name]: true});
    },
    onBlur: () => setVisited({...visited, [name]: true}),
    error: visited[name] ? errors[name] : undefined,
  });

  return {
    occupations,
    occupation,
    chooseOccupation: setOccupationName,
    rate,
    chooseRate: setChosenRate,
    income: field('income', income, setIncome),
    socialNumber: field('socialNumber', socialNumber, setSocialNumber),
  };
}

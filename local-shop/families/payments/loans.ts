/*
 * Works out instalments for the two kinds of loan, in bani, and turns them into lei only in the
 * answer. The payment methods and simulateLoans share the same rates and least amounts, so a
 * change here affects both.
 */
import type {
  FintaraInstalmentOption,
  LoanSimulationOffers,
  OneyInstalmentOption,
  OneyPlan,
} from '../../../src/models/payments';
import {share, toLei, type Bani} from '../../world/money';

const YEARLY_INTEREST = 0.18;
const PROMO_MONTHS = 12;

const CREDIT_MONTHS = [6, PROMO_MONTHS, 24, 36];
export const LEAST_CREDIT: Bani = 500_00;
export const LEAST_ONEY: Bani = 150_00;

/** Equal monthly rates; those of the promotion are free of interest. */
export function creditRates(amount: Bani): FintaraInstalmentOption[] {
  // For 120000 bani, 12 months give 10000 each. Over 6 months the annuity formula at 1.5% a month
  // gives about 21063.03, rounded up to 21064, so the rates never add up to less than the debt.
  return CREDIT_MONTHS.map(months => {
    const interest = YEARLY_INTEREST / 12;
    const isPromo = months === PROMO_MONTHS;
    const rate = isPromo ? amount / months : (amount * interest) / (1 - (1 + interest) ** -months);
    return {installment_no: months, installment_value: toLei(Math.ceil(rate)), is_promo: isPromo};
  });
}

/** The first part is paid on the day of purchase. */
function oneyOption(amount: Bani, parts: 3 | 4): OneyInstalmentOption {
  // Four parts cost 1.5% more, three cost nothing: 20000 bani in four parts become 20300, or 5075
  // each.
  const cost = parts === 4 ? Math.round(amount * 0.015) : 0;
  const values = share(amount + cost, Array(parts).fill(1));
  return {
    installments_no: parts,
    loan_simulation: {
      credit_amount: toLei(amount),
      credit_cost: toLei(cost),
      installments: values.map((value, index) => ({
        installment_no: index + 1,
        installment_value: toLei(value),
      })),
    },
  };
}

export const oneyPlans = (amount: Bani): OneyPlan[] => [
  {...oneyOption(amount, 3), code: 'oney_3x', label: '3X ONEY'},
  {...oneyOption(amount, 4), code: 'oney_4x', label: '4X ONEY'},
];

/**
 * The least amounts are inclusive; below them the list is empty rather than absent.
 */
export function simulateLoans(amount: Bani): LoanSimulationOffers {
  return {
    fintara: amount >= LEAST_CREDIT ? creditRates(amount) : [],
    oney_facilypay: amount >= LEAST_ONEY ? [oneyOption(amount, 3), oneyOption(amount, 4)] : [],
  };
}

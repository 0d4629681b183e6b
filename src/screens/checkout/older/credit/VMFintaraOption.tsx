import {CreditApplication} from '@/features/credit/application/CreditApplication';
import {creditRates} from '@/features/credit/application/creditRules';
import {t} from '@/i18n';
import type {CheckoutPaymentMethod, FintaraInstalmentOption, PaymentMethodData} from '@/models/payments';
import {ModalNames} from '@/navigation/sheetNames';

import {CreditLabel} from './CreditLabel';

interface VMFintaraOptionProps {
  paymentMethod: CheckoutPaymentMethod;
  /** The present choice. */
  currentFintara?: PaymentMethodData | null;
  /** Called with the complete application, or with undefined while something is missing. */
  onChange: (application: PaymentMethodData | undefined) => void;
}

/** The application for a credit in the older checkout. */
export function VMFintaraOption({paymentMethod, currentFintara, onChange}: VMFintaraOptionProps) {
  const held = (currentFintara?.form_data ?? {}) as Partial<FintaraInstalmentOption>;
  const rates = creditRates(paymentMethod);
  // A term may be offered twice: with and without the promotion.
  const ofTerm = rates.filter(({installment_no}) => installment_no === held.installment_no);
  return (
    <CreditApplication
      method={paymentMethod}
      earlier={currentFintara}
      firstRate={
        ofTerm.find(({installment_value}) => installment_value === held.installment_value) ??
        ofTerm[0] ??
        rates[0]
      }
      promoLabel={t('product:funding:fintara:promo').toUpperCase()}
      sheetName={ModalNames.ProffesionalStatusSheetContent}
      onChange={onChange}
    >
      <CreditLabel method={paymentMethod} />
    </CreditApplication>
  );
}

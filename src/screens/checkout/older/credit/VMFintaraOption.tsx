import {CreditApplication} from '@/features/credit/application/CreditApplication';
import {creditRates} from '@/features/credit/application/creditRules';
import {t} from '@/i18n';
import type {CheckoutPaymentMethod, PaymentMethodData} from '@/models/payments';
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
  const heldRate = (currentFintara?.form_data as {installment_no?: number} | undefined)?.installment_no;
  const rates = creditRates(paymentMethod);
  return (
    <CreditApplication
      method={paymentMethod}
      earlier={currentFintara}
      firstRate={rates.find(({installment_no}) => installment_no === heldRate) ?? rates[0]}
      promoLabel={t('product:funding:fintara:promo').toUpperCase()}
      sheetName={ModalNames.ProffesionalStatusSheetContent}
      onChange={onChange}
    >
      <CreditLabel method={paymentMethod} />
    </CreditApplication>
  );
}

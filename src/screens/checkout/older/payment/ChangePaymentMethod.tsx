import {t} from '@/i18n';
import type {PaymentMethodData} from '@/models/payments';

import {SheetFrame} from '../SheetFrame';
import {usePayment} from './usePayment';
import {VMOrderPaymentMethods} from './VMOrderPaymentMethods';

interface ChangePaymentMethodProps {
  onApplyChange: (payment: PaymentMethodData) => void;
  onClose: () => void;
}

export function ChangePaymentMethod({onApplyChange, onClose}: ChangePaymentMethodProps) {
  const choice = usePayment();
  const {payment, isComplete} = choice;
  return (
    <SheetFrame
      title={t('basket:checkout:paymentMethods:change')}
      canModify={isComplete}
      onModify={() => payment && onApplyChange(payment)}
      onClose={onClose}
    >
      <VMOrderPaymentMethods choice={choice} />
    </SheetFrame>
  );
}

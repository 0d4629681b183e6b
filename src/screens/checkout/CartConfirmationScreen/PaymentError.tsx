import {Icons} from '@/brands/Icons';
import {t} from '@/i18n';
import {Text} from '@/theme/Text';

/** Shown when the payment page reports a failure. */
export const PaymentError = () => (
  <>
    <Icons.ErrorIcon />
    <Text variant="title" accessibilityRole="header">
      {t('basket:paymentFailed')}
    </Text>
  </>
);

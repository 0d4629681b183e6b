import {Icons} from '@/brands/Icons';
import {t} from '@/i18n';
import {Text} from '@/theme/Text';

/** A payment page has said that nothing was paid. */
export const PaymentError = () => (
  <>
    <Icons.ErrorIcon />
    <Text variant="title" accessibilityRole="header">
      {t('basket:paymentFailed')}
    </Text>
  </>
);

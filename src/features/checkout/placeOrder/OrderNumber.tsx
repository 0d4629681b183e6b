import {t} from '@/i18n';
import {Text} from '@/theme/Text';

/** The line with the order's number. */
export const OrderNumber = ({children}: {children: string}) => (
  <Text variant="lead" selectable testID="Order/Number" style={{textAlign: 'center'}}>
    {t('basket:checkout:confirmationSubtitleOrderNumber')}: <Text variant="heading">{children}</Text>
  </Text>
);

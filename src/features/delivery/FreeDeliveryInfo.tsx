import {Text} from '@/theme/Text';

import {DeliveryNotice} from './DeliveryNotice';

export const FreeDeliveryInfo = () => (
  <DeliveryNotice>
    <Text variant="body" tone="success">
      Felicitari! Beneficiezi de transport gratuit datorita comenzilor tale recente.
    </Text>
  </DeliveryNotice>
);

import {t} from '@/i18n';
import type {Cart} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';

import {SheetFrame} from '../SheetFrame';
import {DeliveryMethods} from './DeliveryMethods';
import {deliveryOfCart} from './olderDelivery';
import {useDelivery} from './useDelivery';

interface ChangeDeliveryMethodProps {
  cart: Cart;
  onApplyChange: (address: CustomerAddress) => void;
  onClose: () => void;
}

export function ChangeDeliveryMethod({cart, onApplyChange, onClose}: ChangeDeliveryMethodProps) {
  const delivery = useDelivery(deliveryOfCart(cart));
  const {record} = delivery;
  return (
    <SheetFrame
      title={t('basket:checkout:changeDeliveryMethod')}
      canModify={record !== undefined}
      onModify={() => record && onApplyChange(record)}
      onClose={onClose}
    >
      <DeliveryMethods delivery={delivery} />
    </SheetFrame>
  );
}

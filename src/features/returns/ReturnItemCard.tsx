import type {ReactNode} from 'react';

import {CardInfo} from '@/components/CardInfo/CardInfo';
import {t} from '@/i18n';
import type {ReturnEligibleItem} from '@/models/orders';

interface ReturnItemCardProps {
  item: ReturnEligibleItem;
  /** Below the product. */
  children?: ReactNode;
}

/** A bought product that can be returned. */
export function ReturnItemCard({item, children}: ReturnItemCardProps) {
  const {
    order_id,
    invoice_id,
    quantity,
    quantity_returned: returned,
    title,
    sku,
    image,
    resealed_code,
  } = item;
  const rows = [
    {label: t('myAccount:returnProducts:orderId'), info: order_id},
    {label: 'Nr. factura:', info: invoice_id},
    {label: 'Cant. disponibila:', info: quantity},
    {label: 'Cant. deja returnata:', info: returned},
  ];
  return (
    <CardInfo
      details={rows.filter(({info}) => Boolean(info))}
      product={{name: title, code: sku, image, resealedCode: resealed_code}}
    >
      {children}
    </CardInfo>
  );
}

import {t} from '@/i18n';
import type {SellerAmount} from '@/models/cart';

import {CostRow} from './CostRow';

/** What the transport costs. Without a charge it is free. */
export const ShippingRows = ({charges}: {charges: Pick<SellerAmount, 'name' | 'value'>[] | undefined}) =>
  charges?.length ? (
    charges.map(({name, value}, position) => <CostRow key={position} label={name} amount={value} />)
  ) : (
    <CostRow
      isText
      label={t('basket:checkout:costTransport')}
      amount={t('basket:checkout:freeShipping')}
      tone="success"
    />
  );

import {useSelector} from 'react-redux';

import {t} from '@/i18n';
import {getCartInfoState} from '@/state/selectors';
import {formatPriceText} from '@/utils/prices';

import {CostRow} from './CostRow';
import {paymentFee} from './paymentFee';
import {ShippingRows} from './ShippingRows';

/** The charges that make up the cart's total. */
export function SummaryRows({minus = '-'}) {
  const {cart} = useSelector(getCartInfoState);
  const deposit = cart?.sgr_taxes?.total;
  const fee = paymentFee(cart);
  const discount = cart?.discount_value ?? 0;
  return (
    <>
      <CostRow label={t('basket:checkout:costProducts')} amount={cart?.sub_total} />
      <ShippingRows charges={cart?.shipping_taxes} />
      {deposit && deposit.total > 0 && <CostRow label={deposit.name} amount={deposit.total} />}
      {fee > 0 && <CostRow label={t('basket:checkout:paymentTax')} amount={fee} />}
      {discount > 0 && (
        <CostRow
          isText
          label={t('basket:checkout:voucher')}
          amount={`${minus}${formatPriceText(discount)}`}
          tone="error"
        />
      )}
    </>
  );
}

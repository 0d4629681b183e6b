import {CostRow} from '@/features/cart/totals/CostRow';
import {t} from '@/i18n';
import {formatPriceText} from '@/utils/prices';

/** What the order's or a seller's products cost less. */
export const DiscountRow = ({amount}: {amount: number | undefined}) =>
  amount ? (
    <CostRow
      isText
      label={t('myAccount:myOrders:orderDetails:voucher')}
      amount={amount > 0 ? `- ${formatPriceText(amount)}` : formatPriceText(amount)}
    />
  ) : null;

export const countText = (products: number) => `${products} ${products === 1 ? 'produs' : 'produse'}`;

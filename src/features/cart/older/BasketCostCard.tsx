import {StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';

import {CardFrame} from '@/components/Card/CardFrame';
import {t} from '@/i18n';
import {getCartInfoState} from '@/state/selectors';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {CartSubTotal} from '../totals/CartSubTotal';
import {CostRow} from '../totals/CostRow';

/** What one seller's part of the cart costs. Where charges are combined, only its goods have a price of their own. */
export function BasketCostCard({sellerId}: {sellerId: number}) {
  const {cart} = useSelector(getCartInfoState);
  return cart?.mktp_combined_taxes ? (
    <CardFrame style={styles.card}>
      <CostRow label={t('basket:checkout:subtotal')} amount={cart.sub_totals?.[sellerId]} />
    </CardFrame>
  ) : (
    <CartSubTotal sellerId={sellerId} />
  );
}

const styles = StyleSheet.create({card: {marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE}});

import {StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';

import {CardFrame} from '@/components/Card/CardFrame';
import {t} from '@/i18n';
import {getCartInfoState} from '@/state/selectors';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {CartSubTotal} from '../totals/CartSubTotal';
import {CostRow} from '../totals/CostRow';

/** The costs of one seller's goods. Where charges of all sellers are combined, only the subtotal is shown. */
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

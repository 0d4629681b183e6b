/*
 * Shows an order's number, date and status, and below them its products, which are requested
 * separately for each order. The card's head is therefore visible while its products still load or
 * when their request fails. What the parent passes besides the order, onTick and onSent, goes
 * through unchanged to the product rows.
 */
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {CardRows} from '@/components/CardInfo/CardRows';
import {generateOrderStatusStyle} from '@/components/labels/orderStatus';
import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {VMButton} from '@/components/VMButton/VMButton';
import {useRequest} from '@/features/requests/useRequest';
import {t} from '@/i18n';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatDate} from '@/utils/formatDate';

import {loadOrderItems, orderItemsKey} from './claimRequests';
import {ProductItem, type ProductItemProps} from './ProductItem';

/** An order with the products of which the price difference can be claimed. */
export function OrderDetails({order, ...claims}: Omit<ProductItemProps, 'product'>) {
  const {isDark} = useTheme();
  // order_increment_id is preferred, and with || an empty text falls back to increment_id just as
  // a missing one does. A missing or empty status hides its row.
  const {order_increment_id, increment_id, created_at, status} = order;
  return (
    <CardFrame>
      <CardRows
        details={[
          {label: t('myAccount:twoXDifference:order'), info: order_increment_id || increment_id},
          {label: t('myAccount:twoXDifference:date'), info: formatDate(created_at)},
          {
            label: t('myAccount:twoXDifference:orderStatus'),
            info: status,
            infoStyle: {color: generateOrderStatusStyle(status ?? '', isDark)},
            isHidden: !status,
          },
        ]}
        style={styles.part}
      />
      <Products order={order} {...claims} />
    </CardFrame>
  );
}

/**
 * A component of its own, so that the request's state belongs to one order and a change in it
 * doesn't render the head again.
 */
function Products(props: Omit<ProductItemProps, 'product'>) {
  const {roles} = useTheme();
  const {order} = props;
  // The key holds the order's source and id, so two orders with the same id from different sources
  // don't share an answer.
  const {data, isLoading, hasFailed, reload} = useRequest(orderItemsKey(order), () => loadOrderItems(order));
  if (data?.length) {
    return data.map(product => <ProductItem key={product.id} product={product} {...props} />);
  }
  // Reached without products to show: data is either undefined or an empty array. An empty array
  // is truthy, so the last line below tells an order without eligible products from one that is
  // still loading or has failed.
  return (
    <View style={[styles.part, styles.notice, {borderTopColor: roles.innerDivider}]}>
      {isLoading && <LottieAnimation />}
      {hasFailed && (
        <>
          <Text variant="body">Nu am putut prelua produsele comenzii.</Text>
          <VMButton
            look="outlined"
            size="medium"
            label={`Reincearca pentru comanda ${order.increment_id}`}
            accessabilityLabel="Claims/RetryProducts"
            onPress={() => void reload()}
          >
            {t('misc:retry')}
          </VMButton>
        </>
      )}
      {data && <Text variant="body">Nu exista produse eligibile pe aceasta comanda.</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  part: {paddingVertical: DEFAULT_SIZE, paddingHorizontal: SMALL_SIZE},
  notice: {alignItems: 'center', gap: DEFAULT_SIZE, borderTopWidth: 1},
});

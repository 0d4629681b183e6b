import dayjs from 'dayjs';
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {generateOrderStatusStyle} from '@/components/labels/orderStatus';
import {useOnReturn} from '@/components/Screen/useOnReturn';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {VMSlider} from '@/components/VMSlider/VMSlider';
import {loadOrdersPage, ordersKey} from '@/features/orders/orderRequests';
import {useRequest} from '@/features/requests/useRequest';
import {t} from '@/i18n';
import type {Order} from '@/models/orders';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {displayLocalCurrencyName} from '@/utils/prices';

import {activeOrdersOf} from './ordersUnderWay';

/** The orders that are on their way. Nothing while there are none, or while they aren't known. */
export function ActiveOrders() {
  const {data, answeredAt, reload} = useRequest(
    [...ordersKey('online'), 'newest'],
    async () => (await loadOrdersPage(1)).items,
  );
  useOnReturn(() => void reload());
  const orders = activeOrdersOf(data ?? [], dayjs(answeredAt));

  return orders.length > 0 ? (
    <View testID="Account/ActiveOrders">
      <Text variant="heading" accessibilityRole="header" style={styles.title}>
        {t('myAccount:activeOrders')}{' '}
        <Text variant="body">
          {orders.length === 1
            ? t('myAccount:singleOrder')
            : t('myAccount:numberOfOrders', {numberOfOrders: orders.length})}
        </Text>
      </Text>
      <VMSlider
        data={orders}
        header={false}
        noPadding
        disableScrollOnMinItems={false}
        withProgressIndicator={orders.length > 1}
        keyExtractor={(_, position) => String(position)}
        render={({item}) => <ActiveOrder order={item} />}
      />
    </View>
  ) : null;
}

function ActiveOrder({order}: {order: Order}) {
  const {colors, isDark, roles} = useTheme();
  const {width} = useWindowDimensions();
  const navigation = useAppNavigation();
  const {id, increment_id, grand_total, status} = order;
  return (
    <CardFrame style={[styles.card, {width: width - 2 * DEFAULT_SIZE}]}>
      <View style={styles.facts}>
        <View style={styles.order}>
          <Text variant="label">{increment_id}</Text>
          <Text variant="body">
            {grand_total} {displayLocalCurrencyName(grand_total)}
          </Text>
        </View>
        <Text variant="label" style={{color: generateOrderStatusStyle(status, isDark)}}>
          {status}
        </Text>
      </View>
      <Touchable
        ignoresDoubleTap
        label={`Detalii comanda ${increment_id}`}
        style={[styles.link, {borderTopColor: roles.innerDivider}]}
        onPress={() => navigation.navigate(ScreenRoutes.OrderDetailsScreen, {orderId: id})}
      >
        <Text variant="label" tone="primary">
          {t('myAccount:myOrders:orderDetails:title')}
        </Text>
        <VMIconFont name="arrow-right" size={18} color={colors.primaryColor} />
      </Touchable>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  title: {marginHorizontal: DEFAULT_SIZE, marginBottom: 10},
  card: {marginHorizontal: DEFAULT_SIZE},
  facts: {flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SIZE, padding: DEFAULT_SIZE},
  order: {flex: 1},
  link: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: DEFAULT_SIZE,
    borderTopWidth: 1,
  },
});

import type {ComponentProps} from 'react';
import {StyleSheet, useWindowDimensions} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useOnReturn} from '@/components/Screen/useOnReturn';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {PagedList} from '@/features/requests/PagedList';
import {t} from '@/i18n';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';

type OrdersListProps<Item> = Pick<ComponentProps<typeof PagedList<Item>>, 'list' | 'keyOf' | 'renderItem'>;

/** The cards of orders or purchases. */
export function OrdersList<Item>({list, ...cards}: OrdersListProps<Item>) {
  const {bottom} = useSafeAreaInsets();
  useOnReturn(() => {
    if (!list.items?.length) {
      list.refresh();
    }
  });

  return (
    <PagedList
      {...cards}
      list={list}
      moreLabel={t('myAccount:myOrders:orderDetails:loadMore')}
      skeleton={<SkeletonOrders />}
      empty={<VMEmptyListView title={t('myAccount:myOrders:emptyOrders')} />}
      contentContainerStyle={[styles.list, {paddingBottom: bottom + MEDIUM_SIZE}]}
    />
  );
}

function SkeletonOrders() {
  const card = {width: useWindowDimensions().width - 2 * DEFAULT_SIZE, height: 200, marginBottom: 10};
  return <SkeletonContent isLoading layout={[card, card, card, card]} />;
}

const styles = StyleSheet.create({list: {flexGrow: 1, gap: DEFAULT_SIZE}});

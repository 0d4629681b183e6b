/*
 * Draws a paged list of cards with what both repair tabs share: a title as header, a skeleton, a
 * failure text and a card for the empty case. The caller owns the paged request and passes it as
 * `list`, together with the way to draw an item. The list can be pulled to refresh.
 */
import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useOnReturn} from '@/components/Screen/useOnReturn';
import {VMWarningCard} from '@/components/VMWarningCard/VMWarningCard';
import {PagedList} from '@/features/requests/PagedList';
import {SkeletonReturnProducts} from '@/features/returns/SkeletonReturnProducts';
import {t} from '@/i18n';
import type {Id} from '@/models/common';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/**
 * The types of `list` and `renderItem` are taken from `PagedList`, so the two components cannot
 * drift apart.
 */
interface MyServiceListProps<Item> extends Pick<
  ComponentProps<typeof PagedList<Item>>,
  'list' | 'renderItem'
> {
  title: string;
  emptyMessage: string;
}

/** The cards of one tab, below its title. */
export function MyServiceList<Item extends {id: Id}>({
  list,
  renderItem,
  title,
  emptyMessage,
}: MyServiceListProps<Item>) {
  const {bottom} = useSafeAreaInsets();
  // Refreshes only a list that already has items. While `items` is undefined or empty, a return to
  // the screen starts nothing here.
  useOnReturn(() => {
    if (list.items?.length) {
      list.refresh();
    }
  });
  return (
    <PagedList
      canBePulled
      list={list}
      keyOf={({id}) => String(id)}
      renderItem={renderItem}
      header={
        <Text variant="title" accessibilityRole="header">
          {title}
        </Text>
      }
      skeleton={<SkeletonReturnProducts />}
      failureMessage={t('misc:tryLater')}
      empty={
        <VMWarningCard
          showIcon={false}
          message={emptyMessage}
          style={styles.nothing}
          textStyle={styles.nothingText}
        />
      }
      contentContainerStyle={[styles.list, {paddingBottom: bottom + MEDIUM_SIZE}]}
    />
  );
}

const styles = StyleSheet.create({
  list: {gap: DEFAULT_SIZE},
  nothing: {marginTop: 0, marginHorizontal: 0},
  nothingText: {textAlign: 'center'},
});

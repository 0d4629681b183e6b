import type {ReactElement} from 'react';
import {FlatList, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMLoadMoreBtn} from '@/components/VMLoadMoreBtn/VMLoadMoreBtn';
import {t} from '@/i18n';
import {RefreshControl} from '@/platform/refreshControl';
import {SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {useNearEnd} from './useNearEnd';
import type {usePagedRequest} from './usePagedRequest';

interface PagedListProps<Item> {
  /** What `usePagedRequest` gives. */
  list: Omit<ReturnType<typeof usePagedRequest<Item>>, 'extra'>;
  keyOf: (item: Item) => string;
  renderItem: (item: Item) => ReactElement;
  header?: ReactElement | null;
  /** Shown while the first page is loading. */
  skeleton: ReactElement;
  /** Shown when there is nothing in the list. */
  empty?: ReactElement | null;
  canBePulled?: boolean;
  /** The text of a button that loads the next page. Without it the page is loaded when the end comes near. */
  moreLabel?: string;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * A list that loads page by page, with a way on from each failure. For one that changes while another screen is open:
 * `useOnReturn(list.refresh)`.
 */
export function PagedList<Item>({
  list,
  keyOf,
  renderItem,
  header,
  skeleton,
  empty,
  canBePulled = false,
  moreLabel,
  contentContainerStyle,
}: PagedListProps<Item>) {
  const {colors} = useTheme();
  const nearEnd = useNearEnd(!moreLabel && list.canLoadMore && !list.hasMoreFailed, list.loadMore);
  const reload = () => void list.reload();

  return (
    <FlatList
      data={list.items}
      keyExtractor={keyOf}
      renderItem={({item}) => renderItem(item)}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={contentContainerStyle}
      ListHeaderComponent={header}
      ListEmptyComponent={
        list.isLoading ? skeleton : list.hasFailed ? <LoadFailure onRetry={reload} /> : empty
      }
      ListFooterComponent={<ListEnd list={list} moreLabel={moreLabel} />}
      {...nearEnd}
      refreshControl={
        canBePulled ? (
          <RefreshControl
            refreshing={list.isReloading}
            tintColor={colors.primaryColor}
            colors={[colors.primaryColor]}
            onRefresh={reload}
          />
        ) : undefined
      }
    />
  );
}

function ListEnd<Item>({list, moreLabel}: Pick<PagedListProps<Item>, 'list' | 'moreLabel'>) {
  if (list.isLoadingMore) {
    return (
      <View style={styles.end}>
        <LottieAnimation />
      </View>
    );
  }
  if (list.hasMoreFailed) {
    return (
      <View style={styles.end}>
        <VMButton
          width="60%"
          look="outlined"
          size="medium"
          accessabilityLabel="List/Retry"
          onPress={list.loadMore}
        >
          {t('misc:retry')}
        </VMButton>
      </View>
    );
  }
  return moreLabel && list.hasMore ? <VMLoadMoreBtn description={moreLabel} onPress={list.loadMore} /> : null;
}

const styles = StyleSheet.create({
  end: {height: 60, alignItems: 'center', justifyContent: 'center', marginTop: SMALL_SIZE},
});

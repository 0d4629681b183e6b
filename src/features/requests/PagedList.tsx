import type {ReactElement} from 'react';
import {FlatList, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import {RefreshControl} from '@/platform/refreshControl';
import {SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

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
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** A list that loads its next page when its end comes near, with a way on from each failure. */
export function PagedList<Item>({
  list,
  keyOf,
  renderItem,
  header,
  skeleton,
  empty,
  canBePulled = false,
  contentContainerStyle,
}: PagedListProps<Item>) {
  const {colors} = useTheme();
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
      ListFooterComponent={<ListEnd list={list} />}
      onEndReached={list.loadMore}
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

/** Both states are equally high: a list that grows reports its end again, and would ask for a failed page for ever. */
function ListEnd<Item>({list}: Pick<PagedListProps<Item>, 'list'>) {
  if (!list.isLoadingMore && !list.hasMoreFailed) {
    return null;
  }
  return (
    <View style={styles.end}>
      {list.isLoadingMore ? (
        <LottieAnimation />
      ) : (
        <VMButton
          width="60%"
          look="outlined"
          size="medium"
          accessabilityLabel="List/Retry"
          onPress={list.loadMore}
        >
          {t('misc:retry')}
        </VMButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  end: {height: 60, alignItems: 'center', justifyContent: 'center', marginTop: SMALL_SIZE},
});

import type {ReactElement, Ref} from 'react';
import {FlatList, type StyleProp, type ViewStyle} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {PullToRefresh} from '@/components/PullToRefresh/PullToRefresh';

import {ListEnd} from './ListEnd';
import {useNearEnd} from './useNearEnd';
import type {usePagedRequest} from './usePagedRequest';

interface PagedListProps<Item> {
  ref?: Ref<FlatList<Item>>;
  /** The result of `usePagedRequest`. */
  list: Omit<ReturnType<typeof usePagedRequest<Item>>, 'extra'>;
  keyOf: (item: Item) => string;
  renderItem: (item: Item) => ReactElement;
  header?: ReactElement | null;
  /** Shown while the first page is loading. */
  skeleton: ReactElement;
  /** Shown when there is nothing in the list. */
  empty?: ReactElement | null;
  /** Shown with a button when the first page has failed. */
  failureMessage?: string;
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
  ref,
  list,
  keyOf,
  renderItem,
  header,
  skeleton,
  empty,
  failureMessage,
  canBePulled = false,
  moreLabel,
  contentContainerStyle,
}: PagedListProps<Item>) {
  const nearEnd = useNearEnd(!moreLabel && list.canLoadMore && !list.hasMoreFailed, list.loadMore);
  const reload = () => void list.reload();

  return (
    <FlatList
      ref={ref}
      data={list.items}
      keyExtractor={keyOf}
      renderItem={({item}) => renderItem(item)}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={contentContainerStyle}
      ListHeaderComponent={header}
      ListEmptyComponent={
        list.isLoading ? (
          skeleton
        ) : list.hasFailed ? (
          <LoadFailure message={failureMessage} onRetry={reload} />
        ) : (
          empty
        )
      }
      ListFooterComponent={<ListEnd list={list} moreLabel={moreLabel} />}
      {...nearEnd}
      refreshControl={
        canBePulled ? <PullToRefresh refreshing={list.isReloading} onRefresh={reload} /> : undefined
      }
    />
  );
}

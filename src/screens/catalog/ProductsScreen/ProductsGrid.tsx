import {FlashList, type FlashListRef} from '@shopify/flash-list';
import {type ReactElement, type Ref, useDeferredValue, useRef, useState} from 'react';
import {type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View} from 'react-native';

import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {VMLoadMoreBtn} from '@/components/VMLoadMoreBtn/VMLoadMoreBtn';
import {t} from '@/i18n';
import type {ProductListItem} from '@/models/catalogue';
import {EXTRA_LARGE_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {cellRoom} from '@/features/products/cellRoom';

const REFRESHING_TIME = 1000; // ms

/** How far from the end of the list, in its own heights, the next page is asked for. */
const AHEAD_OF_END = 2.3;
const AT_END = 0.1;

/** How far out of sight cards are drawn already, for a quick finger. */
const DRAWN_AHEAD = 500;

interface ProductsGridProps {
  ref: Ref<FlashListRef<ProductListItem>>;
  products: readonly ProductListItem[];
  isGrid: boolean;
  isLoading: boolean;
  hasMore: boolean;
  header: ReactElement;
  /** Stands below the header while there are no products. */
  placeholder: ReactElement | null;
  renderProduct: (product: ProductListItem, index: number) => ReactElement;
  onEndReached: () => void;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

export function ProductsGrid({
  ref,
  products,
  isGrid,
  isLoading,
  hasMore,
  header,
  placeholder,
  renderProduct,
  onEndReached,
  onScroll,
}: ProductsGridProps) {
  const {isTablet} = useTheme();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const wasAtEnd = useRef(false);
  // The cards in sight come first.
  const isFilled = useDeferredValue(products.length > 0);
  const gridColumns = isTablet ? 3 : 2;
  const columns = isGrid ? gridColumns : 1;

  const refresh = () => {
    setIsRefreshing(true);
    setTimeout(() => setIsRefreshing(false), REFRESHING_TIME);
  };

  // A page that couldn't be read ahead is asked for again when the shopper gets to the end.
  const handleScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const {contentOffset, contentSize, layoutMeasurement} = event.nativeEvent;
    const isAtEnd = contentOffset.y + (1 + AT_END) * layoutMeasurement.height >= contentSize.height;
    if (isAtEnd && !wasAtEnd.current) {
      onEndReached();
    }
    wasAtEnd.current = isAtEnd;
    onScroll(event);
  };

  return (
    <FlashList
      // Cards of the other kind would be fitted into the places of these.
      key={columns}
      ref={ref}
      testID="ProductsListing/Products"
      data={products}
      numColumns={columns}
      drawDistance={isFilled ? DRAWN_AHEAD : 0}
      keyExtractor={(_, index) => `product_${index}`}
      renderItem={({item, index}) => (
        <View style={[styles.cell, cellRoom(index, columns)]}>{renderProduct(item, index)}</View>
      )}
      ListHeaderComponent={header}
      ListEmptyComponent={placeholder}
      ListFooterComponent={
        hasMore && products.length > 0 ? (
          <View style={styles.foot}>
            {isLoading ? (
              <LottieAnimation />
            ) : (
              // Seen when the page failed there, too.
              <VMLoadMoreBtn description={t('product:loadMore')} onPress={onEndReached} />
            )}
          </View>
        ) : null
      }
      contentContainerStyle={styles.content}
      refreshing={isRefreshing}
      onRefresh={refresh}
      // A listing that is filtered or sorted anew starts at its top, not where the old one was.
      maintainVisibleContentPosition={startFromTop}
      onEndReached={onEndReached}
      onEndReachedThreshold={AHEAD_OF_END}
      onScroll={handleScroll}
      scrollEventThrottle={16}
    />
  );
}

const startFromTop = {disabled: true};

const styles = StyleSheet.create({
  cell: {flexGrow: 1},
  // The filter bar's rounded edge lies over the end of the list.
  content: {paddingBottom: EXTRA_LARGE_SIZE + MEDIUM_SIZE},
  foot: {height: 60, alignItems: 'center', justifyContent: 'center'},
});

import {FlashList, type FlashListRef} from '@shopify/flash-list';
import {type ReactElement, type Ref, useDeferredValue, useRef, useState} from 'react';
import {type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View} from 'react-native';

import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {PullToRefresh} from '@/components/PullToRefresh/PullToRefresh';
import {VMLoadMoreBtn} from '@/components/VMLoadMoreBtn/VMLoadMoreBtn';
import {gridCellPadding} from '@/features/products/gridCellPadding';
import {t} from '@/i18n';
import {PlainView} from '@/theme/plainElements';
import {EXTRA_LARGE_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

const REFRESHING_TIME = 1000; // ms

/** Distances from the end of the list, in heights of its visible part: the first two prefetch the next page. */
const PREFETCH_THRESHOLD = 2.3;
/** Once the shopper has scrolled by a screen. Quick swipes would reach the end again and again before the next page. */
const SCROLLED_PREFETCH_THRESHOLD = 8;
const END_THRESHOLD = 0.1;

/** How far below the visible part cards are rendered, in pixels. */
const DRAW_DISTANCE = 500;

interface ProductsGridProps<Product> {
  ref: Ref<FlashListRef<Product>>;
  products: readonly Product[];
  isGrid: boolean;
  isLoading: boolean;
  hasMore: boolean;
  header: ReactElement | null;
  /** Shown below the header while there are no products. */
  placeholder: ReactElement | null;
  renderProduct: (product: Product, index: number) => ReactElement;
  onEndReached: () => void;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

/** The products of a listing, in columns or, as a list, one below the other. */
export function ProductsGrid<Product>({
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
}: ProductsGridProps<Product>) {
  const {isTablet} = useTheme();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isScrolled, setIsScrolled] = useState(false);
  const wasAtEnd = useRef(false);
  // The visible cards render first, the others in a deferred pass.
  const drawDistance = useDeferredValue(products.length > 0 ? DRAW_DISTANCE : 0);
  const gridColumns = isTablet ? 3 : 2;
  const columns = isGrid ? gridColumns : 1;

  /** Shows the indicator only: a pull doesn't reload a listing. */
  const refresh = () => {
    setIsRefreshing(true);
    setTimeout(() => setIsRefreshing(false), REFRESHING_TIME);
  };

  // FlashList reports the end once. A page whose prefetch failed is requested again when the shopper gets there.
  const handleScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const {contentOffset, contentSize, layoutMeasurement} = event.nativeEvent;
    const isAtEnd = contentOffset.y + (1 + END_THRESHOLD) * layoutMeasurement.height >= contentSize.height;
    if (isAtEnd && !wasAtEnd.current) {
      onEndReached();
    }
    wasAtEnd.current = isAtEnd;
    setIsScrolled(contentOffset.y > layoutMeasurement.height);
    onScroll(event);
  };

  return (
    <FlashList
      // FlashList would recycle grid cells as rows: changing the layout remounts the list.
      key={columns}
      ref={ref}
      testID="ProductsListing/Products"
      data={products}
      numColumns={columns}
      drawDistance={drawDistance}
      keyExtractor={(_, index) => `product_${index}`}
      renderItem={({item, index}) => (
        <PlainView style={[styles.cell, gridCellPadding(index, columns)]}>
          {renderProduct(item, index)}
        </PlainView>
      )}
      ListHeaderComponent={header}
      ListEmptyComponent={placeholder}
      ListFooterComponent={
        hasMore && products.length > 0 ? (
          <View style={styles.footer}>
            {isLoading ? (
              <LottieAnimation />
            ) : (
              // Also the way on after a failed page.
              <VMLoadMoreBtn description={t('product:loadMore')} onPress={onEndReached} />
            )}
          </View>
        ) : null
      }
      contentContainerStyle={styles.content}
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
      // Other products after a filter or sort change would otherwise keep the scroll offset of the old ones.
      maintainVisibleContentPosition={noMaintainedPosition}
      onEndReached={onEndReached}
      onEndReachedThreshold={isScrolled ? SCROLLED_PREFETCH_THRESHOLD : PREFETCH_THRESHOLD}
      onScroll={handleScroll}
      scrollEventThrottle={16}
    />
  );
}

const noMaintainedPosition = {disabled: true};

const styles = StyleSheet.create({
  cell: {flexGrow: 1},
  // The filter bar's rounded corners cover the end of the list.
  content: {paddingBottom: EXTRA_LARGE_SIZE + MEDIUM_SIZE},
  footer: {height: 60, alignItems: 'center', justifyContent: 'center'},
});

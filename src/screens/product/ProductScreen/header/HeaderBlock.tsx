import {StyleSheet, View} from 'react-native';

import {FreeDeliveryInfo} from '@/features/delivery/FreeDeliveryInfo';
import {useOpenSeller} from '@/features/sellers/useOpenSeller';
import type {CatalogProduct} from '@/models/product';
import {cssAnimation, CssAnimatedView} from '@/platform/cssAnimation';
import type {ProductInfoEntry} from '@/state/product/types';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {shareProduct} from './shareProduct';
import {useFavorite} from './useFavorite';
import {VMProductInfo} from './VMProductInfo';
import type {PageScroll} from '../usePageScroll';
import type {ProductFacts} from '../useProduct';
import {useProductDelivery} from './useProductDelivery';

interface HeaderBlockProps {
  product: CatalogProduct;
  /** False while `product` contains only the data of the card that was tapped. */
  isLoaded: boolean;
  /** `product` is still the previous variant, whose picture and price are shown meanwhile. */
  isOtherVariant: boolean;
  entry: ProductInfoEntry;
  facts: ProductFacts;
  scroll: PageScroll;
  compare: (product: {sku: string}) => void;
}

export function HeaderBlock({
  product,
  isLoaded,
  isOtherVariant,
  entry,
  facts,
  scroll,
  compare,
}: HeaderBlockProps) {
  const {isProductInWishlist, toggleFavorite} = useFavorite(product.sku, entry);
  const openSeller = useOpenSeller();
  const {delivery, sgrTax} = useProductDelivery(isLoaded ? product : undefined, facts);
  return (
    <View style={isOtherVariant && styles.waiting}>
      {delivery.freeShipping && (
        <CssAnimatedView style={[styles.noticeRoom, makeRoom]}>
          <View style={styles.notice}>
            <FreeDeliveryInfo />
          </View>
        </CssAnimatedView>
      )}
      <VMProductInfo
        productInfo={product}
        facts={facts}
        reviews={entry.reviews_summary}
        isProductInWishlist={isProductInWishlist}
        delivery={delivery}
        sgrTax={sgrTax}
        actions={{
          onFavorite: toggleFavorite,
          onCompare: () => compare(product),
          onShare: () => void shareProduct(entry),
          onPressSellerName: openSeller,
          onReviewsClick: () => scroll.scrollToSection('reviews'),
          onPressResealed: () => scroll.scrollToSection('resealed'),
          onPressInstallmentsProvider: () => scroll.scrollToSection('instalments'),
        }}
      />
    </View>
  );
}

/** The notice loads last, so the content below it moves with an animation. */
const makeRoom = cssAnimation({
  from: {maxHeight: 0},
  to: {maxHeight: 120},
  duration: 500,
  easing: 'ease-in-out',
});

const styles = StyleSheet.create({
  noticeRoom: {overflow: 'hidden'},
  notice: {paddingBottom: DEFAULT_SIZE},
  waiting: {opacity: 0.5, pointerEvents: 'none'},
});

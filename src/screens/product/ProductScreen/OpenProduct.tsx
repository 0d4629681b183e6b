/*
 * Draws an open product from two versions of its entry: the shown one feeds the breadcrumb, the
 * header and the facts, the deferred one the cart bar and the sections below. Until the deferred
 * entry has a product, placeholders stand in for those sections. The cart bar and the sections add
 * to the cart through the same `buy`, which looks at the voucher first, and `scroll` lets them
 * move the page to another section.
 */
import {useDeferredValue, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {SkeletonOffers} from '@/components/SkeletonOffers/SkeletonOffers';
import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import type {AfmVoucherFormHandle} from '@/features/cart/AfmVoucherForm/AfmVoucherForm';
import {useAddToCart} from '@/features/cart/useAddToCart';
import {useCompareToggle} from '@/features/products/useCompareToggle';
import type {ProductInfoEntry} from '@/state/product/types';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';

import {CartBar} from './CartBar/CartBar';
import {HeaderBlock} from './header/HeaderBlock';
import {SkeletonProduct} from './loading/SkeletonProduct';
import {useShownEntry} from './loading/useShownEntry';
import {PrepayProduct} from './PrepayProduct/PrepayProduct';
import {ProductCategoryBreadcrumb} from './ProductCategoryBreadcrumb';
import {ProductSections} from './ProductSections';
import {useCartChoices} from './useCartChoices';
import type {PageScroll} from './usePageScroll';
import {useProduct} from './useProduct';
import {PRODUCT_PAGE} from './useProductEvents';
import {useProductExtras} from './useProductExtras';
import {VMRelatedProducts} from './VMRelatedProducts/VMRelatedProducts';

interface OpenProductProps {
  productSKU: string;
  /** Its `product` is undefined while it loads. */
  entry: ProductInfoEntry | undefined;
  scroll: PageScroll;
  disableBackAction: () => void;
}

/** The page's sections and its bottom bar with the cart button. */
export function OpenProduct({productSKU, entry: newestEntry, scroll, disableBackAction}: OpenProductProps) {
  // The shown entry can be there before the newest one has its product, which is why the header
  // takes `isLoaded` separately.
  const {entry: shownEntry, isOtherVariant} = useShownEntry(productSKU, newestEntry);
  // Picture, name and price are painted first; the other sections render and send their requests afterwards.
  const entry = useDeferredValue(newestEntry, undefined);
  // Undefined until the product is loaded. The cart bar, the sections and the placeholders all
  // depend on it, so they change over in the same render.
  const product = entry?.product;
  const facts = useProduct(shownEntry);
  const choices = useCartChoices(product, facts);
  const {addToCart, isAdding} = useAddToCart({withLoader: true});
  const compare = useCompareToggle();
  const extras = useProductExtras(entry, facts);
  const tabBarInset = useTabBarInset();
  // With a bar, the bar itself leaves room for the tab bar. Without one, as for a product out of
  // the catalog, the scrolled content has to add that inset to its end.
  const hasCartBar = product !== undefined && !facts.outOfCatalog;
  // Filled by the voucher form inside the sections. It is null while no form is mounted, hence the
  // optional call in `buy`.
  const voucherForm = useRef<AfmVoucherFormHandle>(null);

  // The first argument becomes the quantity, so call this with a number or with nothing. The bar
  // passes its counter; callers without one get 1.
  const buy = (quantity = 1) => {
    // The cart bar is locked for a missing top-up but not for a missing voucher, so a press does
    // get here. It then shows the form's errors, scrolls to the form and adds nothing.
    if (choices.isVoucherMissing) {
      // The selected voucher must be complete, because the displayed price includes it.
      voucherForm.current?.triggerErrors();
      scroll.scrollToSection('voucher');
      return;
    }
    // Not awaited: progress comes back through `isAdding`, which locks the cart bar. The name,
    // seller and price go along as a separate argument, beside the item itself.
    void addToCart(choices.itemFor(productSKU, quantity), {
      place: PRODUCT_PAGE,
      productName: product?.name,
      sellerName: facts.sellerInfo?.name,
      price: product?.offers?.[0]?.price.selling_price,
    });
  };

  // A prepaid product gets its top-up form and any other the full sections, never both. Its
  // related products also appear as soon as it is loaded, whereas other pages wait for
  // `showsPageEnd`. The placeholder's key changes when the header appears, so React mounts a new
  // one instead of moving the old.
  return (
    // The bar is drawn at the bottom, but comes first for keyboards and screen readers: the content has over a hundred links.
    <View style={styles.page}>
      {product && hasCartBar && (
        <CartBar
          product={product}
          facts={facts}
          choices={choices}
          isAdding={isAdding(productSKU)}
          onAdd={buy}
          onPressResealed={() => scroll.scrollToSection('resealed')}
        />
      )}
      <VMKeyboardScrollView
        enableOnAndroid
        bounces={false}
        showsVerticalScrollIndicator={false}
        innerRef={scroll.scrollViewRef}
        contentContainerStyle={[styles.content, !hasCartBar && {paddingBottom: END_SPACE + tabBarInset}]}
        onScroll={scroll.onScroll}
      >
        {shownEntry?.breadcrumbs ? (
          <ProductCategoryBreadcrumb
            productInfo={shownEntry}
            hasCategory={extras.hasCategory}
            analyticsEvent={facts.isPrepayProduct ? undefined : 'Breadcrumb_PDP'}
          />
        ) : (
          // The placeholder of the whole page has room of its own.
          shownEntry && <View style={styles.breadcrumbRoom} />
        )}
        {shownEntry?.product && (
          <HeaderBlock
            product={shownEntry.product}
            isLoaded={product !== undefined}
            isOtherVariant={isOtherVariant}
            entry={shownEntry}
            facts={facts}
            scroll={scroll}
            compare={compare}
          />
        )}
        {product && facts.isPrepayProduct && (
          <PrepayProduct product={product} productSKU={productSKU} onTopUpChange={choices.setTopUp} />
        )}
        {entry && product && !facts.isPrepayProduct && (
          <ProductSections
            productSKU={productSKU}
            product={product}
            entry={entry}
            facts={facts}
            extras={extras}
            choices={choices}
            voucherForm={voucherForm}
            scroll={scroll}
            compare={compare}
            addToCart={buy}
            disableBackAction={disableBackAction}
          />
        )}
        <SkeletonProduct
          // A placeholder that the header pushes down would count as a jump of the page.
          key={shownEntry ? 'sections' : 'page'}
          loading={!product}
          hasHeaderBlock={shownEntry !== undefined}
        />
        {scroll.showsPageEnd || (product && facts.isPrepayProduct) ? (
          <VMRelatedProducts
            productSKU={productSKU}
            prepayProduct={facts.isPrepayProduct}
            visibleFields={['alsoBought', 'boughtTogether', 'history']}
            compare={compare}
          />
        ) : (
          <SkeletonOffers />
        )}
      </VMKeyboardScrollView>
    </View>
  );
}

/**
 * Must stay above `styles`, which reads it while the module loads. The component can stand before
 * it because it reads the value only when rendering.
 */
const END_SPACE = 80;

const styles = StyleSheet.create({
  page: {flex: 1, flexDirection: 'column-reverse'},
  breadcrumbRoom: {height: 40},
  content: {gap: DEFAULT_SIZE, paddingTop: SMALL_SIZE, paddingBottom: END_SPACE},
});

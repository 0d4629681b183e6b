import {useDeferredValue, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {SkeletonOffers} from '@/components/SkeletonOffers/SkeletonOffers';
import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import type {AfmVoucherFormHandle} from '@/features/cart/AfmVoucherForm/AfmVoucherForm';
import {useProduct} from '@/features/product/model/useProduct';
import {PrepayProduct} from '@/features/product/PrepayProduct/PrepayProduct';
import {ProductCategoryBreadcrumb} from '@/features/product/ProductCategoryBreadcrumb/ProductCategoryBreadcrumb';
import {VMRelatedProducts} from '@/features/product/VMRelatedProducts/VMRelatedProducts';
import {useCompareToggle} from '@/features/products/useCompareToggle';
import {useRouteParams} from '@/navigation/routeParams';
import type {ProductInfoEntry} from '@/state/product/types';
import {useAppStore} from '@/state/storeHooks';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';

import {CartBar} from './CartBar';
import {earlierView} from './earlierView';
import {HeaderBlock} from './HeaderBlock';
import {ProductSections} from './ProductSections';
import {SkeletonProduct} from './SkeletonProduct';
import {useAddToCart} from './useAddToCart';
import {useCartChoices} from './useCartChoices';
import type {PageScroll} from './usePageScroll';
import {useProductExtras} from './useProductExtras';

interface OpenProductProps {
  productSKU: string;
  /** Without a product while it is loading. */
  entry: ProductInfoEntry | undefined;
  scroll: PageScroll;
  disableBackAction: () => void;
}

/** The sections of the page, and below them the bar that puts the product into the cart. */
export function OpenProduct({productSKU, entry: newestEntry, scroll, disableBackAction}: OpenProductProps) {
  const store = useAppStore();
  const [earlier] = useState(() => earlierView(store.getState(), productSKU));
  const shownEntry = newestEntry?.product ? newestEntry : earlier.entry;
  // Picture, name and price are painted first. The rest is rendered, and requested, after them.
  const entry = useDeferredValue(newestEntry, undefined);
  const isLoaded = entry?.product !== undefined;
  const facts = useProduct(shownEntry);
  const choices = useCartChoices(entry?.product, facts);
  const cart = useAddToCart(entry?.product, facts.sellerInfo);
  const compare = useCompareToggle();
  const extras = useProductExtras(entry, facts);
  const parentKey = entry?.breadcrumbs?.at(-2)?.url_key;
  const {parentUrlKey} = useRouteParams<'ProductScreen'>() ?? {};

  const voucherForm = useRef<AfmVoucherFormHandle>(null);

  const addToCart = (quantity = 1) => {
    if (choices.isVoucherMissing) {
      // Without it the product would cost more than the shopper expects.
      voucherForm.current?.triggerErrors();
      scroll.scrollToSection('voucher');
      return;
    }
    void cart.addToCart(choices.itemFor(productSKU, quantity));
  };

  const headerBlock = shownEntry?.product && (
    <HeaderBlock
      product={shownEntry.product}
      isLoaded={isLoaded}
      isOtherVariant={!newestEntry?.product && earlier.isOtherVariant}
      entry={shownEntry}
      facts={facts}
      scroll={scroll}
      compare={compare}
    />
  );

  return (
    <>
      <VMKeyboardScrollView
        enableOnAndroid
        bounces={false}
        showsVerticalScrollIndicator={false}
        innerRef={scroll.scrollViewRef}
        contentContainerStyle={styles.content}
        onScroll={scroll.onScroll}
      >
        {entry?.product && facts.isPrepayProduct ? (
          <PrepayProduct
            productInfo={entry}
            productSKU={productSKU}
            hasCategory={extras.hasCategory}
            parentUrlKey={parentUrlKey}
            onTopUpChange={choices.setTopUp}
          >
            {headerBlock}
          </PrepayProduct>
        ) : (
          <>
            {entry?.product ? (
              <ProductCategoryBreadcrumb
                productInfo={entry}
                hasCategory={extras.hasCategory}
                shouldSkipReload={parentKey !== undefined && parentKey === parentUrlKey}
                analyticsEvent="Breadcrumb_PDP"
              />
            ) : (
              <View style={styles.breadcrumbRoom} />
            )}
            {headerBlock}
            {entry?.product && (
              <ProductSections
                product={entry.product}
                entry={entry}
                facts={facts}
                extras={extras}
                choices={choices}
                voucherForm={voucherForm}
                scroll={scroll}
                compare={compare}
                addToCart={addToCart}
                disableBackAction={disableBackAction}
              />
            )}
          </>
        )}
        <SkeletonProduct loading={!isLoaded} hasHeaderBlock={shownEntry !== undefined} />
        {scroll.showsPageEnd || (isLoaded && facts.isPrepayProduct) ? (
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
      {entry?.product && !facts.outOfCatalog && (
        <CartBar
          product={entry.product}
          facts={facts}
          choices={choices}
          cart={cart}
          onAdd={addToCart}
          onPressResealed={() => scroll.scrollToSection('resealed')}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  breadcrumbRoom: {height: 40},
  content: {gap: DEFAULT_SIZE, paddingTop: SMALL_SIZE, paddingBottom: 80},
});

/*
 * Shows one product by its sku, either as the open product or as a failure with a retry. The entry
 * from useProductEntry feeds the title, the header, the event and history hooks and the body, so
 * they all follow the same load. Scroll state and back lock are created here, because both the
 * surrounding Screen and the sections below it use them.
 */
import {useIsFocused} from '@react-navigation/native';
import {type RefObject, useEffect} from 'react';

import {Screen} from '@/components/Screen/Screen';
import {HeaderType} from '@/components/VMHeader/VMHeader';
import {useFeatureFlag} from '@/config/featureFlags';
import {CompareProductsSideBar} from '@/features/products/CompareProductsSideBar/CompareProductsSideBar';
import {useFlatMenu} from '@/features/tabBar/useFlatMenu';
import {t} from '@/i18n';
import {useRouteParams} from '@/navigation/routeParams';
import {setSearchingModalOff} from '@/state/general/actions';
import {useAppDispatch} from '@/state/storeHooks';

import {useHistoryProductManager} from './history/useHistoryProductManager';
import {ProductFailure} from './loading/ProductFailure';
import {useProductEntry} from './loading/useProductEntry';
import {OpenProduct} from './OpenProduct';
import {useBackLock} from './useBackLock';
import {usePageScroll} from './usePageScroll';
import {useProductEvents} from './useProductEvents';

interface ProductPageProps {
  productSKU: string;
  /** Kept by the parent, so that another variant's page opens at the same scroll offset. */
  scrollOffset: RefObject<number>;
}

/** The page of one product. The order of its sections is fixed. */
export function ProductPage({productSKU, scrollOffset}: ProductPageProps) {
  const dispatch = useAppDispatch();
  const {productName} = useRouteParams<'ProductScreen'>() ?? {};
  // The entry can still be undefined on the first renders, hence the optional chaining below.
  // OpenProduct is then rendered without one, and only productFailed replaces it.
  const {entry, reload} = useProductEntry(productSKU);
  // Two ends of one lock: the sections below get disableBackAction, and Screen gets keepsPageOpen
  // as its back handler.
  const {keepsPageOpen, disableBackAction} = useBackLock();
  const scroll = usePageScroll(scrollOffset);
  const hasCompactHeader = useFeatureFlag().getFeatureFlagValue('animatedPDPHeader');
  useFlatMenu();
  // `void` makes the effect return undefined, since React would take a returned value for its
  // cleanup function.
  useEffect(() => void dispatch(setSearchingModalOff()), [dispatch]);
  useProductEvents(entry);
  useHistoryProductManager(entry, useIsFocused());

  // The title uses `||`, so an empty name is passed over just like a missing one.
  return (
    <Screen
      testID="Product"
      title={productName || entry?.product?.name || t('product:headerTitle')}
      headerProps={{
        mode: HeaderType.productDetails,
        productInfo: entry?.product,
        showProductHeader: hasCompactHeader && scroll.isPastHeaderBlock && entry?.product !== undefined,
      }}
      onBack={keepsPageOpen}
    >
      {entry?.productFailed ? (
        <ProductFailure failure={entry.failure} onRetry={reload} />
      ) : (
        <>
          <OpenProduct
            productSKU={productSKU}
            entry={entry}
            disableBackAction={disableBackAction}
            scroll={scroll}
          />
          <CompareProductsSideBar />
        </>
      )}
    </Screen>
  );
}

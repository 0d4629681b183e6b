/*
 * Shows the cart in one of four states: loading, failed, empty, or the content with the summary
 * bar below it. `useLoadedCart` supplies the cart and two ways to read it again: `reload` for the
 * retry button, `refresh` for a pull or a return to the screen. Saved items count as content, so
 * an empty cart with saved items still gets the page, but no summary.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {PullToRefresh} from '@/components/PullToRefresh/PullToRefresh';
import {Screen} from '@/components/Screen/Screen';
import {useOnReturn} from '@/components/Screen/useOnReturn';
import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import {CartItemSkeleton} from '@/features/cart/CartItemSkeleton/CartItemSkeleton';
import {EmptyCart} from '@/features/cart/EmptyCart';
import {isCartEmpty} from '@/features/cart/model/cartContents';
import {CartSummary} from '@/features/cart/totals/CartSummary';
import {useCartTop} from '@/features/cart/useCartTop';
import {useLoadedCart} from '@/features/cart/useLoadedCart';
import {useAccountStore} from '@/features/stores/favoriteStore/useAccountStore';
import {useFlatMenu} from '@/features/tabBar/useFlatMenu';
import {t} from '@/i18n';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {getCartInfoState, getStoresInfoState} from '@/state/selectors';
import {isAndroid, MEDIUM_SIZE} from '@/theme/scaling';

import {beginCheckoutFlow} from './beginCheckoutFlow';
import {CartContent} from './CartContent';
import {useCartVisit} from './useCartVisit';

/** Bottom padding, so that the bars don't cover the last card. */
const ROOM_FOR_BARS = 250;

/** The cart, and the way to the checkout. */
export function CartScreen() {
  const {cart, isLoading, hasFailed, reload, refresh} = useLoadedCart();
  // Reports the view of the cart; `reportAgain` lets a pull count as another view even when the
  // same cart comes back.
  const {reportAgain} = useCartVisit(cart);
  // A cart that couldn't be found once may be there after all.
  useOnReturn(() => {
    // A cart that is already there is left alone, and so is a read still under way.
    if (!cart && !isLoading) {
      refresh();
    }
  });
  // The saved items may not have been read yet; until then they count as none.
  const hasSavedItems = Boolean(useSelector(getCartInfoState).saveForLaterProducts?.data?.items?.length);
  const isEmpty = isCartEmpty(cart);
  const innerRef = useCartTop();
  const {favoriteStore} = useGeneralState();
  const stores = useSelector(getStoresInfoState);
  // Receives the stores only while no favorite store is set, so an existing choice isn't replaced.
  useAccountStore(favoriteStore ? undefined : stores);
  // Once true it stays true: the button combines the result of `beginCheckoutFlow` with the
  // earlier value, so a later attempt that returns false doesn't reset it.
  const [hasBegunCheckout, setHasBegunCheckout] = useState(false);
  useFlatMenu({staysFlat: hasBegunCheckout});

  // The order matters: loading and failure are ruled out first, because without a cart the last
  // step would show the empty state in their place.
  const content = () => {
    if (isLoading) {
      return <CartItemSkeleton />;
    }
    if (hasFailed) {
      return <LoadFailure onRetry={() => void reload()} />;
    }
    return isEmpty && !hasSavedItems ? <EmptyCart /> : <CartContent cart={cart} />;
  };
  // Has to mirror the branches of `content`: true exactly when `CartContent` is shown. It selects
  // the padded page style, while the other states grow to fill the height.
  const hasPage = !isLoading && !hasFailed && !(isEmpty && !hasSavedItems);

  return (
    <Screen title={t('basket:title')} headerProps={{showSearchIcon: false}} testID="CartScreen">
      <VMKeyboardScrollView
        innerRef={innerRef}
        enableOnAndroid
        extraScrollHeight={isAndroid ? 80 : 60}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={hasPage ? styles.page : styles.filled}
        refreshControl={
          <PullToRefresh
            // Reloads silently, without a placeholder.
            refreshing={false}
            onRefresh={() => {
              // Marks the visit before the new read starts, so that its result can be reported.
              reportAgain();
              refresh();
            }}
          />
        }
      >
        {content()}
      </VMKeyboardScrollView>
      {hasPage && !isEmpty && (
        <CartSummary onPressButton={() => setHasBegunCheckout(beginCheckoutFlow() || hasBegunCheckout)} />
      )}
    </Screen>
  );
}

/**
 * `flexGrow` lets a short placeholder take the whole height of the scroll view.
 */
const styles = StyleSheet.create({
  page: {gap: MEDIUM_SIZE, paddingTop: MEDIUM_SIZE, paddingBottom: ROOM_FOR_BARS},
  filled: {flexGrow: 1},
});

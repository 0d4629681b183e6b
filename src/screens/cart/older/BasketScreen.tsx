import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {PullToRefresh} from '@/components/PullToRefresh/PullToRefresh';
import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import {CartDonation} from '@/features/cart/CartDonation/CartDonation';
import {DeleteQuestion} from '@/features/cart/CartItem/DeleteQuestion';
import {CartItemSkeleton} from '@/features/cart/CartItemSkeleton/CartItemSkeleton';
import {Vouchers} from '@/features/cart/CartVouchers/Vouchers';
import {EmptyCart} from '@/features/cart/EmptyCart';
import {CartMessages} from '@/features/cart/messages/CartMessages';
import {holdsGiftCard, isCartEmpty} from '@/features/cart/model/cartContents';
import {BasketItemVendors} from '@/features/cart/older/BasketItemVendors';
import {useCartTop} from '@/features/cart/useCartTop';
import {useLoadedCart} from '@/features/cart/useLoadedCart';
import {useFlatMenu} from '@/features/tabBar/useFlatMenu';
import {t} from '@/i18n';
import {getDonationInfoState} from '@/state/selectors';
import {isAndroid, MEDIUM_SIZE} from '@/theme/scaling';

import {BasketLine} from './BasketLine';
import {BasketPack} from './BasketPack';
import {beginOlderCheckout} from './beginOlderCheckout';
import {deletionOf, type Deletion} from './deletion';
import {OrderSummarySheet} from './OrderSummarySheet';
import {SwipeToDelete} from './SwipeToDelete';
import {useBasketVisit} from './useBasketVisit';
import {useLoaderDuringChange} from './useLoaderDuringChange';

/** The older cart. The remote flag `oldCart` shows it in place of `CartScreen`. */
export function BasketScreen() {
  const {cart, isLoading, hasFailed, reload, refresh} = useLoadedCart();
  const hasDonationTexts = useSelector(getDonationInfoState) !== null;
  const tabBarInset = useTabBarInset();
  const [summaryHeight, setSummaryHeight] = useState(0);
  const [pending, setPending] = useState<{deletion: Deletion}>();
  const isFilled = !isLoading && !hasFailed && !isCartEmpty(cart);
  const asksForDonation =
    hasDonationTexts && !cart?.donation && cart?.donation_options && !holdsGiftCard(cart);
  useFlatMenu({hasBar: isFilled});
  const innerRef = useCartTop();
  useBasketVisit();
  useLoaderDuringChange();

  const ask = (deletion: Deletion) => setPending({deletion});
  const forget = () => setPending(undefined);

  return (
    <Screen title={t('basket:title')} headerProps={{showSearchIcon: false}} testID="BasketScreen">
      <VMKeyboardScrollView
        innerRef={innerRef}
        enableOnAndroid
        extraScrollHeight={isAndroid ? 80 : 60}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={
          isFilled ? [styles.page, {paddingBottom: summaryHeight + tabBarInset + MEDIUM_SIZE}] : styles.filled
        }
        refreshControl={
          <PullToRefresh
            // The lines stay in place while the cart is read, so there is no spinner.
            refreshing={false}
            onRefresh={refresh}
          />
        }
      >
        {isLoading && <CartItemSkeleton />}
        {!isLoading && hasFailed && <LoadFailure onRetry={() => void reload()} />}
        {!isLoading && !hasFailed && !isFilled && <EmptyCart />}
        {isFilled && (
          <>
            <CartMessages cart={cart} />
            <BasketItemVendors
              renderEntry={entry => (
                <SwipeToDelete onDelete={() => ask(deletionOf(entry))}>
                  {entry.promo ? (
                    <BasketPack entry={entry} onDelete={ask} />
                  ) : (
                    <BasketLine entry={entry} onDelete={ask} />
                  )}
                </SwipeToDelete>
              )}
            />
            <Vouchers cartInfo={cart!} />
            {asksForDonation && <CartDonation keepsToRange />}
          </>
        )}
      </VMKeyboardScrollView>
      {isFilled && <OrderSummarySheet onContinue={beginOlderCheckout} onHeightChange={setSummaryHeight} />}
      <DeleteQuestion
        isOpen={pending !== undefined}
        confirmTestID="confirmRemoveElement"
        onCancel={forget}
        onConfirm={() => {
          forget();
          void pending?.deletion();
        }}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {gap: MEDIUM_SIZE, paddingTop: MEDIUM_SIZE},
  filled: {flexGrow: 1},
});

import {StackActions} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSelector} from 'react-redux';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {VMWarningCard} from '@/components/VMWarningCard/VMWarningCard';
import {Accessories} from '@/features/relatedProducts/Accessories';
import {ProductSellerInfo} from '@/features/sellers/ProductSellerInfo';
import {sellerPageParams} from '@/features/sellers/useOpenSeller';
import {t} from '@/i18n';
import type {ProductListItem} from '@/models/catalogue';
import {navigationRef, openCart} from '@/navigation/navigate';
import type {RouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {getCartInfoState} from '@/state/selectors';
import {toastColors} from '@/theme/palettes';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {trackProductClick} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

import {findAddition} from './additionInCart';
import type {Addition} from './showAddedToCart';
import {useSheetExtras} from './useSheetExtras';
import {CartDelivery} from '../CartVendor/CartDelivery';

const ACCESSORIES = 'accesorii';
/** Height in pixels of the gap above the sheet and of its title and buttons. */
const ROOM_AROUND_CONTENT = 300;

interface AddSheetContentV2Props {
  addition: Addition;
  isOpen: boolean;
  /** Closes the sheet; the shopper stays on the screen. */
  onContinue: () => void;
  /** Closes the sheet because another screen opens. */
  onLeave: () => void;
  /** Called when the sheet has closed, in whatever way. */
  onClosed: () => void;
}

/** Confirms an addition to the cart: shows the new cart line with its controls, and matching products. */
export function AddSheetContentV2({addition, isOpen, onContinue, onLeave, onClosed}: AddSheetContentV2Props) {
  const {height: windowHeight} = useWindowDimensions();
  const {commonEventParams} = useFirebaseEvents();
  const {isReady, accessories, seller} = useSheetExtras(addition);
  const scroll = useRef<ScrollView>(null);
  const [accessoriesTop, setAccessoriesTop] = useState(0);

  const cartInfo = useSelector(getCartInfoState);
  // A line that was removed stays until the sheet has closed.
  const [shown, setShown] = useState<ReturnType<typeof findAddition> & {addition: Addition}>();
  const inCart = findAddition(cartInfo, addition, shown?.addition === addition ? shown : undefined);
  if (inCart && (inCart.line !== shown?.line || addition !== shown.addition)) {
    setShown({...inCart, addition});
  }
  const isGone = !inCart;
  const close = useEffectEvent(onContinue);
  useEffect(() => {
    if (isGone) {
      close();
    }
  }, [isGone, addition]);
  const reportClosed = useEffectEvent(onClosed);
  useEffect(() => {
    // Closed before it could open.
    if (!isOpen && !isReady) {
      reportClosed();
    }
  }, [isOpen, isReady]);

  const openAbove = <Route extends keyof RouteParams>(route: Route, params: RouteParams[Route]) => {
    onLeave();
    navigationRef.dispatch(StackActions.push(route, params));
  };
  const openAccessory = (product: ProductListItem, index: number) => {
    trackProductClick(
      product,
      {source: ACCESSORIES, index: index + 1},
      commonEventParams(ACCESSORIES, 'product lists'),
    );
    openAbove(ScreenRoutes.Product, {productSKU: product.sku, productName: product.name});
  };

  return (
    <BottomModal visible={isOpen && isReady} onClose={onClosed}>
      <Text variant="title" accessibilityRole="header" testID="addedToCart" style={styles.title}>
        {t('misc:addedToCart')}
      </Text>
      <ScrollView
        ref={scroll}
        style={{maxHeight: windowHeight - ROOM_AROUND_CONTENT}}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
      >
        {shown && <CartDelivery delivery={shown.delivery} onlyLine={shown.line} />}
        <ProductSellerInfo
          sellerInfo={seller}
          onPressSellerName={urlKey => openAbove(ScreenRoutes.VendorPage, sellerPageParams(urlKey))}
        />
        {addition.fromReservation && (
          <VMWarningCard
            showIcon={false}
            message={t('reserveToStore:selectStore:goToCartConfirmation')}
            style={styles.notice}
          />
        )}
        {accessories && (
          <View onLayout={({nativeEvent}) => setAccessoriesTop(nativeEvent.layout.y)}>
            <Accessories
              tabs={accessories}
              source={ACCESSORIES}
              onOpen={openAccessory}
              onExpand={(_, offset) => scroll.current?.scrollTo({y: accessoriesTop + offset})}
            />
          </View>
        )}
      </ScrollView>
      <VMBottomActionArea
        isFlat
        secondaryButton={t('misc:continue')}
        onPressSecondaryButton={onContinue}
        primaryButton={t('misc:seeCart')}
        primaryButtonAccessibilityLabel="AddedToCart/SeeCart"
        onPressPrimaryButton={() => {
          onLeave();
          openCart();
        }}
      />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  title: {padding: DEFAULT_SIZE, textAlign: 'center'},
  content: {gap: MEDIUM_SIZE, paddingBottom: MEDIUM_SIZE},
  notice: {
    marginTop: 0,
    backgroundColor: toastColors.infoBackground,
    borderColor: toastColors.infoBorder,
  },
});

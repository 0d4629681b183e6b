/*
 * Reduces the facts and choices of the open product to the few flags its add button needs, and
 * keeps that button above the tab bar or the keyboard. The bar has no state of its own: the button
 * counts the quantity, and presses go straight to the page's callbacks.
 */
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import type {CatalogProduct} from '@/models/product';
import {getLoadingState, getTabNavigatorState} from '@/state/selectors';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {VMReserveAddButton} from './VMReserveAddButton';
import type {CartChoices} from '../useCartChoices';
import {useKeyboardHeight} from './useKeyboardHeight';
import type {ProductFacts} from '../useProduct';

interface CartBarProps {
  product: CatalogProduct;
  facts: ProductFacts;
  choices: CartChoices;
  isAdding: boolean;
  onAdd: (quantity: number) => void;
  onPressResealed: () => void;
}

export function CartBar({product, facts, choices, isAdding, onAdd, onPressResealed}: CartBarProps) {
  const {roles, isKelda} = useTheme();
  const tabBarInset = useTabBarInset();
  const keyboardHeight = useKeyboardHeight();
  // Locks the button during a load in the store as well as during an add, so a second press can't
  // add the product again meanwhile.
  const isBusy = useSelector(getLoadingState) || isAdding;
  const isShown = useSelector(getTabNavigatorState);
  if (!isShown) {
    return null;
  }
  // The keyboard's height replaces the tab bar's inset and isn't added to it: an inset of 50
  // counts only while the height is 0. All three reservation conditions must hold, because a
  // reservable product stays addable even when its stock status rules out delivery.
  return (
    <View
      style={[
        styles.bar,
        !isKelda && styles.roundBar,
        {backgroundColor: roles.bar, paddingBottom: SMALL_SIZE + (keyboardHeight || tabBarInset)},
      ]}
    >
      <VMReserveAddButton
        stockStatus={facts.productStockStatus}
        disabled={choices.isTopUpMissing || product.visibility === 1}
        reservationAvailability={
          !facts.isVirtualService && facts.isInternalSeller && product.pickup_is_in_stock === 1
        }
        displayResealedButton={facts.resealedOffers.length > 0}
        isLoadingAction={isBusy}
        isSpecialCampaign={facts.isSpecialCampaign}
        withQuantity={facts.hasPricePerPackage}
        onAdd={onAdd}
        onPressResealed={onPressResealed}
      />
    </View>
  );
}

/**
 * The page puts the bar before its content in the tree, so without `zIndex` the later sibling
 * would be painted over the shadow. The negative offset casts that shadow upwards.
 */
const styles = StyleSheet.create({
  bar: {
    // Its shadow lies on the content.
    zIndex: 1,
    paddingTop: SMALL_SIZE,
    paddingHorizontal: DEFAULT_SIZE,
    shadowColor: '#000',
    shadowOffset: {width: 0, height: -2},
    shadowOpacity: 0.08,
    shadowRadius: 4,
    elevation: 4,
  },
  roundBar: {borderTopLeftRadius: 20, borderTopRightRadius: 20},
});

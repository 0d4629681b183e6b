/*
 * Draws the bar with the add button of the gift card screen. The theme decides which of two
 * buttons is used, but both report a press through the same callback and are blocked by the same
 * flag.
 */
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {VMButton} from '@/components/VMButton/VMButton';
import {KeldaAddButton} from '@/features/cart/addToCart/KeldaAddButton';
import {t} from '@/i18n';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';

export const GIFT_CARD_BAR_HEIGHT = 100;

interface AddGiftCardBarProps {
  /**
   * Disables the button while an addition is running, so a second press does not add another card.
   */
  isAdding: boolean;
  onPress: () => void;
}

/** The button that puts the gift card into the cart, along the bottom edge. */
export function AddGiftCardBar({isAdding, onPress}: AddGiftCardBarProps) {
  const {colors, isKelda, roles} = useTheme();
  const insets = useSafeAreaInsets();
  // The bottom padding is the larger of the safe area and the default size, not their sum, so
  // devices without an inset still get a margin.
  return (
    <View
      style={[
        sharedStyles.bottomContainer,
        styles.bar,
        {backgroundColor: roles.bar, paddingBottom: Math.max(insets.bottom, DEFAULT_SIZE)},
      ]}
    >
      {isKelda ? (
        <KeldaAddButton
          label={t('misc:addToCart')}
          disabled={isAdding}
          accent={colors.red_500}
          onAdd={onPress}
        />
      ) : (
        <VMButton size="medium" accessabilityLabel="GiftCard/AddToCart" disabled={isAdding} onPress={onPress}>
          {t('misc:addToCart')}
        </VMButton>
      )}
    </View>
  );
}

/**
 * Comes after the shared container style and so overrides its direction.
 */
const styles = StyleSheet.create({bar: {flexDirection: 'column'}});

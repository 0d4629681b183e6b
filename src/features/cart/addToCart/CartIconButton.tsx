/*
 * Draws a cart icon that becomes a spinner while the product is being added. The caller owns that
 * state and passes it in, so the button only reflects it and reports presses.
 */
import {ActivityIndicator, StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {buttonCorners} from '@/theme/leafCorners';
import {themeStyles} from '@/theme/palettes';
import {useTheme} from '@/theme/useTheme';

interface CartIconButtonProps {
  /** For screen readers, with the product's name. */
  label: string;
  /**
   * Blocks further presses and marks the button as busy for screen readers, which is why the
   * spinner itself is hidden from them.
   */
  isAdding: boolean;
  isForSale?: boolean;
  testID: string;
  onPress: () => void;
}

/** The small cart button beside a price. */
export function CartIconButton({label, isAdding, isForSale = true, testID, onPress}: CartIconButtonProps) {
  const {colors, roles} = useTheme();
  // Both conditions disable the button, but only a product that isn't for sale greys it. During an
  // addition the primary colour stays, as the white spinner needs it for contrast.
  return (
    <Touchable
      ignoresDoubleTap
      label={label}
      disabled={!isForSale || isAdding}
      aria-busy={isAdding}
      testID={testID}
      style={[styles.button, {backgroundColor: isForSale ? colors.primaryColor : roles.disabled}]}
      onPress={onPress}
    >
      {isAdding ? (
        <ActivityIndicator aria-hidden size="small" color={themeStyles.white} />
      ) : (
        <VMIconFont name="cart" size={20} color={isForSale ? themeStyles.white : roles.disabledText} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {width: 48, height: 40, alignItems: 'center', justifyContent: 'center', ...buttonCorners},
});

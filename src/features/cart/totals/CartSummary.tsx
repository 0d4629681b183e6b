import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {VMButton} from '@/components/VMButton/VMButton';
import {t} from '@/i18n';
import {openCart} from '@/navigation/navigate';
import {getCartInfoState} from '@/state/selectors';
import {SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {isCartEmpty} from '../model/cartContents';

interface CartSummaryProps {
  buttonText?: string;
  disabledButton?: boolean;
  onPressButton: () => void;
  testID?: string;
}

/** The bottom bar with the button to the next step. An empty cart leads back to the cart screen. */
export function CartSummary({
  buttonText,
  disabledButton = false,
  onPressButton,
  testID = 'Cart/Next',
}: CartSummaryProps) {
  const {roles} = useTheme();
  const bottom = useTabBarInset();
  const {cart, orderStage} = useSelector(getCartInfoState);
  // An order empties the cart before its confirmation is shown.
  const isEmpty = isCartEmpty(cart) && orderStage === null;
  return (
    <View style={[styles.bar, {bottom, backgroundColor: roles.bar}]}>
      <VMButton
        look="filled"
        size="medium"
        accessabilityLabel={testID}
        disabled={!isEmpty && disabledButton}
        onPress={isEmpty ? openCart : onPressButton}
      >
        {isEmpty ? 'Inapoi in cos' : (buttonText ?? t('misc:nextStep'))}
      </VMButton>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    // Overlaps the tab bar by a pixel: otherwise rounding leaves a gap.
    marginBottom: -1,
    paddingVertical: SMALL_SIZE,
    paddingHorizontal: '5%',
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    shadowColor: '#000',
    shadowOffset: {width: 0, height: -2},
    shadowOpacity: 0.1,
    shadowRadius: 4,
    elevation: 5,
  },
});

/*
 * Shows the number of pieces between a minus and a plus, and in the Kelda theme lets a tap turn
 * that number into a text field. The only state is whether the customer is typing. Steps and typed
 * numbers go to the parent's callbacks, and the changed quantity comes back as a prop.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {QuantityField} from './QuantityField';
import {Stepper} from './Stepper';

interface QuantitySelectorProps {
  quantity: number;
  /** Disables the plus. */
  isSoldOut: boolean;
  /** False in sheets. Only the second edition has a text field at all. */
  showInputSelector?: boolean;
  onStep: (step: 1 | -1) => void;
  onType: (quantity: number) => void;
}

/** How many pieces of a line, or how many packs, are in the cart. */
export function QuantitySelector({
  quantity,
  isSoldOut,
  showInputSelector = true,
  onStep,
  onType,
}: QuantitySelectorProps) {
  const {isKelda} = useTheme();
  const [isTyping, setIsTyping] = useState(false);
  const number = <Text variant="label">{quantity} buc</Text>;

  // The field closes whatever was typed. Invalid input arrives as undefined and leaves the
  // quantity as it was, whereas 0 is passed on, hence the comparison with undefined instead of a
  // check for truthiness.
  const endTyping = (typed: number | undefined) => {
    setIsTyping(false);
    if (typed !== undefined) {
      onType(typed);
    }
  };

  // The minus always has a handler, so at 0 it looks enabled but does nothing. When sold out, the
  // plus and the tap on the number are disabled, yet pieces can still be taken away.
  return (
    <Stepper
      testID="Cart"
      onDecrease={() => quantity > 0 && onStep(-1)}
      onIncrease={isSoldOut ? undefined : () => onStep(1)}
    >
      {isTyping && <QuantityField quantity={quantity} onEnd={endTyping} />}
      {!isTyping &&
        (isKelda && showInputSelector ? (
          <Touchable
            disabled={isSoldOut}
            testID="Cart/Quantity"
            style={styles.number}
            onPress={() => setIsTyping(true)}
          >
            {number}
          </Touchable>
        ) : (
          <View testID="Cart/Quantity" style={styles.number}>
            {number}
          </View>
        ))}
    </Stepper>
  );
}

const styles = StyleSheet.create({
  number: {minWidth: 60, height: '100%', alignItems: 'center', justifyContent: 'center'},
});

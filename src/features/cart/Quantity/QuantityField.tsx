import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {fonts} from '@/theme/fonts';
import {TextInput} from '@/theme/TextInput';
import {useTheme} from '@/theme/useTheme';

import {typedQuantity} from './typedQuantity';

interface QuantityFieldProps {
  quantity: number;
  /** Called on blur with the typed number, or with undefined when it is invalid. */
  onEnd: (quantity: number | undefined) => void;
}

/** A text field for the quantity. The number is submitted on blur, also by the return key. */
export function QuantityField({quantity, onEnd}: QuantityFieldProps) {
  const {roles} = useTheme();
  const [entry, setEntry] = useState({text: String(quantity), quantity});
  // The cart's quantity has changed while typing, so the typed number is discarded.
  if (entry.quantity !== quantity) {
    setEntry({text: String(quantity), quantity});
  }
  return (
    <TextInput
      autoFocus
      selectTextOnFocus
      value={entry.text}
      keyboardType="numeric"
      returnKeyType="done"
      accessibilityLabel="Cantitate"
      testID="Cart/QuantityField"
      style={[styles.field, {color: roles.text, borderBottomColor: roles.text}]}
      onChangeText={text => setEntry({text, quantity})}
      onBlur={() => onEnd(typedQuantity(entry.text))}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    width: 50,
    height: 28,
    marginHorizontal: 5,
    padding: 0,
    borderBottomWidth: 1,
    // The underline shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
    textAlign: 'center',
    fontFamily: fonts.mediumBoldFont,
    fontSize: 14,
  },
});

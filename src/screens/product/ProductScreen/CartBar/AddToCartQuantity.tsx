/*
 * Lets the user change a quantity that the parent owns, by minus and plus or, in one edition, by
 * typing. Each change is reported through updateQuantity and shows up once the parent passes the
 * new value back. The only state kept here is the text being typed, which exists from opening the
 * field until it loses focus or a step button is pressed.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {TextInput} from '@/theme/TextInput';
import {useTheme} from '@/theme/useTheme';

import {isAllowedQuantity, readQuantity, USUAL_LIMIT} from './quantityRules';

interface AddToCartQuantityProps {
  quantity: number;
  disabled: boolean;
  /**
   * The parent has to store the reported number, or the label and the next step go on from the old
   * one.
   */
  updateQuantity: (quantity: number) => void;
}

/** Selects the quantity to add. The second edition also has a text field for it. */
export function AddToCartQuantity({quantity, disabled, updateQuantity}: AddToCartQuantityProps) {
  const {roles, isKelda} = useTheme();
  /** The text while typing. */
  const [typedText, setTypedText] = useState<string>();

  // Steps start from the quantity prop, not from the typed text. After typing 7 the parent already
  // holds 7, so plus reports 8. A step that the rules don't allow still closes the field but
  // reports nothing.
  const step = (sign: 1 | -1) => {
    // On phones the field keeps the focus, and would go on showing the typed text.
    setTypedText(undefined);
    if (isAllowedQuantity(quantity + sign)) {
      updateQuantity(quantity + sign);
    }
  };
  // The raw text is kept as typed, so the field doesn't rewrite it under the user's fingers. When
  // readQuantity yields nothing, the current quantity is reported again; the field may then differ
  // from it until it closes and the label returns.
  const type = (text: string) => {
    setTypedText(text);
    updateQuantity(readQuantity(text) ?? quantity);
  };
  const label = <Text variant="label">{quantity} buc</Text>;

  // An undefined text means that the field is closed, while an empty one is an open field that was
  // cleared; hence the comparisons with undefined instead of a check for truthiness. The gray
  // icons at 1 and at USUAL_LIMIT are merely a hint: the buttons stay pressable, and
  // isAllowedQuantity decides.
  return (
    <View
      style={[
        styles.box,
        isKelda && styles.keldaBox,
        {borderColor: roles.fieldBorder},
        disabled && styles.faded,
      ]}
    >
      <Touchable
        label="Mai putin"
        testID="Product/QuantityMinus"
        disabled={disabled}
        style={styles.step}
        onPress={() => step(-1)}
      >
        <VMIconFont name="minus" size={20} color={quantity <= 1 ? roles.disabledText : roles.text} />
      </Touchable>
      {typedText !== undefined && (
        <TextInput
          autoFocus
          selectTextOnFocus
          value={typedText}
          keyboardType="numeric"
          returnKeyType="done"
          accessibilityLabel="Cantitate"
          testID="Product/QuantityField"
          style={[styles.field, {color: roles.text}]}
          onChangeText={type}
          onBlur={() => setTypedText(undefined)}
        />
      )}
      {typedText === undefined && !isKelda && (
        <View testID="Product/Quantity" style={styles.label}>
          {label}
        </View>
      )}
      {typedText === undefined && isKelda && (
        <Touchable
          testID="Product/Quantity"
          disabled={disabled}
          style={styles.label}
          onPress={() => setTypedText(String(quantity))}
        >
          {label}
        </Touchable>
      )}
      <Touchable
        label="Mai mult"
        testID="Product/QuantityPlus"
        disabled={disabled}
        style={styles.step}
        onPress={() => step(1)}
      >
        <VMIconFont name="plus" size={20} color={quantity >= USUAL_LIMIT ? roles.disabledText : roles.text} />
      </Touchable>
    </View>
  );
}

/**
 * The field is as wide as the label's minimum, so the step buttons hardly move when one replaces
 * the other.
 */
const styles = StyleSheet.create({
  box: {height: 40, flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderRadius: 6},
  keldaBox: {height: 45},
  faded: {opacity: 0.4},
  step: {width: 32, height: '100%', alignItems: 'center', justifyContent: 'center'},
  label: {minWidth: 60, height: '100%', alignItems: 'center', justifyContent: 'center'},
  field: {
    width: 60,
    height: '100%',
    padding: 0,
    textAlign: 'center',
    fontFamily: fonts.mediumBoldFont,
    fontSize: 14,
  },
});

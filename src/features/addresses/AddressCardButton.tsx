/*
 * Gives VMButton the look of an action below an address: a transparent face with glyph and label
 * in the primary colour. It keeps no state and passes the press straight on.
 */
import {StyleSheet, View} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import type {GlyphName} from '@/components/VMIconFont/VMIconFont';
import {fonts} from '@/theme/fonts';
import {useTheme} from '@/theme/useTheme';

interface AddressCardButtonProps {
  icon: GlyphName;
  /**
   * Reaches VMButton as its accessabilityLabel, under that prop's own spelling.
   */
  testID: string;
  onPress: () => void;
  children: string;
}

/** One of the buttons side by side below an address. */
export function AddressCardButton({icon, testID, onPress, children}: AddressCardButtonProps) {
  const {colors} = useTheme();
  return (
    <View style={styles.half}>
      <VMButton
        addressCardBtn
        accessabilityLabel={testID}
        icon={{name: icon, size: 22, color: colors.primaryColor}}
        buttonStyle={styles.face}
        buttonTextStyle={[styles.text, {color: colors.primaryColor}]}
        onPress={onPress}
      >
        {children}
      </VMButton>
    </View>
  );
}

/**
 * flex: 1 on the wrapper gives buttons in one row equal widths whatever their labels, and
 * minHeight still lets a button grow.
 */
const styles = StyleSheet.create({
  half: {flex: 1},
  face: {
    minHeight: 48,
    paddingVertical: 6,
    paddingHorizontal: 6,
    backgroundColor: 'transparent',
    borderColor: 'transparent',
  },
  text: {fontFamily: fonts.mediumBoldFont, fontSize: 14},
});

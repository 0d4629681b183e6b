/*
 * A horizontal strip of letter buttons that keeps no state: a press reports the letter's position
 * in `letters`, and the parent decides where to scroll.
 */
import {ScrollView, StyleSheet, TouchableOpacity} from 'react-native';

import {fonts} from '@/theme/fonts';
import {activeOpacity, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface LetterIndexProps {
  /**
   * Must be free of duplicates, since each letter serves as the React key.
   */
  letters: string[];
  /**
   * Receives the zero-based position in `letters`, not the letter itself.
   */
  onPress: (position: number) => void;
}

export function LetterIndex({letters, onPress}: LetterIndexProps) {
  const {colors, isDark, roles} = useTheme();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.index, {borderBottomColor: isDark ? colors.inputBackground : roles.innerDivider}]}
      contentContainerStyle={styles.letters}
    >
      {letters.map((letter, position) => (
        <TouchableOpacity
          key={letter}
          accessibilityRole="button"
          testID={`Brands/Letter ${letter}`}
          activeOpacity={activeOpacity}
          style={styles.button}
          onPress={() => onPress(position)}
        >
          <Text style={[styles.letter, {color: colors.primaryColor}]}>{letter}</Text>
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

/**
 * A ScrollView grows and shrinks by default; with both set to 0 the strip keeps the height of its
 * 44-point buttons plus the border.
 */
const styles = StyleSheet.create({
  index: {flexGrow: 0, flexShrink: 0, borderBottomWidth: 1},
  letters: {paddingHorizontal: SMALL_SIZE},
  button: {width: 30, height: 44, alignItems: 'center', justifyContent: 'center'},
  letter: {fontFamily: fonts.mediumBoldFont, fontSize: 15},
});

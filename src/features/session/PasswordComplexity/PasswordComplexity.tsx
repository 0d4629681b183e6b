/*
 * Shows a meter of bars and the password rules while a password is typed. One rating feeds both
 * parts: its level sets how many bars are filled, and its list of met rules sets the marks. The
 * rules stay listed whether they are met or not.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {fonts} from '@/theme/fonts';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {getPasswordComplexity, type PasswordRule} from '@/utils/password';

import {BarAnimation, barStyles} from './BarAnimation';

/**
 * The order is that of the levels, and the number of entries sets the number of bars. Level 3
 * fills indexes 0, 1 and 2. The colours are React keys too, so they must differ.
 */
const LEVEL_COLORS = ['#C00033', '#FD0245', '#F8B500', '#61DC00', '#319D10'];

/**
 * The first item of each pair must match what `getPasswordComplexity` reports as met; the second
 * is only displayed.
 */
const RULES: [PasswordRule, text: string][] = [
  ['uppercase', 'o litera mare (A-Z)'],
  ['lowercase', 'o litera mica (a-z) '],
  ['digit', 'o cifra (0-9) '],
  ['special', 'un caracter special (ex.: ?!@) '],
  ['length', 'minimum 6 caractere '],
];

interface PasswordComplexityProps {
  password: string;
  /** Shorter texts aren't rated. */
  minLength?: number;
  /** Subtracted from each bar's width, for narrower forms. */
  extraSpace?: number;
}

/** Rates a new password and lists the rules that it doesn't meet yet. */
export function PasswordComplexity({password, minLength = 1, extraSpace = 0}: PasswordComplexityProps) {
  const {roles} = useTheme();
  const {width: windowWidth} = useWindowDimensions();
  // A window 390 wide gives (390 - 40) / 5 - 10 = 60 for each bar. An `extraSpace` of 5 makes that
  // 55, because it is taken off every bar and not off the row.
  const barWidth = (windowWidth - 40) / LEVEL_COLORS.length - 10 - extraSpace;
  // A text that is too short is rated as an empty one and gets no marks, so the rules appear
  // without crosses before typing starts.
  const isJudged = password.length >= minLength;
  const {complexity, messages: metRules} = getPasswordComplexity(isJudged ? password : '');

  return (
    <View style={styles.meter}>
      <View style={styles.bars}>
        {LEVEL_COLORS.map(color => (
          <View key={color} style={[barStyles.bar, {width: barWidth, backgroundColor: roles.divider}]} />
        ))}
      </View>
      <View style={[styles.bars, styles.lit]}>
        {LEVEL_COLORS.map((color, index) => (
          <BarAnimation
            key={color}
            backgroundColor={color}
            width={barWidth}
            startAnimation={index < complexity}
          />
        ))}
      </View>
      <Text variant="body" style={styles.title}>
        Parola trebuie sa contina :
      </Text>
      {RULES.map(([rule, text]) => (
        <Text key={rule} variant="caption" tone="muted">
          ◦ {text}
          {isJudged && <Mark isMet={metRules.includes(rule)} />}
        </Text>
      ))}
    </View>
  );
}

/**
 * The labels give screen readers a word, "da" or "nu", in place of the symbol.
 */
const Mark = ({isMet}: {isMet: boolean}) =>
  isMet ? (
    <Text tone="success" aria-label="da">
      {' ✓'}
    </Text>
  ) : (
    <Text tone="primary" aria-label="nu">
      {' ❌'}
    </Text>
  );

/**
 * The negative margin of `lit` must match the height of `bars`, or the two rows no longer
 * coincide.
 */
const styles = StyleSheet.create({
  meter: {marginBottom: SMALL_SIZE},
  bars: {flexDirection: 'row', height: 4},
  // Drawn over the empty bars.
  lit: {marginTop: -4},
  title: {marginTop: 8, marginBottom: 3, fontFamily: fonts.regularFont, fontSize: 13},
});

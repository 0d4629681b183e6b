/*
 * Shows a message in a bordered card, with a warning icon before it unless that is turned off. The
 * theme decides only the background, through `getWarningLook`; the text and border colours are
 * fixed.
 */
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';

import {iconsNames} from '@/brands/iconsNames';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {fonts} from '@/theme/fonts';
import {themeStyles} from '@/theme/palettes';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {getWarningLook} from './warningLook';

interface VMWarningCardProps {
  message: string;
  showIcon?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A notice in the content of a screen. Its text and border look the same in dark mode. */
export function VMWarningCard({message, showIcon = true, style, textStyle}: VMWarningCardProps) {
  const {isDark} = useTheme();

  // Later styles win: `getWarningLook` brings the border width and corners, `styles.card` the
  // border colour and spacing, and the caller's `style` can override them all.
  return (
    <View style={[getWarningLook(isDark), styles.card, style]}>
      {showIcon && <VMIcon name={iconsNames.warningInfo} resizeMode="contain" customStyles={styles.sign} />}
      <Text style={[styles.text, textStyle]}>{message}</Text>
    </View>
  );
}

/**
 * `flex: 1` gives the text the width that the icon leaves, so a long message wraps instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    marginTop: MEDIUM_SIZE,
    marginHorizontal: DEFAULT_SIZE,
    paddingVertical: DEFAULT_SIZE,
    paddingHorizontal: SMALL_SIZE,
    borderColor: themeStyles.secondaryColor,
  },
  sign: {width: 24, height: 24, marginTop: 4},
  text: {
    flex: 1,
    paddingHorizontal: SMALL_SIZE,
    color: themeStyles.darkGray,
    fontFamily: fonts.regularFont,
    fontSize: 12,
    lineHeight: 20,
  },
});

/*
 * Draws the passed text in a bordered box with a filled "PROMO" tag on top. The tag and the border
 * take the same theme colour, so that the two read as one shape.
 */
import {StyleSheet, View} from 'react-native';

import {themeStyles} from '@/theme/palettes';
import {BORDER_RADIUS, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** The credit's interest, below a small tag. */
export function CreditPromo({children}: {children: string}) {
  const {colors, roles} = useTheme();
  return (
    <View>
      <View style={[styles.tag, {backgroundColor: colors.primaryColor}]}>
        <Text variant="captionLabel" style={styles.tagText}>
          PROMO
        </Text>
      </View>
      <View style={[styles.box, {borderColor: colors.primaryColor, backgroundColor: roles.surface}]}>
        <Text variant="caption">{children}</Text>
      </View>
    </View>
  );
}

/**
 * Only the tag's top corners are rounded, because its flat lower edge meets the box. Its height is
 * fixed at 19, so the text has a small line height of 14 to fit in.
 */
const styles = StyleSheet.create({
  tag: {
    width: 56,
    height: 19,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: BORDER_RADIUS,
    borderTopRightRadius: BORDER_RADIUS,
  },
  tagText: {color: themeStyles.white, fontSize: 10, lineHeight: 14},
  box: {padding: SMALL_SIZE, borderWidth: 1},
});

/*
 * Draws a centred button with a plus sign and a text, and tells the parent about presses. Loading
 * and paging are left to the parent, and the button itself has no busy or disabled state.
 */
import {StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface VMLoadMoreBtnProps {
  description: string;
  /**
   * Called without the press event. When it is left out, a press does nothing.
   */
  onPress?: () => void;
}

/** Loads the next page at the end of a list. */
export function VMLoadMoreBtn({description, onPress}: VMLoadMoreBtnProps) {
  // The surface, the sign and the text take their colours from the current theme.
  const {colors, roles} = useTheme();

  return (
    <Touchable
      onPress={() => onPress?.()}
      style={[styles.button, sharedStyles.shadowContainer, {backgroundColor: roles.surface}]}
    >
      <VMIconFont name="plus" size={18} color={colors.primaryColor} style={styles.glyph} />
      <Text style={[styles.label, {color: colors.primaryColor}]}>{description}</Text>
    </Touchable>
  );
}

/**
 * The height is fixed, while the width follows the text because alignSelf overrides stretching.
 */
const styles = StyleSheet.create({
  button: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    marginTop: MEDIUM_SIZE,
    paddingHorizontal: MEDIUM_SIZE,
    ...leafCorners,
  },
  glyph: {marginRight: 3},
  label: {fontFamily: fonts.mediumBoldFont, fontSize: 14},
});

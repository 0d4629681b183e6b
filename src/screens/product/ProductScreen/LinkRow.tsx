/*
 * Lays out an icon, a text and an arrow as one pressable card, and leaves it to the caller what a
 * press opens.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface LinkRowProps {
  /**
   * Rendered as it is, in front of the text, so the caller sets its size and colour.
   */
  icon: ReactNode;
  /** The text. */
  children: ReactNode;
  testID: string;
  onPress: () => void;
}

/** A row of the product page that opens the details of an offer. */
export function LinkRow({icon, children, testID, onPress}: LinkRowProps) {
  const {colors, roles} = useTheme();
  return (
    <Touchable
      testID={testID}
      style={[styles.row, sharedStyles.cardShadow, {backgroundColor: roles.surface}]}
      onPress={onPress}
    >
      {icon}
      <Text variant="body" style={styles.text}>
        {children}
      </Text>
      <VMIconFont name="arrow-right" size={20} color={colors.callToAction} />
    </Touchable>
  );
}

/**
 * The text's `flex: 1` takes the free width and keeps the arrow at the right edge. The height is a
 * minimum, so a text of several lines makes the row grow instead of being cut off.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    marginHorizontal: DEFAULT_SIZE,
    paddingHorizontal: DEFAULT_SIZE,
    ...leafCorners,
  },
  text: {flex: 1},
});

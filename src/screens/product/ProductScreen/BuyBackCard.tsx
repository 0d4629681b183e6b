/*
 * Draws a pressable row with an icon, a label and an arrow, and passes the press to its caller.
 * The card decides neither when it appears nor where it leads; both are up to the component that
 * renders it.
 */
import {StyleSheet} from 'react-native';

import {Icons} from '@/brands/Icons';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** Beside phones: what the shop pays for the old one. */
export function BuyBackCard({onPress}: {onPress: () => void}) {
  // Surface and arrow colors come from the current theme, so they are set while rendering and not
  // in the static styles.
  const {colors, roles} = useTheme();
  return (
    <Touchable
      testID="Product/BuyBack"
      style={[styles.card, sharedStyles.shadowContainer, {backgroundColor: roles.surface}]}
      onPress={onPress}
    >
      <Icons.BuyBackIcon width={24} height={24} />
      <Text variant="label" style={styles.text}>
        Program Buy Back
      </Text>
      <VMIconFont name="arrow-right" size={20} color={colors.callToAction} />
    </Touchable>
  );
}

/**
 * The label's flex fills the row and so keeps the arrow at the far edge.
 */
const styles = StyleSheet.create({
  card: {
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

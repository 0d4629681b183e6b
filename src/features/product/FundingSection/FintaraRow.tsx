/*
 * A pressable card that names the credit between an icon and an arrow. It has no state and opens
 * nothing itself: a press goes straight to the parent's onPress.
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

export function FintaraRow({onPress}: {onPress: () => void}) {
  const {colors, roles} = useTheme();
  return (
    <Touchable
      testID="Product/Credit"
      style={[styles.row, sharedStyles.cardShadow, {backgroundColor: roles.surface}]}
      onPress={onPress}
    >
      <Icons.Financing width={24} height={24} fill={colors.primaryColor} />
      <Text variant="body" style={styles.text}>
        Finantare: <Text variant="label">Fintara</Text>
      </Text>
      <VMIconFont name="arrow-right" size={20} color={colors.callToAction} />
    </Touchable>
  );
}

/**
 * The text takes all the free width, which pushes the arrow to the right edge. The height is a
 * minimum, so the row can grow with larger type instead of cutting it off.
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

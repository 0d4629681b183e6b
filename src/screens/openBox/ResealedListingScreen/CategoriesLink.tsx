/*
 * Draws a row with a label on the left and an arrow on the right. A press goes straight to
 * `onPress`, so what opens is up to the parent.
 */
import {StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** Opens the categories of the open-box catalogue. */
export function CategoriesLink({onPress}: {onPress: () => void}) {
  // The surface colour depends on the theme, so it is added at render and can't stand in the
  // static styles below.
  const {roles} = useTheme();
  return (
    <Touchable
      testID="Resealed/Categories"
      style={[styles.row, sharedStyles.shadowContainer, {backgroundColor: roles.surface}]}
      onPress={onPress}
    >
      <Text variant="label">Categorii produse resigilate</Text>
      <VMIconFont name="arrow-right" size={22} color={roles.text} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: DEFAULT_SIZE,
    marginHorizontal: DEFAULT_SIZE,
    paddingLeft: DEFAULT_SIZE,
    paddingRight: SMALL_SIZE,
    ...leafCorners,
  },
});

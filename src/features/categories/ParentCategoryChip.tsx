import {StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface ParentCategoryChipProps {
  /** By default the name of the catalogue. */
  name?: string;
  testID: string;
  onPress: () => void;
}

/** A button to the parent category of a product or listing. */
export function ParentCategoryChip({name, testID, onPress}: ParentCategoryChipProps) {
  const {roles} = useTheme();
  return (
    <Touchable
      ignoresDoubleTap
      testID={testID}
      style={[styles.chip, sharedStyles.shadowContainer, {backgroundColor: roles.surface}]}
      onPress={onPress}
    >
      <VMIconFont name="arrow-left" size={20} color={roles.linkedName} />
      <Text variant="body" numberOfLines={1} style={[styles.name, {color: roles.linkedName}]}>
        {name || t('product:backToCatalog')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE / 2,
    marginHorizontal: DEFAULT_SIZE,
    paddingHorizontal: SMALL_SIZE,
    ...leafCorners,
  },
  name: {flexShrink: 1, fontFamily: fonts.mediumFont},
});

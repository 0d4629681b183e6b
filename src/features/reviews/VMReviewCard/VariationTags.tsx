import {StyleSheet, View} from 'react-native';

import {t} from '@/i18n';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** The reviewed variant, such as its colour and size. */
export function VariationTags({tags}: {tags: string[]}) {
  const {roles} = useTheme();
  return tags.length > 0 ? (
    <View style={styles.block}>
      <Text variant="caption" tone="muted">
        {t('product:productVariation')}
      </Text>
      <View style={styles.tags}>
        {tags.map((tag, position) => (
          <View key={position} style={[styles.tag, {backgroundColor: roles.pressed}]}>
            <Text variant="caption">{tag}</Text>
          </View>
        ))}
      </View>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  block: {gap: 4},
  tags: {flexDirection: 'row', flexWrap: 'wrap', gap: 6},
  tag: {paddingVertical: 4, paddingHorizontal: 8, borderRadius: 4},
});

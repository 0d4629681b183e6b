/*
 * Shows a caption and a sideways scrolling row of chips, one for each suggested review title. It
 * keeps no state: a tap passes the title to onChoose, and the caller writes it into the form.
 */
import {ScrollView, StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {REVIEW_TITLE_SUGGESTIONS} from '@/constants/constants';
import {t} from '@/i18n';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/**
 * The titles also serve as React keys, so the list of suggestions must not contain duplicates. The
 * row lets taps through while the keyboard is open, so one tap is enough to choose, but the
 * keyboard then stays up until the caller dismisses it.
 */
export function TitleSuggestions({onChoose}: {onChoose: (title: string) => void}) {
  const {colors} = useTheme();
  return (
    <View style={styles.block}>
      <Text variant="caption" tone="muted">
        {t('product:addReviewFormStrings:reviewTitle:suggestionsTitle')}
      </Text>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="always"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {REVIEW_TITLE_SUGGESTIONS.map(title => (
          <Touchable
            key={title}
            style={[styles.chip, {borderColor: colors.secondaryColor}]}
            onPress={() => onChoose(title)}
          >
            <Text variant="label">{title}</Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {gap: SMALL_SIZE, marginBottom: DEFAULT_SIZE},
  chips: {gap: SMALL_SIZE},
  chip: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    ...leafCorners,
  },
});

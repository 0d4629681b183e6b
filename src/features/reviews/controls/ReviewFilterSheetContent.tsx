import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {VMCheckbox} from '@/components/VMCheckbox/VMCheckbox';
import type {ReviewFilteringOption} from '@/constants/sorting';
import {t} from '@/i18n';
import {MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

export type StarFilter = ReviewFilteringOption['filter_attribute'];

interface ReviewFilterSheetContentProps {
  options: ReviewFilteringOption[];
  currentFiltering: StarFilter;
  onClose: () => void;
  onFilterChange: (filter: StarFilter) => void;
}

/** Filters reviews by stars. The selection applies when the button is pressed. */
export function ReviewFilterSheetContent({
  options,
  currentFiltering,
  onClose,
  onFilterChange,
}: ReviewFilterSheetContentProps) {
  const {roles} = useTheme();
  const [pending, setPending] = useState(currentFiltering);

  return (
    <View style={styles.content}>
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {t('components:show')}
      </Text>
      <ScrollView accessibilityRole="radiogroup" contentContainerStyle={styles.options}>
        {options.map(({label, filter_attribute: star}) => (
          <Touchable
            key={label}
            role="radio"
            label={label}
            aria-checked={star === pending}
            style={[styles.row, {borderTopColor: roles.divider}]}
            onPress={() => setPending(star)}
          >
            <VMCheckbox isRound checked={star === pending} />
            <Text variant="lead" style={styles.label}>
              {label}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
      <VMBottomActionArea
        isFlat
        secondaryButton={t('misc:cancel')}
        onPressSecondaryButton={onClose}
        primaryButton={t('misc:apply')}
        primaryButtonAccessibilityLabel="Reviews/ApplyFilter"
        onPressPrimaryButton={() => {
          onClose();
          onFilterChange(pending);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: {flexShrink: 1},
  title: {marginHorizontal: MEDIUM_SIZE, marginVertical: SMALL_SIZE},
  options: {paddingHorizontal: MEDIUM_SIZE},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    minHeight: 50,
    borderTopWidth: 1,
  },
  label: {flex: 1},
});

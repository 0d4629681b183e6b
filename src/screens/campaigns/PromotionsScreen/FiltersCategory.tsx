/*
 * Lets the user tick filter options of one category in a draft that belongs to this component. The
 * draft begins as `initialGroups`, passes through `toggleTick` with each press, and leaves through
 * `onApply` when the primary button is pressed. Cancelling just calls `onCancel`, so the parent's
 * groups are untouched. A category with a `view_all_link` also gets a link to the full offer,
 * which bypasses the draft.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';

import {LabelledCheckbox} from '@/components/form/LabelledCheckbox';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import type {PromotionCategory, PromotionFilterGroup} from '@/models/promotions';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {filterText} from '@/utils/filters';

import {toggleTick} from './campaignFilters';

interface FiltersCategoryProps {
  /**
   * Supplies the heading and the offer link; the options shown come from the groups instead.
   */
  category: PromotionCategory;
  /** As they are when the sheet opens. */
  initialGroups: readonly PromotionFilterGroup[];
  /**
   * Receives the whole draft, including groups in which nothing is ticked.
   */
  onApply: (groups: readonly PromotionFilterGroup[]) => void;
  onCancel: () => void;
  onOpenFullOffer: (link: string) => void;
}

/** Content of the sheet that filters a category of the campaign. Nothing counts before it is confirmed. */
export function FiltersCategory({
  category,
  initialGroups,
  onApply,
  onCancel,
  onOpenFullOffer,
}: FiltersCategoryProps) {
  const {colors} = useTheme();
  const {height: windowHeight} = useWindowDimensions();
  // `useState` takes the initial value on mounting and ignores later changes of the prop. The
  // parent therefore has to unmount this content between two choices, or the old draft would
  // remain.
  const [groups, setGroups] = useState(initialGroups);
  // May be missing. The `!!` test below also turns an empty string into `false`, since React
  // Native cannot render a bare string outside a `Text`.
  const fullOffer = category.properties?.view_all_link;

  return (
    <View style={{height: windowHeight - 200}}>
      <ScrollView contentContainerStyle={styles.groups}>
        <Text variant="title" role="heading">
          {category.name}
        </Text>
        {!!fullOffer && (
          <Touchable
            role="link"
            testID="Campaign/FullOffer"
            style={styles.link}
            onPress={() => onOpenFullOffer(fullOffer)}
          >
            <Text variant="label" style={{color: colors.callToAction}}>
              {t('promotions:seeAllPromo')}
            </Text>
            <VMIconFont name="arrow-right" size={20} color={colors.callToAction} />
          </Touchable>
        )}
        {groups.map(group => (
          <View key={group.id} style={styles.group}>
            <Text variant="heading" role="heading">
              {group.label}
            </Text>
            {group.options.map(option => {
              // One string serves both as the checkbox's label and as its visible text, so the two
              // cannot drift apart. The option's count follows in brackets, as in "… (12)".
              const text = `${filterText(group.label, option.label)} (${option.count})`;
              return (
                <LabelledCheckbox
                  key={`${option.attributeSlug}/${option.slug}`}
                  testID={`Campaign/Filter/${option.slug}`}
                  label={text}
                  checked={!!option.is_selected}
                  onPress={() => setGroups(toggleTick(groups, group, option))}
                >
                  <Text tone={option.is_selected ? 'success' : 'normal'}>{text}</Text>
                </LabelledCheckbox>
              );
            })}
          </View>
        ))}
      </ScrollView>
      <VMBottomActionArea
        isFlat
        secondaryButton={t('misc:abort')}
        primaryButton={t('components:show')}
        onPressSecondaryButton={onCancel}
        onPressPrimaryButton={() => onApply(groups)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  groups: {gap: DEFAULT_SIZE, padding: MEDIUM_SIZE},
  link: {flexDirection: 'row', alignItems: 'center'},
  group: {gap: DEFAULT_SIZE},
});

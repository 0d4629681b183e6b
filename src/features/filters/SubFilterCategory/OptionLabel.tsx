/*
 * Draws an option's label either as a row of five stars or as text. Stars need both a rating group
 * and a label that starts with a digit; otherwise `filterText` prepares the text for the group.
 */
import {StyleSheet, View} from 'react-native';

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {filterText, isRatingGroup} from '@/utils/filters';

const STARS = [1, 2, 3, 4, 5];

interface OptionLabelProps {
  label: string;
  groupLabel: string;
  color: string;
}

/** The text of an option: whole numbers for prices, stars for ratings. */
export function OptionLabel({label, groupLabel, color}: OptionLabelProps) {
  const {colors} = useTheme();
  // Reads the first character alone: "3 stele" gives 3, so stars 1 to 3 are coloured and 4 and 5
  // are grey. A letter or an empty label gives NaN, which leads to the text.
  const rating = Number.parseInt(label[0], 10);

  if (isRatingGroup(groupLabel) && !Number.isNaN(rating)) {
    return (
      <View style={styles.stars}>
        {STARS.map(star => (
          <VMIconFont
            key={star}
            name="rating"
            size={30}
            color={star <= rating ? colors.secondaryColor : colors.starGray}
          />
        ))}
      </View>
    );
  }
  return (
    <Text numberOfLines={2} style={[styles.text, {color}]}>
      {filterText(groupLabel, label)}
    </Text>
  );
}

const styles = StyleSheet.create({
  stars: {flexDirection: 'row'},
  text: {fontFamily: fonts.regularFont, fontSize: 15, lineHeight: 19},
});

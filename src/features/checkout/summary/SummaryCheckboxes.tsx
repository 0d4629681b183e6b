/*
 * Renders the checkbox rows of the summary, while the ticks themselves are kept by the caller.
 * Campaigns and newsletters go through the same helper, which reads the offered choices and
 * reports presses through `toggle`. The only state here is the description to be read: the info
 * icon sets it, the sheet shows it, and closing the sheet clears it.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {HtmlContent} from '@/components/HtmlContent/HtmlContent';
import {HtmlSheet} from '@/components/HtmlSheet/HtmlSheet';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {TickRow} from './TickRow';
import type {SubscriptionTicks} from './useSubscriptions';

interface SummaryCheckboxesProps {
  /**
   * If left out, no campaign rows appear. `newsletters` is required, but gives no rows either when
   * nothing is offered.
   */
  campaigns?: SubscriptionTicks;
  newsletters: SubscriptionTicks;
  /**
   * Decides whether the row exists at all, while `agreesToLastOnShelf` is its tick. Nothing here
   * enforces the agreement.
   */
  takesLastOnShelf: boolean;
  agreesToLastOnShelf: boolean;
  setAgreesToLastOnShelf: (agrees: boolean) => void;
}

/** Checkboxes for accepting a display unit and for newsletters. */
export function SummaryCheckboxes({
  campaigns,
  newsletters,
  takesLastOnShelf,
  agreesToLastOnShelf,
  setAgreesToLastOnShelf,
}: SummaryCheckboxesProps) {
  const {colors} = useTheme();
  // One sheet serves all rows, so this holds the text of the icon pressed last.
  const [description, setDescription] = useState<string>();

  // `name` keeps the test IDs of the two lists apart: a choice with id 7 gets `Summary/Campaign/7`
  // in one and `Summary/Newsletter/7` in the other.
  const rows = (name: string, {offered, isTicked, toggle}: SubscriptionTicks) =>
    offered.map(choice => {
      // `||` also skips an empty checkout text, which `??` would keep. If both texts are empty,
      // `!!about` below yields false, so no bare string ends up inside a View.
      const about = choice.description_checkout || choice.description;
      // The icon stands beside the TickRow, not inside it, so that reading about a choice doesn't
      // tick it.
      return (
        <View key={`${name}${choice.id}`} style={styles.row}>
          <TickRow
            isTicked={isTicked(choice.id)}
            testID={`Summary/${name}/${choice.id}`}
            onToggle={() => toggle(choice.id)}
          >
            <HtmlContent
              html={choice.name_checkout || choice.name}
              linkStyle={[styles.link, {color: colors.primaryColor}]}
            />
          </TickRow>
          {!!about && (
            <VMIconFont
              name="info"
              color={colors.primaryColor}
              label="Afla mai multe"
              onPress={() => setDescription(about)}
            />
          )}
        </View>
      );
    });

  return (
    <View>
      {takesLastOnShelf && (
        <View style={styles.row}>
          <TickRow
            isTicked={agreesToLastOnShelf}
            testID="Summary/LastOnShelf"
            onToggle={() => setAgreesToLastOnShelf(!agreesToLastOnShelf)}
          >
            <Text variant="body">Am luat la cunostinta ca voi achizitiona produse expuse in magazin.</Text>
          </TickRow>
        </View>
      )}
      {campaigns && rows('Campaign', campaigns)}
      {rows('Newsletter', newsletters)}
      <HtmlSheet html={description} onClose={() => setDescription(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE},
  link: {fontFamily: fonts.mediumBoldFont, textDecorationLine: 'none'},
});

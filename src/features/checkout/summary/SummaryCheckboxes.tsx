import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {HtmlContent} from '@/components/HtmlContent/HtmlContent';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {TickRow} from './TickRow';
import type {SubscriptionTicks} from './useSubscriptions';

interface SummaryCheckboxesProps {
  campaigns?: SubscriptionTicks;
  newsletters: SubscriptionTicks;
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
  const [description, setDescription] = useState('');
  const [isOpen, setIsOpen] = useState(false);

  const rows = (name: string, {offered, isTicked, toggle}: SubscriptionTicks) =>
    offered.map(choice => {
      const about = choice.description_checkout || choice.description;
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
              onPress={() => {
                setDescription(about);
                setIsOpen(true);
              }}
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
      <BottomModal white visible={isOpen} onClose={() => setIsOpen(false)}>
        <ScrollView style={styles.description}>
          <HtmlContent html={description} textStyle={styles.text} style={styles.descriptionText} />
        </ScrollView>
        <VMBottomActionArea isFlat primaryButton="Inchide" onPressPrimaryButton={() => setIsOpen(false)} />
      </BottomModal>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE},
  link: {fontFamily: fonts.mediumBoldFont, textDecorationLine: 'none'},
  description: {flexGrow: 0, flexShrink: 1},
  descriptionText: {paddingHorizontal: MEDIUM_SIZE, paddingBottom: SMALL_SIZE},
  text: {lineHeight: 22},
});

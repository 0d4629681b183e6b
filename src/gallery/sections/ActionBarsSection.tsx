/*
 * Shows the three kinds of bottom action bars in their states, such as disabled, loading and with
 * one or two buttons. The bars get no press handlers, as only their looks matter here.
 */
import {StyleSheet, View} from 'react-native';

import {VMBottomAction} from '@/components/VMBottomAction/VMBottomAction';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {VMBottomActionAreaWithLoader} from '@/components/VMBottomActionAreaWithLoader/VMBottomActionAreaWithLoader';
import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';

/**
 * VMBottomAction takes the insets as a prop; zeros keep the device's own safe area out of the
 * examples.
 */
const insets = {top: 0, right: 0, bottom: 0, left: 0};

/**
 * The gallery finds this component by its file name, so the export must be named like the file.
 * The ending is cut off for the title, which makes it ActionBars.
 */
export function ActionBarsSection() {
  return (
    <Section>
      <Example title="VMBottomActionArea">
        <View style={styles.bars}>
          <VMBottomActionArea isFlat primaryButton="Salveaza" secondaryButton="Renunta" />
          <VMBottomActionArea isFlat primaryButton="Continua" isPrimaryButtonDisabled />
          <VMBottomActionArea isFlat secondaryButton="Alege alt magazin" />
        </View>
      </Example>
      <Example title="VMBottomActionAreaWithLoader">
        <View style={styles.bars}>
          <VMBottomActionAreaWithLoader isFlat primaryButton="Adauga" secondaryButton="Renunta" />
          <VMBottomActionAreaWithLoader isFlat loading primaryButton="Adauga" secondaryButton="Renunta" />
          <VMBottomActionAreaWithLoader isFlat isPrimaryButtonDisabled primaryButton="Adauga" />
        </View>
      </Example>
      <Example title="VMBottomAction">
        <View style={styles.bars}>
          <VMBottomAction insets={insets} title="Adauga o recenzie" />
          <VMBottomAction insets={insets} disabled title="Adauga o recenzie" />
          <VMBottomAction insets={insets} loading title="Adauga o recenzie" />
        </View>
      </Example>
    </Section>
  );
}

/**
 * Keeps neighbouring bars apart, so that each state can be told from the next.
 */
const styles = StyleSheet.create({bars: {gap: 12}});

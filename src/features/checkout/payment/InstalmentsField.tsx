/*
 * Turns a list of plan ids into the options of a required select field and hands the picked id to
 * the parent. It keeps no state, so the parent must pass the new choice back in.
 */
import {StyleSheet} from 'react-native';

import {SelectField} from '@/components/form/SelectField';
import {t} from '@/i18n';
import type {Id} from '@/models/common';
import {DEFAULT_SIZE} from '@/theme/scaling';

interface InstalmentsFieldProps {
  /** The instalment plans of the card. */
  choices: readonly Id[];
  chosen: Id | undefined;
  /**
   * Gets the id exactly as it stands in `choices`; only the label is made a string.
   */
  onChoose: (choice: Id) => void;
}

/** The number of instalments for a saved card. */
export const InstalmentsField = ({choices, chosen, onChoose}: InstalmentsFieldProps) => (
  <SelectField
    required
    label={t('basket:checkout:payu:rateNumber')}
    sheetTitle="Selecteaza numarul de rate"
    choices={choices.map(choice => ({value: choice, label: String(choice)}))}
    value={chosen}
    onChange={onChoose}
    style={styles.field}
  />
);

const styles = StyleSheet.create({
  field: {marginBottom: 0, paddingHorizontal: DEFAULT_SIZE, paddingBottom: DEFAULT_SIZE},
});

import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ChoiceSheet} from '@/components/ChoiceSheet/ChoiceSheet';
import {VMDropdown} from '@/components/VMDropdown/VMDropdown';
import {t} from '@/i18n';
import type {Id} from '@/models/common';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface InstalmentsFieldProps {
  /** The instalment plans of the card. */
  choices: readonly Id[];
  chosen: Id | undefined;
  onChoose: (choice: Id) => void;
}

/** The number of instalments for a saved card. */
export function InstalmentsField({choices, chosen, onChoose}: InstalmentsFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const name = t('basket:checkout:payu:rateNumber');
  const shown = chosen === undefined ? undefined : String(chosen);
  return (
    <View style={styles.field}>
      <Text variant="label">
        {name}
        <Text tone="primary">*</Text>
      </Text>
      <VMDropdown
        label={name}
        selected={shown}
        placeholder={name}
        containerStyle={styles.dropdown}
        onPress={() => setIsOpen(true)}
      />
      <ChoiceSheet
        title="Selecteaza numarul de rate"
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        choices={choices.map(String)}
        chosen={shown}
        onChoose={position => onChoose(choices[position])}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {gap: 6, paddingHorizontal: DEFAULT_SIZE, paddingBottom: DEFAULT_SIZE},
  dropdown: {marginBottom: 0},
});

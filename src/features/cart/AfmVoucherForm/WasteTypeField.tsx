import {useEffect, useRef, useState} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';

import {ChoiceSheet} from '@/components/ChoiceSheet/ChoiceSheet';
import {VMDropdown} from '@/components/VMDropdown/VMDropdown';
import {t} from '@/i18n';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** The sheet would open beneath the keyboard, which needs this time to go. */
const KEYBOARD_CLOSING_TIME = 400; // ms

interface WasteTypeFieldProps {
  wasteTypes: {[key: string]: string};
  chosen?: string;
  error?: string;
  onChoose: (key: string) => void;
}

/** Which kind of appliance is handed over. */
export function WasteTypeField({wasteTypes, chosen, error, onChoose}: WasteTypeFieldProps) {
  const {colors} = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(opening.current), []);

  const open = () => {
    Keyboard.dismiss();
    clearTimeout(opening.current);
    opening.current = setTimeout(() => setIsOpen(true), KEYBOARD_CLOSING_TIME);
  };

  return (
    <View>
      <Text variant="label" style={styles.label}>
        Tipul de deșeu<Text style={{color: colors.primaryColor}}>*</Text>
      </Text>
      <VMDropdown
        label="Tipul de deșeu"
        selected={chosen && wasteTypes[chosen]}
        placeholder={t('product:afm:selectWasteType')}
        hasError={error !== undefined}
        errorMessage={error}
        onPress={open}
      />
      <ChoiceSheet
        title={t('product:afm:selectWasteType')}
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        choices={Object.values(wasteTypes)}
        chosen={chosen && wasteTypes[chosen]}
        onChoose={position => onChoose(Object.keys(wasteTypes)[position])}
      />
    </View>
  );
}

const styles = StyleSheet.create({label: {marginBottom: 6}});

import {useEffect, useRef, useState} from 'react';
import {Keyboard, ScrollView, StyleSheet, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMDropdown} from '@/components/VMDropdown/VMDropdown';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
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
  const {colors, roles} = useTheme();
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
        selected={chosen && wasteTypes[chosen]}
        placeholder={t('product:afm:selectWasteType')}
        hasError={error !== undefined}
        errorMessage={error}
        onPress={open}
      />
      <BottomModal white visible={isOpen} onClose={() => setIsOpen(false)}>
        <Text variant="title" accessibilityRole="header" style={styles.title}>
          {t('product:afm:selectWasteType')}
        </Text>
        <ScrollView style={styles.list}>
          {Object.entries(wasteTypes).map(([key, label]) => (
            <Touchable
              key={key}
              role="radio"
              aria-checked={key === chosen}
              testID="Voucher/WasteType"
              style={[styles.row, {borderTopColor: roles.divider}]}
              onPress={() => {
                setIsOpen(false);
                onChoose(key);
              }}
            >
              <Text variant="body" style={styles.name}>
                {label}
              </Text>
              {key === chosen && <VMIconFont name="checked" size={20} color={colors.primaryColor} />}
            </Touchable>
          ))}
        </ScrollView>
      </BottomModal>
    </View>
  );
}

const styles = StyleSheet.create({
  label: {marginBottom: 6},
  title: {padding: DEFAULT_SIZE},
  list: {flexGrow: 0, maxHeight: 400, marginBottom: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE},
  row: {minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, borderTopWidth: 1},
  name: {flex: 1, paddingVertical: SMALL_SIZE},
});

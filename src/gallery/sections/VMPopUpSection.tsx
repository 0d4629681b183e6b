import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import type {SheetHandle} from '@/components/sheet/Sheet';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMPopUp} from '@/components/VMPopUp/VMPopUp';
import {Example} from '@/gallery/Example';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {TextInput} from '@/theme/TextInput';
import {useTheme} from '@/theme/useTheme';

const paragraphs = Array.from({length: 30}, (_, index) => `Randul ${index + 1}`);

export function VMPopUpSection() {
  const {roles} = useTheme();
  const text = [sharedStyles.normalText, {color: roles.text}];
  const simple = useRef<SheetHandle>(null);
  const stacked = useRef<SheetHandle>(null);
  const long = useRef<SheetHandle>(null);
  return (
    <View style={styles.section}>
      <Example title="As high as its content, another on top of it">
        <VMButton onPress={() => simple.current?.present()}>Deschide</VMButton>
      </Example>
      <Example title="Higher than the screen">
        <VMButton onPress={() => long.current?.present()}>Deschide lista lunga</VMButton>
      </Example>

      <VMPopUp sheetRef={simple}>
        <View style={styles.content}>
          <Text style={text}>Schimba metoda de livrare?</Text>
          <TextInput placeholder="Observatii" style={[styles.field, {color: roles.text}]} />
          <VMButton onPress={() => stacked.current?.present()}>Deschide inca una</VMButton>
        </View>
      </VMPopUp>
      <VMPopUp sheetRef={stacked}>
        <View style={styles.content}>
          <Text style={text}>A doua fereastra</Text>
          <VMButton onPress={() => stacked.current?.dismiss()}>Inchide</VMButton>
        </View>
      </VMPopUp>
      <VMPopUp sheetRef={long} scrollable>
        <View style={styles.content}>
          {paragraphs.map(paragraph => (
            <Text key={paragraph} style={text}>
              {paragraph}
            </Text>
          ))}
        </View>
      </VMPopUp>
    </View>
  );
}

const styles = StyleSheet.create({
  section: {paddingHorizontal: 15},
  content: {gap: 15, padding: 15},
  field: {padding: 10, borderWidth: 1, borderColor: '#ADADAD'},
});

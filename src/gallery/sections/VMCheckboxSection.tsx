import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {VMCheckbox} from '@/components/VMCheckbox/VMCheckbox';
import {Example} from '@/gallery/Example';
import {Note} from '@/gallery/Note';
import {useTheme} from '@/theme/useTheme';

export function VMCheckboxSection() {
  const {colors} = useTheme();
  const [isChecked, setIsChecked] = useState(true);
  const [city, setCity] = useState('Brasov');
  return (
    <View style={styles.section}>
      <Example title="Check box">
        <View style={styles.row}>
          <VMCheckbox
            checked={isChecked}
            accessibilityLabel="Vreau noutati"
            onPress={() => setIsChecked(!isChecked)}
          />
          <Note>Vreau noutati</Note>
        </View>
      </Example>
      <Example title="Radio buttons">
        {['Brasov', 'Cluj-Napoca'].map(name => (
          <View key={name} style={styles.row}>
            <VMCheckbox
              isRound
              checked={city === name}
              accessibilityLabel={name}
              onPress={() => setCity(name)}
            />
            <Note>{name}</Note>
          </View>
        ))}
      </Example>
      <Example title="Disabled, large, coloured">
        <View style={styles.row}>
          <VMCheckbox checked disabled onPress={() => undefined} />
          <VMCheckbox checked size={32} />
          <VMCheckbox size={32} />
          <VMCheckbox checked color={colors.green} />
          <VMCheckbox isRound color={colors.green} />
        </View>
      </Example>
    </View>
  );
}

const styles = StyleSheet.create({
  section: {paddingHorizontal: 15},
  row: {flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 10},
});

import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {VMFilterPill} from '@/components/VMFilterPill/VMFilterPill';
import {Example} from '@/gallery/Example';

const allFilters = [
  ['Brand', 'Samsung'],
  ['Brand', 'Electrolux'],
  ['Pret', '100.5-199.99'],
  ['Culoare', 'Gri inchis metalizat'],
];

export function VMFilterPillSection() {
  const [filters, setFilters] = useState(allFilters);
  return (
    <View style={styles.section}>
      <Example title="A pressed pill shrinks away">
        <View style={styles.pills}>
          {filters.map(([category, text]) => (
            <VMFilterPill
              key={text}
              category={category}
              text={text}
              onPress={() => setFilters(left => left.filter(filter => filter[1] !== text))}
            />
          ))}
        </View>
      </Example>
      <VMButton onPress={() => setFilters(allFilters)}>Inapoi la toate</VMButton>
    </View>
  );
}

const styles = StyleSheet.create({
  section: {paddingHorizontal: 15},
  pills: {flexDirection: 'row', flexWrap: 'wrap', minHeight: 25},
});

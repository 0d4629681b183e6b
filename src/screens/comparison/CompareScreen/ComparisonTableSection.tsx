import {StyleSheet, View} from 'react-native';

import type {CompareSection} from '@/models/ProductsCompareList';
import {Text} from '@/theme/Text';

import {ComparisonTableRow} from './ComparisonTableRow';

interface ComparisonTableSectionProps {
  section: CompareSection;
  headerCellWidth: number;
  cellWidth: number;
}

export const ComparisonTableSection = ({section, ...widths}: ComparisonTableSectionProps) => (
  <View>
    <Text variant="title" role="heading" style={styles.title}>
      {section.name}
    </Text>
    {section.labels.map((label, index) => (
      <ComparisonTableRow
        key={label}
        data={section.attributes}
        comparing={label}
        rowIndex={index}
        nrRows={section.labels.length}
        {...widths}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({title: {marginTop: 30, marginBottom: 10}});

import {StyleSheet, View} from 'react-native';

import {MAX_NUMBER_OF_LINES_FOR_PRODUCT_NAME} from '@/constants/constants';
import type {CompareSection} from '@/models/ProductsCompareList';
import {BORDER_RADIUS} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {handleDifferentContent} from './comparison';

interface ComparisonTableRowProps {
  /** The section's values, one record for each product. */
  data: CompareSection['attributes'];
  /** The row's label. */
  comparing: string;
  rowIndex: number;
  nrRows: number;
  headerCellWidth: number;
  cellWidth: number;
}

/** One property of all products, coloured when they differ in it. */
export function ComparisonTableRow({
  data,
  comparing,
  rowIndex,
  nrRows,
  headerCellWidth,
  cellWidth,
}: ComparisonTableRowProps) {
  const {roles} = useTheme();
  const isLast = rowIndex === nrRows - 1;
  const cell = [
    styles.cell,
    {backgroundColor: roles.surface, borderColor: roles.innerDivider},
    isLast && styles.lastCell,
  ];
  const tone = handleDifferentContent(data, comparing) ? 'primary' : 'normal';
  return (
    <View testID={`Compare/Row/${comparing}`} style={styles.row}>
      <View
        style={[
          cell,
          styles.labelCell,
          {width: headerCellWidth},
          rowIndex === 0 && styles.firstLabel,
          isLast && styles.lastLabel,
        ]}
      >
        <Text
          variant="label"
          tone={tone}
          numberOfLines={MAX_NUMBER_OF_LINES_FOR_PRODUCT_NAME}
          adjustsFontSizeToFit
          style={styles.label}
        >
          {comparing}
        </Text>
      </View>
      {data.map((values, index) => (
        <View key={index} style={[cell, {width: cellWidth}]}>
          <Text variant="body" tone={tone}>
            {values[comparing] ?? '-'}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  cell: {
    minHeight: 48,
    justifyContent: 'center',
    padding: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderRightWidth: StyleSheet.hairlineWidth,
  },
  lastCell: {borderBottomWidth: 0.5},
  labelCell: {marginRight: 20},
  firstLabel: {borderTopRightRadius: BORDER_RADIUS},
  lastLabel: {borderBottomLeftRadius: BORDER_RADIUS},
  label: {fontSize: 14},
});

/*
 * Draws rows of cells as a bordered grid with equal columns in a horizontal scroll view. The
 * available width is 0 until onLayout reports it, and the table is then drawn again with the
 * measured width.
 */
import {type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {useTheme} from '@/theme/useTheme';

import type {HtmlBlock, HtmlCell} from './parsedHtml';

const MIN_COLUMN_WIDTH = 110;

/**
 * Spans count as columns: cells with spans 2 and 1 make 3.
 */
const countColumns = (row: readonly HtmlCell[]) => row.reduce((count, {span}) => count + span, 0);

interface HtmlTableProps {
  rows: HtmlCell[][];
  renderContent: (blocks: HtmlBlock[]) => ReactNode;
}

/** Fills the available width. Tables with many columns scroll horizontally. */
export function HtmlTable({rows, renderContent}: HtmlTableProps) {
  const {roles} = useTheme();
  const [availableWidth, setAvailableWidth] = useState(0);
  // The widest row decides. The 1 prevents a division by zero when there are no cells.
  const columns = Math.max(1, ...rows.map(countColumns));
  // Five columns need 550 points and scroll in a space of 360, while two need 220 and are widened
  // to 360.
  const width = Math.max(availableWidth, columns * MIN_COLUMN_WIDTH);
  const border = {borderColor: roles.divider};

  return (
    <ScrollView
      horizontal
      onLayout={({nativeEvent}) => setAvailableWidth(nativeEvent.layout.width)}
      contentContainerStyle={styles.scroll}
    >
      <View role="table" style={[styles.table, border, {width}]}>
        {rows.map((cells, rowPosition) => (
          <View key={rowPosition} role="row" style={styles.row}>
            {cells.map(({blocks, isHeader, span}, position) => (
              <View
                key={position}
                role={isHeader ? 'columnheader' : 'cell'}
                style={[
                  styles.cell,
                  border,
                  {width: ((width - 1) / columns) * Math.min(span, columns)},
                  isHeader && {backgroundColor: roles.page},
                ]}
              >
                {renderContent(blocks)}
              </View>
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * The table draws the top and left edges and each cell its right and bottom ones, so neighbours
 * share a single line.
 */
const styles = StyleSheet.create({
  scroll: {flexGrow: 1},
  table: {borderTopWidth: 1, borderLeftWidth: 1},
  row: {flexDirection: 'row'},
  cell: {padding: 8, borderRightWidth: 1, borderBottomWidth: 1},
});

/*
 * Turns parsed blocks into views, choosing the component by the kind of each block. Quotes, list
 * items and table cells hold blocks again, so the rendering is recursive: Block comes back to
 * HtmlBlocks for the inner ones. Text styles and the link handler travel through HtmlLooksContext
 * and not as props through these levels.
 */
import {use} from 'react';
import {StyleSheet, View} from 'react-native';

import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {HtmlImage} from './HtmlImage';
import {HtmlLooksContext} from './HtmlLooksContext';
import {HtmlTable} from './HtmlTable';
import {HtmlText} from './HtmlText';
import type {HtmlBlock} from './parsedHtml';

/** The blocks of a page, a list item or a table cell. */
export function HtmlBlocks({blocks}: {blocks: readonly HtmlBlock[]}) {
  // Blocks carry no id, so the position is the key, and state such as the size in HtmlImage
  // belongs to the position.
  return (
    <View style={styles.blocks}>
      {blocks.map((block, position) => (
        <Block key={position} block={block} />
      ))}
    </View>
  );
}

function Block({block}: {block: HtmlBlock}) {
  const {roles} = useTheme();
  switch (block.kind) {
    case 'text':
      return <HtmlText {...block} />;
    case 'image':
      return <HtmlImage {...block} />;
    case 'table':
      // The table gets the renderer as a function, so HtmlTable doesn't have to import this
      // module, which imports it.
      return <HtmlTable rows={block.rows} renderContent={blocks => <HtmlBlocks blocks={blocks} />} />;
    case 'list':
      return <HtmlList {...block} />;
    case 'quote':
      return (
        <View style={[styles.quote, {borderLeftColor: roles.divider}]}>
          <HtmlBlocks blocks={block.blocks} />
        </View>
      );
    case 'line':
      return <View style={[styles.line, {backgroundColor: roles.divider}]} />;
  }
}

/**
 * Without a first number the items get bullets. With firstNumber 3 they are marked 3., 4. and so
 * on.
 */
function HtmlList({items, firstNumber}: Extract<HtmlBlock, {kind: 'list'}>) {
  const {text} = use(HtmlLooksContext);
  return (
    <View role="list" style={styles.list}>
      {items.map((blocks, position) => (
        <View key={position} role="listitem" style={styles.item}>
          <Text style={[text, styles.marker, firstNumber !== undefined && styles.number]}>
            {firstNumber === undefined ? '•' : `${firstNumber + position}.`}
          </Text>
          <View style={styles.itemContent}>
            <HtmlBlocks blocks={blocks} />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: {gap: SMALL_SIZE},
  quote: {paddingLeft: SMALL_SIZE, borderLeftWidth: 3},
  line: {height: 1},
  list: {gap: 6},
  item: {flexDirection: 'row'},
  marker: {width: 18, textAlign: 'left'},
  number: {width: 'auto', minWidth: 18, paddingRight: 6},
  itemContent: {flex: 1, minWidth: 0},
});

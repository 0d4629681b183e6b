/*
 * Flattens a tree of blocks into at most one text block, in reading order. Of a run's look only
 * bold and href survive.
 */
import type {HtmlBlock, TextRun} from './parsedHtml';

/** Reduces HTML to one text with line breaks, bold words and links. */
export function toPlainMessage(blocks: readonly HtmlBlock[]): HtmlBlock[] {
  // Texts A and B become the runs A, line break, B, with no break before the first.
  const runs = blocks
    .flatMap(textsIn)
    .flatMap((text, position): TextRun[] => (position === 0 ? text : [{text: '\n'}, ...text]))
    .map(({text, bold, href}) => ({text, bold, href}));
  return runs.length > 0 ? [{kind: 'text', runs}] : [];
}

function textsIn(block: HtmlBlock): TextRun[][] {
  switch (block.kind) {
    case 'text':
      return [block.runs];
    case 'list':
      return block.items.flat().flatMap(textsIn);
    case 'table':
      return block.rows.flat().flatMap(({blocks}) => blocks.flatMap(textsIn));
    case 'quote':
      return block.blocks.flatMap(textsIn);
    // Images and lines add no text.
    default:
      return [];
  }
}

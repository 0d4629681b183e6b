/**
 * Describes parsed HTML as a tree. Text blocks hold runs that each carry their own look, while
 * lists, table cells and quotes hold further blocks, so code that reads the tree has to recurse.
 */
export interface TextLook {
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  struck?: boolean;
  raised?: boolean;
  /** In px. */
  size?: number;
  /** An absolute http, mailto or tel address. */
  href?: string;
}

export interface TextRun extends TextLook {
  text: string;
}

export type TextAlign = 'left' | 'center' | 'right' | 'justify';

export type HtmlBlock =
  | {kind: 'text'; runs: TextRun[]; heading?: number; align?: TextAlign}
  | {kind: 'image'; source: string; description: string; width?: number; height?: number; href?: string}
  | {kind: 'list'; firstNumber?: number; items: HtmlBlock[][]}
  | {kind: 'table'; rows: HtmlCell[][]}
  | {kind: 'quote'; blocks: HtmlBlock[]}
  | {kind: 'line'};

export interface HtmlCell {
  isHeader: boolean;
  span: number;
  blocks: HtmlBlock[];
}

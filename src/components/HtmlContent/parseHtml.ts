/*
 * Builds a tree of blocks from the flat sequence of tags and texts in one pass. A stack of open
 * elements tells where new blocks go and which look applies; each element starts with the values
 * of the one above it. Texts collect in runs until a block element opens or closes, and endText
 * then stores them in the element on top of the stack. It must therefore run before such an
 * element is pushed or removed.
 */
import {type HtmlToken, readHtmlTokens} from './htmlTokens';
import type {HtmlBlock, TextAlign, TextLook, TextRun} from './parsedHtml';
import {safeLink, safePicture} from './safeAddress';

interface OpenElement {
  tag: string;
  /** Where the blocks inside the element go. */
  blocks: HtmlBlock[];
  /**
   * Already merged with the looks of the elements around it.
   */
  look: TextLook;
  heading?: number;
  align?: TextAlign;
  /**
   * Set only on the element that opened the list, where its items find it through the stack.
   */
  list?: Extract<HtmlBlock, {kind: 'list'}>;
  table?: Extract<HtmlBlock, {kind: 'table'}>;
}

// Elements that are nested more deeply are ignored, but not their texts.
const MAX_DEPTH = 60;

const INLINE_LOOKS: Readonly<Record<string, TextLook>> = {
  b: {bold: true},
  strong: {bold: true},
  th: {bold: true},
  dt: {bold: true},
  i: {italic: true},
  em: {italic: true},
  cite: {italic: true},
  u: {underline: true},
  ins: {underline: true},
  s: {struck: true},
  strike: {struck: true},
  del: {struck: true},
  sup: {raised: true},
};

/**
 * These tags don't split a text. Other tags on the stack, unknown ones included, end the text when
 * they open and when they close.
 */
const INLINE_TAGS = new Set([
  ...['a', 'abbr', 'b', 'bdi', 'bdo', 'big', 'cite', 'code', 'del', 'em', 'font', 'i', 'ins', 'kbd', 'label'],
  ...['mark', 'q', 's', 'samp', 'small', 'span', 'strike', 'strong', 'sub', 'sup', 'time', 'tt', 'u', 'var'],
]);

/** Opening tags that close another element when its closing tag is missing, and where they stop searching for it. */
const IMPLIED_ENDS: Readonly<Record<string, {ends: string[]; within: string[]}>> = {
  p: {ends: ['p'], within: ['li', 'td', 'th', 'div', 'blockquote', 'table']},
  li: {ends: ['li'], within: ['ul', 'ol', 'table']},
  dt: {ends: ['dt', 'dd'], within: ['dl', 'table']},
  dd: {ends: ['dt', 'dd'], within: ['dl', 'table']},
  td: {ends: ['td', 'th'], within: ['tr', 'table']},
  th: {ends: ['td', 'th'], within: ['tr', 'table']},
  tr: {ends: ['tr'], within: ['table']},
};

/** Inside a cell, only the closing tags of the table's parts can close elements outside the cell. */
const CELLS = new Set(['td', 'th', 'table']);
const TABLE_PARTS = new Set(['table', 'thead', 'tbody', 'tfoot', 'tr', 'td', 'th']);

/**
 * Takes whole numbers of up to four digits: 100 and 100px give 100, while 50%, 12.5 and 0 give
 * undefined.
 */
const toSize = (written: string | undefined) => {
  const size = /^\s*(\d{1,4})(?:px)?\s*$/.exec(written ?? '');
  return size && Number(size[1]) > 0 ? Number(size[1]) : undefined;
};

const fontSizeOf = ({style}: Readonly<Record<string, string>>) =>
  toSize(/(?:^|[;\s])font-size\s*:\s*(\d{1,2}px)/i.exec(style ?? '')?.[1]);

/**
 * An alignment in the style wins over the align attribute.
 */
const toAlign = ({align, style}: Readonly<Record<string, string>>) =>
  /(?:^|[;\s])text-align\s*:\s*(left|center|right|justify)/i.exec(style ?? '')?.[1].toLowerCase() ??
  /^(left|center|right|justify)$/i.exec(align ?? '')?.[1].toLowerCase();

/**
 * Runs that count as equal are merged, so a difference that isn't compared here would be lost.
 */
const sameLook = (one: TextLook, other: TextLook) =>
  one.bold === other.bold &&
  one.italic === other.italic &&
  one.underline === other.underline &&
  one.struck === other.struck &&
  one.raised === other.raised &&
  one.size === other.size &&
  one.href === other.href;

/**
 * Parses HTML into texts, pictures, lists and tables. Only the tags and attributes that are read here have an effect.
 * `base` is the shop's address, for relative links.
 */
export function parseHtml(html: string, base: string): HtmlBlock[] {
  // The root is never removed, so current() always finds an element.
  const root: OpenElement = {tag: '', blocks: [], look: {}};
  const open: OpenElement[] = [root];
  let runs: TextRun[] = [];

  const current = () => open[open.length - 1];
  // Searches from the innermost element outwards and stops at the first one that within accepts.
  // Tags are compared before that, so a cell can be found although cells also end the search. The
  // root is skipped, so a hit is always above 0.
  const findOpen = (tags: readonly string[], within: (tag: string) => boolean) => {
    for (let at = open.length - 1; at > 0; at--) {
      if (tags.includes(open[at].tag)) {
        return at;
      }
      if (within(open[at].tag)) {
        break;
      }
    }
    return -1;
  };

  function endText() {
    const trimmed = trimRuns(runs);
    runs = [];
    if (trimmed.length > 0) {
      const {blocks, heading, align} = current();
      blocks.push({kind: 'text', runs: trimmed, heading, align});
    }
  }

  // Collapses blanks across runs: "a " followed by " b" becomes "a b". Line breaks are kept, so
  // two in a row leave an empty line. Merging equal looks also rejoins a text that the tokenizer
  // split at an entity.
  function addText(text: string, look: TextLook) {
    const last = runs[runs.length - 1];
    const isAfterBlank = !last || /[ \n]$/.test(last.text);
    const added = isAfterBlank ? text.replace(/^ /, '') : text;
    if (added === '') {
      return;
    }
    if (last && sameLook(last, look)) {
      last.text += added;
    } else {
      runs.push({...look, text: added});
    }
  }

  // Closes the element and everything still open inside it. The text must end before the stack is
  // cut, because endText reads the target, heading and alignment from the top. If only inline
  // elements close, the text simply goes on.
  function endElement(at: number) {
    if (open.slice(at).some(({tag}) => !INLINE_TAGS.has(tag))) {
      endText();
    }
    open.length = at;
  }

  function openElement({tag, attributes}: Extract<HtmlToken, {kind: 'open'}>) {
    const parent = current();
    // These elements have no content, so they never go on the stack.
    switch (tag) {
      case 'br':
        addText('\n', parent.look);
        return;
      case 'hr':
        endText();
        parent.blocks.push({kind: 'line'});
        return;
      case 'img': {
        const source = safePicture(attributes.src ?? attributes['data-src'] ?? '', base);
        // Without a usable address the picture is skipped, and the text around it isn't split.
        if (source) {
          endText();
          parent.blocks.push({
            kind: 'image',
            source,
            description: attributes.alt ?? '',
            width: toSize(attributes.width),
            height: toSize(attributes.height),
            href: parent.look.href,
          });
        }
        return;
      }
    }

    // A new list item ends the previous one, but a list opened in between stops the search, so the
    // outer item stays open.
    const implied = Object.hasOwn(IMPLIED_ENDS, tag) ? IMPLIED_ENDS[tag] : undefined;
    const ended = implied ? findOpen(implied.ends, above => implied.within.includes(above)) : -1;
    if (ended > 0) {
      endElement(ended);
    }
    // Checked after the implied ends, so even at the limit an item can take the place of the one
    // before it.
    if (open.length > MAX_DEPTH) {
      return;
    }

    // Read again, because endElement may have removed the former parent.
    const {blocks, look, heading, align} = current();
    const element: OpenElement = {tag, blocks, look, heading, align};
    if (Object.hasOwn(INLINE_LOOKS, tag)) {
      element.look = {...look, ...INLINE_LOOKS[tag]};
    }
    if (tag === 'a') {
      element.look = {...look, href: safeLink(attributes.href ?? '', base)};
    }
    if (!INLINE_TAGS.has(tag)) {
      endText();
      element.align = (toAlign(attributes) as TextAlign | undefined) ?? align;
      openBlock(element, attributes);
    }
    // Comes after openBlock, which clears the inherited size of a heading, so a size in the
    // heading's own style still counts.
    const size = fontSizeOf(attributes);
    if (size) {
      element.look = {...element.look, size};
    }
    open.push(element);
  }

  function openBlock(element: OpenElement, attributes: Readonly<Record<string, string>>) {
    const {tag, blocks} = element;
    // Finds the innermost open table. Without one, the index -1 gives undefined, and rows and
    // cells are treated like plain blocks.
    const inTable = () => open[findOpen(['table'], () => false)]?.table;
    if (/^h[1-6]$/.test(tag)) {
      element.heading = Number(tag[1]);
      element.look = {...element.look, size: undefined};
    } else if (tag === 'ul' || tag === 'ol') {
      element.list = {kind: 'list', items: []};
      if (tag === 'ol') {
        element.list.firstNumber = toSize(attributes.start) ?? 1;
      }
      blocks.push(element.list);
    } else if (tag === 'li') {
      // The search stops at a cell, so an item in a cell can't land in a list around the table.
      const list = open[findOpen(['ul', 'ol'], above => CELLS.has(above))]?.list;
      if (list) {
        element.blocks = [];
        list.items.push(element.blocks);
      }
    } else if (tag === 'table') {
      element.table = {kind: 'table', rows: []};
      blocks.push(element.table);
    } else if (tag === 'tr') {
      inTable()?.rows.push([]);
    } else if (tag === 'td' || tag === 'th') {
      const rows = inTable()?.rows;
      if (rows) {
        element.blocks = [];
        const cell = {isHeader: tag === 'th', span: toSize(attributes.colspan) ?? 1, blocks: element.blocks};
        // A cell before any row gets a new one: push returns the new length, and one less is its
        // index.
        (rows[rows.length - 1] ?? rows[rows.push([]) - 1]).push(cell);
      }
    } else if (tag === 'blockquote') {
      element.blocks = [];
      blocks.push({kind: 'quote', blocks: element.blocks});
    }
  }

  for (const token of readHtmlTokens(html)) {
    if (token.kind === 'text') {
      addText(token.text.replace(/[ \t\r\n\f]+/g, ' '), current().look);
    } else if (token.kind === 'open') {
      openElement(token);
    } else {
      const endsTablePart = TABLE_PARTS.has(token.tag);
      // A closing tag of a table part may pass cells but not the nearest table, so an inner table
      // can't close parts of the outer one.
      const at = findOpen([token.tag], tag => (endsTablePart ? tag === 'table' : CELLS.has(tag)));
      if (at > 0) {
        endElement(at);
      }
    }
  }
  // Stores the text after the last block. Elements that are still open need nothing more, since
  // their blocks were attached on opening.
  endText();
  return root.blocks;
}

/** Removes white space at both ends. */
function trimRuns(runs: readonly TextRun[]): TextRun[] {
  // Works on copies, because the loops below change the texts. White space can span several runs,
  // so emptied runs are removed until one with text is reached.
  const trimmed = runs.map(run => ({...run}));
  while (trimmed.length > 0) {
    trimmed[0].text = trimmed[0].text.replace(/^[ \n]+/, '');
    if (trimmed[0].text !== '') {
      break;
    }
    trimmed.shift();
  }
  while (trimmed.length > 0) {
    const last = trimmed[trimmed.length - 1];
    last.text = last.text.replace(/[ \n]+$/, '');
    if (last.text !== '') {
      break;
    }
    trimmed.pop();
  }
  return trimmed;
}

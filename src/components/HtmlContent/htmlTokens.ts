export type HtmlToken =
  | {kind: 'text'; text: string}
  | {kind: 'open'; tag: string; attributes: Readonly<Record<string, string>>}
  | {kind: 'close'; tag: string};

// What stands inside these is never shown as text.
const HIDDEN_CONTENT = new Set([
  'script',
  'style',
  'title',
  'textarea',
  'select',
  'template',
  'iframe',
  'object',
  'noscript',
  'noembed',
  'noframes',
  'svg',
  'math',
  'xmp',
]);

const NAMED_CHARACTERS: Readonly<Record<string, string>> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  shy: '\u00ad',
  abreve: 'ă',
  Abreve: 'Ă',
  acirc: 'â',
  Acirc: 'Â',
  icirc: 'î',
  Icirc: 'Î',
  scedil: 'ş',
  Scedil: 'Ş',
  tcedil: 'ţ',
  Tcedil: 'Ţ',
  eacute: 'é',
  Eacute: 'É',
  egrave: 'è',
  agrave: 'à',
  aacute: 'á',
  oacute: 'ó',
  iacute: 'í',
  uuml: 'ü',
  Uuml: 'Ü',
  ouml: 'ö',
  Ouml: 'Ö',
  auml: 'ä',
  Auml: 'Ä',
  szlig: 'ß',
  hellip: '…',
  ndash: '–',
  mdash: '—',
  bull: '•',
  middot: '·',
  lsquo: '‘',
  rsquo: '’',
  sbquo: '‚',
  ldquo: '“',
  rdquo: '”',
  bdquo: '„',
  laquo: '«',
  raquo: '»',
  euro: '€',
  pound: '£',
  copy: '©',
  reg: '®',
  trade: '™',
  deg: '°',
  plusmn: '±',
  times: '×',
  divide: '÷',
  micro: 'µ',
  frac12: '½',
  frac14: '¼',
  frac34: '¾',
  sup1: '¹',
  sup2: '²',
  sup3: '³',
  ensp: '\u2002',
  emsp: '\u2003',
  thinsp: '\u2009',
  rarr: '→',
  larr: '←',
  check: '✓',
  le: '≤',
  ge: '≥',
  ne: '≠',
  Omega: 'Ω',
};

function readCharacter(written: string, name: string): string {
  if (!name.startsWith('#')) {
    return Object.hasOwn(NAMED_CHARACTERS, name) ? NAMED_CHARACTERS[name] : written;
  }
  const isHex = name[1] === 'x' || name[1] === 'X';
  const code = parseInt(name.slice(isHex ? 2 : 1), isHex ? 16 : 10);
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : '';
}

const decodeCharacters = (text: string): string =>
  text.replace(/&(#\d{1,8}|#[xX][\da-fA-F]{1,6}|[a-zA-Z][a-zA-Z\d]{1,31});/g, readCharacter);

const TAG_START = /<[a-zA-Z/!?]/g;
const TAG_NAME = /<\/?([a-zA-Z][^\s/>]*)/y;
const ATTRIBUTE = /[\s/]*([^\s/>=]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s>]*)))?/y;

const matchAt = (pattern: RegExp, html: string, at: number) => {
  pattern.lastIndex = at;
  return pattern.exec(html);
};

function findEnd(html: string, text: string, from: number): number {
  const found = html.indexOf(text, from);
  return found < 0 ? html.length : found + text.length;
}

/**
 * Splits HTML into tags and texts in one pass, much as a browser would: a tag that never ends is dropped,
 * a "<" that begins no tag is text.
 */
export function readHtmlTokens(html: string): HtmlToken[] {
  const tokens: HtmlToken[] = [];
  let at = 0;

  while (at < html.length) {
    const tagStart = matchAt(TAG_START, html, at)?.index ?? html.length;
    if (tagStart > at) {
      tokens.push({kind: 'text', text: decodeCharacters(html.slice(at, tagStart))});
    }
    if (tagStart === html.length) {
      break;
    }

    const name = matchAt(TAG_NAME, html, tagStart);
    if (!name) {
      // A comment, a doctype or a processing instruction.
      at = html.startsWith('<!--', tagStart)
        ? findEnd(html, '-->', tagStart + 4)
        : findEnd(html, '>', tagStart);
      continue;
    }

    const tag = name[1].toLowerCase();
    const attributes: Record<string, string> = Object.create(null);
    at = TAG_NAME.lastIndex;
    for (let found = matchAt(ATTRIBUTE, html, at); found; found = matchAt(ATTRIBUTE, html, at)) {
      at = ATTRIBUTE.lastIndex;
      attributes[found[1].toLowerCase()] ??= decodeCharacters(found[2] ?? found[3] ?? found[4] ?? '');
    }
    at = findEnd(html, '>', at);

    if (html[tagStart + 1] === '/') {
      tokens.push({kind: 'close', tag});
    } else if (HIDDEN_CONTENT.has(tag)) {
      const end = new RegExp(`</${tag}[\\s/>]`, 'gi');
      const closing = matchAt(end, html, at);
      at = closing ? findEnd(html, '>', closing.index) : html.length;
    } else {
      tokens.push({kind: 'open', tag, attributes});
    }
  }
  return tokens;
}

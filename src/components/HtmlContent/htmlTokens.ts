import {Tokenizer} from 'htmlparser2';

export type HtmlToken =
  | {kind: 'text'; text: string}
  | {kind: 'open'; tag: string; attributes: Readonly<Record<string, string>>}
  | {kind: 'close'; tag: string};

/** The content of these elements is never shown as text. */
const HIDDEN_ELEMENTS = new Set([
  ...[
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
  ],
  ...['noframes', 'svg', 'math', 'xmp'],
]);

const REPLACEMENT_CHARACTER = 0xfffd;
const ignore = () => undefined;

/**
 * Splits HTML into tags and texts, as a browser would. It uses the tokenizer of htmlparser2 and not its parser, which
 * needs seconds for deeply nested elements and lets a closing tag in a table cell close the elements around the table.
 */
export function readHtmlTokens(html: string): HtmlToken[] {
  const tokens: HtmlToken[] = [];
  let hiddenElement: string | undefined;
  let tag = '';
  let attributes: Record<string, string> = {};
  let name = '';
  let value = '';

  const addText = (text: string) => {
    if (hiddenElement === undefined) {
      tokens.push({kind: 'text', text});
    }
  };
  const openTag = () => {
    if (hiddenElement !== undefined) {
      return;
    }
    if (HIDDEN_ELEMENTS.has(tag)) {
      hiddenElement = tag;
    } else {
      tokens.push({kind: 'open', tag, attributes});
    }
  };

  const tokenizer = new Tokenizer(
    {},
    {
      ontext: (start, end) => addText(html.slice(start, end)),
      ontextentity: code => code !== REPLACEMENT_CHARACTER && addText(String.fromCodePoint(code)),
      onopentagname(start, end) {
        tag = html.slice(start, end).toLowerCase();
        attributes = Object.create(null);
      },
      onattribname(start, end) {
        name = html.slice(start, end).toLowerCase();
        value = '';
      },
      onattribdata(start, end) {
        value += html.slice(start, end);
      },
      onattribentity(code) {
        value += String.fromCodePoint(code);
      },
      onattribend() {
        attributes[name] ??= value;
      },
      onopentagend: openTag,
      onselfclosingtag: openTag,
      onclosetag(start, end) {
        const closed = html.slice(start, end).toLowerCase();
        if (hiddenElement === undefined) {
          tokens.push({kind: 'close', tag: closed});
        } else if (hiddenElement === closed) {
          hiddenElement = undefined;
        }
      },
      oncdata: ignore,
      oncomment: ignore,
      ondeclaration: ignore,
      onprocessinginstruction: ignore,
      onend: ignore,
    },
  );
  tokenizer.write(html);
  tokenizer.end();
  return tokens;
}

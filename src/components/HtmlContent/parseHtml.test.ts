/*
 * Runs markup through parseHtml, and in one test through toPlainMessage as well, and compares the
 * resulting blocks. Two helpers flatten the block tree into a string or a list of addresses, which
 * keeps the expectations short. The first group feeds in broken or hostile markup and checks the
 * remaining text, the remaining addresses and the growth of the running time; the other tests read
 * ordinary content.
 */
import type {HtmlBlock, TextRun} from './parsedHtml';
import {parseHtml} from './parseHtml';
import {toPlainMessage} from './toPlainMessage';

const BASE = 'https://www.velmar.example';
const parse = (html: string) => parseHtml(html, BASE);

/**
 * The separators show the structure: ¶ between blocks, a bar between list items or cells, a slash
 * between rows. Pictures and lines appear as their kind in angle brackets, so an unexpected one
 * makes a comparison fail.
 */
const textOf = (blocks: readonly HtmlBlock[]): string =>
  blocks
    .map(block =>
      block.kind === 'text'
        ? block.runs.map(({text}) => text).join('')
        : block.kind === 'list'
          ? block.items.map(textOf).join('|')
          : block.kind === 'table'
            ? block.rows.map(row => row.map(cell => textOf(cell.blocks)).join('|')).join('/')
            : block.kind === 'quote'
              ? textOf(block.blocks)
              : `<${block.kind}>`,
    )
    .join('¶');

/**
 * Looks at the top level only. A run without an address still adds an undefined entry.
 */
const addressesIn = (blocks: readonly HtmlBlock[]): (string | undefined)[] =>
  blocks.flatMap(block =>
    block.kind === 'text'
      ? block.runs.map(({href}: TextRun) => href)
      : block.kind === 'image'
        ? [block.source, block.href]
        : [],
  );

describe('hostile HTML', () => {
  // Text in a hidden element is dropped up to its own closing tag, or to the end if there is none.
  // Escaped tags must come out as visible characters. The last case uses names that every plain
  // object inherits, which a lookup without Object.hasOwn would find.
  test.each([
    ['<script>alert(1)</script>bun', 'bun'],
    ['<SCRIPT SRC=//evil.example/x.js></SCRIPT >bun', 'bun'],
    ['<script>a</scripty><b>x</b></script>bun', 'bun'],
    ['bun<script>alert(1)', 'bun'],
    ['<style>p{}</style><iframe src="https://evil.example">a</iframe><object>b</object>bun', 'bun'],
    ['<svg onload=alert(1)><text>a</text></svg>bun', 'bun'],
    ['<!-- <b>ascuns</b> --><!doctype html><?php x ?>bun', 'bun'],
    ['bun<!-- fara sfarsit <b>x</b>', 'bun'],
    ['bun<b onclick="alert(1)', 'bun'],
    ['&lt;script&gt;alert(1)&lt;/script&gt;', '<script>alert(1)</script>'],
    ['&#0;&#x110000;&#99999999;bun', 'bun'],
    ['</p></div></table>bun</b>', 'bun'],
    ['<constructor toString=1><valueOf>bun</valueOf>', 'bun'],
  ])('%s shows no more than its text', (html, text) => {
    expect(textOf(parse(html))).toBe(text);
  });

  // Entities in an attribute are decoded before the address is checked, so the encoded spellings
  // must fare like the plain ones.
  test.each([
    'javascript:alert(1)',
    ' JaVaScRiPt:alert(1)',
    'java\nscript:alert(1)',
    '\u0001javascript:alert(1)',
    '&#106;avascript&colon;alert(1)',
    'jav&#x09;ascript:alert(1)',
    'data:text/html,<script>alert(1)</script>',
    'vbscript:x',
    'file:///etc/passwd',
    'intent://x#Intent;scheme=velmar;end',
    'velmar://cont',
    '#sus',
    '',
  ])('a link or picture at %j leads nowhere', address => {
    // The link keeps its text but loses its address, and the picture gives no block at all. That
    // leaves one run and a single undefined.
    const blocks = parse(`<a href="${address}">aici</a><img src="${address}">`);
    expect(textOf(blocks)).toBe('aici');
    expect(addressesIn(blocks)).toEqual([undefined]);
  });

  test.each([
    ['unclosed elements', '<div><b><a href="/x">'.repeat(30_000)],
    ['unclosed tags', '<a x="'.repeat(60_000)],
    ['unclosed comments and scripts', '<!--'.repeat(30_000) + '<script '.repeat(30_000)],
    ['nested lists and tables', '<table><tr><td><ul><li>'.repeat(20_000)],
  ])('%s neither overflow the stack nor take quadratic time', (_name, html) => {
    // Takes the best of three runs, because other load on the machine can only make a run slower.
    const fastest = (text: string) =>
      Math.min(
        ...[1, 2, 3].map(() => {
          const start = performance.now();
          parse(text);
          return performance.now() - start;
        }),
      );
    // If a quarter takes 20 ms, the limit is 10 * 20 + 50 = 250 ms: linear work needs about 80 and
    // quadratic work about 320. The added 50 ms absorb the noise of very short runs.
    const quarter = fastest(html.slice(0, html.length / 4));
    // Four times the text takes about four times as long, not sixteen times.
    expect(fastest(html)).toBeLessThan(10 * quarter + 50);
  });
});

// Also covers the decoding of an entity in an address, the scheme added to an address that starts
// with two slashes, and the blanks removed from a phone number.
test('links to the shop, to other sites, mails and phones are kept, the shop ones completed', () => {
  const html =
    '<a href="/pag/retur">a</a><a href=https://alt.example/x?a=1&amp;b=2>b</a><a href="//cdn.example/c">c</a>' +
    '<a href="mailto:ajutor@velmar.example">d</a><a href="tel:0722 123 456">e</a>';
  expect(addressesIn(parse(html))).toEqual([
    `${BASE}/pag/retur`,
    'https://alt.example/x?a=1&b=2',
    'https://cdn.example/c',
    'mailto:ajutor@velmar.example',
    'tel:0722123456',
  ]);
});

// Several closing tags are missing, so paragraphs, list items and cells must end where the next
// one opens. toMatchObject checks only the properties listed here, but arrays must have the same
// length.
test('reads a content page with its headings, lists, tables and pictures', () => {
  const page = `
    <h2>Retur  in <b>30</b>
      de zile</h2>
    <p style="text-align: center">Prima linie<br/>a doua<p>Alt paragraf
    <ol start="3"><li>unu<ul><li>a<li>b</ul><li>doi</ol>
    <table><thead><tr><th>Zi<th>Ore</thead><tr><td colspan="2">Luni<td>10</table>
    <a href="/x"><img src="/media/a.jpg" alt="Banner" width="300" height="100px"></a>1 < 2`;
  expect(parse(page)).toMatchObject([
    {kind: 'text', heading: 2, runs: [{text: 'Retur in '}, {text: '30', bold: true}, {text: ' de zile'}]},
    {kind: 'text', align: 'center', runs: [{text: 'Prima linie\na doua'}]},
    {kind: 'text', runs: [{text: 'Alt paragraf'}]},
    {
      kind: 'list',
      firstNumber: 3,
      items: [[{kind: 'text'}, {kind: 'list', items: [[{}], [{}]]}], [{kind: 'text'}]],
    },
    {
      kind: 'table',
      rows: [
        [{isHeader: true}, {isHeader: true}],
        [
          {isHeader: false, span: 2},
          {isHeader: false, span: 1},
        ],
      ],
    },
    {kind: 'image', source: `${BASE}/media/a.jpg`, description: 'Banner', width: 300, height: 100},
    {kind: 'text', runs: [{text: '1 < 2'}]},
  ]);
});

// The bold text inherits 13 from the div, the heading drops it, and the span sets 20. A size of 0
// isn't positive and 9999 has too many digits, so both count as not given.
test('texts have the size that the page gives them; a heading has its own', () => {
  const page =
    '<div style="color: red; font-size: 13px">a<b>b</b><h2>c</h2>d <span style="font-size:20px">e</span></div>' +
    '<p style="font-size: 0px">f</p><p style="font-size: 9999px">g</p>';
  const sizes = parse(page).flatMap(block => (block.kind === 'text' ? block.runs.map(({size}) => size) : []));
  expect(sizes).toEqual([13, 13, undefined, 13, 20, undefined, undefined]);
});

test('a message keeps its texts, breaks, bold words and links only', () => {
  const html =
    '<h1>Atentie</h1><img src="/a.jpg"><ul><li><i>unu</i></li></ul>Vezi <b>contul</b> <a href="/cont">tau</a>';
  // The picture, the heading and the italics are gone, and each block boundary has become a line
  // break in a run of its own.
  expect(toPlainMessage(parse(html))).toEqual([
    {
      kind: 'text',
      runs: [
        {text: 'Atentie'},
        {text: '\n'},
        {text: 'unu'},
        {text: '\n'},
        {text: 'Vezi '},
        {text: 'contul', bold: true},
        {text: ' '},
        {text: 'tau', href: `${BASE}/cont`},
      ],
    },
  ]);
});

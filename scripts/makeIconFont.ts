// Builds the icon font and its glyph map: npx tsx scripts/makeIconFont.ts
import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {Readable} from 'node:stream';

import svg2ttf from 'svg2ttf';
import {SVGIcons2SVGFontStream} from 'svgicons2svgfont';

const root = join(__dirname, '..');
const packageDrawings = join(root, 'node_modules/@phosphor-icons/core/assets');
/**
 * The drawings of the project's own, such as twox.svg, that a name without a weight refers to.
 */
const ownDrawings = join(root, 'assets/icons');

// Name, code point, drawing. A code point once given stays: it is how the font and the map find each other.
// A drawing is "weight/name" of the icon package, or a file name of assets/icons.
const glyphs: [name: string, code: number, drawing: string][] = [
  ['arrow-left', 0xe900, 'bold/caret-left-bold'],
  ['arrow-right', 0xe901, 'bold/caret-right-bold'],
  ['arrow-down', 0xe902, 'bold/caret-down-bold'],
  ['arrow-up', 0xe903, 'bold/caret-up-bold'],
  ['menu', 0xe904, 'bold/dots-three-vertical-bold'],
  ['search', 0xe905, 'regular/magnifying-glass'],
  ['close', 0xe906, 'regular/x'],
  ['checkbox-empty', 0xe907, 'regular/square'],
  ['radiobutton-checked', 0xe908, 'fill/check-circle-fill'],
  ['radiobutton-empty', 0xe909, 'regular/circle'],
  ['checkbox-active', 0xe90a, 'fill/check-square-fill'],
  ['download', 0xe90b, 'regular/download-simple'],
  ['copy', 0xe90c, 'regular/copy'],
  ['radiobutton-active', 0xe90d, 'fill/radio-button-fill'],
  ['checked', 0xe90e, 'bold/check-bold'],
  ['plus', 0xe90f, 'bold/plus-bold'],
  ['shield', 0xe910, 'regular/shield-check'],
  ['minus', 0xe911, 'bold/minus-bold'],
  ['delete', 0xe912, 'regular/trash'],
  ['truck', 0xe913, 'regular/truck'],
  ['twox', 0xe914, 'twox'],
  ['edit', 0xe915, 'regular/pencil-simple'],
  ['share', 0xe916, 'regular/share-network'],
  ['prefill', 0xe917, 'regular/arrow-up-left'],
  ['map-pin-filled', 0xe918, 'fill/map-pin-fill'],
  ['xtwo', 0xe919, 'xtwo'],
  ['card-filled', 0xe91a, 'fill/credit-card-fill'],
  ['package', 0xe91b, 'regular/package'],
  ['verified', 0xe91c, 'fill/seal-check-fill'],
  ['eye-inactive', 0xe91d, 'regular/eye-slash'],
  ['error', 0xe91e, 'fill/warning-circle-fill'],
  ['info', 0xe91f, 'regular/info'],
  ['notification', 0xe920, 'regular/bell'],
  ['eye-active', 0xe921, 'regular/eye'],
  ['rating', 0xe922, 'fill/star-fill'],
  ['star', 0xe923, 'fill/star-four-fill'],
  ['like', 0xe924, 'regular/thumbs-up'],
  ['dislike', 0xe925, 'regular/thumbs-down'],
  ['comment', 0xe926, 'regular/chat-circle-text'],
  ['cart', 0xe927, 'regular/shopping-cart-simple'],
  ['voucher', 0xe928, 'regular/ticket'],
  ['heart-empty', 0xe929, 'regular/heart'],
  ['grid-view', 0xe92a, 'regular/squares-four'],
  ['list-view', 0xe92b, 'regular/rows'],
  ['map-pin', 0xe92c, 'regular/map-pin'],
  ['store', 0xe92d, 'regular/storefront'],
  ['account', 0xe92e, 'regular/user-circle'],
  ['myaccount-info', 0xe92f, 'regular/identification-card'],
  ['shopping-bag', 0xe930, 'regular/shopping-bag'],
  ['return', 0xe931, 'regular/arrow-u-up-left'],
  ['payment-card', 0xe932, 'regular/credit-card'],
  ['search-menu', 0xe933, 'regular/list-magnifying-glass'],
  ['remove-circle', 0xe934, 'regular/x-circle'],
  ['grid-view-large', 0xe935, 'regular/square'],
  ['support', 0xe936, 'regular/headset'],
  ['legacy', 0xe937, 'regular/dots-three-circle'],
  ['logout', 0xe938, 'regular/sign-out'],
  ['heart', 0xe939, 'fill/heart-fill'],
  ['compare-inactive', 0xe93a, 'regular/scales'],
  ['compare-active', 0xe93b, 'fill/scales-fill'],
  ['comments', 0xe93c, 'regular/chats-circle'],
  ['refresh', 0xe942, 'regular/arrows-clockwise'],
  ['location-pin', 0xe943, 'regular/map-pin-area'],
];

/**
 * Font and map come from the same list in one run, so their code points agree. Nothing is written
 * until the font is complete: a drawing that can't be read leaves both files as they were.
 */
async function main() {
  const svgFont = await makeSvgFont();
  // A fixed time stamp: the same drawings give the same file.
  const ttf = svg2ttf(svgFont, {ts: 0, version: '1.0'});
  mkdirSync(join(root, 'assets/fonts'), {recursive: true});
  writeFileSync(join(root, 'assets/fonts/icomoon.ttf'), ttf.buffer);
  // Unlike the fonts folder, the folder of the map is not created here and has to exist.
  writeFileSync(join(root, 'src/components/VMIconFont/glyphMap.ts'), glyphMapSource());
  console.log(`${glyphs.length} glyphs, ${ttf.buffer.length} bytes`);
}

/**
 * Feeds the drawings to the font stream in the order of the list and resolves with the finished
 * SVG font as text. With a height of 1024 and a descent of 64, the ascent comes to 960. An
 * exception while the drawings are read rejects the promise too, since the loop runs inside its
 * executor.
 */
function makeSvgFont(): Promise<string> {
  return new Promise((resolve, reject) => {
    // Ascent and descent add up to the em, so that a glyph fills its line and stands in its middle.
    const stream = new SVGIcons2SVGFontStream({
      fontName: 'IcoMoon',
      fontHeight: 1024,
      descent: 64,
      normalize: true,
    });
    // The pieces are joined before they are decoded, so a character of several bytes that is split
    // between two of them stays whole.
    const chunks: Buffer[] = [];
    stream.on('data', chunk => chunks.push(Buffer.from(chunk)));
    stream.on('end', () => resolve(Buffer.concat(chunks).toString('utf8')));
    stream.on('error', reject);
    // Two names may share a drawing, as checkbox-empty and grid-view-large do: each becomes a
    // glyph with its own code point.
    for (const [name, code, drawing] of glyphs) {
      // `Readable.from` makes an object stream unless told otherwise; this one hands on the SVG as
      // bytes.
      const glyph = Readable.from([readDrawing(drawing)], {objectMode: false});
      // The font stream takes a glyph's name and characters from a `metadata` property on the
      // glyph's own stream. For menu, `unicode` holds the one character U+E904.
      stream.write(Object.assign(glyph, {metadata: {name, unicode: [String.fromCodePoint(code)]}}));
    }
    // Without this call the stream would wait for more glyphs and the promise would never resolve.
    stream.end();
  });
}

/**
 * The slash decides the folder: "regular/x" is read from regular/x.svg in the icon package, "twox"
 * from assets/icons/twox.svg.
 */
function readDrawing(drawing: string): string {
  const folder = drawing.includes('/') ? packageDrawings : ownDrawings;
  return readFileSync(join(folder, `${drawing}.svg`), 'utf8');
}

function glyphMapSource(): string {
  // Codes are written in decimal: arrow-left, 0xe900, gets `code: 59648`. Names go between single
  // quotes as they are, so a name must hold no quote or backslash.
  const entries = glyphs.map(([name, code]) => `    {properties: {name: '${name}', code: ${code}}},`);
  return `// Written by scripts/makeIconFont.ts together with assets/fonts/icomoon.ttf.
export const iconFontGlyphs = {
  IcoMoonType: 'selection',
  icons: [
${entries.join('\n')}
  ],
  height: 1024,
  metadata: {name: 'icomoon'},
} as const;
`;
}

void main();

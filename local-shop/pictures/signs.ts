/*
 * Draws the small signs around the products: category tiles, brand logos, energy labels and
 * promotion signs. Each function builds its shapes as text and hands them to `finish` with the
 * size wanted. Those that look something up by name return undefined when it is not listed, and
 * the caller must be ready for that.
 */
import {draw, finish} from './canvas';
import {box, disc, moved, shape, tone, words, type Look} from './pen';
import {findBrand} from '../world/catalogue/brands';
import {PROMOTIONS} from '../world/catalogue/facets';

/** A soft round ground behind a thing that a category sells. */
export function drawCategoryTile(picture: string, look: Look, size: number): string {
  const tints = ['#e8f1fb', '#fdeee4', '#eaf6ee', '#f3ecfa', '#fdf4dc', '#fde9ec'];
  // The tint depends on the name alone, so a category keeps its colour between requests: for `tv`,
  // (2 + 116) % 6 = 4 picks the fifth tint.
  const tint = tints[(picture.length + picture.charCodeAt(0)) % tints.length];
  return finish(
    box(0, 0, 400, 400, 0, '#ffffff') +
      disc(200, 208, 176, tint) +
      moved(draw(picture, look), 'translate(12 6) scale(0.94)'),
    {width: size, height: size},
  );
}

/** Ways in which makers write their names: how, and how wide a letter becomes. */
const LETTERINGS: [write: (name: string) => string, style: string, width: number][] = [
  [name => name, 'font-weight="700" letter-spacing="-1"', 22],
  [name => name.toUpperCase(), 'font-weight="600" letter-spacing="4"', 33],
  [name => name, 'font-weight="700" font-style="italic" letter-spacing="-0.5"', 23],
  [name => name.toLowerCase(), 'font-weight="500" letter-spacing="1"', 23],
];

/** A maker's name in its own colour and lettering, as wide as it needs. */
export function drawBrandLogo(slug: string): string | undefined {
  const maker = findBrand(slug);
  if (!maker) {
    return undefined;
  }
  // The id chooses the lettering, so a maker always gets the same one.
  const [write, style, letter] = LETTERINGS[maker.id % LETTERINGS.length];
  // The width is reckoned from the number of letters, not measured: six letters in the first
  // lettering give 30 + 6 × 22 = 162.
  const width = 30 + maker.name.length * letter;
  return finish(words(width / 2, 44, write(maker.name), 38, maker.colour, `text-anchor="middle" ${style}`), {
    width,
    height: 60,
    field: [0, 0, width, 60],
  });
}

/**
 * The order matters: a letter's index sets its row, the length of its arrow and the yearly
 * consumption on the label.
 */
const CLASSES: [letter: string, colour: string][] = [
  ['A', '#00a651'],
  ['B', '#50b848'],
  ['C', '#bfd730'],
  ['D', '#fff200'],
  ['E', '#fdb913'],
  ['F', '#f37021'],
  ['G', '#ed1c24'],
];

export function drawEnergyLabel(letter: string, size: number): string | undefined {
  // The letter must match exactly; a small `a` finds nothing.
  const own = CLASSES.findIndex(([other]) => other === letter);
  if (own < 0) {
    return undefined;
  }
  // x and y are the upper left corner. The arrow is 34 high, and its tip adds 16 to the width
  // given.
  const arrow = (x: number, y: number, width: number, fill: string) =>
    shape(`M${x} ${y}h${width}l16 17-16 17H${x}z`, fill);
  // Rows are 39 apart, and the black marker starts 3 above its row because it is 40 high against
  // the arrow's 34, which puts their middles level. For class C, index 2, the arrow starts at 76 +
  // 78 = 154 and the marker at 73 + 78 = 151, both centred on 171, and the consumption reads 90 +
  // 2 × 46 = 182 kWh.
  return finish(
    box(60, 4, 280, 392, 10, '#ffffff', 'stroke="#1d3f94" stroke-width="4"') +
      box(60, 4, 280, 56, 10, '#1d3f94') +
      words(200, 42, 'ENERGIE', 28, '#ffffff', 'text-anchor="middle" font-weight="700"') +
      CLASSES.map(
        ([other, colour], index) =>
          arrow(78, 76 + index * 39, 44 + index * 14, colour) +
          words(
            88,
            101 + index * 39,
            other,
            22,
            '#ffffff',
            'font-weight="700" stroke="#00000033" stroke-width="0.500"',
          ),
      ).join('') +
      moved(
        shape('M62 0H16L0 20l16 20h46z', '#111827') +
          words(40, 29, letter, 26, '#ffffff', 'text-anchor="middle" font-weight="700"'),
        `translate(262 ${73 + own * 39})`,
      ) +
      words(200, 380, `${90 + own * 46} kWh / an`, 22, '#111827', 'text-anchor="middle" font-weight="600"'),
    {width: size, height: size},
  );
}

export function drawPromotionSign(file: string): string | undefined {
  // The slash makes the whole file name count, so the mere end of a longer name does not match.
  const index = PROMOTIONS.findIndex(({image}) => image.endsWith(`/${file}`));
  if (index < 0) {
    return undefined;
  }
  // Colour and sign both go by the position in `PROMOTIONS`: the first has the percent sign, a
  // later one the star. Changing the order there changes the signs.
  const colour = ['#bc003b', '#f59e0b'][index];
  return finish(
    disc(24, 24, 23, tone(colour, 0.1)) +
      words(24, 33, index ? '★' : '%', 27, '#ffffff', 'text-anchor="middle" font-weight="800"'),
    {width: 48, height: 48, field: [0, 0, 48, 48]},
  );
}

/*
 * Turns a product's look into SVG markup for household goods. The exported functions take colours,
 * and where needed a brand or model number, from the look and join the strings returned by the pen
 * helpers. Order of joining is order of painting: what comes later covers what came before, so a
 * shadow goes first and labels go near the end. Repeated parts are drawn around their own origin
 * by a small local function and then put in place with a transform. Nothing is kept between calls.
 */
import {
  across,
  box,
  disc,
  down,
  moved,
  name,
  oval,
  right,
  shadow,
  shape,
  shine,
  stroke,
  tone,
  words,
  type Drawing,
} from '../pen';

/**
 * The centre panel takes the accent when the paint is #23262b, since its usual near-black would
 * hardly stand out there. The castors sit 4 units below the ends of the legs: the outer legs end
 * at y 348 with castors at 352, the middle one at 356 with its castor at 360.
 */
export const gamingchair: Drawing = ({paint, light, dark, accent}) =>
  shadow(200, 366, 94) +
  stroke('M200 296v34M200 330l-72 18M200 330l72 18M200 330v26', '#343a44', 10) +
  [128, 200, 272].map((x, index) => disc(x, index === 1 ? 360 : 352, 8, '#14171c')).join('') +
  shape('M138 40c20-14 104-14 124 0l14 74-16 146H140l-16-146z', across(light, dark)) +
  shape('M164 44h72l10 70-14 146h-64l-14-146z', paint === '#23262b' ? accent : '#1d2026') +
  box(168, 58, 64, 30, 12, dark) +
  shape('M112 262h176c14 0 18 12 14 24l-6 14H104l-6-14c-4-12 0-24 14-24z', across(light, paint)) +
  box(88, 206, 20, 66, 8, '#20242b') +
  box(292, 206, 20, 66, 8, '#20242b') +
  box(78, 198, 44, 13, 6, '#343a44') +
  box(278, 198, 44, 13, 6, '#343a44');

/**
 * Two vein patterns are laid like a chessboard. The tiles on one diagonal get model and the other
 * two get model + 1, so neighbours side by side differ in parity, and an odd model swaps the two
 * patterns.
 */
export const tiles: Drawing = ({paint, model}) => {
  // The sign changes for the dark paint, so that the veins move away from the tile's own colour in
  // either case.
  const vein = tone(paint, paint === '#23262b' ? 0.3 : -0.16);
  const tile = (x: number, y: number, turn: number) =>
    box(
      x,
      y,
      138,
      138,
      3,
      across(tone(paint, 0.08), tone(paint, -0.05)),
      `stroke="${tone(paint, -0.22)}" stroke-width="1"`,
    ) +
    stroke(
      turn % 2
        ? `M${x + 8} ${y + 30}c40 14 50 44 78 50s30 20 44 22`
        : `M${x + 18} ${y + 128}c14-44 44-40 56-72s34-30 52-48`,
      vein,
      2.2,
      'opacity="0.5"',
    ) +
    stroke(`M${x + 60} ${y + 8}c-6 24 16 40 ${turn % 2 ? 40 : 10} 66`, vein, 1.2, 'opacity="0.45"');
  // Tiles of 138 at steps of 142 leave joints of 4 and make a square of 280. Shifted by 60 it runs
  // from 60 to 340, centred on x 200.
  return (
    shadow(200, 352, 150) +
    moved(
      tile(0, 0, model) + tile(142, 0, model + 1) + tile(0, 142, model + 1) + tile(142, 142, model),
      'translate(60 54)',
    )
  );
};

/**
 * Boards are laid wider than the floor and then cut to it, so rows can be staggered without
 * working out shortened boards at the edges.
 */
export const parquet: Drawing = ({paint}) => {
  // Column -1 is needed for the odd rows: their column 0 starts at 82, and the board starting at
  // -88 fills the space to its left.
  const boards = Array.from({length: 6}, (_, row) =>
    [-1, 0, 1]
      .map(column => {
        // Boards are 168 wide at steps of 170. The shift of 82 in odd rows keeps the joints of
        // neighbouring rows apart.
        const x = column * 170 + (row % 2) * 82;
        // The remainder gives one of five steps from -0.08 to 0.12: row 0 gives 4 and so 0.12, row
        // 1 gives 2 and so 0.02. Adding 9 keeps the sum positive in column -1, because a negative
        // remainder would leave that range.
        const tint = tone(paint, ((row * 3 + column * 5 + 9) % 5) * 0.05 - 0.08);
        return (
          box(x, row * 47, 168, 45, 1, tint, `stroke="${tone(paint, -0.35)}" stroke-width="1"`) +
          stroke(
            `M${x + 10} ${row * 47 + 14}c50 8 90-8 146 2M${x + 16} ${row * 47 + 30}c60-8 80 6 134-2`,
            tone(paint, -0.25),
            1.2,
            'opacity="0.6"',
          )
        );
      })
      .join(''),
  ).join('');
  // The clip sits on the group inside the moved one, so its rectangle is measured from the boards'
  // own origin and travels with them. Its height of 281 just holds six rows, the last of which
  // ends at 280.
  return (
    shadow(200, 350, 150) +
    `<clipPath id="floor"><rect width="284" height="281" rx="4"/></clipPath>` +
    moved(`<g clip-path="url(#floor)">${boards}</g>`, 'translate(58 54)')
  );
};

/**
 * Only the collar takes the accent, while the parity of model chooses between two filaments. The
 * glass ends at y 272, exactly where the collar begins, and the rings below follow at gaps of 2.
 */
export const bulb: Drawing = ({accent, model}) =>
  disc(200, 158, 132, '#fff3c4', 'opacity="0.55"') +
  shape(
    'M200 62c58 0 98 42 98 94 0 54-46 72-54 116h-88c-8-44-54-62-54-116 0-52 40-94 98-94z',
    across('#fffaf0', '#ffe08a'),
    'stroke="#e8c468" stroke-width="2"',
  ) +
  stroke(
    model % 2
      ? 'M170 262v-60l18-34 12 26 12-26 18 34v60'
      : 'M176 262v-80M224 262v-80M176 182c16-20 32-20 48 0',
    '#f59f00',
    5,
  ) +
  box(160, 272, 80, 16, 4, accent) +
  box(166, 290, 68, 12, 4, '#c3cad5') +
  box(166, 304, 68, 12, 4, '#aab2bd') +
  box(172, 318, 56, 12, 4, '#c3cad5') +
  shape('M180 332h40l-10 14h-20z', '#59616d') +
  shine(140, 110, 14, 60, 7);

/**
 * The battery is painted after the handle and starts at y 284, hiding the handle's lower end at
 * 288. Its three lamps are 12 apart and stay inside its right edge at 326.
 */
export const drill: Drawing = ({paint, light, dark, brand}) =>
  shadow(210, 352, 104) +
  box(20, 124, 66, 9, 3, right('#cfd6df', '#7b8594')) +
  shape('M84 104h34v48H84l-12-12v-24z', '#343a44') +
  shape('M116 86h150c28 0 40 18 40 42s-12 42-40 42H116z', across(light, paint)) +
  box(128, 96, 26, 64, 6, '#20242b') +
  name(212, 134, brand, 17, '#ffffff') +
  shape('M222 166h58l24 122h-62z', across(paint, dark)) +
  shape('M212 172h20l6 34c-14 0-24-14-26-34z', '#20242b') +
  box(214, 284, 112, 50, 10, '#20242b') +
  [0, 1, 2].map(index => disc(286 + index * 12, 310, 3.5, '#4ade80')).join('');

/**
 * Wheels come last to cover both ends of the deck. Their centre at 312 and radius of 30 put them
 * on the ground at 342, the height given to the shadow.
 */
export const scooter: Drawing = ({paint, light, dark, accent}) =>
  shadow(200, 342, 150) +
  stroke('M104 70L130 296', dark, 13) +
  stroke('M101 70L127 296', light, 4) +
  stroke('M76 76l58-14', '#20242b', 12) +
  disc(112, 92, 7, '#fff3c4') +
  shape('M124 286h180c10 0 16 6 22 14l-14 10H140z', down(paint, dark)) +
  box(150, 284, 144, 5, 2, accent) +
  shape('M292 288c4-30 46-36 56-8z', dark) +
  [124, 322]
    .map(x => disc(x, 312, 30, '#14171c') + disc(x, 312, 18, '#8791a0') + disc(x, 312, 7, '#343a44'))
    .join('');

export const wine: Drawing = ({paint, accent, brand}) => {
  // The paint is looked up as an exact string, so a key must match it to the letter, lower case
  // included. Any other paint falls through to the dark green glass.
  const glass = {'#c8353f': '#3b1420', '#d9bd8b': '#7a8a3c', '#e9a8b5': '#f3b9c0'}[paint] ?? '#2e3b24';
  // Keys must stay the same as in the table above, or a bottle and its drink stop matching. The
  // fallback is the same red as for the first key.
  const drink = {'#c8353f': '#7b1230', '#d9bd8b': '#e9d68b', '#e9a8b5': '#f28ba0'}[paint] ?? '#7b1230';
  // Only the first word of the brand goes on the label, which is just 82 wide. The drink is
  // painted over the pale glass and ends at 264, two units above the bottom of the bowl.
  return (
    shadow(196, 360, 104) +
    shape(
      'M140 44h34v70c0 24 24 36 24 66v160c0 10-6 16-16 16h-50c-10 0-16-6-16-16V180c0-30 24-42 24-66z',
      right(tone(glass, 0.2), glass),
    ) +
    box(138, 36, 38, 62, 4, tone(accent, 0.05)) +
    box(116, 208, 82, 100, 2, '#fbf7ee') +
    name(157, 238, brand.split(' ')[0], 13, accent) +
    stroke('M132 250h50M140 262h34', '#c9b68c', 2) +
    shape('M136 292c8-20 20-8 24-18 6 12 14 2 20 18z', tone(accent, 0.35)) +
    shape(
      'M238 170h74c8 62-8 96-37 96s-45-34-37-96z',
      '#eef4f8',
      'opacity="0.9" stroke="#b6c4d1" stroke-width="2"',
    ) +
    shape('M238 206h76c0 40-14 58-39 58s-39-18-37-58z', drink) +
    box(272, 266, 6, 76, 2, '#b6c4d1') +
    oval(275, 346, 34, 7, '#cfdae3')
  );
};

export const bottles: Drawing = ({paint, accent, brand}) => {
  // Drawn around the middle of its label, so position and scale apply to the whole bottle at once.
  // The body reaches 102 below that point.
  const bottle = (x: number, y: number, scale: number) =>
    moved(
      box(-12, -140, 24, 18, 4, accent) +
        shape(
          'M-12-120h24c0 26 20 30 20 56v150c0 10-6 16-14 16h-36c-8 0-14-6-14-16V-64c0-26 20-30 20-56z',
          right('#e4f4ff', tone(paint, 0.45)),
          `stroke="${tone(paint, 0.2)}" stroke-opacity="0.5"`,
        ) +
        box(-32, -30, 64, 60, 2, accent) +
        name(0, 0, brand.split(' ')[0], 11, '#ffffff') +
        shape('M-20 20l12-14 8 8 8-12 14 18z', '#ffffff', 'opacity="0.8"'),
      `translate(${x} ${y}) scale(${scale})`,
    );
  // The see-through wrap is painted over the bottles to hold them together. It ends at 348, just
  // below the middle bottle, whose foot is at 240 + 102 × 1.04, about 346.
  return (
    shadow(200, 352, 130) +
    bottle(112, 236, 0.98) +
    bottle(288, 236, 0.98) +
    bottle(200, 240, 1.04) +
    shape('M72 286h256l-6 62H78z', '#ffffff', 'opacity="0.28"') +
    stroke('M150 92c20-26 80-26 100 0', tone(accent, 0.2), 7)
  );
};

export const coffee: Drawing = ({paint, accent, brand, model}) => {
  // The near-white paint would leave the white weight at the foot of the bag unreadable, so the
  // accent takes its place.
  const bag = paint === '#f3f4f6' ? accent : tone(paint, -0.15);
  // The printed weight follows model: 4 % 3 is 1 and gives "500 g". This needs a whole number that
  // is not negative, as no entry answers to -1. The beans turn about their own centres because
  // rotate applies before translate.
  return (
    shadow(200, 356, 100) +
    shape('M114 72h172l10 264c0 10-8 16-18 16H122c-10 0-18-6-18-16z', across(tone(bag, 0.22), bag)) +
    box(112, 50, 176, 28, 4, tone(bag, -0.25)) +
    box(132, 132, 136, 132, 6, '#f7f0e4') +
    name(200, 166, brand, 20, accent) +
    [
      [176, 212, 25],
      [216, 222, -20],
    ]
      .map(([x, y, turn]) =>
        moved(
          oval(0, 0, 15, 22, '#5b3716') + stroke('M0-19c-7 12 7 24 0 38', '#a87c4f', 3),
          `translate(${x} ${y}) rotate(${turn})`,
        ),
      )
      .join('') +
    name(200, 300, ['250 g', '500 g', '1 kg'][model % 3], 17, '#ffffff') +
    shine(124, 90, 9, 236, 4)
  );
};

/**
 * The cap reaches down to 112 and is painted over the body, whose top is at 108, so no gap shows
 * between them. The ribs follow the cap's coordinates and have to move with it.
 */
export const detergent: Drawing = ({paint, accent, brand}) =>
  shadow(200, 356, 84) +
  shape(
    'M120 150c0-26 18-42 42-42h70c30 0 48 20 48 48v172c0 16-12 28-28 28H148c-16 0-28-12-28-28z',
    across(tone(paint, 0.3), tone(paint, -0.1)),
  ) +
  box(238, 134, 24, 78, 12, '#ffffff') +
  box(150, 66, 74, 46, 8, right(tone(accent, 0.2), tone(accent, -0.2))) +
  [162, 176, 190, 204].map(x => box(x, 70, 4, 38, 2, tone(accent, -0.3))).join('') +
  box(136, 224, 128, 104, 10, '#ffffff') +
  name(200, 256, brand, 20, accent) +
  disc(176, 292, 16, tone(accent, 0.75)) +
  disc(204, 300, 10, tone(accent, 0.6)) +
  disc(222, 284, 7, tone(accent, 0.75)) +
  shine(130, 160, 9, 170, 4);

export const feet: Drawing = ({paint, accent}) => {
  // The shadow belongs to the foot and moves with it. The darker oval goes on after the lighter
  // top, which makes the top look hollow.
  const foot = (x: number, y: number) =>
    moved(
      shadow(0, 34, 52) +
        shape('M-58-20h116l8 46c0 12-132 12-132 0z', across(tone(paint, 0.3), paint)) +
        oval(0, -20, 58, 20, tone(paint, 0.4)) +
        oval(0, -18, 40, 12, tone(paint, -0.35)) +
        stroke('M-60 14c20 8 100 8 120 0', accent, 4),
      `translate(${x} ${y})`,
    );
  // The front pair stands further apart, 168 against 152, for a hint of depth, and is painted
  // after the back pair.
  return foot(128, 150) + foot(280, 150) + foot(120, 280) + foot(288, 280);
};

/**
 * Both tools are drawn upright around 0, 0 and then turned by 42 degrees either way about the same
 * point, so they cross there and the second lies on top.
 */
export const service: Drawing = ({accent}) =>
  disc(200, 196, 142, tone(accent, 0.88)) +
  disc(200, 196, 108, tone(accent, 0.74)) +
  moved(
    shape('M-14-96a44 44 0 0 1 28 0l-4 40h-20zM-10-56h20V74a10 10 0 0 1-20 0z', right('#dfe4ea', '#8e97a4')) +
      shape('M-14-96l14 18 14-18a34 34 0 0 1-4 44h-20a34 34 0 0 1-4-44z', '#9aa3b0'),
    'translate(200 200) rotate(42)',
  ) +
  moved(
    box(-9, -88, 18, 68, 4, right('#cfd6df', '#8e97a4')) +
      box(-17, -26, 34, 112, 12, accent) +
      stroke('M-7-8v76M7-8v76', tone(accent, 0.35), 3),
    'translate(200 200) rotate(-42)',
  );

/**
 * The shadow stays outside the turned group and so remains level. The bow starts at 275, 182,
 * where the two ribbons cross, and has to follow them if they move.
 */
export const giftcard: Drawing = ({accent, brand}) =>
  shadow(200, 316, 140) +
  moved(
    box(44, 92, 312, 200, 18, across(tone(accent, 0.18), tone(accent, -0.25))) +
      disc(330, 110, 90, '#ffffff', 'opacity="0.08"') +
      disc(90, 290, 70, '#ffffff', 'opacity="0.08"') +
      box(262, 92, 26, 200, 0, '#ffd166') +
      box(44, 172, 312, 22, 0, '#ffd166') +
      stroke('M275 182c-50-46-66 10-4 2 62 8 56-50 4-2', '#f4a723', 12) +
      words(68, 140, brand, 27, '#ffffff', 'font-weight="700"') +
      words(68, 262, 'Card cadou', 23, '#ffffff'),
    'rotate(-5 200 190)',
  );

/**
 * The trunk starts at 234, two units above the lowest point of the white shape, so that the two
 * join without a seam.
 */
export const donation: Drawing = ({accent}) =>
  disc(200, 200, 146, '#e9f5ec') +
  shape(
    'M200 304C110 244 96 190 112 152c18-42 70-40 88-2 18-38 70-40 88 2 16 38 2 92-88 152z',
    across(tone(accent, 0.25), accent),
  ) +
  shape('M200 236l-34-44h20l-16-24h18l12-26 12 26h18l-16 24h20z', '#ffffff') +
  box(195, 234, 10, 18, 2, '#ffffff');

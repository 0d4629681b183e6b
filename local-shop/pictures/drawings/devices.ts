/*
 * Builds product pictures as SVG markup: each exported function takes a look (colours, and in some
 * cases a model number and brand) and returns one string joined from pen helper calls and a few
 * raw circle or ellipse tags. Order in the sum is paint order, so a later piece covers an earlier
 * one, which is why the shadow comes first in every drawing. Coordinates are absolute and mostly
 * arranged around x = 200, except inside moved(), where a transform places the group. The
 * functions keep no state between calls; variants come only from the look passed in.
 */
import {
  across,
  badge,
  box,
  disc,
  down,
  moved,
  name,
  oval,
  shadow,
  shape,
  shine,
  stroke,
  tone,
  words,
  type Drawing,
} from '../pen';

export const featurephone: Drawing = ({paint, light, dark, accent}) => {
  // flatMap gives one flat list of 12 strings, so a single join is enough later. Columns start at
  // x 164, 190 and 216, and the last key ends at 236, inside the body that spans 146 to 254; the
  // bottom row ends at y 310, above the body's edge at 346.
  const keys = [0, 1, 2, 3].flatMap(row =>
    [0, 1, 2].map(column => box(164 + column * 26, 226 + row * 23, 20, 15, 5, light, 'opacity="0.85"')),
  );
  return (
    shadow(200, 352, 64) +
    box(146, 46, 108, 300, 26, across(paint, dark)) +
    box(158, 66, 84, 100, 8, '#0d1117') +
    box(163, 71, 74, 90, 4, down(tone(accent, 0.7), tone(accent, 0.3))) +
    words(200, 118, '10:24', 24, '#ffffff', 'text-anchor="middle" font-weight="600"') +
    box(164, 178, 22, 12, 6, '#3ba55d') +
    box(214, 178, 22, 12, 6, '#d6453d') +
    disc(200, 196, 14, light) +
    disc(200, 196, 7, paint) +
    keys.join('')
  );
};

export const ereader: Drawing = ({paint, dark}) => {
  // Every fifth line is shortened to look like the end of a paragraph: with 13 lines that is index
  // 4 and index 9. The last line sits at y 104 + 12 * 14 = 272, so more than one further line
  // would run off the page, which ends at 294.
  const lines = Array.from({length: 13}, (_, index) =>
    box(132, 104 + index * 14, index % 5 === 4 ? 82 : 136, 4, 2, '#5b6068'),
  );
  return (
    shadow(200, 352, 84) +
    box(108, 52, 184, 294, 16, across(paint, dark)) +
    box(122, 68, 156, 226, 3, '#ecebe4') +
    words(132, 92, 'Capitolul 3', 13, '#2b2e33', 'font-weight="600"') +
    lines.join('') +
    disc(200, 320, 8, dark)
  );
};

/**
 * Both strap pieces are painted before the case and run 16 units under it, which hides their cut
 * ends. The progress rings are dashed circles: the first dash is the visible arc and the gap is
 * about the full circumference, so only one arc shows. For r = 42 the circumference is about 264,
 * so a dash of 190 fills roughly 72%; changing a radius means recalculating both numbers. The -90
 * degree rotation makes the arcs start at the top instead of at three o'clock.
 */
export const smartwatch: Drawing = ({paint, light, dark, accent}) =>
  shadow(200, 356, 50) +
  shape('M158 128L166 40H234L242 128Z', down(dark, paint)) +
  shape('M158 272L166 356H234L242 272Z', down(paint, dark)) +
  box(134, 112, 132, 176, 40, across(light, dark)) +
  box(262, 170, 9, 30, 4, dark) +
  box(141, 119, 118, 162, 34, '#0b0d10') +
  `<circle cx="200" cy="200" r="42" fill="none" stroke="#262b33" stroke-width="9"/>` +
  `<circle cx="200" cy="200" r="42" fill="none" stroke="${tone(accent, 0.25)}" stroke-width="9" stroke-linecap="round" stroke-dasharray="190 264" transform="rotate(-90 200 200)"/>` +
  `<circle cx="200" cy="200" r="29" fill="none" stroke="#5ad18a" stroke-width="8" stroke-linecap="round" stroke-dasharray="120 182" transform="rotate(-90 200 200)"/>` +
  words(200, 148, '10:24', 19, '#ffffff', 'text-anchor="middle" font-weight="600"') +
  words(200, 267, '7.842 pași', 12, '#aeb6c2', 'text-anchor="middle"');

/**
 * The strap pieces reach 14 units under the body (to y 130 and from y 270, against a body from 116
 * to 284), so the body must be painted after them.
 */
export const fitnessband: Drawing = ({paint, light, dark, accent}) =>
  shadow(200, 356, 40) +
  shape('M170 130L178 36H222L230 130Z', down(dark, paint)) +
  shape('M170 270L178 358H222L230 270Z', down(paint, dark)) +
  box(164, 116, 72, 168, 36, across(light, dark)) +
  box(170, 122, 60, 156, 30, '#0b0d10') +
  words(200, 172, '10', 28, '#ffffff', 'text-anchor="middle" font-weight="600"') +
  words(200, 202, '24', 28, tone(accent, 0.4), 'text-anchor="middle" font-weight="600"') +
  shape('M200 250c-18-12-15-26-6-26 4 0 6 4 6 4s2-4 6-4c9 0 12 14-6 26z', '#ff5b5b');

/**
 * Two independent rules use model: an odd number gives the narrow camera cutout (64 wide) and an
 * even one the wide cutout (128), while anything above 3 adds the ring. Model 4 therefore has a
 * wide cutout and a ring, model 5 a narrow cutout and a ring. The second box has no fill, so it
 * adds an outline without covering the gradient.
 */
export const phonecase: Drawing = ({paint, light, dark, model, accent}) =>
  shadow(200, 352, 74) +
  box(122, 48, 156, 298, 32, across(light, paint)) +
  box(122, 48, 156, 298, 32, 'none', `stroke="${dark}" stroke-width="4"`) +
  box(136, 64, model % 2 ? 64 : 128, 68, 20, '#f5f6f8', `stroke="${dark}" stroke-width="3"`) +
  (model > 3
    ? `<circle cx="200" cy="216" r="40" fill="none" stroke="${tone(paint, -0.2)}" stroke-width="7"/>`
    : '') +
  disc(200, 300, 5, accent, 'opacity="0.8"') +
  shine(132, 150, 12, 160, 6);

/**
 * The pins end at y 110, 4 units inside the body that starts at 106, so painting the body
 * afterwards leaves no gap. The cord starts at y 248, the bottom edge of the port, and is painted
 * last so that it runs over the body.
 */
export const charger: Drawing = ({paint, light, dark, accent}) =>
  shadow(200, 330, 90) +
  box(174, 76, 10, 34, 3, '#aab1bb') +
  box(216, 76, 10, 34, 3, '#aab1bb') +
  box(130, 106, 140, 168, 24, across(light, paint)) +
  box(130, 106, 140, 168, 24, 'none', `stroke="${dark}" stroke-width="1.500" opacity="0.35"`) +
  box(176, 234, 48, 14, 7, '#2a2e35') +
  name(200, 180, '65W', 26, accent) +
  stroke('M200 248v34c0 26 56 18 56 44', dark, 6);

/**
 * The look is kept whole as well as unpacked because badge() takes the entire object.
 */
export const powerbank: Drawing = look => {
  const {paint, light, dark} = look;
  return (
    shadow(200, 348, 80) +
    box(126, 58, 148, 286, 24, across(light, paint)) +
    box(134, 66, 132, 270, 18, 'none', `stroke="${dark}" stroke-width="1.500" opacity="0.4"`) +
    box(168, 70, 26, 9, 4, '#1b1e23') +
    box(206, 70, 26, 9, 4, '#1b1e23') +
    [0, 1, 2, 3].map(index => disc(176 + index * 16, 300, 4, index < 3 ? '#4ade80' : '#cbd5e1')).join('') +
    badge(200, 206, look, 20, paint)
  );
};

/**
 * Only the film is tilted; the upright pack is painted after it and covers its right-hand part.
 */
export const screenfilm: Drawing = ({accent}) =>
  shadow(200, 350, 90) +
  moved(
    box(100, 52, 146, 290, 22, across('#eef4fb', '#cfe0f2'), 'opacity="0.95"') +
      box(100, 52, 146, 290, 22, 'none', 'stroke="#9db8d4" stroke-width="2.500"') +
      shape('M112 300L214 66h22v22L122 330z', '#ffffff', 'opacity="0.7"'),
    'rotate(-6 170 200)',
  ) +
  box(196, 70, 116, 250, 14, '#ffffff', 'stroke="#d9dee6" stroke-width="2"') +
  box(196, 70, 116, 62, 14, accent) +
  name(254, 108, '9H', 26, '#ffffff') +
  box(218, 156, 72, 132, 10, '#eef2f7');

/**
 * The side cords start at x 96 and 304, the outer ends of the first ellipse (200 minus and plus
 * 104), so its radius and these paths must change together. Each plug is drawn around its own
 * origin; SVG applies the rightmost transform first, so it is rotated there and then moved to the
 * cord's end.
 */
export const cable: Drawing = ({paint, dark, light}) => {
  // One very light paint is swapped for a darker grey. The match is on the exact string, so the
  // same colour in capitals or another notation would not be replaced.
  const colour = paint === '#f3f4f6' ? '#d7dce3' : paint;
  return (
    shadow(200, 344, 110) +
    [0, 1, 2]
      .map(
        turn =>
          `<ellipse cx="200" cy="${214 + turn * 9}" rx="${104 - turn * 5}" ry="${76 - turn * 4}" fill="none" stroke="${turn % 2 ? dark : colour}" stroke-width="9"/>`,
      )
      .join('') +
    stroke('M96 214C70 150 90 110 118 92', colour, 9) +
    stroke('M304 214C332 160 316 122 292 100', colour, 9) +
    moved(
      box(-12, -44, 24, 40, 6, light, `stroke="${dark}" stroke-width="1.500"`) +
        box(-7, -62, 14, 20, 4, '#b9c0ca'),
      'translate(120 94) rotate(28)',
    ) +
    moved(
      box(-12, -44, 24, 40, 6, light, `stroke="${dark}" stroke-width="1.500"`) +
        box(-7, -62, 14, 20, 4, '#b9c0ca'),
      'translate(290 102) rotate(-28)',
    )
  );
};

export const simcard: Drawing = ({model, accent}) => {
  // Models cycle through three colours: 1 takes the first, 3 the third, and 4 the first again.
  // Model 0 gives index -1, which finds nothing, so accent is used.
  const colour = ['#7c3aed', '#ea580c', '#0d9488'][(model - 1) % 3] ?? accent;
  return (
    shadow(200, 330, 120) +
    moved(
      box(58, 96, 284, 186, 18, across(tone(colour, 0.25), colour)) +
        disc(286, 226, 50, tone(colour, -0.15), 'opacity="0.3"') +
        shape('M90 168h46l16 16v54H90z', '#f4d58a', 'stroke="#c9a24a" stroke-width="2"') +
        stroke('M90 192h62M90 214h62M112 168v70M132 172v66', '#c9a24a', 1.5) +
        words(90, 136, 'prepay', 25, '#ffffff', 'font-weight="700"') +
        words(318, 262, '€', 58, '#ffffff', 'font-weight="700" text-anchor="end"'),
      'rotate(-5 200 190)',
    )
  );
};

/**
 * Models above 3 get two fans, others three. The list is cut before mapping, so the remaining fans
 * keep their positions (y 112, 198, 284) and ring colours. Each fan repeats one blade path six
 * times, turned in 60 degree steps around the origin and then moved to the fan's centre.
 */
export const desktop: Drawing = ({paint, light, dark, accent, model}) =>
  shadow(200, 352, 100) +
  box(112, 50, 176, 298, 12, across(light, dark)) +
  box(122, 60, 156, 278, 8, tone(paint, -0.35)) +
  [0, 1, 2]
    .slice(0, model > 3 ? 2 : 3)
    .map(
      index =>
        disc(200, 112 + index * 86, 37, '#0c0e12') +
        `<circle cx="200" cy="${112 + index * 86}" r="33" fill="none" stroke="${[accent, '#4cc9f0', '#f72585'][index]}" stroke-width="4.500"/>` +
        [0, 60, 120, 180, 240, 300]
          .map(angle =>
            moved(
              shape('M0 0c10-4 20-14 22-24-12 0-22 8-22 24z', '#343a44'),
              `translate(200 ${112 + index * 86}) rotate(${angle})`,
            ),
          )
          .join('') +
        disc(200, 112 + index * 86, 7, '#555d69'),
    )
    .join('');

/**
 * The centre seam runs from y 66 to 162 and is painted before the wheel, which covers its middle
 * part.
 */
export const mouse: Drawing = ({paint, light, dark, accent}) =>
  shadow(200, 346, 74) +
  shape(
    'M200 66c52 0 72 44 72 104v60c0 66-30 108-72 108s-72-42-72-108v-60c0-60 20-104 72-104z',
    across(light, paint),
  ) +
  stroke('M200 66v96M130 176c46 14 94 14 140 0', dark, 2.5, 'opacity="0.5"') +
  box(191, 96, 18, 44, 9, '#1c1f25') +
  box(196, 104, 8, 20, 4, accent) +
  shape('M140 210c-6 60 10 100 34 116-16-30-24-70-26-112z', '#ffffff', 'opacity="0.2"');

export const keyboard: Drawing = ({paint, light, dark, accent, model}) => {
  const cap = paint === '#f3f4f6' ? '#ffffff' : tone(paint, 0.14);
  // The accent keys form a diagonal that shifts with model, because each row moves the match three
  // keys to the left. For model 5 they are key 12 in row 0, then 9, 6 and 3; for model 1 row 0 has
  // none, since it would need key 16. The 23.1 step puts the last key's right edge at 360.3,
  // inside the plate that ends at 372.
  const rows = [0, 1, 2, 3].flatMap(row =>
    Array.from({length: 14}, (_, key) =>
      box(
        40 + key * 23.1,
        146 + row * 25,
        20,
        21,
        4,
        (key + row * 3 + model) % 17 === 0 ? accent : cap,
        `stroke="${dark}" stroke-width="0.800"`,
      ),
    ),
  );
  return (
    shadow(200, 292, 172) +
    box(28, 132, 344, 148, 14, down(light, paint)) +
    box(28, 132, 344, 148, 14, 'none', `stroke="${dark}" stroke-width="1.500" opacity="0.5"`) +
    rows.join('') +
    box(116, 247, 160, 21, 4, cap, `stroke="${dark}" stroke-width="0.800"`)
  );
};

/**
 * Models above 2 have four antennas; others lose the rightmost one, which leaves the group off
 * centre. The antennas reach y 244 and the body starts at 238, so the body must follow to hide
 * their feet.
 */
export const router: Drawing = ({paint, light, dark, accent, model}) =>
  shadow(200, 320, 130) +
  [96, 160, 240, 304]
    .slice(0, model > 2 ? 4 : 3)
    .map(x => box(x - 6, 84, 12, 160, 6, across(light, dark)))
    .join('') +
  shape('M62 238h276l20 62c2 8-3 14-11 14H53c-8 0-13-6-11-14z', down(light, paint)) +
  shape('M42 300h316c2 8-3 14-11 14H53c-8 0-13-6-11-14z', dark, 'opacity="0.5"') +
  [0, 1, 2, 3, 4]
    .map(index => disc(164 + index * 18, 276, 3.5, index === 4 ? '#fbbf24' : '#34d399'))
    .join('') +
  stroke('M178 214a30 30 0 0 1 44 0M186 224a18 18 0 0 1 28 0', accent, 4);

export const ssd: Drawing = look => {
  const {paint, light, dark} = look;
  // Everything but the shadow is inside the rotated group, so the casing, stripes and badge tilt
  // together while the shadow stays level.
  return (
    shadow(200, 336, 92) +
    moved(
      box(112, 84, 176, 220, 20, across(light, paint)) +
        box(112, 84, 176, 220, 20, 'none', `stroke="${dark}" stroke-width="2" opacity="0.5"`) +
        stroke('M130 252L270 152M130 282L270 182M130 222L230 150', tone(paint, -0.14), 5) +
        badge(200, 132, look, 18, paint) +
        box(184, 297, 32, 9, 4, '#15181d'),
      'rotate(-8 200 200)',
    )
  );
};

/**
 * The order creates the paper path: the back sheet comes before the body, which hides its lower
 * edge, and the printed sheet comes after the slot, so it appears to hang out of it.
 */
export const printer: Drawing = ({paint, light, dark, accent}) =>
  shadow(200, 330, 150) +
  shape('M112 136L126 66h148l14 70z', '#ffffff', 'stroke="#d5dae2" stroke-width="2"') +
  box(60, 128, 280, 150, 16, down(light, paint)) +
  box(60, 128, 280, 150, 16, 'none', `stroke="${dark}" stroke-width="1.500" opacity="0.4"`) +
  box(78, 142, 84, 40, 6, '#161a20') +
  box(84, 148, 50, 28, 3, tone(accent, 0.4)) +
  disc(148, 162, 6, '#4ade80') +
  box(92, 214, 216, 24, 6, '#22262d') +
  shape('M108 228h184l14 78H94z', '#ffffff', 'stroke="#d5dae2" stroke-width="2"') +
  box(122, 250, 62, 36, 3, tone(accent, 0.55)) +
  [0, 1, 2].map(index => box(196, 252 + index * 12, 76 - index * 14, 4, 2, '#c3cad5')).join('');

/**
 * Odd models get two curved shells around a dark core, even ones a plain box with a 6 by 6 dot
 * grid. The parentheses matter: + binds tighter than ?:, so without them the shadow string would
 * become part of the condition, which would then be true for every model. The export also hides
 * the global console inside this module.
 */
export const console: Drawing = ({paint, light, dark, accent, model}) =>
  shadow(200, 352, 110) +
  (model % 2
    ? shape(
        'M128 60c34-10 60 8 60 40v244h-60c-16-90-14-200 0-284z',
        across(light, paint),
        `stroke="${dark}" stroke-width="1" stroke-opacity="0.3"`,
      ) +
      box(184, 70, 26, 274, 6, '#14171c') +
      shape(
        'M206 88c0-26 30-38 62-26 12 90 12 190 0 282h-62z',
        across(light, paint),
        `stroke="${dark}" stroke-width="1" stroke-opacity="0.3"`,
      ) +
      box(188, 70, 4, 262, 2, accent)
    : box(126, 56, 148, 290, 10, across(light, paint), `stroke="${dark}" stroke-opacity="0.4"`) +
      [0, 1, 2, 3, 4, 5]
        .map(row =>
          [0, 1, 2, 3, 4, 5]
            .map(column => disc(152 + column * 19, 80 + row * 15, 4.5, dark, 'opacity="0.6"'))
            .join(''),
        )
        .join('') +
      disc(152, 316, 9, accent));

/**
 * The cross and the four buttons are both centred on y 163. TypeScript infers each button row as a
 * mixed array of numbers and strings, hence the casts; they check nothing at run time.
 */
export const gamepad: Drawing = ({paint, light, dark, accent}) =>
  shadow(200, 322, 124) +
  shape(
    'M112 122c24-12 54-6 88-6s64-6 88 6c30 14 58 106 58 150 0 34-34 46-56 18l-34-46H144l-34 46c-22 28-56 16-56-18 0-44 28-136 58-150z',
    across(light, paint),
    `stroke="${dark}" stroke-width="2" stroke-opacity="0.4"`,
  ) +
  disc(156, 216, 27, dark) +
  disc(156, 216, 19, '#2b3038') +
  disc(244, 216, 27, dark) +
  disc(244, 216, 19, '#2b3038') +
  box(104, 156, 44, 14, 5, '#2b3038') +
  box(119, 141, 14, 44, 5, '#2b3038') +
  [
    [276, 142, '#5ad18a'],
    [296, 163, '#ff5b5b'],
    [276, 184, '#5b8cff'],
    [256, 163, '#ffc145'],
  ]
    .map(([x, y, colour]) => disc(x as number, y as number, 9, colour as string))
    .join('') +
  box(172, 136, 56, 32, 10, tone(accent, 0.2), 'opacity="0.85"');

export const game: Drawing = ({paint, accent, model, brand}) => {
  const sky = across(tone(paint, 0.45), tone(paint, -0.35));
  // Layers go from back to front: sky, both ridges, figure, bottom strip. The ridge paths close at
  // x 288 and y 340, exactly the sky panel's edges, so moving that panel means editing them too.
  // Odd models place the pale disc on the right, even ones on the left.
  return (
    shadow(200, 352, 90) +
    box(104, 42, 192, 306, 8, tone(accent, -0.2)) +
    box(112, 76, 176, 264, 3, sky) +
    name(200, 65, brand.toUpperCase(), 13, '#ffffff') +
    disc(model % 2 ? 246 : 156, 128, 24, '#fff3c4', 'opacity="0.9"') +
    shape('M112 252l46-62 34 40 30-52 66 84v78H112z', tone(paint, -0.5)) +
    shape('M112 286l60-40 46 32 70-38v100H112z', tone(paint, -0.65)) +
    shape('M198 262c6-16 18-16 22 0l6 46h-34z', '#f8fafc') +
    disc(209, 246, 8, '#f8fafc') +
    box(112, 318, 176, 22, 0, '#000000', 'opacity="0.35"')
  );
};

/**
 * The lens is a stack of discs on one centre and must run from largest to smallest, or a bigger
 * disc would cover the ones inside it. The accent ring at radius 76 lies between the 82 and 70
 * discs. One exact paint value switches both the band and the brand text to fixed dark colours.
 */
export const camera: Drawing = ({paint, light, dark, accent, brand}) =>
  shadow(200, 316, 140) +
  shape('M150 116l16-34h68l16 34z', down(light, paint)) +
  box(58, 110, 284, 184, 20, down(paint, dark)) +
  box(58, 146, 284, 108, 0, tone(paint === '#c9ced6' ? '#30343b' : dark, -0.1)) +
  box(78, 96, 42, 16, 6, '#4b5563') +
  disc(306, 102, 14, '#4b5563') +
  disc(200, 200, 82, '#16191e') +
  disc(200, 200, 70, '#262b33') +
  disc(200, 200, 54, across('#111827', '#3b4f78')) +
  disc(200, 200, 34, '#0b0f17') +
  disc(182, 180, 12, '#9fc0ff', 'opacity="0.7"') +
  disc(218, 222, 6, '#c8b6ff', 'opacity="0.5"') +
  `<circle cx="200" cy="200" r="76" fill="none" stroke="${accent}" stroke-width="2.500"/>` +
  name(200, 108, brand, 12, paint === '#c9ced6' ? '#30343b' : '#e5e7eb');

export const drone: Drawing = ({paint, light, dark, accent}) => {
  // Draws an arm from the hub at (200, 196) to the given point, with the rotor blur 12 units above
  // it. The hub end is left bare, so the body has to be painted after all the arms.
  const arm = (x: number, y: number) =>
    stroke(`M200 196L${x} ${y}`, dark, 12) +
    disc(x, y, 13, '#2b3038') +
    oval(x, y - 12, 62, 7, '#64748b', 'opacity="0.35"');
  return (
    shadow(200, 330, 110) +
    arm(84, 130) +
    arm(316, 130) +
    arm(66, 236) +
    arm(334, 236) +
    shape(
      'M140 178c20-26 100-26 120 0l12 44c-10 28-134 28-144 0z',
      across(light, paint),
      `stroke="${dark}" stroke-width="1.500"`,
    ) +
    disc(200, 244, 24, '#14171c') +
    disc(200, 244, 14, '#2e4468') +
    disc(195, 239, 4, '#cfe0ff') +
    box(176, 184, 48, 6, 3, accent)
  );
};

/**
 * The index from map() doubles as the side: 0 is falsy for the left cup, 1 truthy for the right.
 * It mirrors the cushion so that it sticks out 10 units on the inner side of each cup, and flips
 * the tilt. The cups are painted after the bands and cover their lower ends.
 */
export const headphones: Drawing = ({paint, light, dark, accent}) =>
  shadow(200, 346, 110) +
  stroke('M104 226C96 110 142 62 200 62s104 48 96 164', dark, 20) +
  stroke('M108 210C106 120 148 74 200 74s92 46 92 136', light, 7) +
  [92, 308]
    .map((x, side) =>
      moved(
        box(-34, -68, 68, 136, 32, across(side ? paint : light, dark)) +
          box(side ? -44 : 16, -58, 28, 116, 14, '#23272e') +
          disc(side ? 8 : -8, 0, 9, accent),
        `translate(${x} 258) rotate(${side ? -6 : 6})`,
      ),
    )
    .join('');

export const earbuds: Drawing = ({paint, light, dark, accent}) => {
  // The sign of turn sets the tilt and also the side of the dark oval: a positive turn puts it on
  // the left. The calls below pass 14 for the left bud and -14 for the right, so both ovals face
  // outwards.
  const bud = (x: number, turn: number) =>
    moved(
      oval(0, 0, 26, 30, across(light, paint), `stroke="${dark}" stroke-opacity="0.35"`) +
        box(-9, 14, 18, 74, 9, down(paint, tone(paint, -0.08)), `stroke="${dark}" stroke-opacity="0.35"`) +
        oval(turn > 0 ? -18 : 18, 2, 9, 14, '#2b3038'),
      `translate(${x} 96) rotate(${turn})`,
    );
  return (
    shadow(200, 346, 100) +
    bud(144, 14) +
    bud(256, -14) +
    box(
      98,
      200,
      204,
      140,
      52,
      across(light, paint),
      `stroke="${dark}" stroke-width="1.500" stroke-opacity="0.4"`,
    ) +
    stroke('M99 246h202', dark, 2, 'opacity="0.4"') +
    disc(200, 272, 5, accent)
  );
};

/**
 * Odd models are wide and carry the brand; even ones are upright and show no name. Each branch has
 * its own shadow because the footprints differ. In the upright one the accent ring's inner edge is
 * at 63.5, just outside the 62 disc.
 */
export const speaker: Drawing = ({paint, dark, light, accent, brand, model}) =>
  model % 2
    ? shadow(200, 320, 150) +
      box(44, 130, 312, 176, 86, across(paint, dark)) +
      Array.from({length: 15}, (_, index) =>
        box(92 + index * 15, 148, 3, 140, 1.5, light, 'opacity="0.14"'),
      ).join('') +
      disc(62, 218, 30, dark) +
      disc(338, 218, 30, dark) +
      name(200, 228, brand, 28, '#ffffff')
    : shadow(200, 350, 90) +
      box(116, 54, 168, 292, 32, across(paint, dark)) +
      disc(200, 254, 62, '#15181d') +
      disc(200, 254, 44, '#2c323b') +
      disc(200, 254, 18, '#4b5563') +
      disc(200, 134, 36, '#15181d') +
      disc(200, 134, 20, '#363d47') +
      `<circle cx="200" cy="254" r="66" fill="none" stroke="${accent}" stroke-width="5"/>`;

/**
 * Models above 2 add a separate box behind the bar; it is painted first so that the bar overlaps
 * it. The casing uses fixed greys, so of the look's colours only accent has an effect. The 40
 * grille lines end at x 330.6, before the bar's edge at 348.
 */
export const soundbar: Drawing = ({accent, brand, model}) =>
  shadow(200, 306, 170) +
  (model > 2
    ? box(262, 118, 92, 178, 10, across('#30353d', '#14171c')) + disc(308, 240, 26, '#0d0f13')
    : '') +
  box(24, 222, 324, 62, 14, down('#343a43', '#171a1f')) +
  Array.from({length: 40}, (_, index) =>
    box(40 + index * 7.4, 234, 2, 38, 1, '#ffffff', 'opacity="0.08"'),
  ).join('') +
  disc(320, 252, 4, accent) +
  name(186, 258, brand, 14, '#aab2bd');

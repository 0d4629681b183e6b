/*
 * Draws small household appliances as SVG markup on a field of 400 by 400. An exported drawing
 * takes a Look and returns a string without the surrounding svg element, which canvas adds later
 * together with the gradients. The brand's number, maker, mostly settles the build, so that a
 * brand keeps its style, while product varies details such as food or displays, and the details
 * text switches on real features. Parts are joined in painting order: what comes later covers what
 * came before, so moving a line can hide a part or lay open a joint. Nothing is random, so the
 * same Look gives the same picture.
 */
import {
  across,
  amount,
  badge,
  box,
  disc,
  down,
  isDark,
  moved,
  name,
  oval,
  pick,
  right,
  shadow,
  shape,
  share,
  shine,
  stroke,
  tenth,
  tone,
  words,
  type Drawing,
  type Look,
} from '../pen';

const METAL = right('#f1f3f6', '#8e97a4');
const GLASS = '#12161c';

/**
 * Attributes for an outline, not a fill, so this goes in the last argument of box or shape.
 */
const edge = ({dark}: Look) => `stroke="${dark}" stroke-width="1.200" stroke-opacity="0.45"`;

/** A round body: lit at its left, darker towards its right. */
const rounded = ({paint}: Look) => right(tone(paint, isDark(paint) ? 0.26 : 0.35), tone(paint, -0.2));

/**
 * The mark is drawn around 0 0 and only then turned and moved, so that it turns about the dial's
 * centre. At turn 0 it points up, and positive turns go clockwise. With radius 19 it runs from
 * 12.92 to 3.42 units off the centre.
 */
const dial = (x: number, y: number, radius: number, turn: number, mark = '#3b424d') =>
  disc(x + 1, y + 2, radius, '#101828', 'opacity="0.2"') +
  disc(x, y, radius, across('#ffffff', '#8e97a4')) +
  disc(x, y, radius * 0.76, across('#dfe3e9', '#f6f7f9')) +
  moved(box(-1.2, -radius * 0.68, 2.4, radius * 0.5, 1, mark), `translate(${x} ${y}) rotate(${turn})`);

/**
 * The window takes the left of the body and the controls the strip at its right. Inside the window
 * the order is cavity, light, plate, food and then the glare, which must come after the food to
 * look like glass in front of it.
 */
export const microwave: Drawing = look => {
  const {maker, paint, product} = look;
  // A share of 0 gives scale 0.88 and a share of 1 gives 1.02, so larger ovens look larger without
  // leaving the field.
  const scale = 0.88 + 0.14 * share(amount(look, 'l', 23), 20, 28);
  // Goes by product, so two ovens of one brand can share a body and still show different dishes.
  const food = pick(product, [
    shape('M138 212h60l-8 28h-44z', '#f2f4f7') +
      stroke('M154 200c-6-8 6-12 0-20M180 200c-6-8 6-12 0-20', '#ffffff', 3, 'opacity="0.45"'),
    oval(168, 236, 46, 8, '#f2f4f7') +
      shape('M134 234c0-34 68-34 68 0z', across('#f0b26a', '#a4602a')) +
      stroke('M150 218l10-6M170 214l10-4', '#fff0d6', 3),
    box(140, 196, 56, 44, 4, across('#ffffff', '#cfd5dd')) +
      box(140, 206, 56, 16, 0, '#d6453d') +
      [0, 1, 2, 3, 4, 5].map(index => disc(145 + index * 9, 194 - (index % 2) * 5, 7, '#fff0c2')).join(''),
  ]);
  // These layouts must stay right of the window, which ends at x 276, and below the display, which
  // ends at y 148. The key grid runs from x 288 to 338 and from y 160 to 206, clear of the dial
  // that begins at 229.
  const controls = pick(maker, [
    [0, 1, 2]
      .flatMap(row =>
        [0, 1, 2].map(column => box(288 + column * 18, 160 + row * 17, 14, 12, 3, tone(paint, -0.16))),
      )
      .join('') + dial(313, 248, 19, 40),
    dial(313, 184, 21, -40) + dial(313, 246, 21, 70),
    Array.from({length: 5}, (_, row) => box(290, 160 + row * 18, 46, 11, 5, tone(paint, -0.16))).join('') +
      box(290, 258, 46, 18, 4, tone(paint, -0.3)),
  ]);
  // The translation cancels the scaling at the point 200 302, so the feet stay on the ground at
  // any size. With 0.88 it is 24 and 36.24: 200 * 0.88 + 24 = 200 and 302 * 0.88 + 36.24 = 302.
  // The shadow stands outside the moved group and is scaled by itself.
  return (
    shadow(200, 303, 156 * scale) +
    moved(
      box(70, 292, 30, 9, 3, GLASS) +
        box(300, 292, 30, 9, 3, GLASS) +
        box(48, 104, 304, 192, pick(maker, [12, 5, 18]), rounded(look), edge(look)) +
        box(60, 116, 216, 168, pick(maker, [8, 3, 12]), GLASS) +
        box(74, 130, 188, 140, 6, across('#6b5a3e', '#1e1c1a')) +
        oval(168, 150, 70, 14, '#ffd98a', 'opacity="0.2"') +
        oval(168, 244, 66, 10, '#7b8594', 'opacity="0.7"') +
        food +
        shape('M60 116H176L110 284H60Z', '#ffffff', 'opacity="0.06"') +
        (maker % 2 ? box(264, 132, 7, 136, 3.5, METAL) : '') +
        box(286, 122, 54, 26, 4, '#0f1216') +
        words(313, 140, pick(product, ['1:30', '0:45', '12:05']), 14, '#a7f3d0', 'text-anchor="middle"') +
        controls +
        badge(168, 128, look, 9, GLASS),
      `translate(${tenth(200 - 200 * scale)} ${tenth(302 - 302 * scale)}) scale(${Math.round(scale * 100) / 100})`,
    )
  );
};

/**
 * Body, tube and floor head are separate pieces. Tube and head have fixed places, so that the
 * bodies can be exchanged without touching them.
 */
export const vacuum: Drawing = look => {
  const {paint, dark, accent, maker} = look;
  const trunk = rounded(look);
  const tank = 'stroke="#9db4c8" stroke-width="1.200"';
  // Drawn around an origin of their own and put in place at the end. A new body should reach down
  // to about y 72 there, where the tube begins. In each of them the handle comes first, so that
  // the body covers its ends.
  const bodies = [
    // The tank hangs below the motor.
    stroke('M26-58c56-4 60 74 8 92', dark, 13) +
      box(-25, -14, 50, 86, 16, right('#eef7ff', '#b6cfe2'), tank) +
      box(-13, 6, 26, 54, 9, '#8fa3b6', 'opacity="0.6"') +
      box(-32, -82, 64, 78, 22, trunk, edge(look)) +
      box(-32, -18, 64, 10, 5, dark),
    // The tank lies across, with the motor at its end.
    stroke('M-8-70C10-104 62-92 58-44L50 14', dark, 12) +
      box(-50, -58, 88, 52, 25, right('#eef7ff', '#b6cfe2'), tank) +
      box(-38, -46, 40, 28, 13, '#8fa3b6', 'opacity="0.5"') +
      box(6, -66, 58, 66, 24, trunk, edge(look)) +
      box(-14, -8, 28, 82, 8, trunk, edge(look)) +
      disc(36, -33, 14, dark),
    // Everything in one slim body.
    stroke('M18-96c40 0 40 62 4 66', dark, 12) +
      box(-22, -100, 44, 174, 20, trunk, edge(look)) +
      box(-15, 0, 30, 60, 10, right('#eef7ff', '#b6cfe2'), tank) +
      disc(0, -76, 10, GLASS) +
      `<circle cx="0" cy="-76" r="7" fill="none" stroke="#5ae08a" stroke-width="2" stroke-dasharray="30 50"/>`,
  ];
  // Chosen by maker like the body, so a brand keeps its pair of body and head.
  const head = pick(maker, [
    shape('M112 336h150c10 0 14 10 16 24H96c2-14 6-24 16-24z', right(tone(paint, 0.1), dark)) +
      box(112, 340, 150, 7, 3, accent),
    box(100, 336, 174, 24, 12, right('#59616d', GLASS)) + box(116, 342, 142, 6, 3, tone(accent, 0.3)),
    shape('M104 340h166l10 20H94z', right('#4b525d', GLASS)) +
      [0, 1, 2, 3].map(index => disc(150 + index * 24, 350, 3, '#dff6ff')).join(''),
  ]);
  // The body is added last and covers the top of the tube: its lower end 0 72, turned by 7 degrees
  // and moved, lands near 205 197, and the tube starts at 206 196. Makers with remainder 1 get no
  // badge; this goes with the second body, whose tank lies across that spot, so keep the test in
  // step with the order of bodies.
  return (
    shadow(190, 362, 108) +
    stroke('M206 196L188 332', maker % 2 ? tone(accent, 0.1) : '#8e97a4', 13) +
    stroke('M203 196L185 332', '#ffffff', 3, 'opacity="0.6"') +
    disc(187, 330, 13, '#3b424d') +
    head +
    moved(
      pick(maker, bodies) + (maker % 3 === 1 ? '' : badge(0, -40, look, 10, paint)),
      'translate(214 126) rotate(7)',
    )
  );
};

/**
 * Seen from above at a slant, so the round body is a pile of flat ovals.
 */
export const robotvacuum: Drawing = look => {
  const {paint, dark, accent, maker, details} = look;
  // Depends on the exact wording of the details, diacritics included. A different wording simply
  // leaves the station out.
  const hasStation = /Stație de golire: Da/.test(details);
  // The dark opening at the bottom ends at y 256 like the housing, and the robot, drawn later,
  // stands in front of it.
  const station =
    box(222, 48, 122, 208, pick(maker, [20, 8, 30]), rounded(look), edge(look)) +
    pick(maker, [
      box(236, 62, 94, 62, 8, GLASS) + badge(283, 98, look, 12, GLASS),
      stroke('M223 108h120', dark, 1.5, 'opacity="0.5"') + badge(283, 84, look, 12, paint),
    ]) +
    box(236, 176, 94, 80, 10, tone(paint, -0.5));
  // The ovals at y 250 and 244 peep out below the lid at 232 and make the side wall, so they must
  // come before it. The same trick lifts the small turret: a dark oval at 216 under a lighter one
  // at 206. The mop pads are added last because they stick out at the front.
  return (
    (hasStation ? shadow(290, 262, 70) + station : '') +
    shadow(190, 314, 142) +
    oval(190, 250, 140, 66, tone(paint, -0.45)) +
    oval(190, 244, 140, 66, tone(paint, -0.25)) +
    oval(190, 232, 140, 66, across(tone(paint, isDark(paint) ? 0.28 : 0.5), tone(paint, -0.12))) +
    pick(maker, [
      oval(190, 232, 118, 52, 'none', `stroke="${dark}" stroke-width="1.500" stroke-opacity="0.4"`),
      shape('M54 218C100 196 280 196 326 218A140 66 0 0 0 54 218Z', tone(paint, -0.5), 'opacity="0.85"'),
      oval(190, 236, 84, 38, across('#3b424d', GLASS)),
    ]) +
    oval(190, 216, 36, 16, tone(paint, -0.6)) +
    oval(190, 206, 36, 16, across('#59616d', '#22262d')) +
    oval(190, 205, 26, 11, 'none', `stroke="${accent}" stroke-width="2"`) +
    disc(190, 262, 6, accent) +
    disc(168, 262, 3.5, '#cbd5e1') +
    disc(212, 262, 3.5, '#cbd5e1') +
    (/mop: Da/.test(details)
      ? oval(138, 308, 34, 9, '#6fb9e8') +
        oval(242, 308, 34, 9, '#6fb9e8') +
        oval(138, 306, 30, 6, '#a9dcf7') +
        oval(242, 306, 30, 6, '#a9dcf7')
      : '')
  );
};

/**
 * The cord comes before the body, which hides where it enters. The water tank is two shapes, the
 * clear window and then the water in its lower part, from y 220 to 242.
 */
export const iron: Drawing = look => {
  const {dark, accent, maker, paint} = look;
  // The station goes by the remainder of 3 but the handle by a list of two, so the two features
  // vary independently. With a station the shadow moves down from y 300 to 336, because the
  // station then is what touches the ground.
  const hasStation = maker % 3 === 2;
  return (
    (hasStation
      ? shadow(200, 336, 150) +
        shape('M58 296H342L356 334H44Z', right(tone(paint, 0.1), dark)) +
        box(250, 306, 70, 16, 8, GLASS) +
        disc(268, 314, 4, '#5ae08a')
      : shadow(200, 300, 150)) +
    stroke('M330 170C372 172 384 212 362 236', '#59616d', 6) +
    shape(
      'M52 276c10-70 80-110 150-112h126c16 0 22 12 22 28v84z',
      across(tone(paint, 0.4), tone(paint, -0.15)),
    ) +
    shape('M48 276h304v12c0 6-6 10-12 10H62c-12 0-18-10-14-22z', right('#ffffff', '#7b8594')) +
    pick(maker, [
      stroke('M190 166c8-50 40-62 92-62 34 0 44 24 44 58', dark, 20),
      shape(
        'M176 166c4-44 26-72 66-74h70c22 0 34 16 34 40l-4 36h-24l2-34c0-10-6-16-16-16h-62c-20 0-32 16-36 48z',
        dark,
      ),
    ]) +
    stroke('M206 122c12-12 32-14 60-14', '#ffffff', 3, 'opacity="0.35"') +
    dial(150, 230, 17, 30 + maker * 40, accent) +
    shape('M206 196h96v46h-120z', right('#e4f4ff', '#9fcdf0'), 'opacity="0.85"') +
    shape('M194 220h108v22h-120z', '#5fb2e8', 'opacity="0.5"') +
    badge(262, 264, look, 11, paint)
  );
};

/**
 * Here x is the middle of the rim and y its height; the cup reaches 40 units down and its ear
 * sticks out to the right.
 */
const cup = (x: number, y: number) =>
  shape(`M${x - 26} ${y}h52l-6 40h-40z`, right('#ffffff', '#d3d9e1')) +
  stroke(`M${x + 25} ${y + 9}c16-2 15 21-4 20`, '#e9edf2', 4.5) +
  oval(x, y + 1, 26, 4.5, '#7a4a24');

/**
 * Nearly everything is measured from left and width, so a body of another width takes its panel,
 * tray and milk container along. Only the spout, the coffee and the cup stay fixed at the middle,
 * x 200.
 */
export const espresso: Drawing = look => {
  const {paint, dark, accent, maker, details} = look;
  // Switched on by the words in the details, not by the brand.
  const hasMilk = /Spumare automată/.test(details);
  const width = pick(maker, [212, 188, 200]);
  // Keeps the body centred at x 200: a width of 212 runs from 94 to 306.
  const left = 200 - width / 2;
  const radius = pick(maker, [18, 6, 28]);
  // Each panel has to fit the dark plate from y 80 to 156, and to leave room for the brand's name
  // at its upper left.
  const panel = pick(maker, [
    [0, 1, 2, 3].map(index => disc(left + 36 + index * 24, 136, 7, index ? '#39414c' : accent)).join('') +
      box(left + width - 70, 94, 46, 50, 6, '#2c4256') +
      shape(`M${left + width - 59} 112h24v12a12 10 0 0 1-24 0z`, '#f8e3c4'),
    dial(left + width - 42, 119, 21, 50, accent) +
      [0, 1, 2]
        .map(index => box(left + 26 + index * 28, 128, 20, 10, 5, index ? '#39414c' : accent))
        .join(''),
    box(left + 62, 118, width - 124, 30, 5, '#2c4256') +
      words(200, 138, 'Espresso', 13, '#f8e3c4', 'text-anchor="middle"'),
  ]);
  // The milk container reaches 48 units beyond the body, to x 354 for the widest one, so the
  // shadow moves 16 to the right and grows with it. The corners of the dark plate are capped at
  // 12, or the roundest body, with 28, would make it look like a pill. The coffee ends at y 238,
  // just above the cup's rim at 242 and the glass's at 240.
  return (
    shadow(hasMilk ? 216 : 200, 350, hasMilk ? 146 : 122) +
    (hasMilk
      ? box(
          left + width + 2,
          236,
          46,
          108,
          8,
          right('#ffffff', '#c3d3e2'),
          'stroke="#9fb2c6" stroke-width="1"',
        ) +
        box(left + width + 6, 268, 38, 72, 5, '#ffffff') +
        box(left + width, 226, 50, 14, 5, dark) +
        stroke(`M${left + width + 24} 226V196H${left + width - 40}`, '#59616d', 4)
      : '') +
    shape(
      `M${left + 18} 54H${left + width - 18}L${left + width - 26} 70H${left + 26}Z`,
      '#6b4a30',
      'opacity="0.85"',
    ) +
    box(left + 14, 48, width - 28, 9, 4, tone(paint, -0.25)) +
    box(left, 66, width, 280, radius, rounded(look), edge(look)) +
    box(left + 12, 80, width - 24, 76, Math.min(12, radius), GLASS) +
    name(left + 48, 108, look.brand, 12, '#ffffff') +
    panel +
    box(left + 22, 170, width - 44, 148, 8, down('#12161c', '#343b46')) +
    box(178, 164, 44, 42, 6, METAL) +
    stroke('M192 208v30M208 208v30', '#7a4a24', 3) +
    (maker % 2
      ? cup(200, 242)
      : shape('M180 240h40l-4 46h-32z', '#dbeafe', 'opacity="0.55"') +
        shape('M182 260h36l-2.500 26h-31z', '#6b3d1c') +
        shape('M181.500 254h37l-0.600 8h-36z', '#e0b884')) +
    box(left + 14, 318, width - 28, 16, 5, METAL) +
    stroke(`M${left + 26} 322H${left + width - 26}`, '#3b424d', 2, 'stroke-dasharray="6 5"')
  );
};

/**
 * There are two builds: a wide body with two drawers, the same shape for any brand, and a single
 * one whose outline goes by maker. Drawers, grips and display are shared between them.
 */
export const airfryer: Drawing = look => {
  const {paint, dark, accent, maker, product} = look;
  const isDouble = /Două sertare/.test(look.details);
  // Runs from 0.86 for a share of 0 to 1.02 for a share of 1.
  const scale = 0.86 + 0.16 * share(amount(look, 'l', 5.5), 4, 9);
  const heat = words(
    200,
    108,
    pick(product, ['200°', '180°', '160°']),
    18,
    '#fca56b',
    'text-anchor="middle"',
  );
  // Here x is the middle of the grip. Only the bar uses the width; the upright grip is 30 wide in
  // any case.
  const grip = (x: number, wide: number) =>
    pick(maker, [
      box(x - wide / 2, 226, wide, 15, 7, '#101828', 'opacity="0.2"') +
        box(x - wide / 2, 222, wide, 15, 7, METAL),
      box(x - 15, 220, 30, 74, 13, dark) +
        box(x - 9, 228, 18, 46, 8, tone(paint, 0.25)) +
        disc(x, 284, 3.5, accent),
    ]);
  // Unlike in grip, x is the left edge here. The left drawer, 126 wide from 70, therefore has its
  // grip at 70 + 63 = 133, and the right one at 204 + 63 = 267.
  const drawer = (x: number, wide: number) =>
    box(
      x,
      190,
      wide,
      138,
      12,
      right(tone(paint, isDark(paint) ? 0.14 : 0.1), tone(paint, -0.24)),
      edge(look),
    );
  // Each outline brings its own dark display area, and they all must cover 200 108, where the
  // temperature is written.
  const single = pick(maker, [
    shape(
      'M102 128c0-50 44-76 98-76s98 26 98 76l8 196c0 14-10 22-26 22H120c-16 0-26-8-26-22z',
      rounded(look),
      edge(look),
    ) + shape('M122 116c8-30 40-44 78-44s70 14 78 44z', GLASS),
    box(98, 58, 204, 288, 26, rounded(look), edge(look)) + box(118, 76, 164, 48, 12, GLASS),
    shape(
      'M112 90c2-24 20-36 44-36h88c24 0 42 12 44 36l18 226c2 20-10 30-30 30H124c-20 0-32-10-30-30z',
      rounded(look),
      edge(look),
    ) + disc(200, 102, 34, GLASS),
  ]);
  // Grips come after the drawers and the temperature after the dark display, or they would be
  // covered. The window with chips appears only for makers divisible by 3 and odd products. The
  // tilt of the chips comes from a formula that merely looks irregular: index 0 gives -30 degrees,
  // 1 gives 7 and 2 gives 74 % 60 - 30 = -16.
  const body = isDouble
    ? box(58, 62, 284, 284, 24, rounded(look), edge(look)) +
      box(76, 78, 248, 50, 12, GLASS) +
      drawer(70, 126) +
      drawer(204, 126) +
      grip(133, 60) +
      grip(267, 60) +
      heat
    : single +
      drawer(108, 184) +
      (maker % 3 === 0 && product % 2
        ? box(136, 250, 128, 60, 8, across('#7a4a24', '#22160e')) +
          [0, 1, 2, 3, 4, 5, 6]
            .map(index =>
              moved(
                box(-3, -18, 6, 34, 2, '#f3c24f'),
                `translate(${150 + index * 16} 288) rotate(${((index * 37) % 60) - 30})`,
              ),
            )
            .join('')
        : '') +
      grip(200, 84) +
      heat;
  // Scaling leaves the point 200 346 where it is, the foot of the bodies, so small and large
  // fryers stand on the same ground.
  return (
    shadow(200, 348, (isDouble ? 144 : 108) * scale) +
    moved(
      body + badge(200, 174, look, 11, paint),
      `translate(${tenth(200 - 200 * scale)} ${tenth(346 - 346 * scale)}) scale(${Math.round(scale * 100) / 100})`,
    )
  );
};

/**
 * The jar is worked out from its top edge and two half widths, and the base is fixed below it.
 * Lid, handle and highlight follow from the same numbers, so a change to the jar carries them
 * along.
 */
export const blender: Drawing = look => {
  const {dark, accent, maker, product, paint} = look;
  // Two colours for the drink, from top to bottom, and two for the pieces of fruit in it. They go
  // by product, so the filling differs within a brand.
  const [light, deep, fruit, other] = pick(product, [
    ['#f78fb3', '#e0527d', '#ffd166', '#c1121f'],
    ['#b7e07a', '#5f9e3a', '#e9f7c0', '#2f6b2f'],
    ['#ffc56b', '#f08a24', '#fff0b0', '#d6453d'],
    ['#b79aea', '#6b3fa8', '#f3c0e0', '#2f2a70'],
  ]);
  // A larger jar only grows upwards: a share of 0 puts its top at 226 - 136 = 90 and a share of 1
  // at 66, while the bottom stays at 226 on the base.
  const top = 226 - Math.round(136 + 24 * share(amount(look, 'l', 1.5), 1, 2));
  // Half widths of the jar at the bottom and at the top. With 48 and 64 it narrows from 136..264
  // at the rim to 152..248 at the base.
  const [neck, mouth] = pick(maker, [
    [48, 64],
    [54, 56],
    [42, 60],
  ]);
  const base = pick(maker, [
    shape('M146 228h108l18 102c2 12-6 18-16 18H144c-10 0-18-6-16-18z', rounded(look), edge(look)),
    box(132, 228, 136, 120, 14, rounded(look), edge(look)),
    shape(
      'M150 228h100c22 30 30 70 30 104 0 10-6 16-16 16H136c-10 0-16-6-16-16 0-34 8-74 30-104z',
      rounded(look),
      edge(look),
    ),
  ]);
  // The drink's surface lies near y 146 whatever the size of the jar, well below the lowest rim at
  // 90. Its path needs the neck's width to meet the slanting walls. Fruit comes after the drink
  // and the highlight after the fruit, so that both seem to be behind glass.
  return (
    shadow(200, 350, 84) +
    box(200 - mouth * 0.8, top - 20, mouth * 1.6, 20, 6, right(tone(dark, 0.2), dark)) +
    stroke(`M${200 + mouth - 2} ${top + 18}c36 0 30 92-6 94`, '#a9c2d6', 8) +
    shape(
      `M${200 - mouth} ${top}h${mouth * 2}L${200 + neck} 226H${200 - neck}Z`,
      right('#f4faff', '#c3dbec'),
      'stroke="#a9c2d6" stroke-width="2"',
    ) +
    shape(
      `M${200 - neck - 7} 146c20-12 36 10 ${neck} 0s36-10 ${neck + 14} 0L${200 + neck - 3} 222H${200 - neck + 3}Z`,
      across(light, deep),
    ) +
    disc(182, 172, 9, fruit) +
    disc(218, 190, 8, other) +
    disc(190, 204, 7, fruit) +
    shape(`M${200 - mouth + 12} ${top + 10}h9L${200 - neck + 14} 214h-8Z`, '#ffffff', 'opacity="0.55"') +
    base +
    (maker % 2
      ? dial(200, 292, 23, 30, accent)
      : box(152, 282, 96, 24, 12, GLASS) +
        [0, 1, 2, 3].map(index => disc(168 + index * 21, 294, 5, index ? '#59616d' : '#5ae08a')).join('')) +
    badge(200, 256, look, 11, paint)
  );
};

/**
 * Only the bowl grows with its capacity; the machine around it keeps its size.
 */
export const mixer: Drawing = look => {
  const {paint, dark, maker, product} = look;
  // From 0.86 to 1.02. The bowl's rim, 98 units above its foot, then stands at about y 228 or y
  // 212.
  const bowl = 0.86 + 0.16 * share(amount(look, 'l', 5.5), 4.5, 7);
  const head = pick(maker, [
    shape(
      'M84 130c0-42 40-56 90-56h96c36 0 52 22 52 50s-18 48-52 48H140c-36 0-56-12-56-42z',
      down(tone(paint, 0.35), tone(paint, -0.15)),
    ),
    box(88, 76, 234, 94, 22, down(tone(paint, 0.35), tone(paint, -0.15))),
    shape(
      'M92 150c-14-30 10-62 60-68l128-14c30-2 44 24 42 52s-14 52-48 52H128c-18 0-30-8-36-22z',
      down(tone(paint, 0.35), tone(paint, -0.15)),
    ),
  ]);
  const dough = pick(product, ['#fff3d6', '#8a5430', '#ffd3df']);
  // The bowl is drawn with its foot at 0 0, so scaling leaves the foot at 161 312 on the stand. It
  // comes after the whisk and hides the whisk's lower part. Inside it the dough goes first: the
  // front of the bowl covers the oval below the rim and leaves only the upper edge as a heap.
  return (
    shadow(206, 346, 130) +
    shape('M86 342c0-22 20-32 50-32h160c20 0 28 14 28 32z', down(paint, dark)) +
    shape('M262 316l-4-150h56l6 150z', right(tone(paint, 0.2), tone(paint, -0.2))) +
    head +
    box(96, 128, 216, 6, 3, METAL) +
    badge(216, 116, look, 15, paint) +
    box(152, 170, 14, 36, 4, '#9aa3b0') +
    stroke('M159 204c-34 20-22 60 0 64 22-4 34-44 0-64', '#9aa3b0', 4) +
    moved(
      oval(0, -97, 77, 9, dough) +
        shape(
          'M-77-98H77C81-38 55 0 23 0H-23C-55 0-81-38-77-98z',
          maker % 3 === 1 ? across('#eaf6ff', '#a9c2d6') : right('#f6f8fa', '#8e97a4'),
        ) +
        stroke('M-77-97H77', '#ffffff', 4) +
        stroke('M-58-84C-58-44-40-18-22-10', '#ffffff', 5, 'opacity="0.6"'),
      `translate(161 312) scale(${Math.round(bowl * 100) / 100})`,
    ) +
    dial(290, 236, 12, 30)
  );
};

export const kettle: Drawing = look => {
  const {paint, dark, accent, maker, product} = look;
  // Only two sizes here: below 1.5 the kettle is drawn at 0.86, from 1.5 on at full size.
  const scale = amount(look, 'l', 1.7) < 1.5 ? 0.86 : 1;
  // Goes with the glass body, the third of bodies, so a change to that list needs a change here as
  // well. It keeps the badge off the glass kettle.
  const isGlass = maker % 3 === 2;
  // Complete kettles except for the common foot. They must end near y 332, where the foot begins,
  // and stay around x 200. The bubbles in the glass one are scattered by remainders: index 3 gives
  // x 136 + 141 % 120 = 157 and y 268 - 87 % 80 = 261. They can't leave the water, since y stays
  // between 189 and 268.
  const bodies = [
    // A jug that widens downwards.
    shape('M128 112L92 134L122 168z', tone(paint, -0.1)) +
      shape('M128 112h132l18 208c1 10-6 14-16 14H122c-10 0-17-4-16-14z', rounded(look), edge(look)) +
      shape('M136 110c8-24 108-24 116 0z', right(tone(dark, 0.2), dark)) +
      disc(194, 84, 9, dark) +
      stroke('M262 124c66-10 66 160 12 172', dark, 17) +
      box(150, 168, 14, 116, 7, '#bfe3ff', 'opacity="0.9"') +
      shine(118, 180, 7, 130, 3),
    // A round belly with a swan's neck.
    stroke('M122 292C70 280 100 170 58 146', tone(paint, -0.12), 13) +
      shape(
        'M146 146h100c30 40 44 90 44 150 0 26-14 38-40 38H142c-26 0-40-12-40-38 0-60 14-110 44-150z',
        rounded(look),
        edge(look),
      ) +
      shape('M146 146c6-22 94-22 100 0z', right(tone(dark, 0.2), dark)) +
      disc(196, 122, 8, '#b98d5b') +
      stroke('M248 150c70-24 96 60 44 108', dark, 15) +
      shape('M128 220c6-30 14-44 24-56l8 4c-12 20-18 40-20 62z', '#ffffff', 'opacity="0.3"'),
    // Glass, lit from below while it boils.
    shape('M126 104L94 126L122 156z', '#cfe4f2') +
      shape(
        'M124 104h144l8 180H114z',
        right('#f2f9ff', '#b9d3e6'),
        'opacity="0.9" stroke="#9db8cc" stroke-width="1.500"',
      ) +
      shape('M120 176c26-8 50 8 76 0s52-6 76 0l4 108H114z', down('#9ed6ff', '#3d8fe0'), 'opacity="0.75"') +
      [0, 1, 2, 3, 4, 5, 6, 7]
        .map(index =>
          disc(
            136 + ((index * 47) % 120),
            268 - ((index * 29) % 80),
            3 + (index % 3) * 1.5,
            '#ffffff',
            'opacity="0.7"',
          ),
        )
        .join('') +
      shape('M130 102c8-22 124-22 132 0z', right(tone(dark, 0.2), dark)) +
      box(110, 284, 170, 48, 8, rounded(look), edge(look)) +
      stroke('M270 116c62-8 62 160 10 176', dark, 16),
  ];
  // The foot is 13 high and ends at y 345, the height the scaling leaves in place. At 0.86 the
  // translation is 28 and 48.3.
  return (
    shadow(200, 346, 112 * scale) +
    moved(
      pick(maker, bodies) +
        box(98, 332, 198, 13, 6, right('#4b525d', '#15181d')) +
        (isGlass ? '' : badge(200, 306, look, 10, paint)) +
        disc(274, 338, 3, product % 2 ? '#5ae08a' : accent),
      `translate(${tenth(200 - 200 * scale)} ${tenth(345 - 345 * scale)}) scale(${scale})`,
    )
  );
};

/**
 * The slices are painted before the body, whose top edge at y 132 covers their lower ends at 140,
 * so they seem to stick in the slot.
 */
export const toaster: Drawing = look => {
  const {paint, dark, maker, details} = look;
  const isLong = /4 felii/.test(details);
  // A slice starts at x and is 78 wide: first the crust, then the crumb, set 5 units further in.
  const slice = (x: number) =>
    shape(`M${x} 140c-4-62 18-78 40-70 22-10 44 4 38 70z`, '#b97c3d') +
    shape(`M${x + 5} 140c-3-54 14-70 35-63 20-8 38 6 33 63z`, across('#f3c98a', '#d9954e'));
  // Left edge and width. Both sizes sit a little left of the middle, since the lever's knob sticks
  // out 16 units at the right: the long body ends at 350 and its knob at 366.
  const [left, width] = isLong ? [38, 312] : [84, 226];
  const body = pick(maker, [
    box(left, 132, width, 178, 32, rounded(look), edge(look)),
    shape(
      `M${left + 14} 132h${width - 28}l14 164c1 10-4 14-12 14H${left + 12}c-8 0-13-4-12-14z`,
      rounded(look),
      edge(look),
    ),
    box(left, 132, width, 178, 10, rounded(look), edge(look)) + box(left + 2, 278, width - 4, 30, 6, GLASS),
  ]);
  // The right edge of the body. Lever, dial, lamps and right foot are measured from here, so they
  // fit both widths.
  const lever = left + width;
  // Four slices stand 71 apart and overlap by 7, while two stand 86 apart with a gap of 8.
  return (
    shadow(200, 314, width * 0.5) +
    (isLong ? [50, 121, 192, 263].map(slice).join('') : slice(110) + slice(196)) +
    body +
    box(left + 26, 133, width - 52, 9, 4, '#20242b') +
    box(lever - 4, 170, 6, 90, 2, tone(paint, -0.45)) +
    box(lever - 2, 184, 18, 18, 6, right('#59616d', '#22262d')) +
    dial(lever - 44, 250, 16, 30 + maker * 50) +
    [0, 1, 2]
      .map(index => disc(lever - 80 - index * 16, 250, 4.5, index ? tone(paint, -0.25) : '#ff8f3a'))
      .join('') +
    badge(left + width * 0.36, 206, look, 17, paint) +
    box(left + 30, 306, 30, 8, 3, dark) +
    box(lever - 60, 306, 30, 8, 3, dark) +
    shine(left + 12, 164, 7, 100, 3)
  );
};

export const hairdryer: Drawing = look => {
  const {dark, accent, maker, paint} = look;
  const body = rounded(look);
  // A dark grille with three thin circles at set parts of the radius: for 42 they are about 14.7,
  // 24.4 and 33.6.
  const rings = (x: number, y: number, radius: number) =>
    disc(x, y, radius, tone(paint, -0.4)) +
    [0.35, 0.58, 0.8]
      .map(
        part =>
          `<circle cx="${x}" cy="${y}" r="${tenth(radius * part)}" fill="none" stroke="${tone(paint, 0.3)}" stroke-width="2" opacity="0.6"/>`,
      )
      .join('');
  // Handles come first so that the barrel covers the joint. Each barrel has to cover the point 168
  // 164, because the badge is put there whichever shape is chosen.
  const shapes = [
    // The usual one.
    shape('M194 190l62-12 22 152c2 14-40 22-46 8z', right(tone(paint, 0.15), dark)) +
      box(232, 228, 12, 40, 6, accent, 'transform="rotate(-8 239 248)"') +
      shape('M62 108h52v96H62c-6 0-8-96 0-96z', right('#4b525d', '#15181d')) +
      shape(
        'M108 92h128c44 0 74 28 74 64s-30 64-74 64H108z',
        down(tone(paint, 0.4), tone(paint, -0.2)),
        edge(look),
      ) +
      rings(254, 156, 42) +
      shine(122, 102, 104, 8, 4),
    // A ring on a straight handle.
    box(196, 170, 46, 172, 22, body, edge(look)) +
      box(212, 236, 14, 34, 7, accent) +
      box(96, 78, 176, 108, 52, down(tone(paint, 0.4), tone(paint, -0.2)), edge(look)) +
      shape('M82 96h26v72H82c-8 0-8-72 0-72z', right('#c3cad5', '#59616d')) +
      oval(256, 132, 24, 50, tone(paint, -0.5)) +
      oval(258, 132, 15, 36, '#f4f6f8') +
      shine(124, 88, 110, 8, 4),
    // A small one that folds.
    shape('M176 196h56l-8 128c-1 14-38 14-40 0z', body, edge(look)) +
      disc(204, 204, 20, dark) +
      disc(204, 204, 9, METAL) +
      shape('M74 116l44-10v92l-44-10z', right('#4b525d', '#15181d')) +
      shape(
        'M114 102l120-14c40-4 62 26 62 62s-24 64-62 62l-120-10z',
        down(tone(paint, 0.4), tone(paint, -0.2)),
        edge(look),
      ) +
      rings(246, 150, 36),
  ];
  // The cord is painted before the dryer, so its start at 232 330 can disappear behind a handle.
  return (
    shadow(212, 348, 92) +
    stroke('M232 330c10 30 90 20 130 14', '#3b424d', 6) +
    pick(maker, shapes) +
    badge(168, 164, look, 14, paint)
  );
};

/**
 * The kind of head comes from the details and the body from maker, so either head must fit either
 * body. Both heads therefore end in a collar at y 170, and the body starts at 168 and covers the
 * seam.
 */
export const shaver: Drawing = look => {
  const {paint, light, dark, accent, maker, details} = look;
  // The foil head's 11 slits run from x 155 to 244, inside the foil's 150 to 250. The round heads
  // lie closer together than their diameter of 66, the lower two 64 apart, so a later one overlaps
  // an earlier one.
  const head = /Cu folie/.test(details)
    ? box(142, 78, 116, 60, 14, METAL) +
      box(150, 66, 100, 30, 8, right('#ffffff', '#aab2bd')) +
      Array.from({length: 11}, (_, index) => box(155 + index * 8.6, 70, 3, 22, 1, '#59616d')).join('') +
      shape('M146 138h108l-6 32h-96z', right(tone(paint, 0.2), dark))
    : [
        [168, 118],
        [232, 118],
        [200, 72],
      ]
        .map(
          ([x, y]) =>
            disc(x, y, 33, across('#ffffff', '#8e97a4')) +
            disc(x, y, 21, '#333a44') +
            `<circle cx="${x}" cy="${y}" r="15" fill="none" stroke="#c9d0d9" stroke-width="4" stroke-dasharray="2 2"/>` +
            disc(x, y, 7, across('#ffffff', '#8e97a4')),
        )
        .join('') + shape('M168 150h64l8 20h-80z', right(tone(paint, 0.2), dark));
  // The dark strip from y 190 to 308 is the background for the button and the running time, so
  // both must come after it.
  return (
    shadow(200, 354, 60) +
    head +
    pick(maker, [
      shape('M152 168h96l-8 172c-1 12-10 16-22 16h-36c-12 0-21-4-22-16z', right(light, dark)),
      shape(
        'M154 168h92c4 40-16 60-14 100l6 74c0 10-10 14-20 14h-36c-10 0-20-4-20-14l6-74c2-40-18-60-14-100z',
        right(light, dark),
      ),
    ]) +
    box(174, 190, 52, 118, 20, '#15181d') +
    disc(200, 218, 13, across('#4b525d', '#22262d')) +
    disc(200, 218, 6, accent) +
    words(200, 284, `${amount(look, 'de minute', 60)} min`, 12, '#a7f3d0', 'text-anchor="middle"') +
    badge(200, 338, look, 9, paint)
  );
};

/**
 * The shape is the same for any brand; only the colours change. The handle starts at y 184 and is
 * painted after the neck, which ends at 186, so no gap shows between them.
 */
export const toothbrush: Drawing = ({paint, light, dark, accent}) =>
  shadow(200, 360, 46) +
  box(190, 86, 20, 100, 8, right('#f5f7fa', '#cfd6df')) +
  oval(200, 68, 19, 30, right('#f5f7fa', '#cfd6df')) +
  [0, 1, 2, 3, 4]
    .map(index => box(178, 48 + index * 8, 44, 6, 3, index % 2 ? '#8fd3ff' : tone(accent, 0.35)))
    .join('') +
  shape(
    'M172 184h56l6 150c0 14-10 22-34 22s-34-8-34-22z',
    across(light, paint),
    `stroke="${dark}" stroke-opacity="0.35"`,
  ) +
  disc(200, 230, 12, '#ffffff', `stroke="${accent}" stroke-width="3"`) +
  [0, 1, 2].map(index => disc(200, 268 + index * 16, 3.5, index ? '#cbd5e1' : '#34d399')).join('');

/** Hangs on the wall: no shadow on the ground. */
export const airconditioner: Drawing = look => {
  const {paint, dark, maker} = look;
  // Power changes only the width, from 304 to 356, and not the height, so a scaled group wouldn't
  // do. A share of 0.2 gives 314, hence left 43 and end 357.
  const width = Math.round(304 + 52 * share(amount(look, 'BTU', 12_000), 9000, 24_000));
  const left = 200 - width / 2;
  const end = left + width;
  // Written in terms of left and end, so the corners keep their radius at any width. A new body
  // should keep the top at 112 and the bottom at 220, where flap and slot expect it.
  const body = pick(maker, [
    box(left, 112, width, 108, 18, down(tone(paint, 0.4), tone(paint, -0.08)), edge(look)),
    box(left, 112, width, 108, 5, down(tone(paint, 0.4), tone(paint, -0.08)), edge(look)) +
      box(left + 1, 113, width - 2, 12, 4, tone(paint, -0.12)),
    shape(
      `M${left + 10} 112H${end - 10}Q${end} 112 ${end} 124V176Q${end} 220 ${end - 46} 220H${left + 46}Q${left} 220 ${left} 176V124Q${left} 112 ${left + 10} 112Z`,
      down(tone(paint, 0.4), tone(paint, -0.1)),
      edge(look),
    ),
  ]);
  // A faint box, shifted down and to the right, takes the place of the shadow on the ground. The
  // dark slot reaches down to y 222 and the flap over it only to 212, which leaves a dark gap for
  // the air. The streams stand at fractions of the width, and odd ones are longer and paler: 42
  // and 0.5 against 30 and 0.8.
  return (
    box(left + 10, 122, width, 106, 18, '#101828', 'opacity="0.08"') +
    body +
    shape(`M${left + 26} 200H${end - 26}L${end - 40} 222H${left + 40}Z`, tone(paint, -0.5)) +
    shape(`M${left + 26} 200H${end - 26}L${end - 34} 212H${left + 34}Z`, tone(paint, -0.12)) +
    stroke(`M${left + 12} 196H${end - 12}`, dark, 1.2, 'opacity="0.4"') +
    badge(left + 56, 150, look, 12, paint) +
    words(
      end - 50,
      180,
      pick(look.product, ['22°', '24°', '21°']),
      22,
      '#38bdf8',
      'text-anchor="middle" font-weight="600"',
    ) +
    (/Wi-Fi inclus/.test(look.details)
      ? stroke(`M${end - 62} 142a17 17 0 0 1 24 0M${end - 57} 148a10 10 0 0 1 14 0`, '#38bdf8', 2.5) +
        disc(end - 50, 153, 2, '#38bdf8')
      : '') +
    [0.14, 0.32, 0.5, 0.68, 0.86]
      .map((part, index) =>
        stroke(
          `M${tenth(left + width * part)} 240c-10 16 10 26 0 44s8 22 0 ${30 + (index % 2) * 12}`,
          '#a5d8f3',
          4,
          `opacity="${0.8 - (index % 2) * 0.3}"`,
        ),
      )
      .join('')
  );
};

export const purifier: Drawing = look => {
  const {paint, dark, accent, maker} = look;
  // Never exceeds full size as long as the share stays within 1, and a share of 0 gives 0.82.
  const scale = 0.82 + 0.18 * share(amount(look, 'm²', 50), 25, 90);
  // The round display is drawn at height 0, and each body moves it down to its own place: 124, 138
  // or 152.
  const air =
    disc(200, 0, 27, GLASS) +
    words(
      200,
      8,
      pick(look.product, ['08', '12', '05']),
      22,
      '#86efac',
      'text-anchor="middle" font-weight="600"',
    );
  // The bodies end at y 350 and have to cover 254 336, where the common lamp goes. The holes of
  // the first are a dashed line: dashes of length 0 with round caps become dots as wide as the
  // stroke, 6 units, one every 13.5.
  const bodies = [
    // A box with holes.
    box(122, 50, 156, 300, 30, rounded(look), edge(look)) +
      oval(200, 64, 62, 9, '#2b3038') +
      Array.from(
        {length: 10},
        (_, row) =>
          `<path d="M140 ${204 + row * 13}H262" stroke="${dark}" stroke-width="6" stroke-linecap="round" stroke-dasharray="0 13.500" opacity="0.45"/>`,
      ).join('') +
      moved(air, 'translate(0 124)'),
    // A drum behind fine bars.
    shape('M124 84V334Q124 350 200 350T276 334V84Z', rounded(look), edge(look)) +
      Array.from({length: 15}, (_, index) =>
        box(132 + index * 9.6, 176, 3, 158, 1.5, dark, 'opacity="0.4"'),
      ).join('') +
      oval(200, 84, 76, 17, tone(paint, -0.1)) +
      oval(200, 84, 58, 12, '#2b3038') +
      moved(air, 'translate(0 138)'),
    // A low one with cloth below.
    box(112, 96, 176, 254, 22, rounded(look), edge(look)) +
      box(113, 196, 174, 152, 18, right('#aab2bd', '#6f7783')) +
      Array.from({length: 11}, (_, row) =>
        stroke(`M116 ${206 + row * 13}H284`, '#ffffff', 1, 'opacity="0.3"'),
      ).join('') +
      box(134, 102, 132, 10, 5, '#2b3038') +
      moved(air, 'translate(0 152)'),
  ];
  // Scaled about 200 350, the foot of the bodies, so that the purifier doesn't float above its
  // shadow when it is small.
  return (
    shadow(200, 352, 86 * scale) +
    moved(
      pick(maker, bodies) + disc(254, 336, 3, accent),
      `translate(${tenth(200 - 200 * scale)} ${tenth(350 - 350 * scale)}) scale(${Math.round(scale * 100) / 100})`,
    )
  );
};

/**
 * Tower fans return early with a drawing of their own. The others share one drawing, on a tall
 * stand or a short one, in which radius and y set the size and height of the cage and the rest is
 * worked out from them.
 */
export const fan: Drawing = look => {
  const {paint, dark, accent, maker, details} = look;
  // The 17 slats run from y 97 to about 303, inside the dark opening from 92 to 312.
  if (/Turn/.test(details)) {
    return (
      shadow(200, 352, 74) +
      oval(200, 344, 72, 13, dark) +
      oval(200, 340, 72, 13, right(tone(paint, 0.3), dark)) +
      box(162, 36, 76, 304, pick(maker, [26, 10]), rounded(look), edge(look)) +
      box(174, 92, 52, 220, 8, tone(paint, -0.45)) +
      Array.from({length: 17}, (_, index) => box(176, 97 + index * 12.6, 48, 4, 2, tone(paint, 0.15))).join(
        '',
      ) +
      disc(200, 66, 11, GLASS) +
      disc(200, 66, 5, accent)
    );
  }
  const isTall = /Cu picior/.test(details);
  // The cage on a stand is smaller and higher, its lower edge at 112 + 84 = 196; the short one's
  // is at 164 + 108 = 272.
  const [radius, y] = isTall ? [84, 112] : [108, 164];
  // The blades are spread evenly and turned by 20 degrees: four stand at 20, 110, 200 and 290.
  const blades = pick(maker, [4, 3, 5]);
  // This paint is almost the colour of the cage's face, so the ring would vanish. The test
  // compares the exact string, so it must change along with that paint.
  const cage = paint === '#f3f4f6' ? '#c3cad5' : paint;
  // The pole starts 10 units above the cage's lower edge and is painted first, so the cage hides
  // the joint. The blades are drawn for a radius of 108 and shrink by radius / 108, about 0.78 on
  // a tall stand. The 24 wires stand 15 degrees apart and end 0.3 radians further round, which
  // gives the swirl; they begin at 18 so that the hub, with radius 20, covers their ends.
  return (
    shadow(200, 354, 84) +
    box(
      isTall ? 195 : 190,
      y + radius - 10,
      isTall ? 10 : 20,
      340 - y - radius,
      4,
      right('#c3cad5', '#59616d'),
    ) +
    oval(200, 348, 76, 12, dark) +
    oval(200, 343, 76, 12, right(tone(paint, 0.3), dark)) +
    disc(200, y, radius, '#f8fafc', `stroke="${cage}" stroke-width="6"`) +
    Array.from({length: blades}, (_, index) =>
      moved(
        shape('M0 0C20-30 64-64 78-30 86 0 30 10 0 0z', across(tone(accent, 0.6), tone(accent, 0.25))),
        `translate(200 ${y}) rotate(${tenth((index * 360) / blades + 20)}) scale(${radius / 108})`,
      ),
    ).join('') +
    `<path d="${Array.from({length: 24}, (_, index) => {
      const angle = (index * Math.PI) / 12;
      return `M${tenth(200 + 18 * Math.cos(angle))} ${tenth(y + 18 * Math.sin(angle))}L${tenth(200 + radius * Math.cos(angle + 0.3))} ${tenth(y + radius * Math.sin(angle + 0.3))}`;
    }).join('')}" stroke="#7b8594" stroke-width="1.200" opacity="0.55"/>` +
    disc(200, y, 20, across(tone(paint, 0.3), dark)) +
    shape(
      `M${200 - radius * 0.7} ${y - radius * 0.7}A${radius} ${radius} 0 0 1 200 ${y - radius}`,
      'none',
      'stroke="#ffffff" stroke-width="3" opacity="0.7"',
    )
  );
};

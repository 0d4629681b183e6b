/*
 * Paints the pictures that switched-on screens show and fits them into a screen of any size. A
 * scene chooses a palette by its turn and stacks its layers from back to front in a field of 160 ×
 * 100, without caring where it will end up. The screen function derives both scene and turn from
 * the product number, so a product keeps its picture. It then enlarges the field until it covers
 * the screen, cuts off what hangs over and adds a sheen. Scenes may therefore draw past the edges
 * of the field.
 */
import {
  across,
  box,
  disc,
  down,
  glow,
  moved,
  oval,
  pick,
  right,
  shape,
  stroke,
  tenth,
  tone,
  type Look,
} from '../pen';

/** What switched-on screens show, in a field of 160 × 100 whose middle also suits a tall screen. */
type Scene = (turn: number) => string;

/**
 * Fills the whole field, so it has to be the first layer of a scene: whatever is painted before it
 * disappears.
 */
const ground = (fill: string) => box(0, 0, 160, 100, 0, fill);

/** Dots strewn over the upper part of the field, the same ones each time. */
const stars = (count: number, depth: number) =>
  Array.from({length: count}, (_, index) =>
    disc(
      (index * 61.8) % 160,
      tenth((index * index * 7.3 + index * 3) % depth),
      pick(index, [0.3, 0.5, 0.3, 0.7]),
      '#ffffff',
      `opacity="${pick(index, [0.9, 0.6, 0.75])}"`,
    ),
  ).join('');

/**
 * Joins the trees into a single path with one fill. count must be at least 2, because the spacing
 * divides by count - 1 and a single tree would get NaN as its x.
 */
const pines = (floor: number, colour: string, count = 17) =>
  shape(
    Array.from({length: count}, (_, index) => {
      // The first tree stands at 0 and the last at 160, half of each outside the field. With 17
      // trees the step is 10, with 21 it is 8.
      const x = index * (160 / (count - 1));
      // The index runs far past the seven heights, which relies on pick wrapping round. As 5 and 7
      // share no divisor, the seven heights come in a mixed order before any returns: 17, 12, 8,
      // 10, 9, 19, 14.
      const height = pick(index * 5, [17, 10, 14, 8, 19, 12, 9]);
      // The base is 0.54 of the height: a tree 10 high spreads 2.7 to either side of x.
      return `M${tenth(x - height * 0.27)} ${floor}L${tenth(x)} ${floor - height}L${tenth(x + height * 0.27)} ${floor}Z`;
    }).join(''),
    colour,
  );

/**
 * The lake repeats the sky's two colours in reverse order, as a reflection would, and the strokes
 * on it lie below the sun.
 */
const mountains: Scene = turn => {
  // Palette entries are taken by position, so every row must list its colours in the order of the
  // names on the left.
  const [top, low, far, near, sun] = pick(turn, [
    ['#2f4b8f', '#ffb37a', '#7d6f9f', '#2c3358', '#fff0c2'],
    ['#3f8fd6', '#d9f0ff', '#7ba3c4', '#1f4a3d', '#ffffff'],
    ['#5b2a6e', '#ff8f7d', '#9a5a86', '#3a1f4a', '#ffe0b0'],
  ]);
  // Snow and shade both start at 58, 22, the summit of the far range, and must move with it. The
  // lake begins at 75 and is painted after the pines, whose floor is 76, so it covers their feet.
  return (
    ground(down(top, low)) +
    disc(108, 40, 36, glow(sun)) +
    disc(108, 40, 6, sun) +
    shape(
      'M0 60L16 48L28 54L58 22L74 40L84 34L106 58L128 40L144 52L160 44V80H0Z',
      across(tone(far, 0.25), far),
    ) +
    shape('M58 22L44 37L52 35L56 41L61 34L68 38L70 36Z', '#ffffff', 'opacity="0.9"') +
    shape('M58 22L74 40L84 34L106 58L112 80H66L72 56Z', tone(far, -0.3), 'opacity="0.35"') +
    shape('M0 68C24 56 42 66 66 62S120 54 160 66V82H0Z', tone(near, 0.2)) +
    pines(76, near) +
    box(0, 75, 160, 25, 0, down(tone(low, -0.1), tone(top, -0.2))) +
    stroke('M92 80h34M98 85h24M86 90h40M102 95h18', sun, 0.9, 'opacity="0.7"')
  );
};

const silk: Scene = turn => {
  // The three bright colours are used in changing pairs by the ribbons, so a new palette needs
  // them to go well together in any order.
  const [dark, from, middle, to] = pick(turn, [
    ['#120b3a', '#5b2bff', '#f0348f', '#ffb03a'],
    ['#041c3a', '#0066ff', '#00c2d6', '#b8ff9a'],
    ['#2a0618', '#b5123f', '#ff6a2b', '#ffe07a'],
  ]);
  // Every height hangs on top, so one number moves the whole band. The upper edge runs from top on
  // the left to top - 30 on the right, and the lower edge comes back 34 units beneath at both
  // ends.
  const ribbon = (top: number, one: string, other: string, opacity: number) =>
    shape(
      `M0 ${top}C34 ${top - 40} 58 ${top + 22} 92 ${top - 8}S140 ${top - 44} 160 ${top - 30}V${top + 4}C132 ${top - 14} 122 ${top + 26} 90 ${top + 20}S36 ${top - 4} 0 ${top + 34}Z`,
      right(one, other),
      `opacity="${opacity}"`,
    );
  // Ribbons are 34 thick but only 12 to 14 apart, so each one covers part of the one before. The
  // white lines repeat the formula of the ribbon's upper edge for the last four tops; a change to
  // that curve or to those tops has to be made in both places.
  return (
    ground(across(tone(dark, 0.12), dark)) +
    disc(84, 46, 60, glow(from), 'opacity="0.7"') +
    ribbon(30, from, middle, 0.55) +
    ribbon(42, middle, to, 0.85) +
    ribbon(56, from, to, 0.7) +
    ribbon(70, to, from, 0.75) +
    ribbon(84, middle, from, 0.9) +
    [42, 56, 70, 84]
      .map(top =>
        stroke(
          `M0 ${top}C34 ${top - 40} 58 ${top + 22} 92 ${top - 8}S140 ${top - 44} 160 ${top - 30}`,
          '#ffffff',
          0.5,
          'opacity="0.65"',
        ),
      )
      .join('')
  );
};

/**
 * Lit windows are not drawn one by one: dashed vertical lines run down the towers, and the dashes
 * are the windows.
 */
const city: Scene = turn => {
  const [top, low, wall, lamp] = pick(turn, [
    ['#0b1238', '#e2608a', '#141735', '#ffd27a'],
    ['#051526', '#1f7fa8', '#07192b', '#bfefff'],
    ['#2b1055', '#ff8a5b', '#1d0f38', '#ffe29a'],
  ]);
  // The position in this list also chooses a tower's window pattern and the length of its
  // reflection, so reordering changes the look. The mast is drawn at a fixed 78.5, the middle of
  // the tower at 72 with width 13, and starts at that tower's top of 16.
  const towers: [x: number, top: number, width: number][] = [
    [2, 48, 13],
    [17, 36, 11],
    [30, 52, 14],
    [46, 28, 12],
    [60, 42, 10],
    [72, 16, 13],
    [87, 38, 12],
    [101, 30, 10],
    [113, 50, 15],
    [130, 34, 12],
    [144, 46, 14],
  ];
  // The back row is the same list moved 7 left and 12 down. It reaches to 92, but the water
  // painted later hides everything below 78. Window lines stand at 22, 50 and 78 percent of the
  // width: for the tower at 72 that is about 74.9, 78.5 and 82.1. Reflections grow by 4 with the
  // index, from 8 to 20, then start again.
  return (
    ground(down(top, low)) +
    stars(24, 30) +
    disc(118, 20, 22, glow('#fff6d8'), 'opacity="0.6"') +
    disc(118, 20, 6, '#fff6d8') +
    towers.map(([x, y, width]) => box(x - 7, y + 12, width, 80 - y, 0, tone(wall, 0.26))).join('') +
    towers
      .map(
        ([x, y, width], index) =>
          box(x, y, width, 78 - y, 0, right(tone(wall, 0.16), wall)) +
          `<path d="${[0.22, 0.5, 0.78].map(part => `M${tenth(x + width * part)} ${y + 3 + (index % 3)}V76`).join('')}" stroke="${lamp}" stroke-width="1.500" stroke-dasharray="${pick(index, ['1.3 2.4', '1.3 5', '1.3 1.6 1.3 4.400'])}" opacity="0.9"/>`,
      )
      .join('') +
    stroke('M78.500 16V6', wall, 1) +
    box(0, 78, 160, 22, 0, down(tone(low, -0.35), tone(top, -0.2))) +
    `<path d="${towers.map(([x, , width], index) => `M${x + width / 2} 79v${8 + (index % 4) * 4}`).join('')}" stroke="${lamp}" stroke-width="4" stroke-dasharray="0.800 1.500" opacity="0.45"/>`
  );
};

/**
 * The ring has to go both behind and in front of the planet, which decides the order of the
 * layers.
 */
const space: Scene = turn => {
  const [dark, cloud, planet, ring] = pick(turn, [
    ['#050716', '#5a2fc2', '#e98b4e', '#f6d9b0'],
    ['#030b1a', '#0e6f9e', '#5fa8ff', '#d5ecff'],
    ['#12040f', '#b3236a', '#7ad1b4', '#e7fff4'],
  ]);
  // The full ring is painted first, the planet hides its middle, and then the front half is
  // painted once more on top. All of them share one group, so they tilt together by 16 degrees.
  // The stars come before the planet, so none shines through it.
  return (
    ground(dark) +
    oval(40, 70, 70, 40, glow(cloud), 'opacity="0.7"') +
    oval(130, 20, 60, 34, glow(tone(cloud, 0.3)), 'opacity="0.5"') +
    stars(60, 100) +
    moved(
      oval(0, 0, 48, 10, 'none', `stroke="${ring}" stroke-width="3.500" opacity="0.55"`) +
        disc(0, 0, 26, across(tone(planet, 0.35), tone(planet, -0.65))) +
        stroke(
          'M-24-8C-8-3 8-3 24-9M-26 2C-8 8 10 8 26 1M-22 13C-8 18 8 18 21 14',
          tone(planet, 0.4),
          1.8,
          'opacity="0.35"',
        ) +
        `<path d="M-47-2C-40 12 40 12 47-2" fill="none" stroke="${ring}" stroke-width="3.500" opacity="0.95"/>`,
      'translate(84 48) rotate(-16)',
    ) +
    disc(28, 24, 5, across('#eef2f7', '#4b5566'))
  );
};

const dunes: Scene = turn => {
  // lit is for slopes that face the sun and shade for those turned away.
  const [top, low, lit, shade] = pick(turn, [
    ['#3a7bbf', '#ffe3bd', '#f4b266', '#a4532c'],
    ['#4b2b6b', '#ffb38a', '#e98252', '#6d2440'],
    ['#173a5e', '#f7d9c4', '#e3c7a0', '#7c6350'],
  ]);
  // A dune is a bright shape with a darker one laid over its far side. The dark one starts at the
  // same crest, 78, 46 or 104, 74, and repeats the same curve to the right edge, so the two paths
  // must be changed together or a sliver of the bright one appears.
  return (
    ground(down(top, low)) +
    disc(52, 34, 30, glow('#fff4d6')) +
    disc(52, 34, 7, '#fffaf0') +
    shape('M0 58C30 46 56 56 84 50S138 44 160 52V100H0Z', tone(lit, 0.25)) +
    shape('M0 76C26 70 52 52 78 46C92 58 118 66 160 64V100H0Z', right(tone(lit, 0.12), lit)) +
    shape('M78 46C92 58 118 66 160 64V100H64C92 84 90 62 78 46Z', right(shade, tone(shade, 0.2))) +
    shape('M0 88C30 90 70 84 104 74C118 86 140 90 160 88V100H0Z', lit) +
    shape('M104 74C118 86 140 90 160 88V100H92C108 92 110 84 104 74Z', tone(shade, -0.15)) +
    stroke(
      'M10 84C30 80 44 72 60 62M20 88C40 85 58 76 72 66M10 95C40 96 66 92 90 86',
      tone(lit, 0.35),
      0.6,
      'opacity="0.8"',
    )
  );
};

const aurora: Scene = turn => {
  // Only the veils change with the turn; sky, hills and snow keep fixed colours.
  const [veil, other] = pick(turn, [
    ['#3dffb0', '#8a5bff'],
    ['#5be8ff', '#ff5bd0'],
    ['#b6ff5b', '#2bb8ff'],
  ]);
  // The veil widens from 36 at the top to 52 at its foot and fades there into a night blue close
  // to the sky behind it.
  const curtain = (x: number, colour: string, opacity: number) =>
    shape(
      `M${x} 6C${x + 16} 22 ${x - 14} 34 ${x + 6} 66C${x + 30} 62 ${x + 40} 66 ${x + 58} 60C${x + 30} 40 ${x + 62} 22 ${x + 36} 0Z`,
      down(colour, '#0b2440'),
      `opacity="${opacity}"`,
    );
  // Curtains start 32 to 38 apart but reach 58 to the right, so neighbours overlap and their
  // colours mix. The first begins at -8 and is cut at the edge. The snow is painted last because
  // it has to cover the feet of the pines at 86.
  return (
    ground(down('#050c22', '#12395a')) +
    stars(44, 56) +
    curtain(-8, other, 0.6) +
    curtain(30, veil, 0.75) +
    curtain(62, other, 0.5) +
    curtain(94, veil, 0.7) +
    oval(80, 64, 90, 16, glow(veil), 'opacity="0.6"') +
    shape('M0 72L30 58L52 68L84 54L116 70L140 60L160 68V100H0Z', '#16324c') +
    shape('M84 54L74 58.400L78 58.800L82 61.500L87 58.800L94 59Z', '#dff6ff', 'opacity="0.8"') +
    pines(86, '#071522', 21) +
    shape('M0 84C40 78 110 90 160 82V100H0Z', right('#d8f2ff', '#5f90b0'))
  );
};

const reef: Scene = turn => {
  const [top, deep, coral] = pick(turn, [
    ['#35d3e6', '#04325c', '#ff6f61'],
    ['#5be0c0', '#063b52', '#ff9bd0'],
    ['#4fa8ff', '#0a1d5a', '#ffb03a'],
  ]);
  // The fish looks to the left: its eye is at -5.5 and its tail ends at 15.
  const fish = (x: number, y: number, scale: number, colour: string) =>
    moved(
      shape('M-9 0C-5-7 5-7 9 0L15-5V5L9 0C5 7-5 7-9 0Z', across(tone(colour, 0.35), colour)) +
        shape('M-2-5.500C0-2 0 2-2 5.500L2 5C4 2 4-2 2-5Z', '#ffffff', 'opacity="0.9"') +
        disc(-5.5, -1, 1, '#10202e'),
      `translate(${x} ${y}) scale(${scale})`,
    );
  // The stems start at 0, 0 and grow upwards, so the position given later is where the coral is
  // rooted.
  const branch =
    'M0 0C-2-10-10-12-11-22M0 0C0-12 2-16 0-28M0 0C3-9 10-11 12-20M-5-10C-5-16-4-18-5-24M6-9C6-14 7-20 6-26';
  // The template around colour makes a plain string of a value that TypeScript infers as string |
  // number from the mixed rows. The bubbles climb from 30 to 6 while growing from 0.8 to 1.6,
  // starting near the mouth of the largest fish.
  return (
    ground(down(top, deep)) +
    shape('M20 0H36L10 100H-30ZM50 0H58L54 100H28ZM78 0H98L116 100H84Z', '#ffffff', 'opacity="0.13"') +
    shape('M0 80C30 70 50 86 84 80S140 72 160 82V100H0Z', tone(deep, 0.16)) +
    [
      [24, 90, coral],
      [60, 96, tone(coral, 0.3)],
      [104, 94, '#a06bff'],
      [138, 90, coral],
    ]
      .map(([x, y, colour]) => moved(stroke(branch, `${colour}`, 3), `translate(${x} ${y})`))
      .join('') +
    fish(82, 44, 1.6, '#ffa024') +
    fish(44, 30, 0.9, coral) +
    fish(118, 28, 1, '#ffe14d') +
    fish(106, 62, 0.8, '#ffa024') +
    fish(60, 62, 0.7, '#ffe14d') +
    [1, 2, 3, 4, 5]
      .map(index => disc(68 + index * 1.5, 36 - index * 6, 0.6 + index * 0.2, '#ffffff', 'opacity="0.6"'))
      .join('')
  );
};

const balloons: Scene = turn => {
  // What follows the two sky colours is gathered into cloths. Three are needed in each row, one
  // for each balloon.
  const [top, low, ...cloths] = pick(turn, [
    ['#58b4f0', '#fff1d0', '#e8453c', '#ffc53a', '#3a6fd8'],
    ['#f58f7c', '#ffe8c9', '#7a3fb0', '#ff5d8f', '#2aa7a0'],
    ['#7fc8e8', '#eefaf0', '#ff7a2b', '#2d9a5f', '#d63a8a'],
  ]);
  // The origin lies inside the envelope and the basket ends 31.5 below it, before scaling.
  const balloon = (x: number, y: number, scale: number, cloth: string) =>
    moved(
      shape(
        'M0-18C13-18 18-9 18-1C18 9 8 16 4 22H-4C-8 16-18 9-18-1C-18-9-13-18 0-18Z',
        across(tone(cloth, 0.3), tone(cloth, -0.2)),
      ) +
        shape(
          'M0-18C6-14 8-8 8-1C8 9 4 16 2 22H-2C-4 16-8 9-8-1C-8-8-6-14 0-18Z',
          '#fff6e0',
          'opacity="0.85"',
        ) +
        stroke('M-4 22L-2.500 27M4 22L2.500 27', '#5a4030', 0.5) +
        box(-3, 27, 6, 4.5, 1, '#7a5230'),
      `translate(${x} ${y}) scale(${scale})`,
    );
  // Balloons come after the hills because they hang in front of them: the large one reaches down
  // to 38 + 31.5 × 1.25, about 77, where the hills have already begun.
  return (
    ground(down(top, low)) +
    [
      [24, 26, 16],
      [38, 29, 12],
      [126, 58, 20],
      [142, 54, 13],
    ]
      .map(([x, y, width]) => oval(x, y, width, width * 0.28, '#ffffff', 'opacity="0.75"'))
      .join('') +
    shape('M0 78C24 64 48 70 74 74S130 62 160 72V100H0Z', '#8dbb8a') +
    shape('M0 88C40 76 70 90 104 84S146 80 160 84V100H0Z', down('#5c9a63', '#2f6b49')) +
    balloon(78, 38, 1.25, cloths[0]) +
    balloon(126, 26, 0.7, cloths[1]) +
    balloon(30, 54, 0.62, cloths[2])
  );
};

const petals: Scene = turn => {
  const [dark, outer, inner, heart] = pick(turn, [
    ['#10182e', '#ff3d7f', '#ffc0a0', '#ffd84a'],
    ['#0d2a24', '#ffffff', '#ffd9ec', '#ffb52e'],
    ['#1b0f33', '#5a6bff', '#a6f0ff', '#fff2a0'],
  ]);
  // One petal is drawn pointing up from the centre and then turned count times. Twelve petals
  // stand 30 degrees apart, so an offset of 15 puts them into the gaps of a ring without offset.
  // width places the control points of the curves; the petal itself reaches only three quarters of
  // it to either side, 11.25 for 15.
  const ring = (count: number, length: number, width: number, one: string, other: string, offset: number) =>
    Array.from({length: count}, (_, index) =>
      moved(
        shape(
          `M0 0C${width} ${-length * 0.35} ${width} ${-length * 0.85} 0 ${-length}C${-width} ${-length * 0.85} ${-width} ${-length * 0.35} 0 0Z`,
          down(one, other),
        ) + stroke(`M0-8V${-length * 0.8}`, tone(other, -0.25), 0.5, 'opacity="0.4"'),
        `rotate(${tenth((360 / count) * index + offset)})`,
      ),
    ).join('');
  // Rings go from longest to shortest, so each lies on the one before. The heart, with a radius of
  // 9, comes after them to hide the point where the petals meet and the ends of their veins at 8.
  return (
    ground(across(tone(dark, 0.25), dark)) +
    disc(30, 20, 34, glow(outer), 'opacity="0.35"') +
    moved(
      ring(12, 62, 15, tone(outer, -0.12), tone(outer, -0.5), 0) +
        ring(12, 48, 12, outer, tone(outer, -0.3), 15) +
        ring(10, 33, 9, inner, outer, 4) +
        disc(0, 0, 9, across(heart, tone(heart, -0.45))) +
        [0, 1, 2, 3, 4, 5, 6, 7]
          .map(index => moved(disc(0, -6, 1, tone(heart, 0.4)), `rotate(${index * 45})`))
          .join(''),
      'translate(82 54)',
    )
  );
};

const beach: Scene = turn => {
  const [top, low, sea, sand] = pick(turn, [
    ['#2f9be6', '#d8f4ff', '#12a5b8', '#f6dfb0'],
    ['#ff7e6b', '#ffe0a0', '#c2567c', '#e0a884'],
    ['#3f6fd0', '#ffd9e0', '#2f7fc0', '#f3d9c0'],
  ]);
  // The stalk is at 0, 0, so turning the leaf swings it about the top of the trunk.
  const leaf = 'M0 0C10-10 26-9 36 4C26-2 12 0 0 0Z';
  // The foam is the sand's outline raised by 4; the sand covers the rest and leaves a white strip
  // that thick. The trunk ends at 54, 28, the very point the leaves are moved to, so both places
  // must agree.
  return (
    ground(down(top, low)) +
    disc(96, 40, 26, glow('#fffbe0')) +
    disc(96, 40, 6, '#fffbe0') +
    oval(130, 20, 18, 3, '#ffffff', 'opacity="0.7"') +
    oval(120, 24, 12, 2.4, '#ffffff', 'opacity="0.7"') +
    box(0, 52, 160, 48, 0, down(tone(sea, -0.25), tone(sea, 0.45))) +
    shape('M124 52C130 44 140 42 146 46S156 48 160 46V52Z', '#3d6b5c') +
    stroke('M84 56h26M90 60h16M80 64h32', '#fffbe0', 0.9, 'opacity="0.75"') +
    shape('M0 78C30 70 66 88 104 80S146 84 160 78V100H0Z', '#ffffff', 'opacity="0.85"') +
    shape('M0 82C30 74 66 92 104 84S146 88 160 82V100H0Z', down(sand, tone(sand, -0.12))) +
    stroke('M30 92C34 66 44 46 54 28', '#6b4a30', 3) +
    [-160, -125, -70, -25, 10, 45, 150]
      .map(turned => moved(shape(leaf, across('#4fae5a', '#12553a')), `translate(54 28) rotate(${turned})`))
      .join('')
  );
};

/**
 * The order decides which product shows which scene, so inserting one changes the pictures of
 * existing products. The list has to stand below the scenes, as constants can't be read before
 * they are set.
 */
export const scenes: Scene[] = [mountains, silk, city, space, dunes, petals, aurora, balloons, reef, beach];

/** A switched-on screen: its scene fills it and is cut at its edges, and the light of the room lies on the upper left. */
export function litScreen(
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  {product}: Look,
): string {
  const [left, top, wide, high] = [x, y, width, height].map(tenth);
  // The larger of the two ratios makes the field cover the screen with no empty strips. A screen
  // of 320 × 180 gives 2 and 1.8, so the field becomes 320 × 200 and loses 10 at the top and
  // bottom. A phone's 130 × 282 gives 2.82 and shows only about 46 of the 160 units across.
  const scale = Math.max(width / 160, height / 100);
  // The id is built from the rounded place and size, so that screens of different shape on one
  // page don't cut each other's pictures.
  const clip = `s${[left, top, wide, high].join('-')}`;
  // The scene changes with each product and the turn only after a whole round: product 23 gets the
  // fourth scene, space, with turn 2, its third palette.
  const scene = pick(product, scenes)(Math.floor(product / scenes.length));
  // The field's centre, 80, 50, is put on the centre of the screen, so both sides lose equally.
  // The scale keeps three decimals because an error of 0.05 would already move the far edge by 8
  // units. The sheen is measured in screen coordinates and so stays outside the scaled scene, but
  // inside the clip.
  return (
    `<clipPath id="${clip}"><rect x="${left}" y="${top}" width="${wide}" height="${high}" rx="${radius}"/></clipPath>` +
    `<g clip-path="url(#${clip})">` +
    moved(
      scene,
      `translate(${tenth(x + width / 2 - 80 * scale)} ${tenth(y + height / 2 - 50 * scale)}) scale(${Math.round(scale * 1000) / 1000})`,
    ) +
    shape(
      `M${left} ${top}H${tenth(x + width * 0.46)}L${tenth(x + width * 0.12)} ${tenth(y + height)}H${left}Z`,
      '#ffffff',
      'opacity="0.07"',
    ) +
    '</g>'
  );
}

/*
 * Turns a Look into a picture of a kitchen or laundry appliance, as a string of SVG elements
 * without the svg tag around them. Pieces are joined with +, and since SVG paints in document
 * order, that order is the layering: shadow first, body next, details last. Sizes come from
 * numbers and phrases found in look.details, the maker's number chooses the build, and the
 * product's number chooses screens and contents. Gradient fills are mere url(#…) references, so
 * the finished content must also go through defineGradients or those parts have no paint.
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
  stroke,
  tenth,
  tone,
  words,
  type Drawing,
  type Look,
} from '../pen';

/**
 * A reference such as url(#rf1f3f68e97a4), not a colour. It works as a fill, but tone, isDark and
 * badge read hex digits and can't take it.
 */
const METAL = right('#f1f3f6', '#8e97a4');
const BAR = down('#f4f6f8', '#8e97a4');
/**
 * Kept as a plain hex colour because it also serves as a ground for badge and as a panel that
 * isDark and tone must read.
 */
const GLASS = '#12161c';

/** A painted front, lit from the left, with the edge that the light catches. */
const front = (look: Look, x: number, y: number, width: number, height: number, radius: number) =>
  box(
    x,
    y,
    width,
    height,
    radius,
    right(tone(look.paint, isDark(look.paint) ? 0.2 : 0.4), tone(look.paint, -0.13)),
    `stroke="${tone(look.paint, -0.35)}" stroke-width="1" stroke-opacity="0.7"`,
  ) + box(x + 2, y + 3, 2, height - 6, 1, '#ffffff', 'opacity="0.45"');

/** A glossy front mirrors a window. */
const gloss = (x: number, y: number, width: number, height: number) =>
  shape(
    `M${x + width * 0.62} ${y}H${x + width * 0.86}L${x + width * 0.5} ${y + height}H${x + width * 0.26}Z`,
    '#ffffff',
    'opacity="0.07"',
  );

/**
 * The text is centred on the box but not fitted to it, so the caller has to give a width that
 * suits the text. The box is 20 high and 14.5 is the baseline within it.
 */
const display = (x: number, y: number, width: number, text: string, colour = '#a7f3d0') =>
  box(x, y, width, 20, 4, GLASS) +
  words(x + width / 2, y + 14.5, text, 12, colour, 'text-anchor="middle" font-weight="500"');

/**
 * The pointer is drawn upright around the origin, then turned, then carried to its place: SVG
 * applies the rightmost transform first. With the two swapped, it would swing around the corner of
 * the picture instead of the knob's centre. For radius 14 it reaches from 9.8 to 2.1 above the
 * centre; turn is in degrees, clockwise.
 */
const knob = (x: number, y: number, radius: number, turn = 0) =>
  disc(x + 1, y + 2, radius, '#101828', 'opacity="0.18"') +
  disc(x, y, radius, across('#ffffff', '#9aa3b0')) +
  disc(x, y, radius * 0.76, across('#dfe3e9', '#f6f7f9')) +
  moved(box(-0.9, -radius * 0.7, 1.8, radius * 0.55, 0.9, '#3b424d'), `translate(${x} ${y}) rotate(${turn})`);

/** What a door is pulled by, at its left edge: makers differ. */
const doorHandle = (look: Look, x: number, y: number, height: number): string =>
  pick(look.maker, [
    box(x + 9, y + 2, 7, height, 3.5, '#101828', 'opacity="0.2"') + box(x + 7, y, 7, height, 3.5, METAL),
    box(x + 1, y - 8, 7, height + 16, 1, right(tone(look.paint, -0.5), tone(look.paint, -0.2))),
    box(x + 8, y + height * 0.2, 11, height * 0.6, 5, '#101828', 'opacity="0.15"') +
      box(x + 6, y + height * 0.2, 11, height * 0.6, 5, right('#59616d', '#22262d')),
  ]);

/**
 * The match is case-sensitive, and without it the empty string adds nothing to the drawing. The
 * star is laid out around the origin so that x and y are its centre.
 */
const frostSign = (look: Look, x: number, y: number) =>
  /No Frost/.test(look.details)
    ? moved(stroke('M0-7V7M-6-3.500L6 3.500M-6 3.500L6-3.500', '#6fb9e8', 1.6), `translate(${x} ${y})`)
    : '';

export const fridge: Drawing = look => {
  const {maker, paint} = look;
  // Volume sets the height within 270 to 332, and share clamps whatever lies outside 260 to 400
  // litres. For 360 l: 270 + 62 × 0.714 = 314.
  const height = Math.round(270 + 62 * share(amount(look, 'l', 360), 260, 400));
  const width = 136;
  const left = 200 - width / 2;
  // All heights grow upwards from the same floor line at 356, so a taller model gets a smaller
  // top. A height of 314 gives 42.
  const top = 356 - height;
  // Where the upper door ends and the lower begins. With height 314 and a share of 0.6 it is 42 +
  // 188 = 230; the upper door then ends at 228, the lower starts at 231, and the dark seam fills
  // the 3 units between.
  const split = top + Math.round(height * pick(maker, [0.6, 0.68, 0.55]));
  // Handles are placed from the split, not from the top, so they stay beside the seam on each
  // model: the upper one ends 18 above it, the lower one starts 20 below it. The seam comes after
  // both fronts to cover their edges.
  return (
    shadow(200, 359, 78) +
    box(left + 6, 352, width - 12, 7, 1, '#22262d') +
    front(look, left, top, width, split - top - 2, 6) +
    front(look, left, split + 1, width, 355 - split, 6) +
    box(left + 1, split - 2, width - 2, 3, 0, tone(paint, -0.6)) +
    (isDark(paint) ? gloss(left, top, width, height) : '') +
    doorHandle(look, left, split - 96, 78) +
    doorHandle(look, left, split + 20, 48) +
    (maker % 2
      ? display(left + width - 46, top + 50, 30, '4°', '#7dd3fc')
      : box(left + 46, top + 9, 44, 3, 1.5, tone(paint, -0.25))) +
    frostSign(look, left + width - 18, split + 20) +
    badge(200, top + 28, look, 10, paint)
  );
};

export const sidebyside: Drawing = look => {
  const {maker, paint, dark} = look;
  // For 560 l: 276 + 42 × 0.46 = 295, which puts the top at 61. The result stays within 276 to
  // 318.
  const height = Math.round(276 + 42 * share(amount(look, 'l', 560), 500, 630));
  const top = 356 - height;
  const hasDrawers = maker % 2 === 0;
  // The lower edge of the doors. With drawers, about a third of the height is left for them: 356 -
  // 100 = 256 for a height of 295. Without them the doors run down to 355.
  const foot = hasDrawers ? 356 - Math.round(height * 0.34) : 355;
  // The doors span 84 to 199 and 201 to 316. The gap of 2 around x = 200 is where the dark line
  // between them is drawn later.
  const doors = [84, 201].map(x => front(look, x, top, 115, foot - top, 5)).join('');
  // Both handles sit 6 from the middle line, on the inner edges of the doors. Their length follows
  // the doors: 85 for a foot of 256 and a top of 61, and still 72 on the lowest model with
  // drawers.
  const handles = [186, 206]
    .map(
      x =>
        box(x + 2, top + 70, 8, foot - top - 110, 4, '#101828', 'opacity="0.2"') +
        box(x, top + 68, 8, foot - top - 110, 4, METAL),
    )
    .join('');
  // Two drawers share the space below foot. With foot at 256 each gets 49, less 2 for the gap: 258
  // to 305 and 307 to 354. The water dispenser is the default: only details that say "Dozator de
  // apă: Nu" bring the plain display, so empty details draw a dispenser.
  return (
    shadow(200, 359, 128) +
    box(92, 352, 216, 7, 1, '#22262d') +
    doors +
    (hasDrawers
      ? [foot + 2, foot + 2 + Math.round((354 - foot) / 2)]
          .map(
            y =>
              front(look, 84, y, 232, Math.round((354 - foot) / 2) - 2, 4) + box(140, y + 8, 120, 6, 3, BAR),
          )
          .join('')
      : '') +
    (isDark(paint) ? gloss(84, top, 232, height) : '') +
    handles +
    (/Dozator de apă: Nu/.test(look.details)
      ? display(112, top + 78, 50, '-18° 4°', '#7dd3fc')
      : box(112, top + 74, 52, 82, 7, GLASS) +
        box(118, top + 80, 40, 14, 3, '#24485c') +
        words(138, top + 91, '4°', 10, '#bfe8ff', 'text-anchor="middle"') +
        box(120, top + 100, 36, 48, 4, '#050608') +
        box(134, top + 100, 8, 10, 1, '#8e97a4') +
        shape(`M130 ${top + 122}h16l-2 24h-12z`, '#8ecdf0', 'opacity="0.9"')) +
    stroke(`M200 ${top + 3}V${foot - 3}`, dark, 1.5) +
    badge(262, top + 28, look, 11, paint)
  );
};

export const freezer: Drawing = look => {
  const {paint, maker} = look;
  // For 200 l: 176 + 138 × 0.56 = 253, so the top is at 103. The range is 176 to 314.
  const height = Math.round(176 + 138 * share(amount(look, 'l', 200), 100, 280));
  const top = 356 - height;
  const drawers = amount(look, 'sertare', 6);
  const isOpen = maker % 2 === 0;
  // The height of one drawer with its gap. The 46 covers the control strip above and the margins,
  // so 253 with 6 drawers gives 34.5 each.
  const step = (height - 46) / drawers;
  // Even makers show the inside with its drawers, odd ones a closed door with a snowflake. The
  // handle of the closed door is capped at 90 and shrinks on low models: a height of 176 leaves
  // 76.
  return (
    shadow(200, 359, 86) +
    box(132, 352, 136, 7, 1, '#22262d') +
    front(look, 126, top, 148, height - 1, 6) +
    (isOpen
      ? box(136, top + 34, 128, height - 44, 4, down('#eaf6ff', '#c3dff2')) +
        Array.from({length: drawers}, (_, index) => {
          // Fractions are kept in step and rounded only here, so rounding errors don't add up from
          // drawer to drawer. With top 103 the first two lie at 140 and 174.5.
          const y = tenth(top + 37 + index * step);
          return (
            box(
              140,
              y,
              120,
              tenth(step - 4),
              3,
              across('#ffffff', '#a9d0ec'),
              'opacity="0.9" stroke="#8fb9d6" stroke-width="0.800"',
            ) + box(176, tenth(y + 4), 48, 4, 2, '#6f9dbd')
          );
        }).join('')
      : stroke(`M127 ${top + 32}H273`, tone(paint, -0.4), 1.5) +
        doorHandle(look, 126, top + 52, Math.min(90, height - 100)) +
        moved(
          stroke('M0-20V20M-17-10L17 10M-17 10L17-10', '#7cc4ea', 3),
          `translate(214 ${top + height / 2})`,
        )) +
    display(228, top + 7, 38, '-18°', '#7dd3fc') +
    badge(162, top + 21, look, 10, paint)
  );
};

/** The round door of machines that turn: makers frame it in their own way. */
function drum(look: Look, radius: number, glass: string, content: string): string {
  // Four rings here and three handles below are chosen by the same number, but with different
  // remainders. The pairs repeat only after 12 makers: maker 3 has the fourth ring and the first
  // handle.
  const [ring, inner] = pick(look.maker, [
    [across('#f6f8fa', '#8e97a4'), '#2a2f37'],
    [across('#4b525d', '#0c0e12'), '#1a1d23'],
    [across('#ffffff', '#cfd5dd'), '#8e97a4'],
    [across('#59616d', '#22262d'), '#d7dce3'],
  ]);
  // Glass and content are laid out for a drum of radius 84, where the glass has radius 64. A drum
  // of 78 scales them by 0.93.
  const scale = radius / 84;
  // Content has to be drawn around the origin and stay within radius 64, as nothing clips it to
  // the glass. It goes above the glass but below the rim and the reflection, which make it look
  // enclosed. The handle stays outside the scaled group, so its thickness is the same on small and
  // large drums.
  return (
    disc(202, 231, radius + 1, '#101828', 'opacity="0.22"') +
    disc(200, 228, radius, ring) +
    disc(200, 228, tenth(radius * 0.86), inner) +
    moved(
      disc(0, 0, 64, glass) +
        content +
        disc(0, 0, 64, 'none', 'stroke="#0c0e12" stroke-width="3" opacity="0.5"') +
        shape('M-50-30A58 58 0 0 1 10-57C-18-48-36-32-44-6Z', '#ffffff', 'opacity="0.4"'),
      `translate(200 228) scale(${Math.round(scale * 100) / 100})`,
    ) +
    pick(look.maker, [
      box(200 + radius * 0.86, 214, 9, 28, 4, METAL),
      box(200 - radius * 0.97, 212, 7, 32, 3, '#8e97a4'),
      shape(`M${200 + radius * 0.7} 204Q${200 + radius * 1.02} 228 ${200 + radius * 0.7} 252Z`, '#59616d'),
    ])
  );
}

/** Body and controls of a washing machine or a dryer. */
function machine(look: Look, program: string): string {
  const {maker, paint} = look;
  // Each choice must be a hex colour and not a gradient: the buttons, the drawer and the badge all
  // work out their own colours from it.
  const panel = pick(maker, [tone(paint, -0.04), GLASS, tone(paint, 0.3), '#2b3038']);
  // The left edges of drawer and screen, with the centre of the dial between them. Drawer, dial
  // and screen are 58, 34 and 52 wide, so each row has to keep them apart: the second one gives
  // 104 to 162, 257 to 291 and 184 to 236.
  const [drawer, dial, screen] = pick(maker, [
    [104, 200, 230],
    [104, 274, 184],
    [238, 200, 108],
  ]);
  const buttons = Array.from({length: 4}, (_, index) =>
    disc(screen + 8 + index * 13, 92, 2.4, isDark(panel) ? '#8e97a4' : '#59616d'),
  ).join('');
  // The badge stands on the drawer front, 29 being half its width. Everything here ends up beneath
  // the drum, which the callers add afterwards.
  return (
    box(102, 350, 40, 7, 2, '#22262d') +
    box(258, 350, 40, 7, 2, '#22262d') +
    front(look, 94, 48, 212, 304, 7) +
    box(96, 50, 208, 52, 5, panel) +
    stroke('M95 103H305', tone(paint, -0.4), 1.2) +
    box(
      drawer,
      57,
      58,
      38,
      4,
      isDark(panel) ? tone(panel, 0.12) : tone(panel, -0.05),
      `stroke="${tone(panel, isDark(panel) ? 0.3 : -0.2)}" stroke-width="0.800"`,
    ) +
    badge(drawer + 29, 80, look, 9.5, panel) +
    knob(dial, 76, 17, 40 + maker * 31) +
    display(screen, 62, 52, program) +
    buttons
  );
}

export const washingmachine: Drawing = look => {
  // The program time below is picked with the same number from a list of the same length, so each
  // pair of colours comes with one fixed time.
  const laundry = pick(look.product, [
    ['#f28b6b', '#ffd9a0'],
    ['#6aa9e9', '#e4f1ff'],
    ['#e889b4', '#fff0f6'],
  ]);
  // Load sets the drum: 6 kg gives 70, 8 kg gives 78, 11 kg or more gives 90. The largest reaches
  // from 138 to 318 and so clears both the panel line at 103 and the hatch at 326; a wider range
  // would run into them.
  return (
    shadow(200, 357, 118) +
    machine(look, pick(look.product, ['0:45', '1:15', '2:30'])) +
    drum(
      look,
      Math.round(70 + 20 * share(amount(look, 'kg', 8), 6, 11)),
      across('#6d9fd0', '#14304f'),
      shape('M-58 24C-46-4-20 14-4 2S40-6 58 22A62 62 0 0 1-58 24Z', across(laundry[1], laundry[0])) +
        shape('M-62 12C-40 0-24 24 0 12S42 4 62 14A63 63 0 0 1-62 14Z', '#bfe3ff', 'opacity="0.6"') +
        [
          [-24, 6, 8],
          [10, 2, 6],
          [28, 12, 9],
          [-6, -12, 4],
          [-40, 14, 5],
        ]
          .map(([x, y, radius]) => disc(x, y, radius, '#ffffff', 'opacity="0.6"'))
          .join(''),
    ) +
    box(262, 326, 28, 16, 2, 'none', `stroke="${tone(look.paint, -0.25)}" stroke-width="1"`)
  );
};

export const dryer: Drawing = look => {
  // Two sets of laundry against three program times give six different combinations before they
  // repeat.
  const [one, other, third] = pick(look.product, [
    ['#f2a65a', '#6aa9e9', '#f5f5f0'],
    ['#7cc4a0', '#f5e3c0', '#e8758a'],
  ]);
  // The radius runs from 76 at 7 kg to 88 at 9 kg, with 82 for the usual 8. The three ribs are one
  // bar at the top of the drum, turned by -60, 0 and 60 degrees around its centre.
  return (
    shadow(200, 357, 118) +
    machine(look, pick(look.product, ['1:20', '0:55', '2:05'])) +
    drum(
      look,
      Math.round(76 + 12 * share(amount(look, 'kg', 8), 7, 9)),
      across('#a7b0bc', '#2d343e'),
      [0, 60, 120]
        .map(turn => moved(box(-2, -62, 4, 26, 2, '#ffffff', 'opacity="0.3"'), `rotate(${turn - 60})`))
        .join('') +
        oval(-14, 34, 38, 20, one) +
        oval(20, 38, 32, 17, other) +
        oval(2, 22, 24, 13, third) +
        stroke('M-30 30C-20 24-8 30 2 26M8 38C18 32 28 36 38 34', '#ffffff', 1.5, 'opacity="0.5"'),
    ) +
    Array.from({length: 9}, (_, index) =>
      box(110 + index * 7, 326, 3.5, 14, 1.5, tone(look.paint, -0.3)),
    ).join('')
  );
};

export const dishwasher: Drawing = look => {
  const {maker, paint} = look;
  // Only two widths are drawn: anything under 50 cm is a slim machine, and details without a width
  // count as 60.
  const width = amount(look, 'cm', 60) < 50 ? 164 : 212;
  const left = 200 - width / 2;
  const isOpen = maker % 3 === 0;
  // One piece of tableware each 15 units, less 50 for the margins: 10 for a width of 212, 7 for
  // 164.
  const plates = Math.floor((width - 50) / 15);
  // Rack 0 holds the glasses and rack 1 the plates. Each rack's wires follow its dishes so that
  // they pass in front of them. The lowered door comes last and widens from 266 down to 350, as if
  // it came towards the viewer.
  const inside =
    box(left + 8, 96, width - 16, 168, 4, down('#dfe5ec', '#8e97a4')) +
    [0, 1]
      .map(
        rack =>
          Array.from({length: plates}, (_, index) =>
            rack
              ? oval(
                  left + 28 + index * 15,
                  222,
                  5,
                  24,
                  pick(index, ['#ffffff', '#dff0ff', '#ffffff']),
                  'stroke="#9fb2c6" stroke-width="0.800"',
                )
              : shape(
                  `M${left + 21 + index * 15} 130h11l-2 26h-7z`,
                  pick(index, ['#c9ecff', '#ffffff', '#ffd9a8']),
                  'stroke="#9fb2c6" stroke-width="0.800"',
                ),
          ).join('') +
          stroke(
            `M${left + 16} ${rack ? 246 : 160}H${left + width - 16}M${left + 16} ${rack ? 226 : 146}H${left + width - 16}`,
            '#59616d',
            2,
          ),
      )
      .join('') +
    shape(
      `M${left - 4} 350L${left + 6} 266H${left + width - 6}L${left + width + 4} 350Z`,
      across('#eef1f5', '#a4acb8'),
      'stroke="#7b8594" stroke-width="1"',
    ) +
    box(left + 34, 288, 46, 30, 4, '#cfd5dd', 'stroke="#8e97a4" stroke-width="1"');
  // The first handle is empty because it belongs to makers divisible by 3, and those are shown
  // open, without this part.
  const closed =
    stroke(`M${left + 1} 91H${left + width - 1}`, tone(paint, -0.4), 1.5) +
    pick(maker, [
      '',
      box(left + 32, 106, width - 64, 9, 4.5, '#101828', 'opacity="0.2"') +
        box(left + 32, 103, width - 64, 9, 4.5, BAR),
      shape(`M${left + width / 2 - 44} 92h88l-8 12h-72z`, tone(paint, -0.45)),
    ]) +
    stroke(`M${left + 8} 326H${left + width - 8}`, tone(paint, -0.3), 1.2) +
    (isDark(paint) ? gloss(left, 92, width, 234) : '');
  // The control strip follows the inside or the closed door. The badge gets the same colour as the
  // strip it stands on, since its contrast is measured against that; change both together.
  return (
    shadow(200, 357, width * 0.56) +
    box(left + 8, 350, width - 16, 7, 1, '#22262d') +
    front(look, left, 48, width, 304, 6) +
    (isOpen ? inside : closed) +
    box(left + 1, 49, width - 2, 40, 5, maker % 2 ? GLASS : tone(paint, -0.07)) +
    badge(left + 40, 73, look, 10.5, maker % 2 ? GLASS : tone(paint, -0.07)) +
    display(left + width - 56, 59, 46, pick(look.product, ['2:10', '0:58', '3:25']))
  );
};

/** A dark window with something good behind it. */
function ovenDoor(look: Look, x: number, y: number, width: number, height: number): string {
  const middle = x + width / 2;
  // The dishes stand on this line and the upper wire of the shelf runs 2 below it. In a door at
  // 121 with height 211 it lies at about 260.
  const shelf = y + height * 0.66;
  // Dishes have a fixed size and only their place follows the door. The widest spans 96, well
  // within the 172 that the narrower door here leaves for its window.
  const dish = pick(look.product, [
    // A cake, a chicken, a pizza.
    shape(`M${middle - 36} ${shelf}v-16c0-20 72-20 72 0v16z`, across('#f0b26a', '#9a5a26')) +
      stroke(`M${middle - 30} ${shelf - 20}c16-10 44-10 60 0`, '#fff0d6', 3),
    shape(`M${middle - 38} ${shelf}c-4-30 24-36 44-30s36 10 34 30z`, across('#eda04e', '#8a4518')) +
      stroke(`M${middle + 30} ${shelf - 12}l18-8`, '#f3d9b4', 5),
    oval(middle, shelf - 4, 48, 9, '#c9803c') +
      oval(middle, shelf - 6, 42, 6, '#f5c64f') +
      [-24, -4, 16, 28].map(step => oval(middle + step, shelf - 6, 5, 2, '#c43d2a')).join(''),
  ]);
  // The pane's reflection is laid over the dish, which puts the dish behind glass; the handle then
  // covers both.
  return (
    box(x, y, width, height, 5, across('#3a404a', '#0c0e12')) +
    box(x + 14, y + 26, width - 28, height - 40, 6, down('#6b452a', '#1f1410')) +
    oval(middle, y + 40, width * 0.34, 18, '#ffb85a', 'opacity="0.25"') +
    stroke(
      `M${x + 20} ${tenth(shelf + 2)}H${x + width - 20}M${x + 20} ${tenth(shelf + 12)}H${x + width - 20}`,
      '#a58a72',
      1.6,
    ) +
    dish +
    shape(
      `M${x + 14} ${y + 26}H${x + width * 0.45}L${x + width * 0.2} ${y + height - 14}H${x + 14}Z`,
      '#ffffff',
      'opacity="0.07"',
    ) +
    pick(look.maker, [
      box(x + 16, y + 8, width - 32, 8, 4, BAR),
      box(x + 34, y + 9, width - 68, 6, 1, BAR),
      box(x + 16, y + 7, width - 32, 9, 2, down('#59616d', '#22262d')),
    ])
  );
}

export const oven: Drawing = look => {
  const {maker, paint} = look;
  const panel = maker % 2 ? GLASS : paint;
  // The dish in ovenDoor is picked by the same number, so heat and food belong together: the first
  // dish at 180°, the second at 200°, the third at 220°. Keep the two lists in the same order.
  const heat = pick(look.product, ['180°', '200°', '220°']);
  // Three sets of controls against two panel colours give six different fronts.
  const controls = pick(maker, [
    knob(112, 89, 14, 30) + knob(288, 89, 14, -50) + display(170, 79, 60, heat, '#fca56b'),
    knob(148, 89, 13, 60) + knob(252, 89, 13, 10) + display(174, 79, 52, heat, '#fca56b'),
    box(140, 76, 120, 27, 4, '#050608') +
      words(200, 95, heat, 17, '#fca56b', 'text-anchor="middle"') +
      [104, 120, 280, 296].map(x => disc(x, 89, 3, '#8e97a4')).join(''),
  ]);
  // The brand stands on the lower part of the door, which is filled with a gradient. badge can't
  // measure that, so it gets a plain dark colour close to it.
  return (
    shadow(200, 341, 132) +
    front(look, 76, 60, 248, 278, 5) +
    box(78, 62, 244, 54, 4, panel) +
    controls +
    ovenDoor(look, 82, 121, 236, 211) +
    badge(200, 326, look, 8, '#15181d')
  );
};

export const stove: Drawing = look => {
  const {maker, paint} = look;
  const burners = amount(look, 'arzătoare', 4);
  const knobs = burners + 2;
  // The order matters, because slice keeps the first ones: the front pair, then the back pair, and
  // the middle one only for five burners.
  const flames = [
    [132, 84],
    [268, 84],
    [146, 64],
    [254, 64],
    [200, 74],
  ].slice(0, burners);
  // The knobs spread evenly from 116 to 284: with 4 burners there are 6, spaced 33.6 apart. The
  // two extra ones also keep knobs - 1 above zero when the details say 0 burners. The raised lid
  // of odd makers comes before the top so that it stands behind it.
  return (
    shadow(200, 358, 120) +
    (maker % 2
      ? shape(
          'M98 56L102 24H298L302 56Z',
          across('#dfeaf3', '#a9bccb'),
          'opacity="0.75" stroke="#8fa3b6" stroke-width="1"',
        )
      : '') +
    shape('M92 96L106 54H294L308 96Z', across('#4b525d', '#15181d')) +
    flames
      .map(
        ([x, y]) =>
          oval(x, y, 18, 6, '#0c0e12') +
          oval(x, y - 2, 10, 3.4, '#7b8594') +
          `<ellipse cx="${x}" cy="${y - 2}" rx="13" ry="4.500" fill="none" stroke="#5cb8ff" stroke-width="2" stroke-dasharray="2 1.500"/>` +
          stroke(`M${x - 20} ${y - 5}H${x + 20}M${x} ${y - 11}V${y + 3}`, '#0c0e12', 2),
      )
      .join('') +
    front(look, 92, 95, 216, 258, 4) +
    Array.from({length: knobs}, (_, index) =>
      knob(tenth(116 + (index * 168) / (knobs - 1)), 116, 9, index * 50),
    ).join('') +
    ovenDoor(look, 100, 134, 200, 168) +
    box(100, 308, 200, 36, 3, tone(paint, -0.06), `stroke="${tone(paint, -0.3)}" stroke-width="0.800"`) +
    badge(200, 330, look, 10, paint)
  );
};

/** Seen from above and in front; gas has its grates, glass its zones. */
export const hob: Drawing = look => {
  // Filled from the start of the list: the back pair, then the larger front pair, and the middle
  // only for a fifth zone.
  const zones: [x: number, y: number, size: number][] = [
    [142, 158, 30],
    [258, 158, 30],
    [126, 226, 40],
    [274, 226, 40],
    [200, 192, 30],
  ];
  const shown = zones.slice(0, amount(look, 'zone', 4));
  const isGas = /Gaz/.test(look.details);
  // Heights are less than half the widths because the round burner is seen at a slant. The bars of
  // the grate come last and lie over the flame.
  const burner = (x: number, y: number, size: number) =>
    oval(x, y, size * 0.62, size * 0.28, '#0c0e12') +
    oval(x, y - 3, size * 0.42, size * 0.18, across('#aab2bd', '#4b525d')) +
    `<ellipse cx="${x}" cy="${y - 2}" rx="${tenth(size * 0.52)}" ry="${tenth(size * 0.22)}" fill="none" stroke="#5cb8ff" stroke-width="3" stroke-dasharray="2.500 2"/>` +
    stroke(
      `M${x - size} ${y - 6}H${x + size}M${x} ${tenth(y - size * 0.5 - 5)}V${tenth(y + size * 0.5 - 4)}`,
      '#23272e',
      4,
    );
  const zone = (x: number, y: number, size: number, index: number) => {
    // Exactly one of the shown zones is on: with 4 zones, product 6 lights the one at index 2.
    const isHot = index === look.product % shown.length;
    const colour = isHot ? '#ff5b3a' : '#8791a0';
    // Induction zones are flat rectangles with a cross, and heat changes only their outline. The
    // others are rings, which also get a faint red fill.
    return /Inducție/.test(look.details)
      ? box(
          x - size,
          tenth(y - size * 0.42),
          size * 2,
          tenth(size * 0.84),
          3,
          'none',
          `stroke="${colour}" stroke-width="${isHot ? 2.5 : 1.3}"`,
        ) + stroke(`M${x - 5} ${y}H${x + 5}M${x} ${y - 3}V${y + 3}`, colour, 1.3)
      : oval(
          x,
          y,
          size,
          size * 0.44,
          isHot ? '#ff5b3a' : 'none',
          `fill-opacity="0.3" stroke="${colour}" stroke-width="${isHot ? 2.5 : 1.3}"`,
        ) + oval(x, y, size * 0.66, size * 0.28, 'none', `stroke="${colour}" stroke-width="1"`);
  };
  // Knobs are centred on x = 200 whatever their number: four stand at 165.5, 188.5, 211.5 and
  // 234.5. The brand is in grey, not in the maker's colour, and its test repeats the one for the
  // light steel top: both must agree, or the name fades into its ground.
  return (
    shadow(200, 302, 160) +
    shape(
      'M54 288L100 112H300L346 288Z',
      isGas && look.maker % 2 ? across('#f1f3f6', '#9aa3b0') : across('#454b56', '#08090c'),
    ) +
    shape('M54 288H346L347 298H53Z', right('#c3cad5', '#59616d')) +
    (isGas ? '' : shape('M100 112H210L120 288H54Z', '#ffffff', 'opacity="0.06"')) +
    shown.map(([x, y, size], index) => (isGas ? burner(x, y, size) : zone(x, y, size, index))).join('') +
    (isGas
      ? Array.from({length: shown.length}, (_, index) =>
          knob(200 + (index - (shown.length - 1) / 2) * 23, 272, 8, index * 40),
        ).join('')
      : box(150, 266, 100, 11, 5, '#050608') +
        Array.from({length: 7}, (_, index) =>
          disc(164 + index * 12, 271.5, 1.8, index < 4 ? '#ff5b3a' : '#59616d'),
        ).join('')) +
    name(200, 126, look.brand, 9, isGas && look.maker % 2 ? '#3b424d' : '#aeb6c1')
  );
};

export const hood: Drawing = look => {
  const {paint} = look;
  // Dark paint is lightened less, so that the lit side still looks dark.
  const metal = right(tone(paint, isDark(paint) ? 0.25 : 0.4), tone(paint, -0.2));
  const edge = `stroke="${tone(paint, -0.35)}" stroke-width="1"`;
  // The beams start at 276, just below the body's lower edge at 272. Both variants draw them
  // first, so the body and the lamps lie on top.
  const light = shape(
    'M128 276H168L186 340H92ZM232 276H272L308 340H214Z',
    down('#ffe9a8', '#ffffff'),
    'opacity="0.6"',
  );
  const lamps = [148, 252].map(x => oval(x, 274, 18, 3, '#fff6d8')).join('');
  // Only the first button is blue, because index 0 is falsy.
  const buttons = Array.from({length: 4}, (_, index) =>
    disc(176 + index * 16, 258, 3, index ? '#e5e7eb' : '#5ad1ff', 'stroke="#59616d" stroke-width="0.600"'),
  ).join('');
  // Tested before the island kind, so details that name both give the telescopic hood.
  if (/Telescopică/.test(look.details)) {
    return (
      light +
      box(96, 150, 208, 72, 3, metal, edge) +
      Array.from({length: 3}, (_, index) => box(112 + index * 62, 164, 52, 44, 2, tone(paint, -0.12))).join(
        '',
      ) +
      shape('M96 222H304L322 246H78Z', tone(paint, -0.3)) +
      box(76, 246, 248, 26, 3, metal, edge) +
      badge(116, 263, look, 9, paint) +
      buttons +
      lamps
    );
  }
  // An island hood has a narrower chimney, 64 instead of 84, and a glass plate. Both chimneys are
  // centred on 200, and the line across them at 104 has to match these widths.
  const isIsland = /Insulă/.test(look.details);
  return (
    light +
    box(isIsland ? 168 : 158, 36, isIsland ? 64 : 84, 150, 2, metal, edge) +
    stroke(isIsland ? 'M168 104H232' : 'M158 104H242', tone(paint, -0.35), 1.2) +
    (isIsland
      ? shape('M168 186H232L236 230H164Z', metal, edge) +
        shape('M60 230H340V246H60Z', across('#cfe4f0', '#8fb0c4'), 'opacity="0.8"')
      : pick(look.maker, [
          shape('M158 184H242L322 246H78Z', metal, edge),
          shape('M158 184H242C250 226 290 240 322 246H78C110 240 150 226 158 184Z', metal, edge),
        ])) +
    box(78, 246, 244, 26, 3, metal, edge) +
    badge(116, 263, look, 9, paint) +
    buttons +
    lamps
  );
};

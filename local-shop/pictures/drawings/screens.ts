/*
 * Draws devices with a display, from televisions to phones. The usual path is the same: read the
 * diagonal from the look, turn it into a size on the canvas, let the maker's number choose
 * proportions and details, then paint from back to front and hand the remaining rectangle to the
 * shared lit screen. Because the picks come from lists of different lengths, makers get different
 * mixes of the same parts. Both kinds of laptop go through one function that takes their colours
 * and a rule for the keys.
 */
import {
  across,
  amount,
  badge,
  box,
  disc,
  down,
  glow,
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
import {litScreen} from './scenes';

/** The diagonal: "15.6 inch", "139 cm", or the number that some makers put behind a series: "Air 13". */
function inchesOf(look: Look, usual: number): number {
  // The number must follow a space, with no digit between it and the series name: "MacBook Air 13"
  // gives 13, while "MacBook Pro M2 13" doesn't match. The empty list stands in for a failed match
  // and leaves inSeries undefined.
  const [, inSeries] = /(?:MacBook|iPad)\D* (\d+)/.exec(look.details) ?? [];
  // Zero stands for no size in centimetres, which the next line tests for.
  const centimetres = amount(look, 'cm', 0);
  // A number in the series name wins, then inches, then centimetres, then the usual size for the
  // kind of device. 139 cm becomes about 54.7 inches.
  return inSeries ? Number(inSeries) : amount(look, 'inch', centimetres ? centimetres / 2.54 : usual);
}

/**
 * Shared by the frame around a laptop's display and the notch, so that the notch merges with the
 * frame.
 */
const INK = '#15181d';

/** What televisions stand on: from the foot of the panel down to the ground, for a panel of this width. */
const tvStands: ((floor: number, width: number, colour: string) => string)[] = [
  // A plate in the middle.
  (floor, width, colour) =>
    box(
      200 - width * 0.055,
      floor - 26,
      tenth(width * 0.11),
      24,
      1,
      right(tone(colour, 0.1), tone(colour, -0.35)),
    ) +
    shape(
      `M${200 - width * 0.17} ${floor - 7}H${200 + width * 0.17}L${200 + width * 0.2} ${floor}H${200 - width * 0.2}Z`,
      right(tone(colour, 0.35), tone(colour, -0.1)),
    ) +
    box(200 - width * 0.2, floor, tenth(width * 0.4), 3, 1, tone(colour, -0.35)),
  // Two feet that spread.
  (floor, width, colour) =>
    [-1, 1]
      .map(side =>
        stroke(
          `M${tenth(200 + side * width * 0.33)} ${floor - 24}L${tenth(200 + side * width * 0.28)} ${floor}M${tenth(200 + side * width * 0.33)} ${floor - 24}L${tenth(200 + side * width * 0.4)} ${floor}`,
          tone(colour, side < 0 ? 0.2 : 0),
          4,
        ),
      )
      .join(''),
  // A round foot.
  (floor, width, colour) =>
    oval(200, floor - 2, tenth(width * 0.17), 6, tone(colour, -0.3)) +
    oval(200, floor - 4, tenth(width * 0.17), 6, right(tone(colour, 0.4), colour)) +
    box(193, floor - 26, 14, 22, 2, right(tone(colour, 0.3), tone(colour, -0.3))),
  // A bow as wide as half the panel.
  (floor, width, colour) =>
    stroke(
      `M${tenth(200 - width * 0.27)} ${floor - 1}H${tenth(200 + width * 0.27)}M${tenth(200 - width * 0.2)} ${floor - 1}L${tenth(200 - width * 0.15)} ${floor - 24}M${tenth(200 + width * 0.2)} ${floor - 1}L${tenth(200 + width * 0.15)} ${floor - 24}`,
      tone(colour, 0.15),
      4.5,
    ),
  // Blades near the edges.
  (floor, width, colour) =>
    [-1, 1]
      .map(side => {
        // Blades stand 38 percent of the width from the middle: for a panel of 300 at 86 and 314.
        const x = 200 + side * width * 0.38;
        return (
          box(tenth(x - 3), floor - 24, 6, 22, 1, right(tone(colour, 0.3), tone(colour, -0.2))) +
          box(tenth(x - 15), floor - 4, 30, 4.5, 2, right(tone(colour, 0.35), tone(colour, -0.2)))
        );
      })
      .join(''),
];

/**
 * Sizes build on one another in a fixed order: width, frame and chin give the height, the height
 * gives the top, and the top gives the floor that the stand and shadow rest on.
 */
export const tv: Drawing = look => {
  const {maker, paint} = look;
  const isSilver = !isDark(paint);
  // With share as the fraction of the way from 30 to 77 inches, widths run from 216 to 364, and 55
  // inches gives about 295.
  const width = Math.round(216 + 148 * share(inchesOf(look, 75), 30, 77));
  const frame = /OLED/.test(look.details) ? 2 : pick(maker, [3, 4, 3.5, 5]);
  const chin = pick(maker, [5, 9, 3, 7]);
  // Only the picture inside the frame has the 16:9 shape; frame and chin are added afterwards. For
  // a width of 300, a frame of 3 and a chin of 5 it is 165 + 8 = 173.
  const high = Math.round((width - 2 * frame) * 0.5625) + frame + chin;
  // Centres panel and stand together on y 196. The 24 must equal the gap used for the floor on the
  // next line, which is the room the stands are drawn for.
  const top = Math.round(196 - (high + 24) / 2);
  const floor = top + high + 24;
  const left = 200 - width / 2;
  const radius = pick(maker, [2, 5, 3, 1]);
  const metal = isSilver ? '#aab1bb' : '#3a404a';
  // The stand goes before the panel, so parts that begin 26 above the floor tuck in behind it. On
  // silver sets the black area stops above the chin and leaves it in metal. A chin of 3 has no
  // room for the brand, so a small box with a red light hangs below instead.
  return (
    shadow(200, floor, width * 0.46) +
    pick(maker, tvStands)(floor, width, metal) +
    box(
      left,
      top,
      width,
      high,
      radius,
      isSilver ? across('#e9ecf0', '#8b929c') : across('#4a505b', '#0c0e12'),
    ) +
    box(left + 1, top + 1, width - 2, high - (isSilver ? chin : 2), radius, '#08090c') +
    litScreen(
      left + frame,
      top + frame,
      width - 2 * frame,
      high - frame - chin,
      Math.max(0, radius - 1),
      look,
    ) +
    (chin > 4
      ? name(200, top + high - chin / 2 + 2, look.brand, chin > 6 ? 6 : 4.5, isSilver ? '#3b424d' : '#aeb6c1')
      : box(192, top + high, 16, 3, 1, metal) + disc(200, top + high + 1.5, 0.8, '#ff5b5b'))
  );
};

/**
 * A stand begins at the given top and ends at a fixed ground near 330, so top must stay above the
 * foot.
 */
const monitorStands: ((top: number, colour: string) => string)[] = [
  (top, colour) =>
    box(188, top, 24, 322 - top, 2, right(tone(colour, 0.3), tone(colour, -0.25))) +
    box(140, 320, 120, 9, 4, right(tone(colour, 0.35), tone(colour, -0.15))),
  (top, colour) =>
    box(190, top, 20, 320 - top, 8, right(tone(colour, 0.3), tone(colour, -0.25))) +
    oval(200, 326, 62, 9, tone(colour, -0.3)) +
    oval(200, 323, 62, 9, right(tone(colour, 0.35), colour)),
  (top, colour) =>
    shape(`M186 ${top}H214L208 318H192Z`, right(tone(colour, 0.3), tone(colour, -0.25))) +
    stroke('M200 314L132 330M200 314L268 330M200 314V322', tone(colour, 0.05), 8),
];

export const monitor: Drawing = look => {
  const {maker, paint, accent} = look;
  const inches = inchesOf(look, 27);
  // Beyond 33 inches the screen counts as extra wide: full width of 356 and a ratio of 0.43
  // instead of 16:9.
  const isWide = inches > 33;
  const width = isWide ? 356 : Math.round(226 + 100 * share(inches, 22, 32));
  const high = Math.round(width * (isWide ? 0.43 : 0.5625)) + 8;
  // The lower edge is always at 288, and taller screens grow upwards. Stands therefore start at
  // 284, hidden 4 units behind the panel.
  const top = Math.round(288 - high);
  const left = 200 - width / 2;
  const shell = isDark(paint) ? '#3a404a' : '#dfe3e9';
  const radius = pick(maker, [3, 7, 5]);
  // The accent ring belongs to the third stand, so the test has to follow if stands are added or
  // reordered. The black area ends 8.5 above the lower edge and leaves a strip of shell for the
  // brand.
  return (
    shadow(200, 330, 90) +
    pick(maker, monitorStands)(top + high - 4, shell) +
    (maker % 3 === 2 ? oval(200, 300, 10, 3, accent) : '') +
    box(left, top, width, high, radius, across(tone(shell, 0.3), tone(shell, -0.3))) +
    box(left + 1.5, top + 1.5, width - 3, high - 10, radius - 1, '#08090c') +
    litScreen(left + 4, top + 4, width - 8, high - 16, Math.max(1, radius - 2), look) +
    name(200, top + high - 2, look.brand, 6.5, isDark(shell) ? '#c4cad3' : '#59616d')
  );
};

interface Deck {
  lid: string;
  deck: string;
  edge: string;
  /**
   * Gives the colour of one key; row 0 is next to the hinge, and key counts from 0 to 12 from the
   * left.
   */
  keys: (row: number, key: number) => string;
  keyBed: string;
}

/** A computer that opens: its lid, and its keys seen from a little above. */
function openLaptop(look: Look, {lid, deck, edge, keys, keyBed}: Deck): string {
  const {maker} = look;
  const width = Math.round(224 + 66 * share(inchesOf(look, 15.6), 13, 17.3));
  const high = Math.round(width * pick(maker, [0.625, 0.6, 0.65]));
  // The hinge stays put: the lid grows upwards from it, and the deck is measured downwards from
  // it.
  const hinge = 268;
  const top = hinge - high;
  const left = 200 - width / 2;
  const radius = pick(maker, [6, 10, 8, 4]);
  const bezel = pick(maker, [5, 7, 4.5]);
  const chin = pick(maker, [8, 13, 10]);
  // Half the width of the deck's front edge, 30 more than at the lid, which makes the deck seem to
  // come towards the viewer.
  const front = width / 2 + 30;
  const depth = 46;
  // Half the deck's width at a distance y below the hinge, less an inset. For a width of 264 it
  // grows from 128 at the hinge to 162 at the front, so side(23, 20) is 145 - 20 = 125.
  const side = (y: number, inset: number) => width / 2 - 4 + ((front - width / 2 + 4) * y) / depth - inset;
  const keyRows = [0, 1, 2, 3]
    .map(row => {
      const y = 5 + row * 5.4;
      // Keys are inset by 20 and their bed by 16, which leaves a margin of 4 on both sides.
      const half = side(y, 20);
      // Thirteen keys share the row, so they widen towards the front just as the deck does. The
      // 1.8 taken off below is the gap between them.
      const key = (half * 2) / 13;
      return Array.from({length: 13}, (_, index) =>
        box(tenth(200 - half + index * key), tenth(hinge + y), tenth(key - 1.8), 4, 1, keys(row, index)),
      ).join('');
    })
    .join('');
  const pad = pick(maker, [34, 42, 30]);
  // The notch has to follow the lit screen, because it reaches into the picture. The bar at the
  // hinge covers the seam between lid and deck, and the keys go on after their bed.
  return (
    shadow(200, hinge + depth + 9, front) +
    box(left, top, width, high + 2, radius, across(tone(lid, 0.3), tone(lid, -0.3))) +
    box(left + 1.5, top + 1.5, width - 3, high - 2, radius - 1, INK) +
    litScreen(left + bezel, top + bezel + 2, width - 2 * bezel, high - bezel - chin - 2, 2, look) +
    (look.brand === 'Apple'
      ? box(190, top + bezel + 1, 20, 5, 2, INK)
      : name(200, hinge - chin / 2 + 1.5, look.brand, 5.5, '#9aa3b0')) +
    disc(200, top + bezel / 2 + 1.5, 1, '#4a6a9a') +
    box(left + 18, hinge - 2, width - 36, 4, 1, tone(lid, -0.45)) +
    shape(
      `M${200 - width / 2 + 4} ${hinge}H${200 + width / 2 - 4}L${200 + front} ${hinge + depth}H${200 - front}Z`,
      across(tone(deck, 0.28), tone(deck, -0.12)),
    ) +
    shape(
      `M${tenth(200 - side(3, 16))} ${hinge + 3}H${tenth(200 + side(3, 16))}L${tenth(200 + side(27, 16))} ${hinge + 27}H${tenth(200 - side(27, 16))}Z`,
      keyBed,
    ) +
    keyRows +
    shape(
      `M${200 - pad} ${hinge + 30}H${200 + pad}L${200 + pad + 4} ${hinge + 43}H${200 - pad - 4}Z`,
      tone(deck, -0.1),
      `stroke="${tone(deck, -0.25)}" stroke-width="0.600"`,
    ) +
    shape(
      `M${200 - front} ${hinge + depth}H${200 + front}V${hinge + depth + 4}C${200 + front} ${hinge + depth + 8} ${200 + front - 4} ${hinge + depth + 9} ${200 + front - 9} ${hinge + depth + 9}H${200 - front + 9}C${200 - front + 4} ${hinge + depth + 9} ${200 - front} ${hinge + depth + 8} ${200 - front} ${hinge + depth + 4}Z`,
      right(tone(edge, 0.15), tone(edge, -0.25)),
    ) +
    box(176, hinge + depth, 48, 3, 1.5, tone(edge, -0.35))
  );
}

export const laptop: Drawing = look => {
  const {paint, maker} = look;
  // Light keys need both a light paint and a maker number divisible by 3; otherwise they are dark.
  const hasDarkKeys = maker % 3 !== 0 || isDark(paint);
  return openLaptop(look, {
    lid: paint,
    deck: paint,
    edge: paint,
    keyBed: tone(paint, hasDarkKeys ? -0.3 : -0.12),
    keys: () => (hasDarkKeys ? '#22262d' : tone(paint, 0.55)),
  });
};

export const gaminglaptop: Drawing = look => {
  const {accent, maker} = look;
  const rainbow = ['#ff4d6d', '#ff8f3a', '#ffd23a', '#5ae08a', '#3ac8f0', '#6a7bff', '#c86bff'];
  // Only the paint's darkness counts here; the colour itself shows nowhere on the machine.
  const shell = isDark(look.paint) ? '#2a2e36' : '#6f7783';
  const glowing = tone(accent, 0.45);
  return (
    openLaptop(look, {
      lid: shell,
      deck: shell,
      edge: '#1b1e24',
      keyBed: '#0c0e12',
      // Adding row and key makes colours run diagonally. Odd makers change colour every two keys;
      // the last sum, 15, gives index 7, one past the seven colours, so pick has to wrap. Even
      // makers get a white key wherever the sum divides by 5: keys 0, 5 and 10 in the first row, 4
      // and 9 in the second.
      keys: (row, key) =>
        maker % 2 ? pick(Math.floor((key + row) / 2), rainbow) : (key + row) % 5 ? glowing : '#ffffff',
    }) + box(84, 319, 232, 2, 1, maker % 2 ? right('#ff4d6d', '#3ac8f0') : glowing)
  );
};

export const tablet: Drawing = look => {
  const {paint, light, dark, maker} = look;
  const size = 0.74 + 0.3 * share(inchesOf(look, 11), 8, 13);
  const [width, high] = pick(maker, [
    [284, 200],
    [290, 188],
    [272, 206],
  ]);
  const radius = pick(maker, [14, 20, 10]);
  const bezel = pick(maker, [9, 12, 7]);
  // The origin is the middle of the lower edge, so scaling leaves the tablet standing on the same
  // spot.
  const [left, top] = [-width / 2, -high];
  const dock = pick(maker, [5, 6, 4]);
  // The tray allows 24 for each icon plus 8: with five it is 128 wide, and the icons run from -57
  // to 57, leaving 7 at either end. The front is painted over the tilted back, of which only the
  // rim looks out. The stylus appears only if the details contain that exact text.
  return (
    shadow(200, 318, 140 * size) +
    moved(
      // Its back looks out behind it.
      moved(
        box(
          left,
          top,
          width,
          high,
          radius,
          across(light, tone(paint, -0.15)),
          `stroke="${dark}" stroke-width="1"`,
        ) +
          box(left + 12, top + 10, maker % 2 ? 18 : 40, 18, 9, tone(paint, -0.25)) +
          disc(left + 21, top + 19, 5.5, '#14171c') +
          disc(left + 19.5, top + 17.5, 1.5, '#9db4d4') +
          (maker % 2 ? '' : disc(left + 42, top + 19, 5.5, '#14171c')),
        'translate(-9 -16) rotate(-4)',
      ) +
        box(left, top, width, high, radius, across(tone(paint, 0.4), dark)) +
        box(left + 1.5, top + 1.5, width - 3, high - 3, radius - 1, '#0e1014') +
        litScreen(
          left + bezel,
          top + bezel,
          width - 2 * bezel,
          high - 2 * bezel,
          Math.max(3, radius - 8),
          look,
        ) +
        disc(0, top + bezel / 2 + 0.5, 1.4, '#33415c') +
        box(-dock * 12 - 4, -bezel - 30, dock * 24 + 8, 24, 8, '#ffffff', 'opacity="0.3"') +
        Array.from({length: dock}, (_, index) =>
          box(
            -dock * 12 + 3 + index * 24,
            -bezel - 27,
            18,
            18,
            5,
            pick(index, ['#34c759', '#ffffff', '#3a8bff', '#ff9f0a', '#ff4d6d', '#8a6bff']),
          ),
        ).join(''),
      `translate(204 316) scale(${tenth(size * 10) / 10})`,
    ) +
    (/Stylus inclus: Da/.test(look.details)
      ? moved(
          box(0, 0, 176, 7, 3.5, down('#ffffff', '#bcc4cf')) + shape('M176 0.500l13 3-13 3z', '#8e97a4'),
          'translate(112 330) rotate(-2)',
        )
      : '')
  );
};

/**
 * The rings are fractions of the radius, so lenses of different size look alike: a radius of 12
 * gives 8.88 and 5.76, with a glint up on the left.
 */
const lens = (x: number, y: number, radius: number) =>
  disc(x, y, radius, across('#59616d', '#0c0e12')) +
  disc(x, y, radius * 0.74, '#0b0d12') +
  disc(x, y, radius * 0.48, across('#3d5a8a', '#0f1626')) +
  disc(x - radius * 0.28, y - radius * 0.3, radius * 0.17, '#c4d8f5');

const flash = (x: number, y: number) => disc(x, y, 3.4, '#fff3cf', 'stroke="#c9b88a" stroke-width="0.600"');

/** How makers set their cameras into a back whose upper left corner is at 92, 44. */
const cameras: ((ground: string, hasThree: boolean) => string)[] = [
  // One below the other, each for itself.
  (_ground, hasThree) =>
    lens(116, 72, 12) + lens(116, 102, 12) + (hasThree ? lens(116, 132, 12) : '') + flash(138, 72),
  // In a square with round corners.
  (ground, hasThree) =>
    box(
      101,
      54,
      66,
      66,
      19,
      across(tone(ground, 0.25), tone(ground, -0.08)),
      `stroke="${tone(ground, -0.25)}" stroke-width="0.800"`,
    ) +
    lens(119, 72, 12.5) +
    lens(119, 102, 12.5) +
    (hasThree ? lens(149, 87, 12.5) : '') +
    flash(149, 64),
  // On a round plate in the middle.
  (ground, hasThree) =>
    disc(161, 98, 40, across(tone(ground, 0.3), tone(ground, -0.3))) +
    disc(161, 98, 36, tone(ground, -0.45)) +
    lens(147, 84, 11.5) +
    lens(175, 84, 11.5) +
    (hasThree ? lens(147, 112, 11.5) : '') +
    flash(175, 112),
  // On a bar from edge to edge.
  (ground, hasThree) =>
    box(93, 74, 136, 34, 2, down(tone(ground, -0.15), tone(ground, -0.45))) +
    box(104, 79, hasThree ? 84 : 58, 24, 12, '#0c0e12') +
    lens(117, 91, 10) +
    lens(146, 91, 10) +
    (hasThree ? lens(175, 91, 10) : '') +
    flash(206, 91),
  // On an upright pill.
  (ground, hasThree) =>
    box(
      102,
      54,
      34,
      hasThree ? 98 : 68,
      17,
      across(tone(ground, 0.2), tone(ground, -0.2)),
      `stroke="${tone(ground, -0.3)}" stroke-width="0.800"`,
    ) +
    lens(119, 72, 12) +
    lens(119, 103, 12) +
    (hasThree ? lens(119, 134, 12) : '') +
    flash(148, 66),
];

/**
 * Back and front are two complete pictures side by side. The front starts at x 168 and hides the
 * right part of the back, which begins at 92, so what should be seen of the back has to lie to the
 * left of that.
 */
export const smartphone: Drawing = look => {
  const {paint, light, dark, maker, product, details} = look;
  const isApple = look.brand === 'Apple';
  const radius = isApple ? 27 : pick(maker, [24, 14, 20, 9]);
  const size = 0.94 + 0.1 * share(inchesOf(look, 6.7), 6.1, 6.8);
  const hasThree = isApple ? /Pro/.test(details) : product % 3 > 0;
  // Apple phones are tied to the second camera layout by its index, so the order of that list
  // matters.
  const back =
    box(
      92,
      44,
      138,
      290,
      radius,
      across(tone(paint, 0.35), tone(paint, -0.18)),
      `stroke="${dark}" stroke-width="1.500"`,
    ) +
    shape('M104 330L200 46H222L128 332Z', '#ffffff', 'opacity="0.07"') +
    (isApple ? cameras[1] : pick(maker, cameras))(paint, hasThree) +
    moved(badge(0, 0, look, 10, paint), 'translate(112 250) rotate(-90)');
  // The pill is centred on 239, the middle of the lit screen from 174 to 304. Of the round holes
  // one sits at 190, near the left edge.
  const hole = isApple
    ? box(220, 68, 38, 11, 5.5, '#050608')
    : pick(maker, [
        disc(239, 72, 4.5, '#050608'),
        disc(190, 74, 4.5, '#050608'),
        disc(239, 71, 3.5, '#050608'),
      ]);
  // The side buttons come before the body, so only the 1 unit beyond its edge at 310 shows. The
  // dark glow lies between picture and clock to keep the white digits readable on bright scenes.
  const front =
    box(308, 120, 3, 34, 1.5, dark) +
    box(308, 164, 3, 20, 1.5, dark) +
    box(168, 52, 142, 294, radius + 1, across(light, dark)) +
    box(170.5, 54.5, 137, 289, radius - 1, '#07080b') +
    litScreen(174, 58, 130, 282, Math.max(4, radius - 4), look) +
    hole +
    oval(239, 114, 84, 46, glow('#101828'), 'opacity="0.45"') +
    words(239, 118, '10:24', 32, '#ffffff', 'text-anchor="middle" font-weight="500"') +
    words(239, 134, 'vineri, 1 ianuarie', 9.5, '#ffffff', 'text-anchor="middle" opacity="0.9"') +
    box(212, 332, 54, 2.5, 1, '#ffffff', 'opacity="0.85"');
  // Scales about the point 201, 350, the middle of both halves at ground level: x 201 lands on 200
  // and y 350 stays where it is, so phones of any size stand on the same shadow.
  return (
    shadow(206, 350, 104) +
    moved(
      back + moved(front, 'translate(0 4)'),
      `translate(${tenth(200 - 201 * size)} ${tenth(350 - 350 * size)}) scale(${Math.round(size * 100) / 100})`,
    )
  );
};

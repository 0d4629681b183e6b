import {draw, lookOf} from './canvas';
import {across, box, disc, down, isDark, moved, oval, shape, tone, words} from './pen';
import {brand} from '../world/catalogue/brands';

/** What stands on a poster: picture, colour and maker. */
type Thing = [picture: string, colour: string, brand: string];

/** Where it stands on a sheet of 900 × 600: the middle of its foot, and its size. The last one is in front. */
export type Place = [x: number, floor: number, scale: number];

export interface Poster {
  title: string[];
  text: string;
  /** To be read from afar: "-30%". */
  offer?: string;
  /** Written on the button of a poster without an offer. */
  action?: string;
  from: string;
  to: string;
  things: [...Thing, ...Place][];
  /** Low tables beneath the things. */
  tables?: [x: number, top: number, width: number][];
}

const INK = '#1b1f27';
const SUN = '#ffc348';

const place = ([picture, colour, maker, x, floor, scale]: Poster['things'][number]) =>
  moved(
    draw(picture, lookOf(colour, maker, 1)),
    `translate(${x - 200 * scale} ${floor - 352 * scale}) scale(${scale})`,
  );

const table =
  (colour: string) =>
  ([x, top, width]: [number, number, number]) => {
    const half = width / 2;
    const depth = width * 0.075;
    return (
      shape(
        `M${x - half} ${top}V600h${width}V${top}z`,
        down(tone(colour, isDark(colour) ? 0.1 : 0.25), tone(colour, isDark(colour) ? -0.2 : -0.06)),
      ) + oval(x, top, half, depth, tone(colour, isDark(colour) ? 0.24 : 0.62))
    );
  };

/** The scene is made for the tall sheet; lower ones show it smaller, at their right. */
function scene({from, to, things, tables = []}: Poster, height: number): string {
  const scale = Math.min(1, (height / 600) * 1.12);
  return moved(
    disc(660, 300, 290, '#ffffff', `opacity="${isDark(from) ? 0.07 : 0.35}"`) +
      tables.map(table(to)).join('') +
      things.map(place).join(''),
    `translate(${900 - 900 * scale} ${height - 600 * scale}) scale(${scale})`,
  );
}

export function drawPoster(poster: Poster, width: number, height: number): string {
  const {title, text, offer, action = 'Vezi oferta', from, to} = poster;
  const dark = isDark(from);
  const ink = dark ? '#ffffff' : INK;
  const isTall = height > 500;
  const size = isTall ? 76 : 60;
  const first = isTall ? 118 : 92;
  const last = first + (title.length - 1) * size * 1.04;
  const textSize = isTall ? 33 : 27;
  const below = last + textSize * 1.6;
  const offerSize = (isTall ? 150 : 112) * (offer && offer.length > 5 ? 0.78 : 1);
  return (
    box(0, 0, width, height, 0, across(from, to)) +
    scene(poster, height) +
    title
      .map((line, index) =>
        words(54, first + index * size * 1.04, line, size, ink, 'font-weight="700" letter-spacing="-2"'),
      )
      .join('') +
    words(56, below, text, textSize, ink, 'font-weight="500" opacity="0.9"') +
    (offer
      ? words(
          48,
          below + offerSize * 0.98,
          offer,
          offerSize,
          dark ? SUN : brand('velmar').colour,
          'font-weight="700" letter-spacing="-6"',
        )
      : button(action, 56, below + (isTall ? 34 : 26), dark))
  );
}

function button(text: string, x: number, y: number, dark: boolean): string {
  const width = 56 + text.length * 14;
  return (
    box(x, y, width, 58, 6, dark ? '#ffffff' : INK) +
    words(x + width / 2, y + 38, text, 26, dark ? INK : '#ffffff', 'text-anchor="middle" font-weight="700"')
  );
}

/** A small square poster: one thing and its name. */
export function drawTile({title, from, to, things}: Poster): string {
  const ink = isDark(from) ? '#ffffff' : INK;
  const thing = things.at(-1);
  return (
    box(0, 0, 400, 400, 0, across(from, to)) +
    disc(200, 172, 140, '#ffffff', 'opacity="0.6"') +
    (thing
      ? place([thing[0], thing[1], thing[2], 200, 292, 0.72])
      : words(200, 212, 'A–Z', 104, INK, 'text-anchor="middle" font-weight="700" letter-spacing="-4"')) +
    words(200, 366, title[0], 42, ink, 'text-anchor="middle" font-weight="700" letter-spacing="-1"')
  );
}

/** A few strokes with which the shop draws its own pictures. Everything stands in a field of 400 × 400. */

export interface Look {
  /** Colour of the thing itself, with a lighter and a darker neighbour. */
  paint: string;
  light: string;
  dark: string;
  /** Colour of its maker. */
  accent: string;
  brand: string;
  /** 1 to 5: models of one kind differ a little. */
  model: number;
  /** The maker's number: what one maker builds has a family likeness. */
  maker: number;
  /** The product's number: no two neighbours on a shelf show the same screen. */
  product: number;
  /** Name and properties of the product, "Stylus inclus: Da" among them. Empty where no product in particular is meant. */
  details: string;
}

export type Drawing = (look: Look) => string;

export const pick = <Choice>(number: number, choices: readonly Choice[]): Choice =>
  choices[number % choices.length];

/** What the product's details give in this unit: 7 for "7 kg". */
export function amount({details}: Look, unit: string, usual: number): number {
  const [, found] = new RegExp(`(\\d+(?:\\.\\d+)?) ${unit}(?![\\p{L}\\d/])`, 'u').exec(details) ?? [];
  return found ? Number(found) : usual;
}

/** Where a value stands between two others, from 0 to 1. */
export const share = (value: number, least: number, most: number) =>
  Math.min(1, Math.max(0, (value - least) / (most - least)));

/** Tenths are enough for a picture. */
export const tenth = (value: number) => Math.round(value * 10) / 10;

const channels = (colour: string) => [1, 3, 5].map(start => parseInt(colour.slice(start, start + 2), 16));

/** Towards white for a positive share, towards black for a negative one. */
export function tone(colour: string, share: number): string {
  const target = share > 0 ? 255 : 0;
  return `#${channels(colour)
    .map(value => Math.round(value + (target - value) * Math.abs(share)))
    .map(value => value.toString(16).padStart(2, '0'))
    .join('')}`;
}

export const isDark = (colour: string) => {
  const [red, green, blue] = channels(colour);
  return red * 0.3 + green * 0.59 + blue * 0.11 < 120;
};

/** Colours that run into each other: downwards, to the right, or across. `defineGradients` adds what they need. */
const gradient = (direction: 'd' | 'r' | 'x') => (from: string, to: string) =>
  `url(#${direction}${from.slice(1)}${to.slice(1)})`;
export const down = gradient('d');
export const right = gradient('r');
export const across = gradient('x');

/** A light, or a shadow, that fades towards its edge. */
export const glow = (colour: string) => `url(#g${colour.slice(1)})`;

const ENDS = {d: 'x2="0" y2="1"', r: 'x2="1" y2="0"', x: 'x2="1" y2="1"'};

export function defineGradients(content: string): string {
  const used = new Set(content.match(/url\(#[drx][0-9a-f]{12}\)/g));
  const glows = new Set(content.match(/url\(#g[0-9a-f]{6}\)/g));
  const fading = [...glows].map(reference => {
    const colour = reference.slice(6, -1);
    const stop = (offset: number, opacity: number) =>
      `<stop offset="${offset}" stop-color="#${colour}" stop-opacity="${opacity}"/>`;
    return `<radialGradient id="g${colour}">${stop(0, 1)}${stop(0.5, 0.45)}${stop(1, 0)}</radialGradient>`;
  });
  return [...used]
    .map(reference => {
      const id = reference.slice(5, -1);
      const stop = (offset: number, colour: string) => `<stop offset="${offset}" stop-color="#${colour}"/>`;
      return `<linearGradient id="${id}" x1="0" y1="0" ${ENDS[id[0] as 'd']}>${stop(0, id.slice(1, 7))}${stop(1, id.slice(7))}</linearGradient>`;
    })
    .concat(fading)
    .join('');
}

export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  fill: string,
  more = '',
) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${more}/>`;

export const disc = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`;

export const oval = (x: number, y: number, width: number, height: number, fill: string, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${height}" fill="${fill}" ${more}/>`;

export const shape = (path: string, fill: string, more = '') => `<path d="${path}" fill="${fill}" ${more}/>`;

export const stroke = (path: string, colour: string, width: number, more = '') =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

const FACE = `font-family="'IBM Plex Sans','Helvetica Neue',Arial,sans-serif"`;

export const words = (x: number, y: number, text: string, size: number, fill: string, more = '') =>
  `<text x="${x}" y="${y}" ${FACE} font-size="${size}" fill="${fill}" ${more}>${escape(text)}</text>`;

export const name = (x: number, y: number, text: string, size: number, fill: string) =>
  words(x, y, text, size, fill, 'font-weight="600" text-anchor="middle" letter-spacing="0.5"');

const INK = '#3b424d';
const LEAST_CONTRAST = 3.4;

/** How bright a colour is to the eye, from 0 to 1. */
const brightness = (colour: string) => {
  const [red, green, blue] = channels(colour).map(value => (value / 255) ** 2.2);
  return red * 0.2126 + green * 0.7152 + blue * 0.0722;
};

const contrast = (one: string, other: string) => {
  const [dim, bright] = [brightness(one), brightness(other)].sort((first, second) => first - second);
  return (bright + 0.05) / (dim + 0.05);
};

/** A maker's name in its own colour, or in one that can be read on this ground. */
export function badge(x: number, y: number, {brand, accent}: Look, size: number, ground: string): string {
  const isReadable = contrast(accent, ground) > LEAST_CONTRAST;
  return name(x, y, brand, size, isReadable ? accent : isDark(ground) ? '#ffffff' : INK);
}

export const moved = (content: string, transform: string) => `<g transform="${transform}">${content}</g>`;

/** What a thing leaves on the floor. The light comes from the upper left. */
export const shadow = (x = 200, y = 352, width = 110) =>
  oval(x + width * 0.1, y + 3, width * 1.16, 15, glow('#101828'), 'opacity="0.3"') +
  oval(x + 3, y, width * 0.96, 5, glow('#101828'), 'opacity="0.55"');

export const shine = (x: number, y: number, width: number, height: number, radius = 0) =>
  box(x, y, width, height, radius, '#ffffff', 'opacity="0.22"');

const escape = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

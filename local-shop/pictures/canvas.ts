/*
 * Collects the drawings of the picture modules and turns them into finished SVG sheets. A caller
 * checks a picture with canDraw, builds its Look with lookOf from colour, brand and article, and
 * passes both to drawProduct, which draws the thing once and sets it in the scene of the wanted
 * view. Drawings work on a field of 400 by 400; finish decides which part of it is seen and at
 * what size.
 */
import * as appliances from './drawings/appliances';
import * as devices from './drawings/devices';
import * as household from './drawings/household';
import * as screens from './drawings/screens';
import * as whiteGoods from './drawings/whiteGoods';
import {frames} from './frames';
import {box, defineGradients, disc, down, moved, name, shadow, tone, type Drawing, type Look} from './pen';
import {brands, findBrand} from '../world/catalogue/brands';
import {colours} from '../world/catalogue/colours';

/**
 * The export names of the modules are the picture names, so renaming an export changes what the
 * catalogue must ask for. Of two equal names the later module wins.
 */
const drawings: Record<string, Drawing> = {
  ...screens,
  ...devices,
  ...whiteGoods,
  ...appliances,
  ...household,
};

/**
 * Object.hasOwn keeps inherited names such as "toString" from counting as pictures.
 */
export const canDraw = (picture: string) => Object.hasOwn(drawings, picture);

export function lookOf(
  colour: string,
  brandSlug: string,
  model: number,
  article?: Pick<Look, 'product' | 'details'>,
): Look {
  // An unknown colour falls back to "gri" and an unknown brand to the first one, so a Look is
  // complete in either case.
  const paint = colours[colour]?.paint ?? colours.gri.paint;
  const maker = findBrand(brandSlug) ?? brands[0];
  return {
    paint,
    light: tone(paint, 0.22),
    dark: tone(paint, -0.3),
    accent: maker.colour,
    brand: maker.name,
    model,
    maker: maker.id,
    product: article?.product ?? maker.id,
    details: article?.details ?? '',
  };
}

/**
 * Throws for a picture that has no drawing, so ask canDraw first.
 */
export const draw = (picture: string, look: Look) => drawings[picture](look);

export interface Sheet {
  width: number;
  height: number;
  /** The part of the field that is seen. */
  field?: [x: number, y: number, width: number, height: number];
}

/** A finished picture: the drawing on its sheet, with the colours it runs through. */
export function finish(content: string, {width, height, field = [0, 0, 400, 400]}: Sheet): string {
  // The gradients are worked out from the content, so it must be complete when it gets here.
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${field.join(' ')}">` +
    `<defs>${defineGradients(content)}</defs>${content}</svg>`
  );
}

/** Views of a product: the thing itself, close up, in its box, at home. */
export function drawProduct(picture: string, look: Look, view: string, size: number): string {
  const thing = draw(picture, look);
  const white = box(0, 0, 400, 400, 0, '#ffffff');
  const sheet = {width: size, height: size};
  switch (view) {
    case 'b':
      // Close up is the same drawing seen through a window of 240 by 240, enlarged by 400 / 240,
      // about 1.67 times.
      return finish(white + thing, {...sheet, field: [70, 30, 240, 240]});
    case 'c':
      return finish(white + inItsBox(thing, look), sheet);
    case 'd':
      return finish(
        STANDS_ON_THE_FLOOR.has(picture) ? inTheRoom(thing, look) : onTheTable(thing, look),
        sheet,
      );
    default: {
      // Any other view lands here. A picture without a frame shows the whole field.
      const [left, top, side] = frames[picture] ?? [0, 0, 400];
      return finish(white + thing, {...sheet, field: [left, top, side, side]});
    }
  }
}

/**
 * The thing is added last, as if printed on the front: at 0.45 its 400 units become 180, from x 84
 * to 264, inside the front's 76 to 272.
 */
function inItsBox(thing: string, {accent, brand}: Look): string {
  return (
    shadow(200, 356, 130) +
    `<path d="M76 96h196v254H76z" fill="#ffffff" stroke="#d9dee6" stroke-width="1.500"/>` +
    `<path d="M272 96l52-26v252l-52 28z" fill="${tone(accent, -0.15)}"/>` +
    `<path d="M76 96l52-26h196l-52 26z" fill="#eef1f5" stroke="#d9dee6" stroke-width="1.500"/>` +
    box(76, 96, 196, 34, 0, accent) +
    name(174, 119, brand, 17, '#ffffff') +
    moved(thing, 'translate(84 142) scale(0.45)')
  );
}

/**
 * Being listed means a room as the background in view "d"; the rest get a table.
 */
const STANDS_ON_THE_FLOOR = new Set([
  ...['fridge', 'sidebyside', 'freezer', 'washingmachine', 'dryer', 'dishwasher', 'stove', 'oven', 'hood'],
  ...[
    'tv',
    'soundbar',
    'airconditioner',
    'purifier',
    'fan',
    'vacuum',
    'robotvacuum',
    'gamingchair',
    'scooter',
  ],
]);

function onTheTable(thing: string, {accent}: Look): string {
  return (
    box(0, 0, 400, 268, 0, down(tone(accent, 0.9), tone(accent, 0.78))) +
    disc(316, 96, 54, '#ffffff', 'opacity="0.55"') +
    box(0, 268, 400, 132, 0, down('#d9b48c', '#c99f74')) +
    box(0, 268, 400, 5, 0, '#e7cba9') +
    box(24, 214, 76, 16, 3, tone(accent, 0.35)) +
    box(30, 230, 70, 18, 3, '#ffffff') +
    box(20, 248, 82, 22, 3, tone(accent, -0.1)) +
    moved(thing, 'translate(64 40) scale(0.84)')
  );
}

/**
 * The floor starts at y 290. A thing standing at 350 lands at 54 + 0.8 * 350 = 334, on the floor,
 * while an air conditioner's lower edge at 220 lands at 230, still on the wall.
 */
function inTheRoom(thing: string, {accent}: Look): string {
  return (
    box(0, 0, 400, 290, 0, down(tone(accent, 0.9), tone(accent, 0.8))) +
    box(0, 290, 400, 110, 0, '#e6d8c6') +
    box(0, 286, 400, 6, 0, '#ffffff') +
    box(40, 46, 84, 108, 3, '#ffffff') +
    box(47, 53, 70, 94, 1, tone(accent, 0.55)) +
    `<path d="M330 286c-4-60-34-70-40-92 30 2 42 24 44 44 4-30 20-46 44-46-4 34-36 40-38 94z" fill="#6d9a78"/>` +
    box(316, 262, 38, 44, 6, '#c98b62') +
    moved(thing, 'translate(36 54) scale(0.8)')
  );
}

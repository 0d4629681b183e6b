import {readFileSync} from 'node:fs';
import {join} from 'node:path';

const read = (name: string) => readFileSync(join(__dirname, 'faces', `${name}.woff2`)).toString('base64');

const face = (weight: number, name: string) =>
  `@font-face{font-family:'IBM Plex Sans';font-weight:${weight};src:url(data:font/woff2;base64,${read(name)})}`;

/** The shop's own letters. A picture can't load them, so it carries them. */
export const FACES = `<style>${face(500, '500Medium')}${face(700, '700Bold')}</style>`;

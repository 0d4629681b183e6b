// Cuts the text faces down to the letters that the app can need: npx tsx scripts/makeTextFonts.ts
import {readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

import subsetFont from 'subset-font';

const root = join(__dirname, '..');
const faces = ['400Regular', '400Regular_Italic', '500Medium', '500Medium_Italic', '600SemiBold', '700Bold'];

// Latin with the letters of Europe's languages, Romanian commas below, punctuation, signs and arrows.
const ranges = [
  [0x20, 0x17f],
  [0x218, 0x21b],
  [0x2010, 0x2027],
  [0x2030, 0x203a],
  [0x20ac, 0x20ac],
  [0x2122, 0x2122],
  [0x2190, 0x2193],
  [0x2212, 0x2212],
];
const letters = ranges
  .flatMap(([first, last]) =>
    Array.from({length: last - first + 1}, (_, index) => String.fromCodePoint(first + index)),
  )
  .join('');

/** Faces inside the pictures that the local shop draws: a picture can't load a font of its own. */
const pictureFaces = ['500Medium', '700Bold'];
const pictureLetters =
  ' !%&()+,-./0123456789:?ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyzÂÎĂȘȚâîășț–';

const readFace = (face: string) =>
  readFileSync(join(root, 'node_modules/@expo-google-fonts/ibm-plex-sans', face, `IBMPlexSans_${face}.ttf`));

async function makeFonts() {
  for (const face of faces) {
    writeFileSync(
      join(root, 'assets/fonts', `IBMPlexSans_${face}.ttf`),
      await subsetFont(readFace(face), letters, {targetFormat: 'truetype'}),
    );
  }
  for (const face of pictureFaces) {
    writeFileSync(
      join(root, 'local-shop/pictures/faces', `${face}.woff2`),
      await subsetFont(readFace(face), pictureLetters, {targetFormat: 'woff2'}),
    );
  }
}

void makeFonts();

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

async function makeFonts() {
  for (const face of faces) {
    const name = `IBMPlexSans_${face}.ttf`;
    const whole = readFileSync(join(root, 'node_modules/@expo-google-fonts/ibm-plex-sans', face, name));
    writeFileSync(
      join(root, 'assets/fonts', name),
      await subsetFont(whole, letters, {targetFormat: 'truetype'}),
    );
  }
}

void makeFonts();

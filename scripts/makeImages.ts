// Draws the bitmap pictures, splash logos and app icons again:
//   npx tsx --tsconfig scripts/drawing/tsconfig.json scripts/makeImages.ts [part of a file name]
import {mkdirSync, readFileSync} from 'node:fs';
import {dirname, extname, join} from 'node:path';

import {chromium, type Browser} from '@playwright/test';
import {createElement} from 'react';
import {renderToStaticMarkup} from 'react-dom/server';

import {pictures, type Picture} from './drawing/pictures';

const root = join(__dirname, '..');
const faces = join(root, 'node_modules/@expo-google-fonts/ibm-plex-sans');

/**
 * The font file goes into the style sheet itself as base64, so the page, which is set from a
 * string, has nothing to load from disk.
 */
function fontFace(file: string, weight: number, style = 'normal'): string {
  const data = readFileSync(join(faces, file)).toString('base64');
  return `@font-face{font-family:"IBM Plex Sans";font-weight:${weight};font-style:${style};src:url(data:font/ttf;base64,${data})}`;
}

const styles = [
  fontFace('400Regular/IBMPlexSans_400Regular.ttf', 400),
  fontFace('700Bold/IBMPlexSans_700Bold.ttf', 700),
  fontFace('700Bold_Italic/IBMPlexSans_700Bold_Italic.ttf', 700, 'italic'),
  'body{margin:0}svg{display:block}',
].join('');

async function draw(browser: Browser, {file, size: [width, height], scales = [1, 2], picture}: Picture) {
  const markup = renderToStaticMarkup(createElement(picture, {width, height}));
  const extension = extname(file);
  mkdirSync(dirname(join(root, file)), {recursive: true});
  for (const scale of scales) {
    // The scale is fixed when a page is opened, so each one needs a new page.
    const page = await browser.newPage({viewport: {width, height}, deviceScaleFactor: scale});
    await page.setContent(`<style>${styles}</style>${markup}`);
    // A screenshot taken before the faces are ready could show the text in a fallback font.
    await page.evaluate(() => document.fonts.ready);
    const path = join(root, scale === 1 ? file : file.replace(extension, `@${scale}x${extension}`));
    // PNG files keep transparent areas; JPEG has no transparency.
    await page.screenshot(
      extension === '.png' ? {path, omitBackground: true} : {path, type: 'jpeg', quality: 88},
    );
    await page.close();
  }
}

async function main() {
  // Without an argument this is the empty string, which is part of every file name, so all
  // pictures are drawn.
  const wanted = process.argv[2] ?? '';
  const browser = await chromium.launch({executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium'});
  for (const picture of pictures.filter(({file}) => file.includes(wanted))) {
    await draw(browser, picture);
  }
  await browser.close();
}

void main();

import {existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

import {expo, projectFolder, runQuietly} from './run.mjs';

const SOURCES = [
  'src',
  'public',
  'assets',
  'editions',
  'tests/bench/barePage.tsx',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

function newestChange(path) {
  const stats = statSync(path);
  if (!stats.isDirectory()) {
    return stats.mtimeMs;
  }
  return Math.max(stats.mtimeMs, ...readdirSync(path).map(name => newestChange(join(path, name))));
}

export const browserBuildFolder = (edition, page) =>
  join(projectFolder, 'dist', page ? `${edition}-${page}` : edition);

/**
 * In a browser's code Metro names only the smallest variant of the app's own images, "logo.png", which is blurred on
 * every phone. The largest one, "logo@3x.png", takes its name; the code states the size in which it is drawn.
 */
function keepLargestImages(folder) {
  for (const path of readdirSync(folder, {recursive: true}).sort()) {
    const smallest = path.replace(/@[234]x(?=\.\w+$)/, '');
    if (smallest !== path) {
      renameSync(join(folder, path), join(folder, smallest));
    }
  }
}

/**
 * The page would run the code that screens share before the first one. `importModule` reads it when it is needed: at
 * the start if a link leads into the shop, and after home is shown otherwise.
 */
function deferSharedCode(folder) {
  const path = join(folder, 'index.html');
  const page = readFileSync(path, 'utf8').replace(
    /<script src="([^"]*\/__common-[^"]*)"[^>]*><\/script>/,
    '<link id="shared-code" as="script" href="$1" />',
  );
  writeFileSync(path, page);
}

/**
 * Builds an edition for the browser, unless nothing changed since it was last built. `page` adds the gallery
 * or puts the benchmark's bare page in place of the app.
 */
export async function buildForBrowser(edition, page) {
  const folder = browserBuildFolder(edition, page);
  const stamp = join(folder, '.built');
  const sourcesChanged = Math.max(...SOURCES.map(name => newestChange(join(projectFolder, name))));
  // The stamp holds the build's start: what was saved while it ran may be missing from it.
  if (existsSync(stamp) && Date.parse(readFileSync(stamp, 'utf8')) > sourcesChanged) {
    return {succeeded: true, output: ''};
  }
  rmSync(folder, {recursive: true, force: true});
  const startedAt = new Date();
  const result = await runQuietly(
    process.execPath,
    [...expo, 'export', '--platform', 'web', '--output-dir', folder],
    {EDITION: edition, NODE_ENV: 'production', CI: '1', ...(page && {EXPO_PUBLIC_PAGE: page})},
  );
  if (result.succeeded) {
    keepLargestImages(join(folder, 'assets'));
    deferSharedCode(folder);
    writeFileSync(stamp, startedAt.toISOString());
  }
  return result;
}

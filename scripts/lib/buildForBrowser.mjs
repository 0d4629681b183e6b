import {existsSync, readdirSync, rmSync, statSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

import {expo, projectFolder, runQuietly} from './run.mjs';

const SOURCES = [
  'src',
  'assets',
  'editions',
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

export const browserBuildFolder = edition => join(projectFolder, 'dist', edition);

/** Builds an edition for the browser, unless nothing changed since it was last built. */
export async function buildForBrowser(edition) {
  const folder = browserBuildFolder(edition);
  const stamp = join(folder, '.built');
  const sourcesChanged = Math.max(...SOURCES.map(name => newestChange(join(projectFolder, name))));
  if (existsSync(stamp) && statSync(stamp).mtimeMs > sourcesChanged) {
    return {succeeded: true, output: ''};
  }
  rmSync(folder, {recursive: true, force: true});
  const startedAt = new Date();
  const result = await runQuietly(
    process.execPath,
    [...expo, 'export', '--platform', 'web', '--output-dir', folder],
    {EDITION: edition, NODE_ENV: 'production', CI: '1'},
  );
  if (result.succeeded) {
    writeFileSync(stamp, startedAt.toISOString());
  }
  return result;
}

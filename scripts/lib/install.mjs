/*
 * Compares npm's record of what it put into node_modules with the lock file and runs `npm ci` if
 * they differ; a failed installation ends the process.
 */
import {existsSync, readFileSync} from 'node:fs';
import {join} from 'node:path';

import {projectFolder, run} from './run.mjs';

const readPackages = path => JSON.parse(readFileSync(join(projectFolder, path), 'utf8')).packages;

/** Whether node_modules holds what the lock file names, packages for other systems aside. */
function isInstalled() {
  const record = 'node_modules/.package-lock.json';
  if (!existsSync(join(projectFolder, record))) {
    return false;
  }
  const installed = readPackages(record);
  // The empty path is the project itself. An optional package may be absent, but one present in
  // another version still counts as a difference.
  return Object.entries(readPackages('package-lock.json')).every(
    ([path, {version, optional}]) =>
      path === '' || installed[path]?.version === version || (optional && !installed[path]),
  );
}

export function installPackages() {
  if (isInstalled()) {
    return;
  }
  console.log('Installing packages…');
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
  if (!run(npm, ['ci', '--no-audit', '--no-fund', '--loglevel=error'])) {
    console.error('The packages could not be installed. Is the npm registry within reach?');
    process.exit(1);
  }
}

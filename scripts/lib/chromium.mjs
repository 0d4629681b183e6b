import {accessSync, constants} from 'node:fs';
import {delimiter, join} from 'node:path';

import {runQuietly} from './run.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function findChromium() {
  if (process.env.CHROMIUM_PATH) {
    return process.env.CHROMIUM_PATH;
  }
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of NAMES) {
      try {
        accessSync(join(folder, name), constants.X_OK);
        return join(folder, name);
      } catch {
        // Not this one.
      }
    }
  }
  return undefined;
}

/** Installs Chromium alone, without the printing and file-sharing services that Debian recommends along with it. */
async function installFromDebian() {
  const apt = (...args) => runQuietly('apt-get', ['-qq', ...args], {DEBIAN_FRONTEND: 'noninteractive'});
  for (const args of [['update'], ['install', '-y', '--no-install-recommends', 'chromium']]) {
    const {succeeded, output} = await apt(...args);
    if (!succeeded) {
      console.error(output);
      return;
    }
  }
}

/** The browser that the journeys run in: from CHROMIUM_PATH or PATH, else from the system's packages. */
export async function provideChromium() {
  const found = findChromium();
  if (found) {
    return found;
  }
  console.log('Installing Chromium…');
  if (process.platform === 'linux') {
    await installFromDebian();
  }
  const installed = findChromium();
  if (!installed) {
    console.error(
      'The journeys need Chromium: install it, or set CHROMIUM_PATH to the browser on this machine.',
    );
  }
  return installed;
}

import {accessSync, constants} from 'node:fs';
import {delimiter, join} from 'node:path';

import {run} from './run.mjs';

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

/** The browser that the journeys run in: from CHROMIUM_PATH or PATH, else from the system's packages. */
export function provideChromium() {
  const found = findChromium();
  if (found) {
    return found;
  }
  console.log('Installing Chromium…');
  const apt = args => run('apt-get', ['-qq', ...args], {DEBIAN_FRONTEND: 'noninteractive'});
  if (process.platform === 'linux' && apt(['update'])) {
    apt(['install', '-y', 'chromium']);
  }
  const installed = findChromium();
  if (!installed) {
    console.error(
      'The journeys need Chromium: install it, or set CHROMIUM_PATH to the browser on this machine.',
    );
  }
  return installed;
}

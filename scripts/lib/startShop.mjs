import {spawn} from 'node:child_process';

import {projectFolder, tsx} from './run.mjs';

/** Starts a local shop on a free port; answers once it is open. */
export function startShop(webBuild) {
  const shop = spawn(process.execPath, [...tsx, 'local-shop/start.ts'], {
    cwd: projectFolder,
    env: {...process.env, WEB_BUILD: webBuild, PORT: '0'},
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  return new Promise((resolve, reject) => {
    shop.on('error', reject);
    shop.stdout.on('data', text => {
      const address = String(text).match(/http:\S+/)?.[0];
      if (address) {
        resolve({address, stop: () => shop.kill()});
      }
    });
  });
}

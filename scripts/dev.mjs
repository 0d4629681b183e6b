// For work on the app: the local shop beside Metro with fast refresh. Open the address that Metro prints.
import {spawn} from 'node:child_process';

import {installPackages} from './lib/install.mjs';

installPackages();

const {expo, projectFolder, tsx} = await import('./lib/run.mjs');

const start = args => spawn(process.execPath, args, {cwd: projectFolder, stdio: 'inherit', env: process.env});
const shop = start([...tsx, 'watch', 'local-shop/start.ts']);
const metro = start([...expo, 'start', '--web', ...process.argv.slice(2)]);

metro.on('close', code => {
  shop.kill();
  process.exit(code ?? 0);
});

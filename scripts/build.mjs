// Builds an edition for the browser into dist/: `npm run build:web [edition]`.
import {installPackages} from './lib/install.mjs';

installPackages();

const {buildForBrowser} = await import('./lib/buildForBrowser.mjs');

const {succeeded, output} = await buildForBrowser(process.argv[2] ?? process.env.EDITION ?? 'velmar');
console.log(output);
process.exitCode = succeeded ? 0 : 1;

// Builds an edition for the browser into dist/: `npm run build:web [edition] [page]`.
// The page "gallery" adds the component gallery at /gallery.
import {installPackages} from './lib/install.mjs';

installPackages();

const {buildForBrowser} = await import('./lib/buildForBrowser.mjs');

const {succeeded, output} = await buildForBrowser(
  process.argv[2] ?? process.env.EDITION ?? 'velmar',
  process.argv[3],
);
console.log(output);
process.exitCode = succeeded ? 0 : 1;

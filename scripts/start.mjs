// Runs the shop in the browser: `npm start`. EDITION=keldaro runs the second edition, PORT sets the port.
import {installPackages} from './lib/install.mjs';

installPackages();

const {browserBuildFolder, buildForBrowser} = await import('./lib/buildForBrowser.mjs');
const {run, tsx} = await import('./lib/run.mjs');

const edition = process.env.EDITION ?? 'velmar';
console.log(`Building the ${edition} edition for the browser…`);
const build = await buildForBrowser(edition);
if (!build.succeeded) {
  console.error(build.output);
  process.exit(1);
}
run(process.execPath, [...tsx, 'local-shop/start.ts'], {
  WEB_BUILD: browserBuildFolder(edition),
  EDITION: edition,
});

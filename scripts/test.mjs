// Runs every check of the project: `npm test`. The last line says how many passed and failed.
import {installPackages} from './lib/install.mjs';

installPackages();

const {existsSync, mkdirSync, readFileSync, rmSync} = await import('node:fs');
const {join} = await import('node:path');
const {browserBuildFolder, buildForBrowser} = await import('./lib/buildForBrowser.mjs');
const {provideChromium} = await import('./lib/chromium.mjs');
const {checkNativeProjects} = await import('./lib/nativeProjects.mjs');
const {expo, packageTool, projectFolder, run, runQuietly} = await import('./lib/run.mjs');

/** Minutes after which a test runner that hangs is ended. */
const LONGEST_RUN = 25;

const totals = {passed: 0, failed: 0};
const node = process.execPath;
const results = name => join(projectFolder, 'test-results', `${name}.json`);

function count(passed, failed) {
  totals.passed += passed;
  totals.failed += failed;
}

/** One check that passes or fails as a whole. */
async function check(title, task) {
  const startedAt = Date.now();
  const {succeeded, output} = await task;
  count(succeeded ? 1 : 0, succeeded ? 0 : 1);
  console.log(`${succeeded ? '✓' : '✗'} ${title} (${Math.round((Date.now() - startedAt) / 1000)} s)`);
  if (!succeeded) {
    console.log(output);
  }
}

const tool = (path, ...args) => runQuietly(node, [...packageTool(path), ...args]);

const phoneBundle = platform =>
  runQuietly(
    node,
    [...expo, 'export', '--platform', platform, '--output-dir', join(projectFolder, 'build', platform)],
    {NODE_ENV: 'production', CI: '1'},
  );

/** The counts of a test runner's report; a runner that left none has failed as a whole. */
function countReport(name, read) {
  if (!existsSync(results(name))) {
    count(0, 1);
    return;
  }
  const [passed, failed] = read(JSON.parse(readFileSync(results(name), 'utf8')));
  count(passed, failed);
}

rmSync(join(projectFolder, 'test-results'), {recursive: true, force: true});
mkdirSync(join(projectFolder, 'test-results'));

await Promise.all([
  check('types', tool('typescript/bin/tsc', '--noEmit')),
  check('code rules', tool('eslint/bin/eslint.js', '.')),
  check('format', tool('prettier/bin/prettier.cjs', '--check', '.')),
  check('import directions', tool('dependency-cruiser/bin/dependency-cruise.mjs', 'src', 'local-shop')),
  check('browser build, main edition', buildForBrowser('velmar')),
]);

// Silent: what tests of failures make the app log would bury a failed test. `npm run test:unit` shows it.
const jestArguments = ['--ci', '--silent', '--forceExit', '--json', `--outputFile=${results('unit')}`];
run(node, [...packageTool('jest/bin/jest.js'), ...jestArguments], {}, LONGEST_RUN);
countReport('unit', ({numPassedTests, numFailedTests, numRuntimeErrorTestSuites}) => [
  numPassedTests,
  numFailedTests + numRuntimeErrorTestSuites,
]);

// Builds share Metro's cache, so one at a time is as fast as several.
await check('browser build, second edition', buildForBrowser('keldaro'));
await check('browser build with the gallery', buildForBrowser('velmar', 'gallery'));
await check('Android bundle', phoneBundle('android'));
await check('iOS bundle', phoneBundle('ios'));
await Promise.all(
  ['velmar', 'keldaro'].map(edition => check(`native projects, ${edition}`, checkNativeProjects(edition))),
);

const chromium = await provideChromium();
if (chromium) {
  run(node, [...packageTool('@playwright/test/cli.js'), 'test'], {
    CHROMIUM_PATH: chromium,
    WEB_BUILD: browserBuildFolder('velmar'),
    WEB_BUILD_KELDARO: browserBuildFolder('keldaro'),
  });
  countReport('journeys', ({stats}) => [stats.expected + stats.flaky, stats.unexpected]);
} else {
  count(0, 1);
}

console.log(`\n${totals.passed} passed, ${totals.failed} failed`);
process.exitCode = totals.failed > 0 ? 1 : 0;

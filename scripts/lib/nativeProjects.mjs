/*
 * Lets Expo generate an edition's native projects in a temporary folder and searches the resulting
 * files for pieces of text that have to be there. The folder gets copies of the project's
 * configuration and a link to its node_modules, so the working tree stays untouched. The answer
 * has the form that `runQuietly` gives, whether generating failed or the search found faults, with
 * one fault per line in `output`.
 */
import {cpSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';

import {expo, projectFolder, runQuietly} from './run.mjs';

const TEMPLATE = 'expo-template-bare-minimum@57';
const NEEDED = [
  'app.config.ts',
  'package.json',
  'tsconfig.json',
  'assets',
  'editions',
  'index.ts',
  'plugins',
  'src/config',
];

/**
 * Keyed by edition: `findFaults` throws for an edition that has no entry here.
 */
const EXPECTED = {
  velmar: {scheme: 'velmar', domains: ['velmar.example']},
  keldaro: {scheme: 'keldaro', domains: ['keldaro.example', 'kelda.example']},
};

const IOS_PERMISSIONS = [
  'NSCameraUsageDescription',
  'NSLocationWhenInUseUsageDescription',
  'NSPhotoLibraryUsageDescription',
  'NSFaceIDUsageDescription',
  'NSUserTrackingUsageDescription',
];

/**
 * Goes by the end of the path, so the folder that a project names after its app need not be known.
 * Without a match the text is empty, and each part sought in it is then reported as lacking.
 */
function readAll(folder, name) {
  const path = readdirSync(folder, {recursive: true}).find(file => file.endsWith(name));
  return path ? readFileSync(join(folder, path), 'utf8') : '';
}

/** The settings that an iPhone build takes. Xcode has them read with an environment of its own, which names no edition. */
async function readXcodeSettings(folder) {
  const pods = join(folder, 'ios', 'Pods');
  const bundle = join(folder, 'EXConstants.bundle');
  // `mkdirSync` throws if a folder exists. Pods does not yet, because the projects are generated
  // with `--no-install`.
  [pods, bundle].forEach(path => mkdirSync(path));
  const script = join(folder, 'node_modules/expo-constants/scripts/get-app-config-ios.sh');
  // Node.js leaves out a variable whose value is undefined, so an EDITION set for this process
  // does not reach the script.
  const {succeeded, output} = await runQuietly('bash', [script], {
    EDITION: undefined,
    NODE_ENV: 'production',
    PODS_ROOT: pods,
    PROJECT_DIR: pods,
    CONFIGURATION_BUILD_DIR: folder,
    BUNDLE_FORMAT: 'shallow',
  });
  return succeeded ? readAll(bundle, 'app.config') : output;
}

async function findFaults(folder, edition) {
  const {scheme, domains} = EXPECTED[edition];
  // The folder `main` in the name keeps out manifests of other source sets, such as debug.
  const manifest = readAll(join(folder, 'android'), join('main', 'AndroidManifest.xml'));
  const plist = readAll(join(folder, 'ios'), 'Info.plist');
  const entitlements = readAll(join(folder, 'ios'), '.entitlements');
  const xcodeSettings = await readXcodeSettings(folder);
  const gradle = readFileSync(join(folder, 'android', 'build.gradle'), 'utf8');
  const expected = [
    ['AndroidManifest.xml', manifest, `android:scheme="${scheme}"`],
    ...domains.map(domain => ['AndroidManifest.xml', manifest, `android:host="*.${domain}"`]),
    // A package that does without the camera may take it from the others: then the line goes on with "remove".
    ['AndroidManifest.xml', manifest, '"android.permission.CAMERA"/>'],
    ['AndroidManifest.xml', manifest, '".LauncherActivity"'],
    ['build.gradle', gradle, `environment 'EDITION', '${edition}'`],
    ['Info.plist', plist, `<string>${scheme}</string>`],
    // Without scenes, apps built with recent versions of Xcode end at launch.
    ['Info.plist', plist, '<string>$(PRODUCT_MODULE_NAME).SceneDelegate</string>'],
    ['app.config of an iPhone build', xcodeSettings, `"APP_SCHEME":"${scheme}"`],
    ...IOS_PERMISSIONS.map(permission => ['Info.plist', plist, permission]),
    ...domains.map(domain => ['entitlements', entitlements, `applinks:${domain}`]),
  ];
  // If the entitlements of keldaro leave out its second domain, this gives "entitlements lacks
  // applinks:kelda.example".
  const missing = expected
    .filter(([, text, part]) => !text.includes(part))
    .map(([file, , part]) => `${file} lacks ${part}`);
  // Expo's default permission texts begin this way. The lookahead stops before the closing tag, so
  // the fault quotes the sentence alone.
  const foreign = plist.match(/Allow \$\(PRODUCT_NAME\) .*(?=<)/g) ?? [];
  return [...missing, ...foreign.map(text => `Info.plist asks in English: ${text}`)];
}

/** Generates an edition's Android and iOS projects aside and looks for its links, permission texts and settings. */
export async function checkNativeProjects(edition) {
  const folder = mkdtempSync(join(tmpdir(), `native-${edition}-`));
  try {
    NEEDED.forEach(name => cpSync(join(projectFolder, name), join(folder, name), {recursive: true}));
    // Both prebuild and the settings script run from this folder and find the packages through the
    // link.
    symlinkSync(join(projectFolder, 'node_modules'), join(folder, 'node_modules'));
    const args = [...expo, 'prebuild', '--no-install', '--platform', 'all', '--template', TEMPLATE];
    const result = await runQuietly(process.execPath, args, {EDITION: edition, CI: '1'}, folder);
    if (!result.succeeded) {
      return result;
    }
    const faults = await findFaults(folder, edition);
    return {succeeded: faults.length === 0, output: faults.join('\n')};
  } finally {
    // This removes the link to node_modules, not the packages behind it.
    rmSync(folder, {recursive: true, force: true});
  }
}

import {cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync} from 'node:fs';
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

function readAll(folder, name) {
  const path = readdirSync(folder, {recursive: true}).find(file => file.endsWith(name));
  return path ? readFileSync(join(folder, path), 'utf8') : '';
}

function findFaults(folder, {scheme, domains}) {
  const manifest = readAll(join(folder, 'android'), join('main', 'AndroidManifest.xml'));
  const plist = readAll(join(folder, 'ios'), 'Info.plist');
  const entitlements = readAll(join(folder, 'ios'), '.entitlements');
  const expected = [
    ['AndroidManifest.xml', manifest, `android:scheme="${scheme}"`],
    ...domains.map(domain => ['AndroidManifest.xml', manifest, `android:host="*.${domain}"`]),
    // A package that does without the camera may take it from the others: then the line goes on with "remove".
    ['AndroidManifest.xml', manifest, '"android.permission.CAMERA"/>'],
    ['AndroidManifest.xml', manifest, '".LauncherActivity"'],
    ['Info.plist', plist, `<string>${scheme}</string>`],
    ...IOS_PERMISSIONS.map(permission => ['Info.plist', plist, permission]),
    ...domains.map(domain => ['entitlements', entitlements, `applinks:${domain}`]),
  ];
  const missing = expected
    .filter(([, text, part]) => !text.includes(part))
    .map(([file, , part]) => `${file} lacks ${part}`);
  const foreign = plist.match(/Allow \$\(PRODUCT_NAME\) .*(?=<)/g) ?? [];
  return [...missing, ...foreign.map(text => `Info.plist asks in English: ${text}`)];
}

/** Generates an edition's Android and iOS projects aside and looks for its link schemes and permission texts. */
export async function checkNativeProjects(edition) {
  const folder = mkdtempSync(join(tmpdir(), `native-${edition}-`));
  try {
    NEEDED.forEach(name => cpSync(join(projectFolder, name), join(folder, name), {recursive: true}));
    symlinkSync(join(projectFolder, 'node_modules'), join(folder, 'node_modules'));
    const args = [...expo, 'prebuild', '--no-install', '--platform', 'all', '--template', TEMPLATE];
    const result = await runQuietly(process.execPath, args, {EDITION: edition, CI: '1'}, folder);
    if (!result.succeeded) {
      return result;
    }
    const faults = findFaults(folder, EXPECTED[edition]);
    return {succeeded: faults.length === 0, output: faults.join('\n')};
  } finally {
    rmSync(folder, {recursive: true, force: true});
  }
}

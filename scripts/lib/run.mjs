import {spawn, spawnSync} from 'node:child_process';
import {dirname, join} from 'node:path';
import {fileURLToPath} from 'node:url';

export const projectFolder = join(dirname(fileURLToPath(import.meta.url)), '..', '..');

const options = (env, extra) => ({cwd: projectFolder, env: {...process.env, ...env}, ...extra});

/** Runs a command to its end, or for `minutes`, with its output shown; false when it fails. */
export function run(command, args, env = {}, minutes = undefined) {
  const timeout = minutes && minutes * 60_000;
  return (
    spawnSync(command, args, options(env, {stdio: 'inherit', timeout, killSignal: 'SIGKILL'})).status === 0
  );
}

/** Runs a command aside and keeps what it prints. */
export function runQuietly(command, args, env = {}, cwd = projectFolder) {
  return new Promise(resolve => {
    const child = spawn(command, args, options(env, {cwd, stdio: ['ignore', 'pipe', 'pipe']}));
    let output = '';
    child.stdout.on('data', data => (output += data));
    child.stderr.on('data', data => (output += data));
    child.on('error', error => resolve({succeeded: false, output: String(error)}));
    child.on('close', code => resolve({succeeded: code === 0, output}));
  });
}

/** The command line of a package of this project, as arguments for Node.js. */
export const packageTool = path => [join(projectFolder, 'node_modules', path)];

export const expo = packageTool('expo/bin/cli');
export const tsx = packageTool('tsx/dist/cli.mjs');

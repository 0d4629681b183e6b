/*
 * Starts the shop's server on the host and port from the environment, and hands it the web build
 * if that folder exists.
 */
import {existsSync} from 'node:fs';
import {resolve} from 'node:path';

import {buildServer} from './server';

/**
 * An empty PORT becomes 0, which lets the system pick a free port; a missing one gives 4400.
 */
const port = Number(process.env.PORT ?? 4400);
const host = process.env.HOST || '127.0.0.1';
const webBuild = resolve(process.env.WEB_BUILD || 'dist');

const app = buildServer({webBuild: existsSync(webBuild) ? webBuild : undefined});
app.listen({port, host}).then(
  address => console.log(`The shop is open: ${address} (controls: ${address}/control)`),
  error => {
    console.error(error);
    process.exitCode = 1;
  },
);

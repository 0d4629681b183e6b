import {createHash} from 'node:crypto';
import {readdir, readFile, stat} from 'node:fs/promises';
import {extname, join, normalize} from 'node:path';
import {promisify} from 'node:util';
import {brotliCompress, constants, gzip} from 'node:zlib';

import type {FastifyReply, FastifyRequest} from 'fastify';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.webp': 'image/webp',
  '.gif': 'image/gif',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
  '.txt': 'text/plain; charset=utf-8',
};

const PACKS_WELL = /\.(html|js|css|json|map|svg|ttf|otf|txt|wasm)$/;
/** File names that contain a hash of the content. Browsers may cache these files forever. */
const HAS_FINGERPRINT = /[.-][0-9a-f]{20,}\.\w+$/;

interface Served {
  changedAt: number;
  tag: string;
  plain: Buffer;
  brotli?: Buffer;
  gzip?: Buffer;
}

/** The app's web build: files as they are, and the app itself for each of its own addresses. */
export class WebBuild {
  private readonly files = new Map<string, Promise<Served>>();

  constructor(private readonly folder: string) {
    // Compressing a bundle takes a second, so it is done before the first request.
    readdir(folder, {recursive: true})
      .then(paths => Promise.all(paths.filter(path => PACKS_WELL.test(path)).map(path => this.open(path))))
      .catch(() => undefined);
  }

  async serve(request: FastifyRequest, reply: FastifyReply) {
    const path = safePath(request.url);
    const file = (path && (await this.open(path))) || undefined;
    if (file) {
      return this.send(request, reply, path!, file);
    }
    const page = TYPES[extname(path ?? '')] ? undefined : await this.open('index.html');
    return page
      ? this.send(request, reply, 'index.html', page)
      : reply.code(404).type('text/plain').send('Not found.');
  }

  private async open(path: string): Promise<Served | undefined> {
    const full = join(this.folder, path);
    const found = await stat(full).catch(() => undefined);
    if (!found?.isFile()) {
      return undefined;
    }
    const known = await this.files.get(path);
    if (known?.changedAt === found.mtimeMs) {
      return known;
    }
    const reading = pack(full, found.mtimeMs);
    this.files.set(path, reading);
    return reading;
  }

  private send(request: FastifyRequest, reply: FastifyReply, path: string, file: Served) {
    reply
      .type(TYPES[extname(path)] ?? 'application/octet-stream')
      .header('vary', 'Accept-Encoding, Sec-Fetch-Dest, X-Window-Location')
      .header('etag', file.tag)
      .header(
        'cache-control',
        HAS_FINGERPRINT.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
      );
    if (request.headers['if-none-match'] === file.tag) {
      return reply.code(304).send();
    }
    const accepted = `${request.headers['accept-encoding'] ?? ''}`;
    if (file.brotli && /\bbr\b/.test(accepted)) {
      return reply.header('content-encoding', 'br').send(file.brotli);
    }
    if (file.gzip && /\bgzip\b/.test(accepted)) {
      return reply.header('content-encoding', 'gzip').send(file.gzip);
    }
    return reply.send(file.plain);
  }
}

/** The path inside the folder; undefined when it would lead out of it. */
function safePath(url: string): string | undefined {
  try {
    const path = normalize(decodeURIComponent(url.split('?')[0])).replace(/^\/+/, '');
    return path.split('/').includes('..') || path.includes('\0') ? undefined : path || 'index.html';
  } catch {
    return undefined;
  }
}

async function pack(full: string, changedAt: number): Promise<Served> {
  const plain = await readFile(full);
  const tag = `"${createHash('sha1').update(plain).digest('hex').slice(0, 20)}"`;
  if (!PACKS_WELL.test(full)) {
    return {changedAt, tag, plain};
  }
  const [brotli, gzipped] = await Promise.all([
    promisify(brotliCompress)(plain, {
      params: {[constants.BROTLI_PARAM_QUALITY]: 7, [constants.BROTLI_PARAM_SIZE_HINT]: plain.length},
    }),
    promisify(gzip)(plain),
  ]);
  return {changedAt, tag, plain, brotli, gzip: gzipped};
}

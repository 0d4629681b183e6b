import {createHash} from 'node:crypto';

import type {FastifyInstance, FastifyRequest} from 'fastify';

import {endedSession, refuse} from './refusals';
import type {Customer} from '../../src/models/customer';
import type {World} from '../world/World';

declare module 'fastify' {
  interface FastifyRequest {
    /** Who asks; undefined for a guest. */
    customer?: Customer;
    cartToken?: string;
  }
}

const SIGNATURE = /^([0-9a-f]{32})\|(\d{13})$/;

/** Every gateway request carries a signature of the app, and perhaps a customer token and a cart token. */
export function checkRequests(app: FastifyInstance, world: World) {
  app.decorateRequest('customer', undefined);
  app.decorateRequest('cartToken', undefined);
  app.addHook('onRequest', async request => {
    checkSignature(request, world);
    request.cartToken = header(request, 'x-cart-token');
    const token = header(request, 'x-customer-token');
    if (token) {
      request.customer = world.sessions.customer(token);
      if (!request.customer) {
        throw endedSession();
      }
    }
  });
}

/** The signature that the app sends for this user agent, device and time. */
export function signRequest(userAgent: string, milliseconds: string, device: string, world: World): string {
  const [first, second] = world.settings.signatureSeparators;
  const text = userAgent.trimStart() + first + milliseconds + second + device;
  return createHash('md5').update(text, 'utf8').digest('hex') + '|' + milliseconds;
}

function checkSignature(request: FastifyRequest, world: World) {
  const signature = header(request, 'x-mobile-signature');
  const milliseconds = SIGNATURE.exec(signature ?? '')?.[2];
  const device = header(request, 'x-mobile-device-id') ?? '';
  if (!milliseconds || signRequest(userAgent(request), milliseconds, device, world) !== signature) {
    throw refuse(400, 'The request signature (X-Mobile-Signature) is missing or wrong.');
  }
}

export const userAgent = (request: FastifyRequest) =>
  Buffer.from(header(request, 'user-agent-encoded') ?? '', 'base64').toString('utf8');

export function header(request: FastifyRequest, name: string): string | undefined {
  const value = request.headers[name];
  return (Array.isArray(value) ? value[0] : value) || undefined;
}

/** The signed-in customer, or a refusal: a guest asked for something of an account. */
export function requireCustomer(request: FastifyRequest): Customer {
  if (!request.customer) {
    throw refuse(400, 'Trebuie să fii autentificat.');
  }
  return request.customer;
}

/** Scheme and host that the browser or phone knows this shop by: links to shop pages begin with it. */
export function shopAddress(request: FastifyRequest): string {
  const scheme = header(request, 'x-forwarded-proto') ?? request.protocol;
  return `${scheme}://${header(request, 'x-forwarded-host') ?? request.host}`;
}

/** All values of a key that may repeat, stand alone or be missing. */
export function queryList(request: FastifyRequest, key: string): string[] {
  const value = (request.query as Record<string, string | string[] | undefined>)[key];
  return value === undefined ? [] : Array.isArray(value) ? value : [value];
}

export function queryText(request: FastifyRequest, key: string): string | undefined {
  return queryList(request, key)[0];
}

/** A whole number of the query from `least` up; `fallback` when the key is missing or empty. */
export function queryCount(request: FastifyRequest, key: string, fallback: number, least = 0): number {
  const text = queryText(request, key);
  if (!text) {
    return fallback;
  }
  const count = Number(text);
  if (!Number.isInteger(count) || count < least) {
    throw refuse(400, `"${key}" in the query must be a whole number, at least ${least}.`);
  }
  return count;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The JSON record of a request. */
export function bodyRecord({body}: Pick<FastifyRequest, 'body'>): Record<string, unknown> {
  if (!isRecord(body)) {
    throw refuse(400, 'The request must hold a JSON record.');
  }
  return body;
}

/** The records of a list inside a body; whatever else stands there is passed over. */
export const recordsOf = (value: unknown): Record<string, unknown>[] =>
  Array.isArray(value) ? value.filter(isRecord) : [];

/** A text of the body with `least` to `most` characters (blanks around it don't count). */
export function bodyText(
  body: Record<string, unknown>,
  key: string,
  {least = 1, most = 10_000}: {least?: number; most?: number} = {},
): string {
  const value = body[key];
  const text = typeof value === 'string' ? value : value === undefined && least === 0 ? '' : undefined;
  const length = text?.trim().length ?? -1;
  if (text === undefined || length < least || length > most) {
    throw refuse(400, `Câmpul „${key}” trebuie să aibă între ${least} și ${most} de caractere.`);
  }
  return text;
}

const limits = (least: number, most: number) =>
  (least > -Infinity ? `, cel puțin ${least}` : '') + (most < Infinity ? `, cel mult ${most}` : '');

/** A number of the body, also when it came as a numeric text. */
export function bodyNumber(
  body: Record<string, unknown>,
  key: string,
  {least = -Infinity, most = Infinity, whole = false}: {least?: number; most?: number; whole?: boolean} = {},
): number {
  const value = body[key];
  const number = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  if (
    typeof number !== 'number' ||
    !Number.isFinite(number) ||
    number < least ||
    number > most ||
    (whole && !Number.isInteger(number))
  ) {
    throw refuse(
      400,
      `Câmpul „${key}” trebuie să fie un număr${whole ? ' întreg' : ''}${limits(least, most)}.`,
    );
  }
  return number;
}

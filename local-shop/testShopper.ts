/*
 * Sends requests to the gateway inside the process, through Fastify's inject, so no port has to be
 * open. The verb helpers all go through ask, which signs the request, adds the tokens held so far
 * and keeps the cart token of the answer for the next call. The customer token is never read from
 * an answer here: a test sets it after a login.
 */
import type {FastifyInstance, InjectOptions} from 'fastify';

import {signRequest} from './core/requests';

interface ShopAnswer<Body> {
  status: number;
  body: Body;
}

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** Talks to the gateway as the app does: signs its requests and keeps both tokens. For tests. */
export class TestShopper {
  customerToken?: string;
  cartToken?: string;

  constructor(private readonly app: FastifyInstance) {}

  async ask<Body = any>(method: Method, path: string, body?: object): Promise<ShopAnswer<Body>> {
    // The signature covers this same text, so header and signature have to change together.
    const userAgent = 'Test/1.0.0 (Android 15; Build/1)';
    // A leading slash in the path is optional: '/oms/rma' and 'oms/rma' both become
    // '/gateway/oms/rma'.
    const options: InjectOptions = {
      method,
      url: `/gateway/${path.replace(/^\//, '')}`,
      headers: {
        'content-type': 'application/json',
        'user-agent-encoded': Buffer.from(userAgent).toString('base64'),
        'x-mobile-device-id': 'test',
        'x-mobile-signature': signRequest(userAgent, String(Date.now()), 'test', this.app.world),
        ...(this.customerToken && {'x-customer-token': this.customerToken}),
        ...(this.cartToken && {'x-cart-token': this.cartToken}),
      },
      payload: body && JSON.stringify(body),
    };
    const answer = await this.app.inject(options);
    // An empty payload isn't valid JSON and json() would throw on it, so the body stays undefined.
    const parsed = answer.payload ? answer.json() : undefined;
    // An answer without a cart leaves the last token in place.
    this.cartToken = parsed?.cart?.token ?? this.cartToken;
    return {status: answer.statusCode, body: parsed};
  }

  get = <Body = any>(path: string) => this.ask<Body>('GET', path);
  post = <Body = any>(path: string, body?: object) => this.ask<Body>('POST', path, body);
  put = <Body = any>(path: string, body?: object) => this.ask<Body>('PUT', path, body);
  patch = <Body = any>(path: string, body?: object) => this.ask<Body>('PATCH', path, body);
  delete = <Body = any>(path: string, body?: object) => this.ask<Body>('DELETE', path, body);
}

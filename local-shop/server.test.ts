/*
 * Runs the whole shop in memory, sending requests with `inject` instead of over a network, and
 * covers the gateway, the refusals that can be switched on, the web pages and the moving on of
 * orders. All tests share one app and its world, which some also read directly to compare an
 * answer with what is stored. Controls are posted to `/control/<name>` and reset after each test,
 * so one test's refusals should not reach the next.
 */
import {mkdtempSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';

import {buildServer} from './server';
import {TestShopper} from './testShopper';
import {KNOWN_PEOPLE} from './world/knownPeople';

/**
 * The server needs a folder with a built app in it, so a tiny one is written before `buildServer`
 * is called.
 */
const build = mkdtempSync(join(tmpdir(), 'web-build-'));
writeFileSync(join(build, 'index.html'), '<title>App</title>');
// The test of packing asks for this file by name and expects it to be compressed and kept for
// good, so the name must stay the same in both places.
writeFileSync(join(build, 'entry-0123456789abcdef0123.js'), 'start();'.repeat(100));

const app = buildServer({webBuild: build});
const shopper = new TestShopper(app);
/**
 * Resolves to the raw response, so a test can also check that a control was refused.
 */
const control = (name: string, payload: object = {}) =>
  app.inject({method: 'POST', url: `/control/${name}`, payload});

afterEach(() => control('reset'));
afterAll(() => app.close());

describe('gateway requests', () => {
  it('need the signature of the app', async () => {
    // Sent through `app` itself, without what `TestShopper` adds; the same path through the
    // shopper succeeds two lines on.
    const {statusCode} = await app.inject('/gateway/catalog/category/tree');
    expect(statusCode).toBe(400);
    expect((await shopper.get('catalog/category/tree')).status).toBe(200);
  });

  it('may have a query with a bare percent sign', async () => {
    // Comparing whole answers shows that the odd query is neither refused nor changes the result.
    expect(await shopper.get('catalog/brands?name=100%')).toEqual(await shopper.get('catalog/brands'));
  });

  it('end the session of a customer token that is not known, and of no other', async () => {
    // A shopper of its own keeps the unknown token away from the shared one.
    const stranger = new TestShopper(app);
    stranger.customerToken = 'veche';
    expect((await stranger.get('catalog/category/tree')).status).toBe(401);
    // The shared shopper has no customer token and gets 400 here, not 401: a missing token is told
    // apart from an unknown one.
    expect((await shopper.get('customer-management/address')).status).toBe(400);
  });

  it.each([
    ['GET', 'nicaieri/nimic', undefined, 404],
    ['POST', 'crm/incidents', undefined, 400],
    ['POST', 'crm/incidents', {Name: 'Ana'}, 400],
  ] as const)('%s %s is answered with a message', async (method, path, body, status) => {
    expect(await shopper.ask(method, path, body)).toMatchObject({
      status,
      body: {message: expect.any(String)},
    });
  });
});

describe('refusals on demand', () => {
  it.each([
    [
      'maintenance',
      {minutes: 5},
      444,
      {message: '', ends_at: expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/)},
    ],
    ['campaign-wait', {}, 444, {is_campaign: 1, theme: 'blackfriday'}],
    ['forced-update', {}, 444, {message: expect.stringContaining('actualizezi')}],
    ['block', {}, 403, {'client IP': expect.any(String)}],
  ])('%s reaches every request until it is taken away', async (name, settings, status, body) => {
    // Each row goes through the full round: switched on, seen on an ordinary request, switched
    // off, and the same request answered again.
    await control(name, settings);
    expect(await shopper.get('catalog/category/tree')).toMatchObject({status, body});
    await control(name, {on: false});
    expect((await shopper.get('catalog/category/tree')).status).toBe(200);
  });

  it('fail as many requests to one path as asked', async () => {
    await control('fail', {path: 'catalog/brands', times: 2, status: 503, message: 'Revenim imediat'});
    // Another path is asked in between to show that it is let through and uses up none of the two
    // failures.
    expect((await shopper.get('catalog/category/tree')).status).toBe(200);
    expect(await shopper.get('catalog/brands')).toMatchObject({
      status: 503,
      body: {message: 'Revenim imediat'},
    });
    expect((await shopper.get('catalog/brands')).status).toBe(503);
    // The third request to the path succeeds, as `times` was 2.
    expect((await shopper.get('catalog/brands')).status).toBe(200);
  });

  it('end the sessions of today and allow new ones', async () => {
    // Signs in directly in the world's sessions and uses the token that returns, so no login
    // request is needed.
    const signIn = () => {
      const customer = new TestShopper(app);
      customer.customerToken = app.world.sessions.signIn(KNOWN_PEOPLE.regular, {
        client_type: 'app',
        ip: '127.0.0.1',
      });
      return customer;
    };
    const before = signIn();
    expect((await before.get('customer-management/customer')).status).toBe(200);
    await control('ended-session');
    expect((await before.get('customer-management/customer')).status).toBe(401);
    // Puts the new sign-in at a later clock time than the ending of the sessions; without the
    // pause both could fall within the same millisecond.
    await new Promise(resolve => setTimeout(resolve, 5));
    expect((await signIn().get('customer-management/customer')).status).toBe(200);
  });

  it('switch flags, and stay with their own server', async () => {
    await control('flag', {name: 'oldCart'});
    // The flags arrive as JSON text inside the value of a configuration entry, so they are parsed
    // a second time.
    const flags = async (of: TestShopper) =>
      JSON.parse((await of.get('config/website?code=featureFlags')).body.website_configs[0].value);
    expect((await flags(shopper)).oldCart).toBe(true);
    // This server has a world of its own, where the flag must still be off. It is closed here
    // because `afterAll` closes only the shared one.
    const other = buildServer();
    expect((await flags(new TestShopper(other))).oldCart).toBe(false);
    await other.close();
    expect((await control('flag', {name: 'nimic'})).statusCode).toBe(400);
    // Every plain object inherits a `constructor`, so looking up controls by name must not take it
    // for one of them.
    expect((await control('constructor')).statusCode).toBe(404);
  });
});

describe('one origin', () => {
  const frame = {'sec-fetch-dest': 'iframe'};

  it('gives the app to people and the shop page to frames', async () => {
    // `%C8` is the first half of a two-byte letter and cannot be decoded; such an address must
    // open the app just like the whole ones.
    for (const url of ['/', '/pag/garantie', '/x/cpd/TEL1001', '/pag/garan%C8']) {
      expect((await app.inject(url)).payload).toContain('<title>App</title>');
    }
    expect((await app.inject({url: '/pag/noutati', headers: frame})).payload).toContain('productAddToCart');
    // An app's web view is known by this header, where a browser's frame is known by
    // `sec-fetch-dest`.
    const page = await app.inject({url: '/x/cpd/TEL1001', headers: {'x-window-location': 'mobileWebview'}});
    expect(page.payload).toContain('"productSku":"TEL1001"');
  });

  it('packs and keeps files, and leads nobody out of their folder', async () => {
    const file = await app.inject({
      url: '/entry-0123456789abcdef0123.js',
      headers: {'accept-encoding': 'gzip, br'},
    });
    // The request accepts both gzip and Brotli, and Brotli must win.
    expect(file.headers).toMatchObject({
      'content-encoding': 'br',
      'cache-control': expect.stringContaining('immutable'),
    });
    // The start page is checked anew each time, unlike the script above, whose name carries a
    // fingerprint.
    expect((await app.inject('/')).headers['cache-control']).toBe('no-cache');
    // A missing file must be a 404 and not the app's page, which other unknown addresses get.
    expect((await app.inject('/nu-este.js')).statusCode).toBe(404);
    // `%2f` is a slash once decoded, so this path would climb out of the build folder if it were
    // followed.
    expect((await app.inject('/..%2f..%2fetc%2fhosts.txt')).statusCode).toBe(404);
  });

  it('settles a payment as the person chooses', async () => {
    const waiting = app.world.orders
      .of(KNOWN_PEOPLE.regular)
      .find(({order}) => order.status_code === 'pending_payment')!;
    const url = `/plata/${waiting.order.increment_id}`;
    expect((await app.inject({method: 'POST', url, payload: {}})).payload).toContain('Plătește');
    const choose = (rezultat: string) =>
      app.inject({method: 'POST', url: `${url}/rezultat`, payload: {rezultat}});
    // A failed payment leaves the order waiting, which is what lets the same order be paid in the
    // next step.
    expect((await choose('esuat')).headers.location).toBe('/checkout/comanda-finalizata?err=1');
    expect(waiting.order.status_code).toBe('pending_payment');
    expect((await choose('reusit')).headers.location).toBe('/checkout/comanda-finalizata?order=1');
    // `waiting.order` is the world's own object, so the change shows without fetching the order
    // again.
    expect(waiting.order.status_code).toBe('registered');
  });
});

it('moves orders and requests on, as the back office does', async () => {
  const {orders} = app.world;
  const [number] = orders.of(KNOWN_PEOPLE.regular).map(({order}) => order.increment_id);
  const {order, invoices} = orders.find(number)!;
  // An unknown state and an unknown seller are both refused, and the status checked after them
  // shows that neither request changed the order.
  expect((await control('order', {number, state: 'livrata'})).statusCode).toBe(400);
  expect((await control('order', {number, state: 'completed', seller: 999})).statusCode).toBe(400);
  expect(order.status_code).toBe('registered');
  // Without a seller the order moves on together with its suborder and invoice.
  await control('order', {number, state: 'completed'});
  expect(order).toMatchObject({status: 'Comanda livrata', suborders: [{status_code: 'completed'}]});
  expect(invoices).toMatchObject([{awb_status: 'Livrat'}]);

  const [repair] = app.world.afterSales.of(KNOWN_PEOPLE.regular).repairs;
  // The repair has no case number until it is moved on; then the number is made from its own id.
  expect(repair.case_id).toBeUndefined();
  await control('request', {id: repair.id, state: 'Reparat'});
  expect(repair).toMatchObject({status_description: 'Reparat', case_id: `SRV${repair.id}`});
});

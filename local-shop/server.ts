/*
 * Puts the shop together: one Fastify app around one world, which every group of routes receives.
 * Requests under `/gateway` pass through a scope with its own controls and checks, while pictures,
 * payment pages and the control page sit directly on the app. Whatever GET request no other route
 * takes ends at the last one, which gives either a shop page or the web build. Errors thrown by
 * handlers all become answers in `answerRefusals`.
 */
import Fastify, {type FastifyInstance} from 'fastify';

import {applyControls} from './core/applyControls';
import {Refusal, refuse} from './core/refusals';
import {checkRequests} from './core/requests';
import {WebBuild} from './core/WebBuild';
import {registerCart} from './families/cart';
import {registerCatalogue} from './families/catalogue';
import {registerConfigAndContent} from './families/configAndContent';
import {registerContact} from './families/contact';
import {registerCustomer} from './families/customer';
import {registerOrders} from './families/orders';
import {registerPayments} from './families/payments';
import {registerCardGateway} from './families/payments/cardGateway';
import {registerProduct} from './families/product';
import {registerPromotions} from './families/promotions';
import {registerReviews} from './families/reviews';
import {registerStores} from './families/stores';
import {registerControlPage} from './pages/controlPage';
import {registerPaymentPages} from './pages/paymentPages';
import {isAskedForByApp, serveShopPage} from './pages/shopPages';
import {registerStoreLookups} from './pages/storeLookups';
import {registerWineRating} from './pages/wineRating';
import {registerPictures} from './pictures/pictures';
import {createWorld, type World} from './world/World';

/**
 * Tells TypeScript about the `world` that `buildServer` adds with `decorate`; the two must agree.
 */
declare module 'fastify' {
  interface FastifyInstance {
    world: World;
  }
}

interface ShopOptions {
  seed?: number;
  /** Folder of the app's web build; without one only the shop itself is served. */
  webBuild?: string;
}

/** Photos of a review travel in the body: five of 5 MB, as Base64. */
const LARGEST_BODY = 40 * 1024 * 1024;

/**
 * Each of these gets the gateway scope, so its routes fall under `/gateway`.
 */
const families = [
  registerConfigAndContent,
  registerContact,
  registerCatalogue,
  registerProduct,
  registerPromotions,
  registerReviews,
  registerCustomer,
  registerCart,
  registerPayments,
  registerOrders,
  registerStores,
];

/** A shop of its own: `buildServer()` twice gives two worlds that know nothing of each other. */
export function buildServer({seed, webBuild}: ShopOptions = {}): FastifyInstance {
  // Five photos of 5 MB are about 33.3 MB in Base64, which leaves room for the other fields within
  // the limit. Forced closing keeps `close()` from waiting for idle connections, and the longer
  // parameters are needed because Fastify's router by default does not match any over 100
  // characters.
  const app = Fastify({
    bodyLimit: LARGEST_BODY,
    forceCloseConnections: true,
    // Only the path is tried, so a bare percent sign in the query does no harm. When the path
    // fails, the whole address, query included, is replaced by `/`.
    rewriteUrl: ({url = '/'}) => (canBeDecoded(url.split('?')[0]) ? url : '/'),
    routerOptions: {ignoreTrailingSlash: true, ignoreDuplicateSlashes: true, maxParamLength: 4000},
  });
  const world = createWorld(seed);
  app.decorate('world', world);
  // Parsers and the error handler are set on the app itself, and the gateway scope below inherits
  // both.
  acceptBodies(app);
  answerRefusals(app);

  app.register(
    async gateway => {
      // Hooks added to `gateway` stay within this scope, so the pages and pictures registered on
      // `app` are not touched by them.
      applyControls(gateway, world);
      checkRequests(gateway, world);
      // The router prefers a more exact route whatever the order of registration, so only
      // addresses that no family knows come here. Without it, an unknown GET would fall through to
      // the page route at the end.
      gateway.all('/*', async request => {
        throw refuse(404, `Unknown address: ${request.method} ${request.url}`);
      });
      families.forEach(register => register(gateway, world));
    },
    {prefix: '/gateway'},
  );
  registerPictures(app, world);
  registerControlPage(app, world);
  registerPaymentPages(app, world);
  registerCardGateway(app, world);
  registerStoreLookups(app);
  registerWineRating(app);

  const build = webBuild ? new WebBuild(webBuild) : undefined;
  // Without a build, everyone gets the shop page; with one, only requests marked as coming from
  // the app do.
  app.get('/*', (request, reply) =>
    !build || isAskedForByApp(request) ? serveShopPage(request, reply, world) : build.serve(request, reply),
  );
  return app;
}

/** A link that was cut off in the middle of a letter still opens the app, which then sees the address as it is. */
function canBeDecoded(path: string): boolean {
  try {
    // Decoding throws on a cut-off letter such as `%C8`. An empty path counts as unreadable too
    // and so becomes `/`.
    return Boolean(decodeURIComponent(path));
  } catch {
    return false;
  }
}

/** The app names JSON as the type of every request, also of those without a body. */
function acceptBodies(app: FastifyInstance) {
  // The two settings refuse bodies with a `__proto__` key or a poisoned `constructor` instead of
  // dropping those keys silently.
  const parseJson = app.getDefaultJsonParser('error', 'error');
  app.addContentTypeParser('application/json', {parseAs: 'string'}, (request, body, done) => {
    // Fastify's own parser refuses an empty JSON body; here it becomes undefined, so handlers must
    // reckon with a missing body.
    if (body === '') {
      done(null, undefined);
    } else {
      parseJson(request, body as string, done);
    }
  });
  // When a field is sent twice, the last value wins.
  app.addContentTypeParser('application/x-www-form-urlencoded', {parseAs: 'string'}, (_request, body, done) =>
    done(null, Object.fromEntries(new URLSearchParams(body as string))),
  );
}

function answerRefusals(app: FastifyInstance) {
  app.setErrorHandler(async (error: Error & {statusCode?: number}, request, reply) => {
    // A refusal carries its own status and body and goes out unchanged, even with an unusual
    // status such as 444.
    if (error instanceof Refusal) {
      return reply.code(error.status).send(error.body);
    }
    // Errors with a 4xx status, such as Fastify's 413 for too large a body, keep it and their
    // message. Anything else counts as 500.
    const status =
      error.statusCode && error.statusCode >= 400 && error.statusCode < 500 ? error.statusCode : 500;
    if (status === 500) {
      // The real cause is written only here, since the answer to a 500 holds a general sentence.
      console.error(`${request.method} ${request.url}`, error);
    }
    return reply.code(status).send({
      statusCode: status,
      message: status === 500 ? 'A apărut o eroare în magazin.' : error.message,
    });
  });
}

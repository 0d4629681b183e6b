const {request} = require('node:http');

const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The edition's settings are written into the code, so each kind of build has a cache of its own.
config.cacheVersion = [process.env.EDITION ?? 'velmar', process.env.EXPO_PUBLIC_PAGE].join('-');

// Code runs when it is first needed, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: true, inlineRequires: true},
});

config.transformer.asyncRequireModulePath = require.resolve('./src/app/start/importModule');

// Tests and the local shop are not part of the app.
config.resolver.blockList = [/\/local-shop\/.*/, /\/tests\/journeys\/.*/, /\.test\.tsx?$/];

// Of the crash reporter, phones need neither the recorder of web pages nor a second copy of its core.
config.resolver.resolveRequest = (context, name, platform) => {
  if (name.startsWith('@sentry-internal/replay')) {
    return {type: 'empty'};
  }
  return context.resolveRequest(
    name === '@sentry/core' ? {...context, isESMImport: true} : context,
    name,
    platform,
  );
};

// While developing, Metro serves the page and passes the shop's own addresses on to the local shop.
const LOCAL_SHOP_PORT = Number(process.env.LOCAL_SHOP_PORT ?? 4400);
const LOCAL_SHOP_PATHS = /^\/(gateway|cdn|control|checkout|payment-gateway)(\/|\?|$)/;

/** The app's own addresses are those of the shop's pages, which are asked for by a frame or with a header. */
function isForLocalShop({url, headers}) {
  const isShopPage = headers['sec-fetch-dest'] === 'iframe' || headers['x-window-location'] !== undefined;
  return LOCAL_SHOP_PATHS.test(url) || isShopPage;
}

function passOn(req, res) {
  const forwarded = request(
    {port: LOCAL_SHOP_PORT, host: '127.0.0.1', method: req.method, path: req.url, headers: req.headers},
    answer => {
      res.writeHead(answer.statusCode, answer.headers);
      answer.pipe(res);
    },
  );
  forwarded.on('error', () => res.destroy());
  req.pipe(forwarded);
}

config.server.enhanceMiddleware = middleware => (req, res, next) =>
  isForLocalShop(req) ? passOn(req, res) : middleware(req, res, next);

module.exports = config;

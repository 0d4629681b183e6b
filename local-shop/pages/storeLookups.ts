import type {FastifyInstance} from 'fastify';

/** Latest version in every app store, so that the app's update prompt can be seen. */
const VERSION = process.env.STORE_VERSION || '3.10.0';

export function registerStoreLookups(app: FastifyInstance) {
  app.get('/RO/lookup', async () => ({resultCount: 1, results: [{version: VERSION}]}));
  app.get('/store/apps/details', async (_request, reply) =>
    reply.type('text/html').send(`<script>[[["${VERSION}"]]]</script>`),
  );
  app.post('/api/oauth2/v1/token', async () => ({access_token: 'local-shop'}));
  app.get('/api/publish/v2/app-info', async () => ({appInfo: {versionNumber: VERSION}}));
}

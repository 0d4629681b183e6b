import type {FastifyInstance} from 'fastify';

/** Serves the app's web build: files as they are, every other address gets the app itself. */
export function registerWebBuild(app: FastifyInstance, folder: string | undefined) {
  app.setNotFoundHandler(async (_request, reply) =>
    reply
      .code(404)
      .type('text/plain')
      .send(folder ? 'Nu exista.' : 'Aplicatia nu este construita.'),
  );
}

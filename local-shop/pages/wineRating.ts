import type {FastifyInstance} from 'fastify';

/** Runs in the page that the app makes for a wine, and fills the element that waits there. */
const SCRIPT = `
for (const place of document.querySelectorAll('[data-vivino-vintage-id]')) {
  const id = Number(place.dataset.vivinoVintageId);
  const rating = (3.5 + (id % 13) / 10).toFixed(1).replace('.', ',');
  place.style.cssText = 'font: 600 14px sans-serif; padding: 6px; text-align: right; color: #871c35';
  place.textContent = '★ ' + rating + ' (' + (40 + (id % 900)) + ')';
}`;

/** Plays the service that rates wines. */
export function registerWineRating(app: FastifyInstance) {
  app.get('/cdn/wine-rating.js', async (_request, reply) => reply.type('text/javascript').send(SCRIPT));
}

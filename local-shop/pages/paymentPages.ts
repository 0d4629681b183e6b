import type {FastifyInstance} from 'fastify';

import {escapeHtml, layOut, REPORTS_ADDRESS} from './layout';
import {toBani, inWords} from '../world/money';
import type {World} from '../world/World';

type Keyed = {Params: {key: string}};

/** Where the app recognises that a payment, or the saving of a card, has come to its end. */
const ORDER_DONE = '/checkout/comanda-finalizata';
const CARD_DONE = '/cont/carduri-de-credit-salvate/payu/redirectionare';

/**
 * The card processor, the credit providers and their like: pages on which a person decides how the payment ends. The
 * app frames them, and each tells it its address as soon as it has loaded.
 */
export function registerPaymentPages(app: FastifyInstance, {orders, accounts}: World) {
  const choice = (title: string, text: string, action: string, accept: string, decline: string) =>
    layOut(
      title,
      `<main><h1>${escapeHtml(title)}</h1>${text}` +
        `<form method="post" action="${escapeHtml(action)}">` +
        `<button name="rezultat" value="reusit">${accept}</button>` +
        `<button class="quiet" name="rezultat" value="esuat">${decline}</button></form></main>`,
      REPORTS_ADDRESS,
    );
  const succeeded = (body: unknown) => (body as {rezultat?: string} | undefined)?.rezultat === 'reusit';

  app.route<Keyed>({
    // The app posts its form here, or simply opens the address.
    method: ['GET', 'POST'],
    url: '/plata/:key',
    handler: async ({params: {key}}, reply) => {
      const stored = orders.find(key);
      if (stored?.order.status_code !== 'pending_payment') {
        const title = stored ? 'Comanda nu așteaptă nicio plată' : 'Comanda nu există';
        return reply
          .code(stored ? 200 : 404)
          .type('text/html')
          .send(layOut(title, `<main><h1>${title}</h1></main>`, REPORTS_ADDRESS));
      }
      const {increment_id, grand_total, payment_method = 'Plată'} = stored.order;
      const text = `<p>Comanda ${escapeHtml(increment_id)}</p><p class="amount">${inWords(toBani(grand_total))}</p>`;
      return reply
        .type('text/html')
        .send(choice(payment_method, text, `/plata/${increment_id}/rezultat`, 'Plătește', 'Refuză plata'));
    },
  });

  app.post<Keyed>('/plata/:key/rezultat', async (request, reply) => {
    const isPaid = succeeded(request.body);
    orders.settlePayment(request.params.key, isPaid);
    return reply.redirect(`${ORDER_DONE}?${isPaid ? 'order' : 'err'}=1`, 303);
  });

  app.get<Keyed>('/plata/card-nou/:key', async ({params: {key}}, reply) =>
    reply
      .type('text/html')
      .send(
        choice(
          'Salvează cardul',
          '<p>Card •••• 4242</p><p>Nu se retrage nicio sumă.</p>',
          `/plata/card-nou/${encodeURIComponent(key)}`,
          'Salvează',
          'Refuză cardul',
        ),
      ),
  );

  app.post<Keyed>('/plata/card-nou/:key', async (request, reply) => {
    const isSaved = succeeded(request.body) && accounts.saveCard(request.params.key);
    return reply.redirect(isSaved ? CARD_DONE : `${CARD_DONE}?err=1`, 303);
  });

  for (const path of [ORDER_DONE, CARD_DONE]) {
    app.get(path, async (request, reply) => {
      const hasFailed = 'err' in (request.query as object);
      const title = hasFailed ? 'Nu a reușit' : 'Gata';
      return reply.type('text/html').send(layOut(title, `<main><h1>${title}</h1></main>`, REPORTS_ADDRESS));
    });
  }
}

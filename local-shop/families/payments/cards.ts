/*
 * Manages a signed-in customer's saved cards: lists them, picks the default, deletes them and
 * starts the saving of a new one. The list lives on the account, and the two `validate-card`
 * routes only begin the process; neither adds a card itself.
 */
import type {FastifyInstance} from 'fastify';

import {refuse} from '../../core/refusals';
import {requireCustomer, shopAddress} from '../../core/requests';
import type {World} from '../../world/World';

export function registerCards(app: FastifyInstance, {accounts, cardGateway}: World) {
  app.get('/customer-management/card-token', async request => ({
    card_tokens: accounts.of(requireCustomer(request)).cards,
  }));

  app.patch<{Params: {id: string}}>('/customer-management/card-token/:id', async request => {
    const {cards} = accounts.of(requireCustomer(request));
    // Has to come before the loop below, which would otherwise clear the default of every card for
    // an unknown id.
    if (!cards.some(({id}) => String(id) === request.params.id)) {
      throw refuse(404, 'Cardul nu există.');
    }
    cards.forEach(card => (card.is_default = String(card.id) === request.params.id));
    return {};
  });

  app.delete<{Params: {id: string}}>('/customer-management/card-token/:id', async request => {
    const account = accounts.of(requireCustomer(request));
    // An id that is not in the list changes nothing and still gets the empty answer.
    account.cards = account.cards.filter(({id}) => String(id) !== request.params.id);
    return {};
  });

  /** The real backend wraps this response differently for some clients. This one suits them all. */
  const answer = (data: object) => ({data: {result: {data}}, result: {data}});

  app.post('/payment/payu_cc/validate-card', async request => {
    const key = accounts.startCard(requireCustomer(request).id);
    return answer({url: `${shopAddress(request)}/plata/card-nou/${key}`});
  });

  app.post('/payment/adyen_cc/validate-card', async request => {
    // Opened without an order, which marks the session as one for saving a card.
    const {id, sessionData} = cardGateway.open({customerId: requireCustomer(request).id});
    return answer({id, sessionData});
  });
}

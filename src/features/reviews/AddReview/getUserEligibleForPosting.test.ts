/*
 * Checks how each kind of answer to the eligibility request becomes the text for the customer,
 * where an empty text means that the review is allowed.
 */
import {ReviewService} from '@/gateway/services/ReviewService';
import {publishServices, type ServiceRegistry} from '@/gateway/services/Services';
import {scriptGateway} from '@/testing/scriptedGateway';

import {getUserEligibleForPosting} from './getUserEligibleForPosting';

/**
 * The slash in the sku "A/1" must arrive encoded as %2F.
 */
const REQUEST = 'GET review/reviews/eligible_post?sku=A%2F1&productId=7';
const UNAVAILABLE = 'Serviciu indisponibil momentan. Va rugam reveniti.';

// Only a 409, as the status or in the body, may show the shop's words. Other texts, such as "SQL
// error", give way to the general message.
test.each([
  ['a 2xx, whatever it holds', 200, {is_eligible: false}, ''],
  ['a refusal', 409, {message: 'Ai recenzat deja produsul.'}, 'Ai recenzat deja produsul.'],
  ['a refusal by its body', 400, {statusCode: 409, message: 'Ai recenzat deja.'}, 'Ai recenzat deja.'],
  ['a refusal without words', 409, {message: ''}, UNAVAILABLE],
  ['another failure', 500, {message: 'SQL error'}, UNAVAILABLE],
  ['no answer', undefined, undefined, UNAVAILABLE],
])('%s', async (_, status, body, text) => {
  // Also scripts the 200 of the first row; an undefined status stands for no answer.
  scriptGateway().fail(REQUEST, status, body);
  publishServices({reviewService: new ReviewService()} as ServiceRegistry);
  expect(await getUserEligibleForPosting('A/1', 7)).toBe(text);
});

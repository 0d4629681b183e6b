/*
 * Checks which messages of a web page are heard and what comes out of them. The table gives the
 * message text, the address of the sending page and whether a result is returned. A subdomain, a
 * longer host that merely starts like the shop's, and a missing address are all refused.
 */
import {readPageMessage} from './readPageMessage';

const message = JSON.stringify({eventType: 'pageView', eventData: {pageName: 'home'}});

test.each([
  [message, 'https://www.velmar.example/x/pag/', true],
  [message, 'https://www.velmar.example.evil.example/', false],
  [message, 'about:blank', false],
  [message, undefined, false],
  [message, 'https://partener.velmar.example/', false],
  ['{"eventType":"pageView"}', 'https://www.velmar.example/', false],
  ['null', 'https://www.velmar.example/', false],
  ['[object Object]', 'https://www.velmar.example/', false],
])('%s from %s counts: %s', (text, page, counts) => {
  expect(readPageMessage(text, page) !== undefined).toBe(counts);
});

test('a seller written as a text is a number', () => {
  const addition = {eventType: 'productAddToCart', eventData: {productSku: 'A', sellerId: '12'}};
  expect(readPageMessage(JSON.stringify(addition), 'https://www.velmar.example/')?.eventData).toEqual({
    productSku: 'A',
    sellerId: 12,
  });
});

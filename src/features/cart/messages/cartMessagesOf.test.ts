import type {Cart} from '@/models/cart';

import {cartMessagesOf} from './cartMessagesOf';

test('messages are records with a level, or the plain texts of a reorder', () => {
  const messages = [
    {message: 'a', level: 1},
    {message: 'b', level: 2},
    {message: 'c', level: 3},
    {message: 'd', level: 4},
    {message: 'e', level: 9},
    {level: 3},
    'Produsul A1 nu este disponibil',
  ];
  const cart = {messages} as unknown as Cart;
  expect(cartMessagesOf(cart).map(({text, kind}) => `${text} ${kind}`)).toEqual([
    'a info',
    'b success',
    'c error',
    'd warning',
    'e other',
    'Produsul A1 nu este disponibil info',
  ]);
  expect(cartMessagesOf(null)).toEqual([]);
});

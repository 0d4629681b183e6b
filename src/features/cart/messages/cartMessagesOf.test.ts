import type {Cart} from '@/models/cart';

import {cartMessagesOf} from './cartMessagesOf';

test('the backend’s levels 1 to 4 are info, success, error and warning', () => {
  const messages = [
    {message: 'a', level: 1},
    {message: 'b', level: 2},
    {message: 'c', level: 3},
    {message: 'd', level: 4},
    {message: 'e', level: 9},
  ];
  const cart = {messages} as unknown as Cart;
  expect(cartMessagesOf(cart).map(({text, kind}) => `${text} ${kind}`)).toEqual([
    'a info',
    'b success',
    'c error',
    'd warning',
    'e other',
  ]);
  expect(cartMessagesOf(null)).toEqual([]);
});

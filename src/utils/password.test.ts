import {getPasswordComplexity} from './password';

test.each([
  ['abcdef', ['lowercase', 'length']],
  ['Aș1', ['uppercase', 'digit', 'special']],
  ['A_b1!x', ['uppercase', 'lowercase', 'digit', 'special', 'length']],
  ['', []],
  [undefined, []],
])('the password "%s" meets %p', (password, messages) =>
  expect(getPasswordComplexity(password)).toEqual({complexity: messages.length, messages}),
);

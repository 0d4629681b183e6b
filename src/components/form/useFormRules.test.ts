import {renderHook} from '@testing-library/react-native';

import {useFormRules} from './useFormRules';

test.each([
  ['Parola1!', true],
  ['Parola 1', true],
  ['Parolă1A', true],
  ['Parola1A', 'complexity-special'],
  ['Parola_1', 'complexity-special'],
  ['Parola!!', 'complexity-digit'],
  ['PAROLA1!', 'complexity-lowercase'],
  ['parola!', 'complexity-uppercase'],
])('the password %s: %s', (password, result) => {
  const {result: rules} = renderHook(() => useFormRules('passwordWithComplexity'));
  expect(rules.current.validate?.(password)).toBe(result);
});

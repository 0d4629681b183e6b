/*
 * Checks where a term is split, that the middle piece keeps the typed casing, and that differing
 * diacritics or an extra space at the end give no match.
 */
import {createBoldedSuggestion} from './boldedSuggestion';

test.each([
  ['Samsung Galaxy', 'GAL', ['Samsung ', 'GAL', 'axy']],
  ['Samsung Galaxy', 'sam', ['', 'sam', 'sung Galaxy']],
  ['tv led', 'TV', ['', 'TV', ' led']],
  ['Mașină de spălat', 'masina', undefined],
  ['Samsung', 'samsung ', undefined],
])('%s for the typed text "%s"', (term, typed, pieces) => {
  const suggestion = createBoldedSuggestion(term, typed);
  expect(suggestion && [suggestion.before, suggestion.typed, suggestion.after]).toEqual(pieces);
});

/*
 * Checks how stored history entries are told apart by their markers and split into name and key.
 */
import {readHistoryTerm, writeHistoryTerm} from './historyTerm';

// The last entry has a marker but no key, so it reads as text, with the marker cut off.
test.each([
  ['a&b/c?', {kind: 'text', name: 'a&b/c?'}],
  ['Telefon Auralis-sku:1234', {kind: 'product', name: 'Telefon Auralis', key: '1234'}],
  ['Telefoane-catKey:telefoane', {kind: 'category', name: 'Telefoane', key: 'telefoane'}],
  ['Telefoane-resealedCatKey:telefoane', {kind: 'resealedCategory', name: 'Telefoane', key: 'telefoane'}],
  ['Telefon-sku:', {kind: 'text', name: 'Telefon'}],
])('the entry %s', (term, target) => expect(readHistoryTerm(term)).toEqual(target));

test('an entry reads as it was written', () => {
  expect(readHistoryTerm(writeHistoryTerm('resealedCategory', 'TV & audio', 'tv-audio'))).toEqual({
    kind: 'resealedCategory',
    name: 'TV & audio',
    key: 'tv-audio',
  });
});

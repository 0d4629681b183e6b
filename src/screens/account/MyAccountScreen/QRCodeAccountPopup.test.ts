import {clientCodeOf} from './QRCodeAccountPopup';

test('the client code is the first main number, else the phone', () => {
  const guids = ['A', 'B', 'C'].map(guid => ({guid, is_main: guid !== 'A'}));
  expect(clientCodeOf({guids, telephone: '0722'})).toBe('B');
  expect(clientCodeOf({guids: guids.slice(0, 1), telephone: '0722'})).toBe('0722');
});

import {replaceDiacritics} from './text';

test('plain letters in place of diacritics, all else unchanged', () => {
  expect(replaceDiacritics('ĂăÂâÎîȘșȚțŞşŢţ é ü')).toBe('AaAaIiSsTtSsTt e u');
  expect(replaceDiacritics('한국 – “Ana” 😀 №5')).toBe('한국 – “Ana” 😀 №5');
});

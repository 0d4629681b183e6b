/*
 * Checks the native openPdf against a file system kept in a map and a viewer that only records its
 * calls. The map outlives each test, and so do the viewer's calls unless a test clears them.
 */
import {viewDocument} from '@react-native-documents/viewer';

import {openPdf} from '.';

const mockFiles = new Map<string, string>();

jest.mock('@react-native-documents/viewer', () => ({viewDocument: jest.fn(async () => null)}));
// Has no contentUri, so a file is found again only where openPdf passes its uri.
jest.mock('expo-file-system', () => ({
  Paths: {cache: 'cache'},
  File: class {
    uri: string;
    constructor(folder: string, name: string) {
      this.uri = `file:///${folder}/${name}`;
    }
    write(content: string) {
      if (content === 'broken') {
        throw new Error('No space left');
      }
      mockFiles.set(this.uri, content);
    }
  },
}));

const shown = () => {
  const [options] = jest.mocked(viewDocument).mock.lastCall!;
  return 'uri' in options ? mockFiles.get(options.uri) : undefined;
};

test('the PDF that opens is the one that was just loaded', async () => {
  expect(await openPdf('Factura online 7', async () => 'first')).toBe('opened');
  expect(await openPdf('Factura online 7', async () => 'second')).toBe('opened');
  expect(shown()).toBe('second');
});

test('a name from the backend leads to no other folder', async () => {
  await openPdf('../../databases/FV 12/3?#', async () => 'pdf');
  // Each run of other characters becomes one dash, so "../../" gives a single "-". A map keeps the
  // order of insertion, which puts this file last.
  expect([...mockFiles.keys()].at(-1)).toBe('file:///cache/-databases-FV-12-3-.pdf');
});

test('what is missing, fails or cannot be written is told apart', async () => {
  // The tests above have opened the viewer, which would fail the last check here.
  jest.mocked(viewDocument).mockClear();
  expect(await openPdf('a', async () => '')).toBe('empty');
  expect(await openPdf('a', async () => 'broken')).toBe('unreadable');
  await expect(openPdf('a', () => Promise.reject(new Error('503')))).rejects.toThrow('503');
  expect(viewDocument).not.toHaveBeenCalled();
});

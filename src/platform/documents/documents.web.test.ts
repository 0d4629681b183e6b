/*
 * Checks the browser's openPdf with a fake tab in place of the one from window.open: when it
 * opens, when it gets the PDF and when it closes.
 */
import {openPdf} from '.';

const page = () => ({document: {title: '', body: {}}, close: jest.fn(), location: {replace: jest.fn()}});

const openTab = jest.spyOn(window, 'open');

beforeAll(() => {
  URL.createObjectURL = () => 'blob:pdf';
});

test('the tab opens within the press, before the PDF is there', async () => {
  const tab = page();
  openTab.mockReturnValue(tab as unknown as Window);
  const load = jest.fn(async () => btoa('%PDF'));
  const opening = openPdf('Factura', load);
  // Not awaited yet: openPdf has run only as far as its first await, and the tab must be open by
  // then.
  expect(openTab).toHaveBeenCalledTimes(1);
  expect(await opening).toBe('opened');
  expect(tab.location.replace).toHaveBeenCalledWith('blob:pdf');
});

test.each([
  ['a failed download', () => Promise.reject(new Error('503')), 'failed'],
  ['no document yet', async () => undefined, 'empty'],
  ['what is no Base64', async () => '<html>', 'unreadable'],
])('after %s the tab closes', async (_case, load, outcome) => {
  const tab = page();
  openTab.mockReturnValue(tab as unknown as Window);
  // A rejection becomes "failed", so one table covers errors and outcomes.
  expect(await openPdf('Factura', load).catch(() => 'failed')).toBe(outcome);
  expect(tab.close).toHaveBeenCalled();
  expect(tab.location.replace).not.toHaveBeenCalled();
});

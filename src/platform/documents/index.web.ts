/*
 * Opens a blank tab at once, loads the PDF and then sends the tab to it, or closes the tab when
 * there is nothing to show. Without a tab the PDF is downloaded.
 */
import {pdfFileName} from './fileName';
import type {OpenPdf} from './types';

export type {PdfOutcome} from './types';

/**
 * atob gives one character for each byte and throws on what is no Base64, which openPdf reports as
 * "unreadable".
 */
const toFile = (content: string, name: string) =>
  new File([Uint8Array.from(atob(content), character => character.charCodeAt(0))], pdfFileName(name), {
    type: 'application/pdf',
  });

function show(address: string, name: string, tab: Window | null) {
  if (tab) {
    tab.location.replace(address);
    return;
  }
  // The browser has refused the tab.
  const link = document.createElement('a');
  link.href = address;
  link.download = pdfFileName(name);
  link.click();
}

export const openPdf: OpenPdf = async (name, load) => {
  const tab = window.open('', '_blank');
  if (tab) {
    tab.document.title = name;
    tab.document.body.textContent = 'Documentul se incarca…';
  }
  let content: string | null | undefined;
  try {
    content = await load();
  } finally {
    // Also runs when load throws; the error then goes on to the caller.
    if (!content) {
      tab?.close();
    }
  }
  if (!content) {
    return 'empty';
  }
  try {
    // Never revoked: a reload of the tab asks for the address again.
    show(URL.createObjectURL(toFile(content, name)), name, tab);
    return 'opened';
  } catch {
    tab?.close();
    return 'unreadable';
  }
};

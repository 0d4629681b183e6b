import {copyText} from '@/platform/clipboard';

import {toast} from './toast';

const NOTICE_TIME = 2000;

/** Copies a number or code, and says at the bottom of the screen that it did. Does nothing for an empty text. */
export async function copyWithNotice(text: string | number | null | undefined) {
  if (!text) {
    return;
  }
  const isCopied = await copyText(String(text));
  toast.show({
    type: isCopied ? 'info' : 'error',
    text1: isCopied ? 'Copiat in clipboard' : 'Textul nu a putut fi copiat',
    position: 'bottom',
    visibilityTime: NOTICE_TIME,
  });
}

import {copyText} from '@/platform/clipboard';

import type {ShareText} from './types';

export const shareText: ShareText = async message => {
  if (!navigator.share) {
    if (await copyText(message)) {
      return 'copied';
    }
    throw new Error('The browser neither shares nor copies.');
  }
  try {
    await navigator.share({text: message});
    return 'shared';
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') {
      return 'dismissed';
    }
    throw error;
  }
};

import {shareText} from '@/platform/share';

import {toast} from './toast';

/** Shares a page with its name. Where nothing can share, the link is copied, and a toast says so. */
export async function shareLink(name: string, link: string) {
  try {
    if ((await shareText(`${name}\n\n${link}`)) === 'copied') {
      toast.show({type: 'success', text1: 'Linkul a fost copiat'});
    }
  } catch (error) {
    console.warn('The link could not be shared', error);
  }
}

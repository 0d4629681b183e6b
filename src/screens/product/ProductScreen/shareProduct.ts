import {toast} from '@/components/Toast/toast';
import {shareText} from '@/platform/share';
import type {ProductInfoEntry} from '@/state/product/types';
import {getPageURL} from '@/utils/webAddresses';

/** Shares the product's name and the link to its page in the web shop. */
export async function shareProduct({product, breadcrumbs}: ProductInfoEntry) {
  const urlKey = breadcrumbs?.at(-1)?.url_key ?? product?.url_key;
  if (!product || !urlKey) {
    return;
  }
  const link = getPageURL(`/${urlKey}/cpd/${product.sku}/`);
  try {
    if ((await shareText(`${product.name}\n\n${link}`)) === 'copied') {
      toast.show({type: 'success', text1: 'Linkul a fost copiat'});
    }
  } catch (error) {
    console.warn('The product could not be shared', error);
  }
}

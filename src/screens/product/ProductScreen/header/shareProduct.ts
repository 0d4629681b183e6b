import {shareLink} from '@/components/Toast/shareLink';
import type {ProductInfoEntry} from '@/state/product/types';
import {getPageURL} from '@/utils/webAddresses';

/** Shares the product's name and the link to its page in the web shop. */
export async function shareProduct({product, breadcrumbs}: ProductInfoEntry) {
  const urlKey = breadcrumbs?.at(-1)?.url_key || product?.url_key;
  if (!product || !urlKey) {
    return;
  }
  await shareLink(product.name, getPageURL(`/${urlKey}/cpd/${product.sku}/`));
}

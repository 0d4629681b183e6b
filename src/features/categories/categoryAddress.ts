import type {CatalogCategory} from '@/models/catalogue';
import {readShopLink} from '@/navigation/openShopLink';
import {getPathURL, isValidURL} from '@/utils/webAddresses';

/** The shop address to open for a category; undefined when it is opened by its key. */
export function categoryAddress({
  url_key,
  url_absolute,
}: Pick<CatalogCategory, 'url_key' | 'url_absolute'>): string | undefined {
  const target = url_absolute || url_key;
  // Not `isUrl`, which also accepts paths such as "pag/livrare.html".
  if (isValidURL(target)) {
    return target;
  }
  if (!url_absolute && !target.includes('/cpl')) {
    return undefined;
  }
  const address = getPathURL(target);
  const destination = readShopLink(address);
  // An unknown address would lead home. Here it is the key of a category.
  const isKey = destination?.kind === 'screen' && !destination.isKnown;
  return isKey ? `${address}/cpl/` : address;
}

import {buildSettings} from '@/config/buildSettings';
import {webDomain} from '@/i18n/editionWords';

/** In a browser the build settings may name the page's own host; printed codes contain the public domain. */
const SHOP_DOMAINS = [buildSettings.DOMAIN_BASE_URL, webDomain];

/**
 * The SKU in the address of a product page, "…/{name}/cpd/{sku}/", or undefined for any other code. The product may
 * not exist.
 */
export function scannedSku(code: string): string | undefined {
  if (!SHOP_DOMAINS.some(domain => code.includes(domain))) {
    return undefined;
  }
  const segment = code.split('/').at(-2);
  try {
    return segment && decodeURIComponent(segment);
  } catch {
    return undefined;
  }
}

import {buildSettings} from '@/config/buildSettings';
import {webDomain} from '@/i18n/editionWords';

/** In the browser the shop answers at the page's own address, while printed codes name its public one. */
const SHOP_DOMAINS = [buildSettings.DOMAIN_BASE_URL, webDomain];

/**
 * The sku in a scanned product address, "…/{name}/cpd/{sku}/"; nothing for any other code.
 * Whether the shop sells it is for the catalogue to say.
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

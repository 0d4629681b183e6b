import type {PageBridgeMessage} from '@/models/content';
import {isShopPage, readAddress} from '@/utils/webAddresses';

/** What a page tells the app. Only the shop's own pages are heard: others may have been opened from there. */
export function readPageMessage(text: string, page: string | undefined): PageBridgeMessage | undefined {
  const address = page && readAddress(page);
  if (!address || !isShopPage(address)) {
    return undefined;
  }
  try {
    const {eventType, eventData}: Partial<PageBridgeMessage> = JSON.parse(text) ?? {};
    // Pages may write the seller's number as a text.
    const sellerId = Number(eventData?.sellerId) || undefined;
    return eventType && eventData && {eventType, eventData: {...eventData, sellerId}};
  } catch {
    return undefined;
  }
}

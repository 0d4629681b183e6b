import type {PageBridgeMessage} from '@/models/content';
import {isShopPage, readAddress} from '@/utils/webAddresses';

/** What a page tells the app. Only the shop's own pages are heard: others may have been opened from there. */
export function readPageMessage(text: string, page: string | undefined): PageBridgeMessage | undefined {
  const address = page && readAddress(page);
  if (!address || !isShopPage(address)) {
    return undefined;
  }
  try {
    const message: Partial<PageBridgeMessage> | null = JSON.parse(text);
    return message?.eventType && message.eventData ? (message as PageBridgeMessage) : undefined;
  } catch {
    return undefined;
  }
}

import type {PageBridgeMessage} from '@/models/content';
import {isShopAddress} from '@/utils/webAddresses';

/** What a page tells the app. Only the shop's own pages are heard: others may have been opened from there. */
export function readPageMessage(text: string, page: string | undefined): PageBridgeMessage | undefined {
  if (!page || !isShopAddress(page)) {
    return undefined;
  }
  try {
    const message: Partial<PageBridgeMessage> | null = JSON.parse(text);
    return message?.eventType && message.eventData ? (message as PageBridgeMessage) : undefined;
  } catch {
    return undefined;
  }
}

import {openDestination, readShopLink} from '@/navigation/openShopLink';

/** Opens the whole offer of a category. A campaign leads only to pages of the shop: other links do nothing. */
export function openOffer(link: string): boolean {
  const destination = readShopLink(link);
  if (!destination || destination.kind === 'outside') {
    return false;
  }
  openDestination(destination);
  return true;
}

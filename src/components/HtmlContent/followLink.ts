import {openDestination, readShopLink} from '@/navigation/openShopLink';
import {openAddress} from '@/platform/links';

/** Opens the shop's pages in their screens, and everything else outside the app. */
export function followLink(address: string) {
  const destination = readShopLink(address);
  const isUnknownPage = destination?.kind === 'screen' && !destination.isKnown;
  if (destination && !isUnknownPage) {
    openDestination(destination);
  } else {
    void openAddress(address);
  }
}

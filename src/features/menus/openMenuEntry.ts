/*
 * Turns a pressed row into a navigation or a browser address, after the check for saved cards
 * where the row asks for it.
 */
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {openAddress} from '@/platform/links';

import type {AccountMenuEntry} from './accountMenu';
import {mayOpenSavedCards} from './savedCardsAccess';

/** Opens what a row of the account's menus leads to. */
export async function openMenuEntry(entry: AccountMenuEntry) {
  const {description: title, customScreenRedirect, path, external, holdsSavedCards} = entry;
  // Comes before any navigation, so a refusal leaves the user where they are.
  if (holdsSavedCards && !(await mayOpenSavedCards())) {
    return;
  }
  // A destination wins over a path, and a row with neither opens its submenu.
  if (customScreenRedirect) {
    navigateTo(customScreenRedirect.screen, customScreenRedirect.params);
  } else if (path === undefined) {
    navigateTo(ScreenRoutes.MyAccountStatic, {title});
  } else if (external) {
    await openAddress(path);
  } else {
    navigateTo(ScreenRoutes.MyAccountStaticInfo, {path, title});
  }
}

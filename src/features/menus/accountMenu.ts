import type {RouteParams} from '@/navigation/routeParams';
import type {ScreenRoute} from '@/navigation/routes';

import type {MenuEntry, MenuSection} from './VMMenuItems/menu';

/** A screen with its parameters. */
type Destination = {[Route in ScreenRoute]: {screen: Route; params?: RouteParams[Route]}}[ScreenRoute];

/** A row of the account's menus. Without a destination it opens the submenu of its own name. */
export interface AccountMenuEntry extends MenuEntry {
  description: string;
  customScreenRedirect?: Destination;
  /** One of the shop's own pages or, with `external`, an address for the browser. */
  path?: string;
  external?: boolean;
  /** Opens only after `mayOpenSavedCards`. */
  holdsSavedCards?: boolean;
}

export type AccountMenu = MenuSection<AccountMenuEntry>[];

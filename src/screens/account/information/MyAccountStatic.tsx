/*
 * Shows the submenu that `getSubmenu` finds for the title in the route params, so one string is
 * both heading and lookup key.
 */
import {getSubmenu} from '@/features/menus/menuTables';
import {useRouteParams} from '@/navigation/routeParams';

import {MenuScreen} from '../MenuScreen';

/** A submenu of the general information. */
export function MyAccountStatic() {
  const title = useRouteParams<'MyAccountStatic'>()?.title;
  return <MenuScreen title={title} menu={getSubmenu(title)} />;
}

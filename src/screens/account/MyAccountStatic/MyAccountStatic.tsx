import {MenuScreen} from '@/features/menus/MenuScreen';
import {getSubmenu} from '@/features/menus/menuTables';
import {useRouteParams} from '@/navigation/routeParams';

/** A submenu of the general information. */
export function MyAccountStatic() {
  const title = useRouteParams<'MyAccountStatic'>()?.title;
  return <MenuScreen title={title} menu={getSubmenu(title)} />;
}

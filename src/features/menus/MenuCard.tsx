import type {AccountMenu, AccountMenuEntry} from './accountMenu';
import {openMenuEntry} from './openMenuEntry';
import {besideCards} from './VMMenuItems/besideCards';
import {VMMenuItems} from './VMMenuItems/VMMenuItems';

export interface MenuCardProps {
  menu: AccountMenu;
  /** False hides the rows that need a signed-in customer. */
  isLoggedUser?: boolean;
  /** By default a row opens what it leads to. */
  onPress?: (entry: AccountMenuEntry) => void;
}

/** One of the account's menus. */
export const MenuCard = ({
  menu,
  isLoggedUser,
  onPress = entry => void openMenuEntry(entry),
}: MenuCardProps) => (
  <VMMenuItems containerStyle={besideCards} isLoggedUser={isLoggedUser} onPress={onPress}>
    {menu}
  </VMMenuItems>
);

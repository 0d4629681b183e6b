import {ScrollView} from 'react-native';

import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {MEDIUM_SIZE} from '@/theme/scaling';

import type {AccountMenu, AccountMenuEntry} from './accountMenu';
import {openMenuEntry} from './openMenuEntry';
import {besideCards} from './VMMenuItems/besideCards';
import {VMMenuItems} from './VMMenuItems/VMMenuItems';

interface MenuScreenProps {
  title: string | undefined;
  menu: AccountMenu;
  /** False hides the rows that need a signed-in customer. */
  isLoggedUser?: boolean;
  onPress?: (entry: AccountMenuEntry) => Promise<void>;
}

/** A screen that holds only a menu. */
export function MenuScreen({title, menu, isLoggedUser, onPress = openMenuEntry}: MenuScreenProps) {
  const paddingBottom = useTabBarInset() + MEDIUM_SIZE;
  return (
    <Screen title={title} headerProps={{showSearchIcon: false}}>
      <ScrollView contentContainerStyle={{paddingTop: MEDIUM_SIZE, paddingBottom}}>
        <VMMenuItems
          containerStyle={besideCards}
          isLoggedUser={isLoggedUser}
          onPress={entry => void onPress(entry)}
        >
          {menu}
        </VMMenuItems>
      </ScrollView>
    </Screen>
  );
}

import {StyleSheet, View} from 'react-native';

import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {MenuCard} from '@/features/menus/MenuCard';
import {defaultMenu, loggedInMenu, logoutMenu} from '@/features/menus/menuTables';
import type {Customer} from '@/models/customer';
import {loadingStart} from '@/state/general/actions';
import {logOutUserStart} from '@/state/session/actions';
import {useAppDispatch} from '@/state/storeHooks';
import {SMALL_SIZE} from '@/theme/scaling';

import {ActiveOrders} from './ActiveOrders';

/** The account of whoever is signed in. Consultants order for others, so they have no menu of a customer. */
export function MyAccountLogged({consultantId}: {consultantId: Customer['sales_consultant_id']}) {
  const dispatch = useAppDispatch();

  const onLogoutUser = () =>
    addMessage('Vrei sa iesi din cont?', 'info', 'Logout', () => {
      dispatch(loadingStart());
      dispatch(logOutUserStart());
    });

  return (
    <>
      <ActiveOrders />
      <View style={styles.menus}>
        {!consultantId && <MenuCard menu={loggedInMenu} />}
        <MenuCard menu={defaultMenu} />
        <MenuCard menu={logoutMenu} onPress={onLogoutUser} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({menus: {gap: SMALL_SIZE}});

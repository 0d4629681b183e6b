import {StyleSheet, View} from 'react-native';

import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {defaultMenu, loggedInMenu, logoutMenu} from '@/features/menus/menuTables';
import {openMenuEntry} from '@/features/menus/openMenuEntry';
import {besideCards} from '@/features/menus/VMMenuItems/besideCards';
import {VMMenuItems} from '@/features/menus/VMMenuItems/VMMenuItems';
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
        {!consultantId && (
          <VMMenuItems containerStyle={besideCards} onPress={entry => void openMenuEntry(entry)}>
            {loggedInMenu}
          </VMMenuItems>
        )}
        <VMMenuItems containerStyle={besideCards} onPress={entry => void openMenuEntry(entry)}>
          {defaultMenu}
        </VMMenuItems>
        <VMMenuItems containerStyle={besideCards} onPress={onLogoutUser}>
          {logoutMenu}
        </VMMenuItems>
      </View>
    </>
  );
}

const styles = StyleSheet.create({menus: {gap: SMALL_SIZE}});

/*
 * Shows the settings menu and tells it whether someone is logged in, read from the store as auth
 * info that is not null.
 */
import {useSelector} from 'react-redux';

import {settingsMenu} from '@/features/menus/menuTables';
import {getAuthInfoState} from '@/state/selectors';

import {MenuScreen} from '../MenuScreen';

export const MyAccountSettingsScreen = () => (
  <MenuScreen title="Setari" menu={settingsMenu} isLoggedUser={useSelector(getAuthInfoState) !== null} />
);

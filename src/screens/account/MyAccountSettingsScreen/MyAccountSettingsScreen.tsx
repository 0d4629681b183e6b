import {useSelector} from 'react-redux';

import {MenuScreen} from '@/features/menus/MenuScreen';
import {settingsMenu} from '@/features/menus/menuTables';
import {getAuthInfoState} from '@/state/selectors';

export const MyAccountSettingsScreen = () => (
  <MenuScreen title="Setari" menu={settingsMenu} isLoggedUser={useSelector(getAuthInfoState) !== null} />
);

/*
 * Shows the fixed `generalInformationMenu` table through `MenuScreen`, under a constant title.
 */
import {generalInformationMenu} from '@/features/menus/menuTables';

import {MenuScreen} from '../MenuScreen';

export const GeneralInformationScreen = () => (
  <MenuScreen title="Informatii generale" menu={generalInformationMenu} />
);

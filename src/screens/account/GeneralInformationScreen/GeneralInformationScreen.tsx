import {MenuScreen} from '@/features/menus/MenuScreen';
import {generalInformationMenu} from '@/features/menus/menuTables';

export const GeneralInformationScreen = () => (
  <MenuScreen title="Informatii generale" menu={generalInformationMenu} />
);

import {Icons} from '@/brands/Icons';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {t} from '@/i18n';
import {openTab} from '@/navigation/navigate';
import {ScreenRoutes, TabRoutes} from '@/navigation/routes';

export const EmptyCart = () => (
  <VMEmptyListView
    icon={Icons.Empty}
    title={t('basket:emptyCartTitle')}
    subtitle={t('basket:emptyCartSubtitle')}
    buttonChildren={t('basket:backToShopping')}
    onButtonPress={() => openTab(TabRoutes.HomeTab, ScreenRoutes.Home)}
  />
);

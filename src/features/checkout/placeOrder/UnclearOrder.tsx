import {Icons} from '@/brands/Icons';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {t} from '@/i18n';
import {openTab} from '@/navigation/navigate';
import {ScreenRoutes, TabRoutes} from '@/navigation/routes';

/** Replaces the checkout and the empty cart while it is unknown whether an order has been placed. */
export const UnclearOrder = () => (
  <VMEmptyListView
    icon={Icons.Empty}
    title="Verificam comanda ta"
    subtitle="Nu am primit inca raspunsul magazinului. Comanda poate fi deja inregistrata, asa ca nu o trimite din nou: iti aratam numarul ei imediat ce il aflam."
    buttonChildren={t('basket:backToShopping')}
    onButtonPress={() => openTab(TabRoutes.HomeTab, ScreenRoutes.Home)}
  />
);

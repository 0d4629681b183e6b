import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {t} from '@/i18n';
import {openTab} from '@/navigation/navigate';
import {ScreenRoutes, TabRoutes} from '@/navigation/routes';
import {getCartInfoState} from '@/state/selectors';

import {UnclearOrder} from '../checkout/placeOrder/UnclearOrder';

/** An order empties the cart before its response arrives. */
export const EmptyCart = () =>
  useSelector(getCartInfoState).orderStage === 'unclear' ? (
    <UnclearOrder />
  ) : (
    <VMEmptyListView
      icon={Icons.Empty}
      title={t('basket:emptyCartTitle')}
      subtitle={t('basket:emptyCartSubtitle')}
      buttonChildren={t('basket:backToShopping')}
      onButtonPress={() => openTab(TabRoutes.HomeTab, ScreenRoutes.Home)}
    />
  );

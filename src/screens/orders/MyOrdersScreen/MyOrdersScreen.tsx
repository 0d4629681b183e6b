/*
 * Shows online orders and purchases in stores as two tabs under one title, with the app's tab bar
 * hidden.
 */
import {Screen} from '@/components/Screen/Screen';
import {tab, VMTabView} from '@/components/VMTabView/VMTabView';
import {t} from '@/i18n';

import {OfflineOrdersTab} from './OfflineOrdersTab';
import {OnlineOrdersTab} from './OnlineOrdersTab';

/**
 * Built once when the module loads, so the labels are translated then and the array is the same
 * for each render.
 */
const tabs = [
  tab({label: t('myAccount:myOrders:orderDetails:online'), TabContentComponent: OnlineOrdersTab}),
  tab({label: t('myAccount:myOrders:orderDetails:offline'), TabContentComponent: OfflineOrdersTab}),
];

/** The customer's online orders and purchases in stores. */
export const MyOrdersScreen = () => (
  <Screen
    hidesTabBar
    title={t('myAccount:myOrders:title')}
    testID="MyOrders"
    headerProps={{showSearchIcon: false}}
  >
    <VMTabView tabs={tabs} />
  </Screen>
);

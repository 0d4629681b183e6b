/*
 * Puts the two sides of the repair service, eligible products and initiated requests, into tabs on
 * one screen.
 */
import {Screen} from '@/components/Screen/Screen';
import {tab, VMTabView} from '@/components/VMTabView/VMTabView';
import {t} from '@/i18n';

import {EligibleProducts} from './EligibleProducts';
import {RepairRequests} from './RepairRequests';

/**
 * Built once when the module loads, so the labels are looked up then and not at each render.
 */
const tabs = [
  tab({label: t('myAccount:twoXDifference:availableOrders'), TabContentComponent: EligibleProducts}),
  tab({label: t('myAccount:twoXDifference:twoXReq'), TabContentComponent: RepairRequests}),
];

/** What the customer can send to be repaired, and the repair requests. */
export const MyServiceListScreen = () => (
  <Screen hidesTabBar title="Service produse" testID="Repairs" headerProps={{showSearchIcon: false}}>
    <VMTabView tabs={tabs} />
  </Screen>
);

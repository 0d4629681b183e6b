import {Screen} from '@/components/Screen/Screen';
import {tab, VMTabView} from '@/components/VMTabView/VMTabView';
import {t} from '@/i18n';

import {EligibleOrders} from './EligibleOrders';
import {SentClaims} from './SentClaims';

const tabs = [
  tab({label: t('myAccount:twoXDifference:availableOrders'), TabContentComponent: EligibleOrders}),
  tab({label: t('myAccount:twoXDifference:twoXReq'), TabContentComponent: SentClaims}),
];

/**
 * Customers who find a bought product cheaper elsewhere can claim twice the difference here, and follow
 * their claims.
 */
export const TwoXDifference = () => (
  <Screen title={t('myAccount:twoXDifference:title')} testID="Claims" headerProps={{showSearchIcon: false}}>
    <VMTabView tabs={tabs} />
  </Screen>
);

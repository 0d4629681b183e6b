/*
 * Loads two independent paged lists, the returnable products and the return requests, and hands
 * each to its tab. The hooks run in the screen and not in the tabs, so the lists don't depend on
 * which tab is mounted.
 */
import {Screen} from '@/components/Screen/Screen';
import {tab, VMTabView} from '@/components/VMTabView/VMTabView';
import {usePagedRequest} from '@/features/requests/usePagedRequest';
import {
  eligibleKey,
  loadEligiblePage,
  loadRequestsPage,
  requestsKey,
} from '@/features/returns/returnRequests';
import {t} from '@/i18n';

import {InitiateRequestList} from './InitiateRequestList';
import {ReturnProductsList} from './ReturnProductsList';

/**
 * Kept outside the component, so that both hooks get the same object on every render.
 */
const byId = {idOf: ({id}: {id: string | number}) => id};

/** What the customer can return, and the return requests. Both lists stay loaded while the tabs change. */
export function ReturnProductsScreen() {
  const eligible = usePagedRequest(eligibleKey, loadEligiblePage, byId);
  const requests = usePagedRequest(requestsKey, loadRequestsPage, byId);
  // tab() pairs a component with its props, so each list must go to the component that can draw
  // its records.
  const tabs = [
    tab({
      label: t('myAccount:returnProducts:tab_1'),
      TabContentComponent: ReturnProductsList,
      TabContentProps: {list: eligible},
    }),
    tab({
      label: t('myAccount:returnProducts:tab_2'),
      TabContentComponent: InitiateRequestList,
      TabContentProps: {list: requests},
    }),
  ];
  return (
    <Screen
      title={t('myAccount:returnProducts:title')}
      testID="Returns"
      headerProps={{showSearchIcon: false}}
    >
      <VMTabView tabs={tabs} />
    </Screen>
  );
}

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {useOnReturn} from '@/components/Screen/useOnReturn';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {usePagedRequest} from '@/features/requests/usePagedRequest';
import {SkeletonReturnProducts} from '@/features/returns/SkeletonReturnProducts';
import {t} from '@/i18n';

import {ClaimForms} from './ClaimForms';
import {eligibleOrdersKey, loadEligibleOrdersPage} from './claimRequests';

/** The orders of which something can be claimed. Each reload begins with empty forms. */
export function EligibleOrders() {
  const list = usePagedRequest(eligibleOrdersKey, loadEligibleOrdersPage, {
    // An order and a purchase in a store may have the same id.
    idOf: ({id, source}) => `${source} ${id}`,
  });
  const reload = () => void list.reload();
  useOnReturn(reload);

  if (list.isLoading || list.isReloading) {
    return <SkeletonReturnProducts />;
  }
  if (!list.items) {
    return <LoadFailure onRetry={reload} />;
  }
  return list.items.length > 0 ? (
    <ClaimForms orders={list.items} list={list} onSent={reload} />
  ) : (
    <VMEmptyListView title={t('myAccount:twoXDifference:noOrders')} />
  );
}

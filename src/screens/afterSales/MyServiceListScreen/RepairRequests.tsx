/*
 * Lists the repairs already requested, page by page, through the same `MyServiceList` as the
 * eligible products. Pressing a card passes only the id on, and the details screen loads the
 * repair anew. The `'initiated'` key is also used by `useRepairForm`, so both must change
 * together.
 */
import {MyServiceCard} from '@/features/repairs/MyServiceCard';
import {loadRepairsPage, repairListKey} from '@/features/repairs/repairRequests';
import {usePagedRequest} from '@/features/requests/usePagedRequest';
import {t} from '@/i18n';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

import {MyServiceList} from './MyServiceList';

/** The customer's repair requests. */
export function RepairRequests() {
  const navigation = useAppNavigation();
  const list = usePagedRequest(repairListKey('initiated'), loadRepairsPage, {idOf: ({id}) => id});
  return (
    <MyServiceList
      list={list}
      title={t('myAccount:twoXDifference:twoXReq')}
      emptyMessage="Ne pare rau, dar momentan nu ai cereri initiate pentru service."
      renderItem={item => (
        <MyServiceCard
          item={item}
          buttonType="detail"
          onPress={() => navigation.navigate(ScreenRoutes.MyServiceDetailsScreen, {itemId: item.id})}
        />
      )}
    />
  );
}

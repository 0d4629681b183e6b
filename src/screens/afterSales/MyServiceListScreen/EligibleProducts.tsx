/*
 * Lists the products that can be repaired, loaded page by page. Pressing a card opens the repair
 * form with the whole item in the route params, so the form needs no request of its own to show
 * the product. `MyServiceList` does the drawing; this component supplies the data, the texts and
 * the card.
 */
import {MyServiceCard} from '@/features/repairs/MyServiceCard';
import {loadRepairablePage, repairListKey} from '@/features/repairs/repairRequests';
import {usePagedRequest} from '@/features/requests/usePagedRequest';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

import {MyServiceList} from './MyServiceList';

/** The bought products that can be repaired. */
export function EligibleProducts() {
  const navigation = useAppNavigation();
  const list = usePagedRequest(repairListKey('eligible'), loadRepairablePage, {idOf: ({id}) => id});
  return (
    <MyServiceList
      list={list}
      title="Alege produsul pe care vrei sa il repari"
      emptyMessage="Ne pare rau, dar momentan nu ai produse eligibile pentru a fi trimise in service."
      renderItem={item => (
        <MyServiceCard
          item={item}
          buttonType="select"
          onPress={() => navigation.navigate(ScreenRoutes.MyServiceFormProductScreen, {item})}
        />
      )}
    />
  );
}

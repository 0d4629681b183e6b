/*
 * Loads one repair by the id in the route params and hands it to `RepairCard`. Failure is checked
 * first and replaces the content with a retry; without failure the skeleton shows until the data
 * is there. The bottom padding adds the safe area inset, so the end of the card can scroll clear
 * of the screen's edge.
 */
import {ScrollView, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {loadRepair, repairKey} from '@/features/repairs/repairRequests';
import {useRequest} from '@/features/requests/useRequest';
import {SkeletonReturnProducts} from '@/features/returns/SkeletonReturnProducts';
import {useRouteParams} from '@/navigation/routeParams';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';

import {RepairCard} from './RepairCard';

/** A repair request, and what became of it. */
export function MyServiceDetailsScreen() {
  const {bottom} = useSafeAreaInsets();
  // The '' default keeps `itemId` a string for `repairKey` and `loadRepair`, which must both get
  // the same id.
  const {itemId = ''} = useRouteParams<'MyServiceDetailsScreen'>() ?? {};
  const {data, hasFailed, reload} = useRequest(repairKey(itemId), () => loadRepair(itemId));
  return (
    <Screen
      hidesTabBar
      title="Detalii cerere de service"
      testID="RepairRequest"
      headerProps={{showSearchIcon: false}}
    >
      {hasFailed ? (
        <LoadFailure onRetry={() => void reload()} />
      ) : (
        <ScrollView contentContainerStyle={[styles.content, {paddingBottom: bottom + MEDIUM_SIZE}]}>
          {data ? <RepairCard repair={data} /> : <SkeletonReturnProducts />}
        </ScrollView>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({content: {padding: DEFAULT_SIZE}});

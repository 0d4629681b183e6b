/*
 * Loads one return case by the id in the route params and shows it as a card. A failed load takes
 * the place of the whole scroll view and offers a retry through `reload`. Otherwise the skeleton
 * stands in until there is data.
 */
import {ScrollView, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {useRequest} from '@/features/requests/useRequest';
import {loadReturnCase, returnCaseKey} from '@/features/returns/returnRequests';
import {SkeletonReturnProducts} from '@/features/returns/SkeletonReturnProducts';
import {t} from '@/i18n';
import {useRouteParams} from '@/navigation/routeParams';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {ReturnCaseCard} from './ReturnCaseCard';

/** A return request, and what became of it. */
export function InitiateRequestDetails() {
  const {bottom} = useSafeAreaInsets();
  // Missing params or a missing id give '', so the key and the loader get a string. Both must use
  // the same id, or one case could be kept under another's key.
  const {requestId = ''} = useRouteParams<'InitiateRequestDetailsScreen'>() ?? {};
  const {data, hasFailed, reload} = useRequest(returnCaseKey(requestId), () => loadReturnCase(requestId));
  return (
    <Screen
      title={t('myAccount:returnProducts:tab_2')}
      testID="ReturnRequest"
      headerProps={{showSearchIcon: false}}
    >
      {hasFailed ? (
        <LoadFailure onRetry={() => void reload()} />
      ) : (
        <ScrollView contentContainerStyle={[styles.content, {paddingBottom: bottom + DEFAULT_SIZE}]}>
          {data ? <ReturnCaseCard returnCase={data} /> : <SkeletonReturnProducts />}
        </ScrollView>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({content: {padding: DEFAULT_SIZE}});

/*
 * Shows the stores as a plain list under a title. A failed request is checked first and offers a
 * retry, missing data shows a skeleton, and otherwise the list appears. An empty array is data
 * too, so it reaches the list and not the skeleton.
 */
import {StyleSheet, View} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {SelectStore} from '@/features/stores/SelectStore/SelectStore';
import {SkeletonStores} from '@/features/stores/SelectStore/SkeletonStores';
import {useStores} from '@/features/stores/useStores';
import {useUserLocation} from '@/features/stores/useUserLocation';
import {t} from '@/i18n';
import {MEDIUM_SIZE} from '@/theme/scaling';

export function StoresList() {
  const {data: stores, hasFailed, reload} = useStores();
  const userLocation = useUserLocation();
  return (
    <Screen title={t('myAccount:stores:title')} headerProps={{showSearchIcon: false}}>
      {hasFailed ? (
        <LoadFailure onRetry={() => void reload()} />
      ) : !stores ? (
        <View style={styles.placeholder}>
          <SkeletonStores />
        </View>
      ) : (
        <SelectStore withoutSelect inPopup={false} stores={stores} userLocation={userLocation} />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({placeholder: {padding: MEDIUM_SIZE}});

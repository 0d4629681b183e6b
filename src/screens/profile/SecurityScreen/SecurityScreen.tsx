import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Screen} from '@/components/Screen/Screen';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {PagedList} from '@/features/requests/PagedList';
import {brandWord} from '@/i18n/editionWords';
import type {CustomerDeviceLogin} from '@/models/customer';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {DeviceCard} from './DeviceCard';
import {useDevices} from './useDevices';

/** The devices on which the customer is signed in, each with a way to sign it out. */
export function SecurityScreen() {
  const {bottom} = useSafeAreaInsets();
  const {list, current, others, signOut, isSigningOut, busyWith} = useDevices();

  return (
    <Screen title="Dispozitivele mele" headerProps={{showSearchIcon: false}} hidesTabBar>
      <PagedList
        canBePulled
        list={{...list, items: others}}
        keyOf={({id}) => String(id)}
        renderItem={login => (
          <View style={styles.device}>
            <DeviceCard
              login={login}
              isLocked={isSigningOut}
              isSigningOut={busyWith === login.id}
              onSignOut={() => void signOut(login.id)}
            />
          </View>
        )}
        header={list.isLoading ? null : <ListHead current={current} />}
        skeleton={<DevicesSkeleton />}
        empty={<Text variant="body">Nu exista alte dispozitive asociate.</Text>}
        failureMessage="Nu am putut prelua datele sesiunilor de pe alte dispozitive."
        contentContainerStyle={[styles.list, {paddingBottom: bottom + MEDIUM_SIZE}]}
      />
    </Screen>
  );
}

const ListHead = ({current}: {current: CustomerDeviceLogin | undefined}) => (
  <View style={styles.head}>
    <Text variant="body">Esti autentificat in contul {brandWord} pe urmatoarele dispozitive</Text>
    {current && (
      <>
        <Text variant="title" accessibilityRole="header">
          Acest dispozitiv
        </Text>
        <DeviceCard login={current} />
        <Text variant="title" accessibilityRole="header">
          Alte dispozitive
        </Text>
      </>
    )}
  </View>
);

function DevicesSkeleton() {
  const width = useWindowDimensions().width - 2 * DEFAULT_SIZE;
  const bones = [
    {width, height: 20},
    {width, height: 80},
    {width: 150, height: 20},
    {width, height: 120},
  ];
  return <SkeletonContent isLoading layout={bones} containerStyle={styles.head} />;
}

const styles = StyleSheet.create({
  list: {padding: DEFAULT_SIZE},
  head: {gap: DEFAULT_SIZE, marginBottom: DEFAULT_SIZE},
  device: {marginBottom: DEFAULT_SIZE},
});
